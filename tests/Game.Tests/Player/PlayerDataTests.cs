/*
 * Feeds made-up server answers into the player data store and checks what the game then reads from
 * it. UpdatePlayerData gets the request together with its result, since the request decides which
 * sections are merged; derived values such as stamina, orb count, upgradable equipment and wearers
 * are then computed from the store and the master data. Store, clock and master data are shared
 * static state, so a test sets those it needs before it asserts. The small factories at the end
 * fill the fields that do not matter with plain values.
 */
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game.Tests;

public class PlayerDataTests : GameTest
{
    private static PlayerData Player => PlayerDataStore.DataStore;

    [Fact]
    public void Merges_only_the_sections_asked_for()
    {
        var charas = Player.Charas;

        // Characters are sent but not requested, so the store must keep the very same collection.
        // Item 1000 is the one that is counted as money.
        Merge(new GetPlayerRequest(item: true), new GetPlayerResult(items: [Item(1000, 5)], characters: [Character(1)]));

        Assert.Equal(5, Player.Money);
        Assert.Same(charas, Player.Charas);
    }

    [Fact]
    public void A_section_that_makes_no_sense_keeps_its_old_value_and_leads_to_the_title()
    {
        Merge(new GetPlayerRequest(item: true), new GetPlayerResult(items: [Item(1000, 5)]));
        var request = new GetPlayerRequest(item: true, character: true, crystal: true);
        // Two characters share the id 1, which makes their section unusable, while the items
        // before them are fine.
        var result = new GetPlayerResult(
            items: [Item(1000, 6)], characters: [Character(1), Character(1)], equipments: [], player_crystals: [new PlayerCrystal(1, 1, 0)]);

        // The update does not end by itself, because the game leaves for the title; code waiting
        // for it never goes on with half an answer.
        Assert.False(EndsByItself(Player.UpdatePlayerData(request, result)));

        // The money has moved from 5 to 6, so a bad section does not undo the good one before it.
        // The crystal that was sent is not taken over.
        Assert.Equal((6, 0, 0), (Player.Money, Player.Charas.Count, Player.PlayerCrystals.Count));
        Assert.Equal(["通信エラー 0", "left room", "title"], Screens.Shown);
    }

    [Fact]
    public void Empty_formations_stand_in_for_missing_ones_and_hide_none()
    {
        ValueList<PlayerFormation> received = [Formation(id: 5, number: 1), Formation(id: 2, number: 7)];

        Merge(new GetPlayerRequest(formation: true), new GetPlayerResult(formations: received));

        Assert.Equal(Enumerable.Range(1, 10), Player.Formations.Values.Select(formation => formation.formation_number).Order());
        Assert.Equal(received, [Player.Formations[5], Player.Formations[2]]);
    }

    [Fact]
    public void Groups_trial_quests_by_loop_in_the_order_received()
    {
        ValueList<PlayerTrialQuestStatuses> quests = [new(10, 2, 1), new(11, 1, 1), new(12, 2, 1)];

        Merge(new GetPlayerRequest(quest_status: true), new GetPlayerResult(
            quest_area_statuses: [], quest_statuses: [], quest_mission_statuses: [], player_trial_statuses: [],
            player_trial_walk_reward_statuses: [], player_trial_quest_statuses: quests));

        // The second value of a quest is its loop: 10 and 12 belong to loop 2, 11 to loop 1. Loop
        // 2 comes first because it was received first.
        Assert.Equal([2, 1], Player.TrialQuestStatus.Keys);
        Assert.Equal([quests[0], quests[2]], Player.TrialQuestStatus[2]);
    }

    [Fact]
    public void Tells_of_every_event_reward_whether_it_was_received()
    {
        MasterDataStore.Instance.Put(new _SD_EventCumulativeRewardMaster { ID = 1 }, new _SD_EventCumulativeRewardMaster { ID = 2 });

        Merge(new GetPlayerRequest(events: true), new GetPlayerResult(
            player_event_cumulative_reward_statuses: [new(2), new(3)], player_event_box_gacha_states: []));

        // The master data sets the list: 1 has not been received and is false, 2 is true, and 3 is
        // left out for want of a master record.
        Assert.Equal([KeyValuePair.Create(1, false), KeyValuePair.Create(2, true)], Player.EventCumulativeRewardStatus);
    }

    /// <summary>
    /// After 1000 seconds 10 has grown to 13, and after 20000 it stops at the maximum of 50. A
    /// value already above the maximum stays at 60, and a time stamp in the future takes nothing
    /// away.
    /// </summary>
    [Theory]
    [InlineData(10, 50, 1000, 13)]
    [InlineData(10, 50, 20000, 50)]
    [InlineData(60, 50, 20000, 60)]
    [InlineData(10, 50, -1000, 10)]
    public void Stamina_comes_back_with_time(int stamina, int maximum, int secondsAgo, int now)
    {
        ServerClock.Instance.SetTime(1700000000, ServerClockKind.NORMAL);

        Merge(new GetPlayerRequest(player: true), new GetPlayerResult(
            player: Player.Player, player_stamina: new PlayerStamina(stamina, maximum, 1700000000 - secondsAgo, 0),
            player_titles: [], player_club: new PlayerClub(0)));

        Assert.Equal(now, Player.CurrentStamina);
    }

    [Fact]
    public void More_orbs_than_a_number_holds_stay_the_largest_number()
    {
        // One more than int.MaxValue would wrap round to a negative number if the counts were
        // added as plain integers.
        Merge(new GetPlayerRequest(item: true), new GetPlayerResult(items: [Item(10010010, int.MaxValue), Item(10010030, 1)]));

        Assert.Equal(int.MaxValue, Player.AllOrbCount);
    }

    /// <param name="rank">Of the piece; the next one costs 100 coins and 3 pieces of material.</param>
    [Theory]
    [InlineData(1, 100, 3, true)]
    [InlineData(1, 99, 3, false)]
    [InlineData(1, 100, 2, false)]
    [InlineData(10, 100, 3, false)]
    public void Equipment_can_be_raised_when_the_player_can_pay(int rank, int coins, int material, bool canRankUp)
    {
        MasterDataStore.Instance.Put(
            new _SD_EquipmentMaster { ID = 7, equipment_grade_id = 1 },
            new _SD_EquipmentGradeUpMaster { ID = 1, upgrade_exp = [100], upgrade_item_id = [55], required_number = [3] });
        var piece = new PlayerEquipment(21, 7, [], rank, 0);
        Merge(new GetPlayerRequest(item: true, character: true), new GetPlayerResult(
            items: [Item(1000, coins), Item(55, material)], characters: [], equipments: [piece]));

        // Rank 1 fails with one coin or one piece of material too few; rank 10 is refused although
        // both would suffice.
        Assert.Equal(canRankUp, PlayerEquipment.CanRankUp(piece, Player.Items));
        Assert.Equal(canRankUp ? [21L] : [], PlayerEquipment.GetRankUpReadyIds());
    }

    [Fact]
    public void No_quest_starts_with_950_weapons()
    {
        MasterDataStore.Instance.Put(
            new _SD_EquipmentMaster { ID = 7, equipment_category = equipment_category_DEF.WEAPON },
            new _SD_EquipmentMaster { ID = 8, equipment_category = equipment_category_DEF.ARMOR });
        Hold(weapons: 949);
        Assert.False(PlayerUtilities.CheckCountOver_Weapon(Player));
        Hold(weapons: 950);
        Assert.True(PlayerUtilities.CheckCountOver_Weapon(Player));
        // Each call of Hold also adds 900 armours, so this shows that the two categories are
        // counted apart.
        Assert.False(PlayerUtilities.CheckCountOver_Armors(Player));

        // Ids below the wanted count become weapons, master 7, and the 900 after them armour,
        // master 8.
        void Hold(int weapons) => Merge(new GetPlayerRequest(character: true), new GetPlayerResult(
            characters: [], equipments: [.. Enumerable.Range(0, weapons + 900).Select(id => new PlayerEquipment(id, id < weapons ? 7 : 8, [], 1, 0))]));
    }

    [Fact]
    public void Knows_the_equipment_that_any_formation_wears()
    {
        // Empty places and empty slots are included on purpose. Piece 21 is worn by both 5 and 6,
        // and the first wearer counts; a piece that nobody wears gives 0.
        var formation = Formation(1, 1) with { characters = [null, new(5, 21, null, [22]), new(6, 21, 23, [null])] };

        Merge(new GetPlayerRequest(formation: true), new GetPlayerResult(formations: [formation]));

        Assert.Equal([21, 22, 23], PlayerFormation.GetAssignedEquipmentIds().Order());
        Assert.Equal((5, 6, 0), (PlayerFormation.GetWearerId(21), PlayerFormation.GetWearerId(23), PlayerFormation.GetWearerId(24)));
    }

    /// <summary>
    /// For answers that the store accepts. A refused update does not end by itself, so the test for
    /// that case calls UpdatePlayerData directly.
    /// </summary>
    private void Merge(GetPlayerRequest request, GetPlayerResult result) => Run(Player.UpdatePlayerData(request, result));

    private static PlayerItem Item(int id, int count) => new(0, id, count);

    private static PlayerCharacter Character(long id) => new(id, 1, 1, 0, "0", 1, 0, 0, 0);

    private static PlayerFormation Formation(long id, int number) => new(id, 1, 1, number, null, []);
}
