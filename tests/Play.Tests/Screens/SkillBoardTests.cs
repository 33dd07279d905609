/*
 * Checks the skill boards of characters and the growth of relics. Enrich fills the account with
 * coins and materials, so that cost never stands in the way. Some tests then tap through
 * OutGame_SkillBoard or OutGame_RelicLabo and look at the account afterwards; others ask a
 * BoardStatus directly and need no screen. The pieces of a board are known by numbers such as 111
 * or 114, which appear in the names of their objects as p111 and p114.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class SkillBoardTests
{
    /// <summary>
    /// Enough is the amount stored of each material, and the relic test reckons back from it. Rune
    /// is an item type for GetItemDataByType, not the ID of an item.
    /// </summary>
    private const int Enough = 9999, Rune = 31;

    [Fact]
    public void A_skill_board_can_be_opened_from_its_first_piece_to_its_last() => ScreenHere.Play(
        static account =>
        {
            Enrich(account);
            // Raised beforehand, because pieces can ask for a number of awakenings, and a single
            // one of them would keep the board from being completed.
            account.Characters.Set(account.Characters.First() with { awaken_level = 5 });
        },
        static async screens =>
        {
            screens.CreateMenu<OutGame_SkillBoard>(static board => board.SetData(CharacterDataCalculator.GetCurrentHaveCharacterData().Values.First()));
            // Opens the way to one piece first, then what Button_auto chooses, and at last p144,
            // which the drag brings into view. The evolution follows that last piece, hence the
            // longer wait for its button.
            await GameHere.Run(
                "tap p114/touch", "sleep 0.6", "shot artifacts/screens/board_way.png", "tap 開放する", "sleep 3", "tap Button_auto", "sleep 0.6", "tap 開放する",
                "sleep 8", "drag 1000 400 1000 1400 0.3", "sleep 1", "tap p144/touch", "sleep 0.6", "tap 開放する",
                "wait Button_ok 20", "shot artifacts/screens/evolution.png", "tap Button_ok", "sleep 1", "shot artifacts/screens/board_full.png");
            // The status is stored encoded and has to be decoded into pieces, each with true for
            // open. The message names the one left closed.
            ScreenHere.Account(static account => Assert.All(account.Masters.DecodeSkillBoardStatus(account.Characters.First().skill_board_status), static piece => Assert.True(piece.Value, $"{piece.Key} is closed.")));
        });

    [Fact]
    public void Who_has_said_no_pays_nothing_whatever_he_touches_next() => ScreenHere.Play(
        Enrich,
        static async screens =>
        {
            screens.CreateMenu<OutGame_SkillBoard>(static board => board.SetData(CharacterDataCalculator.GetCurrentHaveCharacterData().Values.First()));
            await GameHere.Run("tap p111/touch", "sleep 1");
            // 開放する is touched right after やめる, while the dialog may still be closing.
            await GameHere.TapQuickly("やめる", "開放する");
            await GameHere.Run("sleep 2");
            ScreenHere.Account(static account => Assert.False(account.Masters.DecodeSkillBoardStatus(account.Characters.First().skill_board_status)[111]));
        });

    [Fact]
    public void The_wires_of_an_open_piece_tell_what_can_still_be_opened() => ScreenHere.Play(
        static account =>
        {
            Enrich(account);
            var friend = account.Characters.First();
            // Piece 113 is left out on purpose, so that 114 is open with one premise open and the
            // other not.
            account.Characters.Set(friend with { skill_board_status = account.Masters.OpenSkillBoardPieces(friend.skill_board_status, [111, 112, 114]) });
        },
        static async _ =>
        {
            var board = new BoardStatus(CharacterDataCalculator.GetCurrentHaveCharacterData().Values.First());
            // A wire shows the state of the piece it comes from: 112 is open, and 113 is closed
            // but can be opened, although 114 beyond it is open already.
            Assert.Equal([(112, BoardUnlockState.Unlocked), (113, BoardUnlockState.Releasable)], board.Pieces[114].Premises);
        });

    [Fact]
    public void A_piece_to_which_no_other_leads_can_be_opened() => ScreenHere.Play(Enrich, static async _ =>
    {
        const int Far = 224;
        var friend = CharacterDataCalculator.GetCurrentHaveCharacterData().Values.First();
        // The master piece itself is changed, without premises or awakenings needed, and this must
        // happen before the BoardStatus is built from it.
        var piece = MasterDataStore.Instance.GetSkillBoardPieces(friend.SkillBordID).First(static x => x.piece_id == Far);
        (piece.premise_piece_id, piece.necessary_awaken_num) = ([], 0);
        var tap = new BoardStatus(friend).Tap(Far);
        Assert.True(tap.CanOpen);
        // With no piece leading there, the way consists of the tapped piece alone.
        Assert.Single(tap.Pieces);
    });

    /// <summary>Wherever the finger has gone meanwhile.</summary>
    [Fact]
    public void A_relic_grows_as_long_as_the_button_is_held() => ScreenHere.Play(
        Enrich,
        static async screens =>
        {
            screens.CreateMenu<OutGame_RelicLabo>();
            // The drag presses the button and moves off it for three seconds without lifting the
            // finger, so growth must depend on the hold and not on the place.
            await GameHere.Run("tap crystal6/touch", "sleep 0.6", "drag 760 1560 40 1000 3", "shot artifacts/screens/relic.png", "tap とじる", "gone Dialog_RelicBuildUp");
            ScreenHere.Account(static account =>
            {
                var relic = Assert.Single(account.Crystals);
                Assert.True(relic.level > 1);
                // Each point of exp has cost one item: with 40 exp, 9,959 of the 9,999 would be
                // left. Items paid without growth, or growth without payment, break the equation.
                Assert.Equal(Enough - relic.exp, account.Held(account.Masters.GetCrystalData(relic.crystal_master_id)!.cost_item_master_id));
            });
        });

    private static void Enrich(Account account)
    {
        account.Store(KnownItem.Coin, 9_000_000);
        // Covers materials of two item types, and with them the item that the relic costs, which
        // the relic test expects to start at Enough.
        foreach (var item in account.Masters.GetItemDataByType(itemmaster_item_type_DEF.MATERIAL_C).Concat(account.Masters.GetItemDataByType(Rune)))
            account.Store(item.ID, Enough);
    }
}
