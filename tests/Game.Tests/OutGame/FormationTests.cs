/*
 * Checks how parties are reckoned and saved. Strength is the sum of the members' status with their
 * equipment and crystals. Saving goes through a static queue: AddQueue_SaveFormationTask takes the
 * edited parties, WaitSaveTask waits until they are sent, and FakeServer keeps the requests for
 * the checks and lets a test choose the answer.
 */
using Orvel.Game.Tests.Api;
using Orvel.Messages;
using Orvel.OutGame;
using static Orvel.OutGame.FormationSet;

namespace Orvel.Game.Tests.OutGame;

public class FormationTests : PartyTest
{
    private readonly FakeServer _server = new();

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_party_is_as_strong_as_its_members_and_what_they_wear()
    {
        var own = new FormationSetData(Player.Formations[1]);
        var sum = own.GetSumStatus(CharacterDataCalculator.GetCurrentHaveCharacterData(), EquipDataCalculator.GetCurrentEquipIconDataAll());

        Assert.Equal(new Status(4025, 777, 440), sum);
        // Total power adds the three figures: 4025 + 777 + 440 = 5242.
        Assert.Equal(5242, FormationSlotData.GetFormationTotalPower(GetLastSavedMyFormation_Coop()));
    }

    [Fact]
    public void Crystals_strengthen_whom_they_are_meant_for()
    {
        var crystals = CrystalBuffModel.CreateModels([new(1, 3, 5), new(2, 2, 2)]);
        var members = FormationSlotData.CalculatSlotDatas(GetLastSavedMyFormation_Coop(), crystals);

        Assert.Equal(13, crystals.Length);
        // The base is 625, 130 and 65, with 12 atk from the sword. One crystal helps both members;
        // the other adds 8 hp and 1 atk to the first alone.
        Assert.Equal(new Status(625 + 10 + 8, 142 + 1 + 1, 65 + 1), members[0]!.SumStatus);
        Assert.Equal(new Status(625 + 10, 142 + 1, 65 + 1), members[1]!.SumStatus);
    }

    [Fact]
    public void A_second_weapon_and_unknown_pieces_are_left_out()
    {
        var hero = GetLastSavedMyFormation_Coop().characters[0]!;
        var sword = hero.equipments[0]!;

        // An empty place, an unknown master, then two swords: the first sword stays, although the
        // second has rank 10.
        var slot = new FormationSlotData(hero with { equipments = [null, new(5, 1, []), sword, sword with { custom_rank = 10 }] }, 1, null);

        Assert.Equal((21110, 1, 12), (slot.equipDatas.weapons!.masterID, slot.equipDatas.weapons.itemlevel, slot.equipDatas.weapons.atk));
    }

    [Fact]
    public void Friends_fight_at_level_100_and_empty_places_stay_empty()
    {
        // The hero is gone, but the party still names character 1 in its first place.
        Receive([.. Characters.Skip(1)], Equipments);

        var party = GetLastSavedMyFormation_FreeMatch();

        Assert.Null(party.characters[0]);
        Assert.Equal((10100400, 100), (party.characters[1]!.character_master_id, party.characters[1]!.level));
        // The list is filled up with nulls to three places.
        Assert.Equal([new FormEquipment(21610, 1, []), null, null], party.characters[1]!.equipments);
    }

    [Fact]
    public void Only_what_has_changed_is_saved()
    {
        List<FormationSetData> edited = [.. Player.Formations.Values.Select(formation => new FormationSetData(formation))];
        Save(edited);
        Assert.Empty(_server.Requests);

        // Position 2 holds party 3. The switch brings character 6 to its first place together with
        // weapon 16.
        edited[2].SwitchSlot(0, 5);
        edited[4].formationName = "ひるね隊";
        Save(edited);

        var saved = MessageJson.Read<SaveFormationRequest>(_server.Requests[0].Body)!.formation!;
        Assert.Equal([3, 5], saved.Select(formation => formation.formation_number));
        Assert.Equal((6, 16), (saved[0].characters[0]!.player_chara_id, saved[0].characters[0]!.player_weapon_id));
        Assert.Equal("ひるね隊", saved[1].party_name);
    }

    [Fact]
    public void What_is_edited_while_a_save_is_under_way_is_saved_after_it()
    {
        List<FormationSetData> edited = [.. Player.Formations.Values.Select(formation => new FormationSetData(formation))];
        edited[0].formationName = "一";
        _server.Answer = request =>
        {
            // Edits just once, while the first request is being answered, so its body still holds
            // the old name. The new name needs a second request, and the single wait in Save has
            // to cover both.
            if (_server.Requests.Count == 1)
            {
                edited[0].formationName = "二";
                AddQueue_SaveFormationTask(edited, force: false);
            }
            return (200, "{}");
        };

        Save(edited);

        var names = _server.Requests.Select(request => MessageJson.Read<SaveFormationRequest>(request.Body)!.formation![0].party_name);
        Assert.Equal(["一", "二"], names);
    }

    [Fact]
    public void A_save_that_has_led_to_the_title_does_not_hold_up_the_next_player()
    {
        List<FormationSetData> edited = [new(Player.Formations[1]) { formationName = "一" }];
        _server.Answer = _ => (500, "{}");
        AddQueue_SaveFormationTask(edited, force: false);
        // After the error the wait stays open, since the game has gone back to the title.
        Assert.False(EndsByItself(WaitSaveTask()));

        // A new session token stands for the next player; the failed save must not block his
        // queue.
        ApiCrypto.SessionToken = "next";

        Assert.True(EndsByItself(WaitSaveTask()));
    }

    private static void Save(List<FormationSetData> edited)
    {
        AddQueue_SaveFormationTask(edited, force: false);
        Run(WaitSaveTask());
    }
}
