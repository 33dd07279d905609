/*
 * Changes parties on the formation screen by taps and checks that the server's account has the
 * result. Changes are collected on the screen and saved when the player leaves it or when the game
 * ends, so the account is read after one of these. Veteran supplies an account with parties to
 * change, Hoarder one with plenty of equipment. Members reads a saved party for the comparisons.
 */
using Orvel.Engine;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class FormationTests
{
    /// <summary>Somebody from outside takes a place, gets a piece that another one wears, and the party is copied.</summary>
    [Fact]
    public void A_party_is_changed_by_taps_and_saved_when_the_player_goes() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        screens.CreateMenu<OutGame_FormationUI>();
        // The order matters: the newcomer takes the sixth place first, then gets the accessory,
        // and the party is copied last, so the copy must contain him. Button_home at the end
        // leaves the screen and so saves.
        await GameHere.Run(
            "tap place6/touch", "sleep 1", "shot artifacts/screens/character.png", "tap 832 830", "sleep 1",
            "tap place6/weapon", "sleep 1", "shot artifacts/screens/equip.png", "tap accessory", "sleep 1", "tap EquipRow/icon2", "tap 決定", "sleep 1", "shot artifacts/screens/switch.png", "tap つけかえる", "sleep 1", "shot artifacts/screens/equip2.png", "tap やめる", "sleep 1",
            "shot artifacts/screens/formation.png",
            "tap copy", "sleep 1", "tap CopyRow/copy", "sleep 1", "shot artifacts/screens/copy.png", "tap 決定", "sleep 1",
            "tap Button_home", "wait Button_quest");
        ScreenHere.Account(static account =>
        {
            // Places on the screen count from 1 and the saved members from 0, so place6 is
            // party[5]. The accessory has moved from party[0] to him, hence null there and a value
            // here.
            var (party, copy) = (Members(account, 1), Members(account, 2));
            Assert.Equal(account.FindCharacter(10400100)!.id, party[5].player_chara_id);
            Assert.Null(party[0].player_accessory_id![0]);
            Assert.NotNull(party[5].player_accessory_id![0]);
            Assert.Equal(party.Select(static x => x.player_chara_id), copy.Select(static x => x.player_chara_id));
        });
    });

    [Fact]
    public void A_changed_party_is_saved_when_the_game_ends_before_the_player_goes() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        screens.CreateMenu<OutGame_FormationUI>();
        await GameHere.Run("tap copy", "sleep 1", "tap CopyRow/copy", "sleep 1", "tap 決定", "sleep 1", "tap parties/name", "type うみ");
        // The screen is still open here and has not been left, so the copy and the new name can
        // reach the account only through the end of the game.
        await Device.Finish();
        ScreenHere.Account(static account =>
        {
            Assert.Equal(Members(account, 1).Select(static x => x.player_chara_id), Members(account, 2).Select(static x => x.player_chara_id));
            Assert.Contains(account.Formations, static x => x.party_name == "うみ");
        });
    });

    /// <summary>Some of its abilities are still closed; <see cref="ScreenWatch"/> sees whether all can be read.</summary>
    [Fact]
    public void A_piece_shows_its_abilities_before_it_is_worn() => ScreenHere.Play(
        Hoarder.Arrange,
        static screens => screens.CreateMenu<OutGame_FormationUI>(),
        "tap place1/armour", "sleep 1", "tap EquipRow/icon2", "sleep 2", "shot artifacts/screens/abilities.png");

    /// <summary>
    /// Fails when the party's number is not in the account. The members are taken as present
    /// without a check, so it suits parties whose places are filled.
    /// </summary>
    private static PlayerFormationCharacters[] Members(Account account, int party) =>
        [.. account.Formations.First(x => x.formation_number == party).characters.Select(static x => x!)];
}
