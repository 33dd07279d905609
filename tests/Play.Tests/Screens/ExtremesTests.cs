/*
 * Opens a fixed list of menus and dialogs one after the other, once with an account left as it is
 * and once with one filled by Hoarder. The test body asserts nothing itself; it gives each screen
 * time to settle and goes back before the next.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

/// <summary>The screens with the least and with the most that they can hold: <see cref="ScreenWatch"/> sees what is cut or covered.</summary>
public class ExtremesTests
{
    /// <summary>
    /// Seven different digits give a long number to fit into the dialog that shows pieces and
    /// souls.
    /// </summary>
    private const int Millions = 9_876_543;

    /// <summary>
    /// These are functions, not finished screens, so Protagonist and Hoarder.Thanks are read when a
    /// screen opens, after the account has been arranged. A screen added here is covered by both
    /// runs.
    /// </summary>
    private static readonly Action<Manager_MenuAndDialog>[] Screens =
    [
        static x => x.CreateMenu<OutGame_PresentBoxUI>(), static x => x.CreateMenu<Menu_Possessions>(), static x => x.CreateMenu<OutGame_MissionUI>(),
        static x => x.CreateMenu<Menu_Profile>(), static x => x.CreateMenu<Menu_PlayerTitle>(), static x => x.CreateMenu<OutGame_FormationUI>(),
        static x => x.CreateMenu<OutGame_ShopUI>(), static x => x.CreateMenu<OutGame_GachaTop>(), static x => x.CreateMenu<OutGame_EquipmentSell>(),
        static x => x.CreateMenu<OutGame_TrialOrvelPresenter>(), static x => x.CreateMenu<OutGame_MatchTop>(), static x => x.CreateMenu<OutGame_RelicLabo>(),
        static x => QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(101)!), static x => QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!),
        static x => x.CreateMenu<OutGame_CharacterDetailUI>(static menu => menu.SetData(Protagonist)),
        static x => x.CreateMenu<OutGame_SkillBoard>(static menu => menu.SetData(Protagonist)),
        static x => x.CreateDialog<Dialog_ReceivePresent>(static dialog => dialog.SetData(Hoarder.Thanks)),
        static x => x.CreateDialog<Dialog_ReceiveSoul>(static dialog => dialog.SetData(new(RewardCategory.CHAR, Protagonist.masterID, 1, toPiece: Millions, toSoul: Millions))),
        static x => x.CreateDialog<BoxGachaResultDialog>(static dialog => dialog.SetData(Hoarder.Thanks.items.Select(static item => new PrizeDrawn(item, Rarity: 1)))),
        static x => x.CreateMenu<WaitingRoomMenuPresenter>(static menu => menu.SetData(Companion.Quest, code: "")),
    ];

    /// <summary>He is called like the player.</summary>
    private static CharacterCard.CharacterCardData Protagonist => CharacterDataCalculator.GetCurrentHaveCharacterData().Values.MinBy(static x => x.masterID)!;

    [Theory, InlineData(false), InlineData(true)]
    public void Every_screen_holds_nothing_as_well_as_everything(bool hasAll) => ScreenHere.Play(hasAll ? Hoarder.Arrange : static _ => { }, async screens =>
    {
        // Lives until the loop has ended, so it is still there for the waiting room, which comes
        // last in the list.
        using var rooms = new RoomsHere();
        // The 20 entries take 3 seconds each, so a run needs at least a minute. Back has to close
        // what was opened, or the next screen would come up on top of it.
        foreach (var open in Screens)
        {
            open(screens);
            await GameHere.Run("sleep 2.5", "key Back", "sleep 0.5");
        }
    });
}
