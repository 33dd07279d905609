/*
 * Checks the lookups of MasterTables on small or empty tables. TestTables puts the given records
 * in place and collects reports in Misses, so a test can check both the answer and whether its
 * absence was reported. The cases fix the edges: missing ids, values beyond the rows, first and
 * last seconds, and the order of results.
 */
using System.Reflection;

namespace Orvel.Masters.Tests;

public class MasterTablesTests
{
    [Fact]
    public void A_missing_id_is_reported_once_and_gives_nothing()
    {
        var tables = new TestTables();

        Assert.Null(tables.GetQuestData(12));
        Assert.Equal("Error _SD_QuestMaster(GetQuestData) id: 12 is NotFound", Assert.Single(tables.Misses));
        // A quiet lookup gives null as well but adds no message, so the count stays at one.
        Assert.Null(tables.GetCharaData(12, quiet: true));
        Assert.Single(tables.Misses);
    }

    [Fact]
    public void No_lookup_fails_on_tables_that_were_never_loaded()
    {
        var tables = new TestTables();
        string[] beginnings = ["Get", "Find", "Has", "Can", "Is", "TryGet"];
        // Lookups that return ref structs are left out because reflection cannot box their
        // results.
        var lookups = typeof(MasterTables).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(method => beginnings.Any(method.Name.StartsWith) && !method.ReturnType.IsByRefLike);

        // Nothing is asserted here: a lookup that throws makes Invoke throw, and that fails the
        // test.
        foreach (var lookup in lookups)
            lookup.Invoke(tables, [.. lookup.GetParameters().Select(parameter => SomeValue(parameter.ParameterType))]);
    }

    [Fact]
    public void A_table_with_a_repeated_id_is_refused_and_the_old_one_stays()
    {
        var tables = new TestTables(new _SD_ItemMaster { ID = 1, name = "old" });

        Assert.Throws<ArgumentException>(() => tables.Put(new _SD_ItemMaster { ID = 1 }, new _SD_ItemMaster { ID = 1 }));
        Assert.Equal("old", tables.GetItemData(1)?.name);
    }

    [Fact]
    public void Finding_a_row_by_its_id_allocates_nothing()
    {
        var tables = new TestTables(new _SD_ItemMaster { ID = 1 });
        // One call beforehand keeps allocations made on first use out of the measurement.
        tables.GetItemData(1);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            tables.GetItemData(1);

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_battle_may_change_the_skill_effect_it_was_given()
    {
        var tables = new TestTables(new _SD_CharaSkillEffectMaster { ID = 1, skill_param = 10 });

        // The lookup hands out a copy, so the 99 written here does not reach the table.
        tables.GetCharaSkillEffectData(1)!.skill_param = 99;

        Assert.Equal(10, tables.GetCharaSkillEffectData(1)!.skill_param);
    }

    /// <summary>
    /// The row with the highest step not above the asked one counts: group 8 has steps 0 and 2, so
    /// step 1 gives 45, and step 5 in group 7 gives 60. A group without rows gives 100.
    /// </summary>
    [Theory]
    [InlineData(7, 0, 40)]
    [InlineData(7, 1, 50)]
    [InlineData(7, 5, 60)]
    [InlineData(8, 1, 45)]
    [InlineData(9, 0, 100)]
    public void The_level_cap_follows_the_limit_step(int group, int step, int cap)
    {
        var tables = new TestTables(
            Limit(8, 2, 65), Limit(7, 2, 60), Limit(7, 0, 40), Limit(8, 0, 45), Limit(7, 1, 50));

        Assert.Equal(cap, tables.GetCharaLimitLevel(group, step));

        static _SD_CharaLimitLevelMaster Limit(int group, int step, int level) =>
            new() { id = group * 10 + step, chara_limit_level_group_id = group, limit_step = step, limit_level = level };
    }

    /// <summary>
    /// A combo outside the table is held at its ends: 0 takes the first rate, 25 the third.
    /// </summary>
    [Theory]
    [InlineData(0, 1f)]
    [InlineData(2, 1.5f)]
    [InlineData(25, 2f)]
    public void Combos_beyond_the_table_take_its_last_rate(int combo, float rate)
    {
        var tables = new TestTables(
            new _SD_TrickComboRateMaster { ID = 1, comborate = 1 },
            new _SD_TrickComboRateMaster { ID = 2, comborate = 1.5 },
            new _SD_TrickComboRateMaster { ID = 3, comborate = 2 });

        Assert.Equal(rate, tables.GetTrickComboRate(combo));
    }

    /// <summary>
    /// The row with the highest loop_num not above the loop counts, and its ratio is in
    /// ten-thousandths: loop 2 still uses the row for 1, loop 9 uses 15000 and gives 1.5. Before
    /// the first row, or in an area without rows, the scale is 1.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 1f)]
    [InlineData(3, 1, 1f)]
    [InlineData(3, 2, 1f)]
    [InlineData(3, 3, 1.5f)]
    [InlineData(3, 9, 1.5f)]
    [InlineData(4, 1, 1f)]
    public void Trial_enemies_grow_with_the_loops(int area, int loop, float scale)
    {
        var tables = new TestTables(
            new _SD_TrialEnemyScaleParamMaster { ID = 1, quest_area_master_id = 3, loop_num = 1, param_up_ratio = 10000 },
            new _SD_TrialEnemyScaleParamMaster { ID = 2, quest_area_master_id = 3, loop_num = 3, param_up_ratio = 15000 });

        Assert.Equal(scale, tables.GetTrialEnemyScaleRate(area, loop));
    }

    /// <summary>
    /// Points outside the ranges go to the nearest rank, 0 to the first and 12,000,000 to the last.
    /// A season without rows gives null and reports a miss.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(12_000_000, 1, 2)]
    [InlineData(5, 2, null)]
    public void Points_belong_to_a_rank_of_their_season(int point, int season, int? rank)
    {
        var tables = new TestTables(
            new _SD_RankingRankRewardMaster { ID = 1, season_id = 1, ranking_point_min = 1, ranking_point_max = 999 },
            new _SD_RankingRankRewardMaster { ID = 2, season_id = 1, ranking_point_min = 1000, ranking_point_max = 9999999 });

        Assert.Equal(rank, tables.GetRankingRankReward_FromPoint(point, season)?.ID);
        Assert.Equal(rank is null ? 1 : 0, tables.Misses.Count);
    }

    [Fact]
    public void Drop_tables_come_in_table_order_and_only_real_ids_are_missed()
    {
        var tables = new TestTables(new _SD_ClearRewardMaster { ID = 3 }, new _SD_ClearRewardMaster { ID = 7 });

        Assert.Equal([3, 7], tables.GetClearReward([7, 3, 7]).Select(reward => reward.ID));
        // An id of 0 on its own is passed over silently, but beside an unknown id it does appear
        // in the message below.
        Assert.Empty(tables.GetClearReward([0]));
        Assert.Empty(tables.Misses);
        Assert.Empty(tables.GetClearReward([5, 0]));
        Assert.Equal("Error _SD_ClearRewardMaster(GetClearReward) id: 5,0 is Data NotFound", Assert.Single(tables.Misses));
    }

    [Fact]
    public void Missions_of_other_clubs_are_out_of_sight()
    {
        var tables = new TestTables(
            new _SD_MissionMaster { ID = 1, mission_type = 1 },
            new _SD_MissionMaster { ID = 2, mission_type = 1, club_master_id = 3 },
            new _SD_MissionMaster { ID = 3, mission_type = 1, club_master_id = 4 });

        tables.ReplaceMissionTable(3);
        Assert.Equal([1, 2], tables.GetMissionsByPassFlag(0).Select(mission => mission.ID));
        Assert.Null(tables.GetMissionMaster_FromID(3));

        // The choice starts from the full table again: mission 3, hidden until now, comes back.
        tables.ReplaceMissionTable(4);
        Assert.Equal([1, 3], tables.GetAllMissionMaster().Select(mission => mission.ID));
    }

    /// <summary>
    /// Event 1 ends at 200, yet its shop stays until its close_date of 300, that second included.
    /// Event 2 has no dates and counts as open at the times asked.
    /// </summary>
    [Fact]
    public void The_shop_of_an_event_outlasts_its_quests()
    {
        var tables = new TestTables(
            new _SD_EventMaster { ID = 1, start_date = 100, end_date = 200, close_date = 300, event_shop_group_master_id = 5 },
            new _SD_EventMaster { ID = 2, event_shop_group_master_id = 6 },
            new _SD_EventShopMaster { ID = 10, event_shop_group_id = 5 },
            new _SD_EventShopMaster { ID = 11, event_shop_group_id = 6 });

        Assert.Equal([11], Lines(99));
        Assert.Equal([10, 11], Lines(300));
        Assert.Equal([11], Lines(301));
        Assert.False(tables.IsEventRunning(1, 201));

        IEnumerable<int> Lines(long now) => tables.GetEventShopsOfOpenEvents(now).Select(line => line.ID);
    }

    /// <summary>
    /// A lower priority number comes first, and notices 1 and 3 with equal numbers stay in that
    /// order. The start second is included, the end second is not.
    /// </summary>
    [Fact]
    public void Notices_pop_up_by_priority_until_the_second_they_end()
    {
        var tables = new TestTables(
            new _SD_NoticeMaster { ID = 1, priority = 2, start_at = 100, end_at = 200 },
            new _SD_NoticeMaster { ID = 2, priority = 1, start_at = 100, end_at = 300 },
            new _SD_NoticeMaster { ID = 3, priority = 2, start_at = 100, end_at = 300 });

        Assert.Equal([2, 1, 3], tables.GetOpenNotices(100).Select(notice => notice.ID));
        Assert.Equal([2, 3], tables.GetOpenNotices(200).Select(notice => notice.ID));
    }

    [Fact]
    public void Two_invitation_campaigns_at_once_switch_each_other_off()
    {
        var tables = new TestTables(
            new _SD_InviteEventMaster { ID = 1, event_start_at = 100, event_end_at = 200 },
            new _SD_InviteEventMaster { ID = 2, event_start_at = 200, event_end_at = 300 });

        Assert.Equal(1, tables.GetActiveInviteEvent(199)?.ID);
        // Start and end are both inclusive, so at 200 both campaigns run and neither is chosen.
        Assert.Null(tables.GetActiveInviteEvent(200));
    }

    /// <summary>
    /// Makes an argument that Invoke accepts for a parameter type. Interfaces get a
    /// Dictionary&lt;int, bool&gt; if they have two type arguments and an int array otherwise, so a
    /// lookup that takes another kind of interface needs a case here.
    /// </summary>
    private static object? SomeValue(Type type)
    {
        // Invoke fills a by-ref parameter with its default value when it is given null.
        if (type.IsByRef)
            return null;
        if (type.IsArray)
            return Array.CreateInstance(type.GetElementType()!, 1);
        if (type.IsInterface)
            return type.GetGenericArguments() is [_, _] ? new Dictionary<int, bool>() : new[] { 5 };
        return type == typeof(string) ? "5" : Activator.CreateInstance(type);
    }
}
