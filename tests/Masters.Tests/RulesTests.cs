/*
 * Checks the rules for time and progress: day and week turns, campaign costs, opening times,
 * levels, skill boards and stamina. The time is passed in as Unix seconds or as a Moment, so no
 * result hangs on the clock, and the rows a rule needs go into TestTables. MondayFour is the
 * shared moment at which day and week turn together; Area, CharacterLevels and SkillBoard build
 * rows for several cases.
 */
namespace Orvel.Masters.Tests;

public class RulesTests
{
    /// <summary>
    /// Monday 04:00 at nine hours ahead of UTC, which is still Sunday 19:00 in UTC.
    /// </summary>
    private static readonly long MondayFour = new DateTimeOffset(2026, 3, 2, 4, 0, 0, TimeSpan.FromHours(9)).ToUnixTimeSeconds();

    [Fact]
    public void Day_and_week_turn_on_Monday_at_four_in_Japan()
    {
        Moment before = MondayFour - 1;
        Moment after = MondayFour;

        Assert.Equal((DayOfWeek.Sunday, DayOfWeek.Monday), (before.Weekday, after.Weekday));
        Assert.Equal((1, 1, 1), (after.Day - before.Day, after.Week - before.Week, after.HalfDay - before.HalfDay));
        // Half days turn at 04:00 and at 16:00, so twelve hours later the count is one higher.
        Assert.Equal(after.HalfDay + 1, new Moment(MondayFour + 12 * 3600).HalfDay);
        Assert.Equal(after.Week, new Moment(MondayFour + 7 * 86400 - 1).Week);
    }

    [Fact]
    public void A_campaign_divides_stamina_costs_rounding_up()
    {
        var tables = new TestTables(
            new _SD_CampaignMaster { ID = 1, quest_area_master_id = 5, start_at = 100, end_at = 200 },
            new _SD_CampaignEffectMaster { ID = 1, campaign_master_id = 1, effect_type = 1, effect_value = 2 });
        var quest = new _SD_QuestMaster { quest_area_id = 5, cost_type = 2, required_cost = 15 };

        // 15 divided by 2 is 7.5, rounded up to 8; second 200 still belongs to the campaign.
        Assert.Equal(8, tables.GetQuestCost(quest, 200));
        Assert.Equal(15, tables.GetQuestCost(quest, 201));
        // The grace of 60 seconds keeps the campaign that ended at 200 in force at 201.
        Assert.Equal(8, tables.GetQuestCost(quest, new Moment(201, Grace: 60)));
        // The quest is passed in directly, so the change counts at once: type 3 keeps the full 15
        // and type 1 costs nothing, even while the campaign runs.
        quest.cost_type = 3;
        Assert.Equal(15, tables.GetQuestCost(quest, 200));
        quest.cost_type = 1;
        Assert.Equal(0, tables.GetQuestCost(quest, 200));
    }

    /// <summary>
    /// Each row changes one training area, which is then judged on a Monday. The closed cases,
    /// apart from the other weekday, set Monday too, so the event, holding period or calendar alone
    /// keeps them shut. A calendar replaces the holding period, and a calendar group without
    /// periods sets no limit.
    /// </summary>
    public static TheoryData<string, _SD_QuestAreaMaster, bool> Areas => new()
    {
        { "its weekday", Area(area => area.piriod_monday = 1), true },
        { "another weekday", Area(area => area.piriod_sunday = 1), false },
        { "a story area on any day", Area(area => area.quest_category_id = 1), true },
        { "a campaign that forces it open", Area(area => area.ID = 2), true },
        { "a running event", Area(area => (area.event_id, area.piriod_monday) = (1, 1)), true },
        { "an event that is over", Area(area => (area.event_id, area.piriod_monday) = (2, 1)), false },
        { "an unknown event", Area(area => (area.event_id, area.piriod_monday) = (9, 1)), false },
        { "its holding period is over", Area(area => (area.quest_holding_start, area.quest_holding_end, area.piriod_monday) = (1, 2, 1)), false },
        { "a calendar in place of the holding period", Area(area => (area.quest_holding_start, area.quest_holding_end, area.quest_area_calendar_group_id, area.piriod_monday) = (1, 2, 1, 1)), true },
        { "a calendar whose periods are over", Area(area => (area.quest_area_calendar_group_id, area.piriod_monday) = (2, 1)), false },
        { "a calendar without periods", Area(area => (area.quest_area_calendar_group_id, area.piriod_monday) = (3, 1)), true },
    };

    [Theory]
    [MemberData(nameof(Areas))]
    public void An_area_opens_by_event_calendar_and_weekday(string because, _SD_QuestAreaMaster area, bool open)
    {
        // Used below as both start and end of a period, which shows that both seconds are
        // included.
        var now = (int)MondayFour;
        var tables = new TestTables(
            new _SD_EventMaster { ID = 1, start_date = now, end_date = now },
            new _SD_EventMaster { ID = 2, start_date = 1, end_date = now - 1 },
            new _SD_CampaignMaster { ID = 1, quest_area_master_id = 2, force_open = 1, start_at = now, end_at = now },
            new _SD_QuestAreaCalendarMaster { ID = 1, quest_area_calendar_group_id = 1, start_at = 1, end_at = 2 },
            new _SD_QuestAreaCalendarMaster { ID = 2, quest_area_calendar_group_id = 1, start_at = now, end_at = now + 5 },
            new _SD_QuestAreaCalendarMaster { ID = 3, quest_area_calendar_group_id = 2, start_at = 1, end_at = 2 });

        Assert.True(open == tables.IsQuestAreaOpen(area, now), because);
    }

    /// <summary>One without an end has always run.</summary>
    [Theory]
    [InlineData(99, 200, true)]
    [InlineData(100, 200, false)]
    [InlineData(0, 100, true)]
    [InlineData(0, 99, false)]
    [InlineData(200, 0, true)]
    public void A_sale_opens_a_second_after_its_start(int start, int end, bool isOpen)
    {
        // The start must lie before now, and the end must not: 99 to 200 is open, 100 to 200 is
        // not yet. With an end of 0 the start does not matter, so even a start of 200 is open.
        Moment now = 100;

        Assert.Equal(isOpen, MasterTables.IsExchangeOpen(new _SD_ExchangeShopMaster { sale_start = start, sale_end = end }, now, static _ => false));
        Assert.Equal(isOpen, MasterTables.IsEventShopOpen(new _SD_EventShopGroupMaster { start_at = start, close_at = end }, now));
    }

    [Theory]
    [InlineData(-5, 1)]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(5000, 3)]
    public void A_level_is_reached_at_its_threshold(int exp, int level)
    {
        var tables = new TestTables(CharacterLevels(0, 100, 300));

        Assert.Equal(level, tables.GetCharaLevelFromExp(exp));
        // Levels beyond the table are held at its ends: level 0 reads 0, and the last level gives
        // its own threshold, 300, as the next.
        Assert.Equal((0, 300), (tables.GetThisLvUpExp_ByLv_ForChara(0), tables.GetNextLvUpExp_ForChara(3)));
    }

    [Fact]
    public void Experience_stops_at_the_level_cap()
    {
        var tables = new TestTables(
        [
            .. CharacterLevels(0, 100, 300),
            new _SD_CharaLimitLevelMaster { id = 1, chara_limit_level_group_id = 1, limit_level = 2 },
        ]);
        var chara = new _SD_CharaMaster { chara_limit_level_group_id = 1 };

        Assert.Equal(90, tables.AddCharaExp(chara, 0, 50, 40));
        // The cap is level 2, reached at 100. 50 plus int.MaxValue does not fit in an int, so the
        // sum must not wrap before it is held at 100.
        Assert.Equal(100, tables.AddCharaExp(chara, 0, 50, int.MaxValue));
    }

    [Fact]
    public void Crystals_grow_along_the_totals_of_their_table()
    {
        var tables = new TestTables(
            new _SD_CrystalExpMaster { ID = 1, exp_table_id = 1, level = 1 },
            new _SD_CrystalExpMaster { ID = 2, exp_table_id = 1, level = 2, cost = 10 },
            new _SD_CrystalExpMaster { ID = 3, exp_table_id = 1, level = 3, cost = 30 });
        var crystal = new _SD_CrystalMaster { exp_table_id = 1 };

        // The cost column is a running total, so the steps are 10 - 0 and 30 - 10, and the top
        // level needs nothing more.
        Assert.Equal([10, 20, 0], new[] { 1, 2, 3 }.Select(level => tables.GetCrystalExpToNextLevel(1, level)));
        Assert.Equal(3, tables.GetCrystalExpData(1, 7)?.level);
        Assert.Equal((1, 2, 3), (tables.GetCrystalLevelFromExp(1, 9), tables.GetCrystalLevelFromExp(1, 29), tables.GetCrystalLevelFromExp(1, 99)));
        // From 12 to the 30 of level 3 takes 18, and one held item counts as one point.
        Assert.True(tables.CanCrystalLevelUp(crystal, level: 2, exp: 12, heldItems: 18));
        Assert.False(tables.CanCrystalLevelUp(crystal, level: 2, exp: 12, heldItems: 17));
        Assert.False(tables.CanCrystalLevelUp(crystal, level: 3, exp: 30, heldItems: 999));
    }

    /// <summary>
    /// The bits follow the piece IDs, which gives the positions 30, 20, 10, 40. So 6 sets bits 1
    /// and 2, for 20 and 10. Position 30 is open even without its bit, and it is all that null or
    /// unreadable text opens.
    /// </summary>
    [Theory]
    [InlineData(null, "30")]
    [InlineData("abc", "30")]
    [InlineData("1", "30")]
    [InlineData("6", "30,20,10")]
    [InlineData("-1", "30,20,10,40")]
    public void A_skill_board_status_is_a_mask_in_the_order_of_the_piece_ids(string? status, string open)
    {
        var tables = SkillBoard();

        Assert.Equal(open, string.Join(',', tables.DecodeSkillBoardStatus(status).Where(piece => piece.Value).Select(piece => piece.Key)));
    }

    [Fact]
    public void Opened_pieces_are_found_open()
    {
        var tables = SkillBoard();

        var status = tables.OpenSkillBoardPieces(tables.OpenSkillBoardPieces("0", [10]), [40]);

        // Position 10 is bit 2 and position 40 is bit 3, so 4 + 8 = 12; the bit of the first piece
        // is not added though it reads as open.
        Assert.Equal("12", status);
        Assert.Throws<ArgumentException>(() => tables.OpenSkillBoardPieces(status, [99]));
    }

    /// <summary>
    /// One point takes 300 seconds: 1000 seconds give 3 points and move the time by 900, so the odd
    /// 100 still count later. At the maximum or above it the time becomes now, and stamina above it
    /// is kept. A now before updatedAt changes nothing.
    /// </summary>
    [Theory]
    [InlineData(10, 1000, 13, 900)]
    [InlineData(10, 20000, 50, 20000)]
    [InlineData(60, 1000, 60, 1000)]
    [InlineData(10, -100, 10, 0)]
    public void Stamina_comes_back_point_by_point(int stamina, long now, int recovered, long updatedAt) =>
        Assert.Equal((recovered, updatedAt), StaminaRecovery.Recover(stamina, maximum: 50, updatedAt: 0, now));

    private static _SD_QuestAreaMaster Area(Action<_SD_QuestAreaMaster> change)
    {
        var area = new _SD_QuestAreaMaster { ID = 1, quest_category_id = QuestCategory_DEF.TRAINING };
        change(area);
        return area;
    }

    /// <summary>
    /// The position gives the level, from 1 up: 0, 100, 300 become IDs 1 to 3. As object[] the rows
    /// pass to TestTables as its records, not as a single one.
    /// </summary>
    private static object[] CharacterLevels(params int[] thresholds) =>
        [.. thresholds.Select((exp, index) => new _SD_ExpCharacterMaster { ID = index + 1, exp = exp })];

    private static TestTables SkillBoard() => new(
        new _SD_PieceMaster { ID = 3, position = 10 },
        new _SD_PieceMaster { ID = 1, position = 30 },
        new _SD_PieceMaster { ID = 2, position = 20 },
        new _SD_PieceMaster { ID = 4, position = 40 });
}
