/*
 * Turns each row of quests into a quest record and the records that hang on it: missions, opening
 * text, advice and mostly a home background. The area gives the category, the ticket and the
 * rewards of missions, the level gives the characters' experience. Limits come from tables of
 * their own and change quest records that have already been added. The ids of missions and texts
 * are derived from the quest's id, so Quest and the methods that add them must keep the same
 * scheme.
 */
using System.Text.RegularExpressions;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The quests, with the missions, texts and advice that hang on them, and the land that home shows afterwards.</summary>
internal static class QuestRules
{
    /// <summary>The number of a background ends with its land; before it stands the light of the quest.</summary>
    private const int Lands = 10;

    /// <summary>What a quest that forbids to go on after a defeat says before its first block.</summary>
    private const string OnlyOnce = "\n<size=34><color=#FFCB3D>一回勝負。たおれたら、つづけられない。</color></size>";

    public static void Make(MasterContent content, StoryScenes scenes)
    {
        var areas = content.Index("areas", "id");
        var levels = content.Index("levels", "level");
        content.ForEach("quests", row =>
        {
            var area = areas.Find(row, "area");
            content.Add(row, Quest(row, area, levels.Find(row, "level"), content.Names, scenes));
            AddMissions(content, row, area);
            AddTexts(content, row);
            // The last digit of the background is its land: 47 shows land 7. Co-op and trial
            // quests add no land.
            if (AreaRules.Category(area) is not (QuestCategory_DEF.COOP or QuestCategory_DEF.TRIAL))
                content.Add(row, new _SD_HomeBgMaster { ID = row.Int("id"), quest_id = row.Int("id"), bg_id = row.Int("background") % Lands });
        });
        // Limits have to follow the quests, because Find searches the records added so far and
        // throws when the quest is not among them.
        content.ForEach("turn_limits", row => LimitTurns(row, Find(row, content)));
        content.ForEach("quest_limits", row => LimitPlays(row, Find(row, content)));
    }

    private static _SD_QuestMaster Quest(CsvRow row, CsvRow area, CsvRow level, Names names, StoryScenes scenes)
    {
        var id = row.Int("id");
        var category = AreaRules.Category(area);
        var (before, after) = scenes.Around(row, category);
        var cost = row.Int("cost");
        // An area with a ticket takes tickets instead of stamina; the column cost then says how
        // many.
        var ticket = area.Text("ticket").Length > 0 ? names.Items.Find(area, "ticket") : 0;
        // A fall_damage of 30HP splits into 30 and an empty rest and is a fixed number. 10% has no
        // HP in it and is read as a share.
        var (lossType, loss) = Loss(row);
        // Clearing gives ten times the cost as experience but at least 30, so a cost of 2 gives 30
        // and one of 8 gives 80; level 10 brings 300 + 400 = 700 coins. The time limit is kept in
        // tenths of a second. Enemies.Id only works out a number and makes no enemy, so the
        // featured one exists only if something asks for it at this quest's level. The three
        // mission ids must match those that AddMissions gives.
        return new _SD_QuestMaster
        {
            ID = id,
            name = row.Text("name"),
            bg_id = row.Int("background"),
            stage_id = row.Int("stage"),
            required_cost = cost,
            cost_type = ticket > 0 ? QuestCost.Item : QuestCost.Stamina,
            cost_item_id = ticket,
            enemy_wave_id = id,
            gameover_time = row.Int("seconds") * 10,
            clear_exp = Math.Max(30, cost * 10),
            clear_exp_character = level.Int("chara_exp_per_clear"),
            clear_get_coin = 300 + 40 * row.Int("level"),
            first_clear_item = Array.ConvertAll(Reward.ReadAll(row, "first_clear", names), reward =>
                new _SD_QuestMaster_first_clear_item
                {
                    item_category_id = reward.Category,
                    item_id = reward.Id,
                    item_num = reward.Count,
                }),
            clear_reward_table_id = [row.Int("drops")],
            multiplay_type = category == QuestCategory_DEF.COOP
                ? questmaster_play_type_DEF.MULTI_ONLY
                : questmaster_play_type_DEF.SORO_ONLY,
            quest_mission_id = [id * 10 + 1, id * 10 + 2, id * 10 + 3],
            dropdamage_type = lossType,
            dropdamage_num = loss,
            pre_scenario_adv_id = before,
            post_scenario_adv_id = after,
            quest_area_id = row.Int("area"),
            quest_difficulty = row.Int("difficulty"),
            quest_display_order = row.Int("order"),
            bgm_id = row.Text("music"),
            strategy_tips_id = Enemies.Id(names.Enemies.Find(row, "featured"), row.Int("level")),
            quest_number_limit_category = PlayLimit.Unlimited,
            required_quest_id = row.Int("after"),
            last_quest_flag = id == area.Int("hard_after") ? 1 : 0,
            recommended_level = row.Int("level"),
            total_damage_display_flag = category == QuestCategory_DEF.COOP || row.Text("boss_music").Length > 0 ? 1 : 0,
            quest_calendar_group_id = row.Int("calendar"),
            retry_ng = row.Int("no_continue"),
        };
    }

    /// <summary>What a lost block costs: a share of all hit points, or always as many.</summary>
    private static (int Type, int Number) Loss(CsvRow row) => row.Text("fall_damage").Split("HP") is [var number, ""]
        ? (questmaster_damage_type_DEFINE.NUMBER, row.Int("fall_damage", number))
        : (questmaster_damage_type_DEFINE.RATIO, row.Share("fall_damage"));

    /// <summary>The quest that a row names in its column quest.</summary>
    public static _SD_QuestMaster Find(CsvRow row, MasterContent content) =>
        content.Records<_SD_QuestMaster>().FirstOrDefault(quest => quest.ID == row.Int("quest")) ?? throw row.Fault("quest", "there is no such quest");

    /// <summary>
    /// Changes the record that the content already holds, so nothing is added.
    /// </summary>
    private static void LimitTurns(CsvRow row, _SD_QuestMaster quest) =>
        (quest.limit_turn, quest.limit_turn_win_flag) = (row.Int("turns"), row.Int("win"));

    /// <summary>
    /// Each quest starts out as unlimited; a row here gives it a number of plays, which counts by
    /// the day if every_day is above zero and in total otherwise.
    /// </summary>
    private static void LimitPlays(CsvRow row, _SD_QuestMaster quest)
    {
        quest.quest_number_limit = row.Int("plays");
        quest.quest_number_limit_category = row.Int("every_day") > 0 ? PlayLimit.Daily : PlayLimit.Limited;
    }

    /// <summary>The first is to win without a continue, unless nobody can continue there anyway.</summary>
    private static void AddMissions(MasterContent content, CsvRow row, CsvRow area)
    {
        // Co-op quests count as without continues even when the row does not forbid them.
        var canContinue = row.Int("no_continue") == 0 && AreaRules.Category(area) != QuestCategory_DEF.COOP;
        var named = row.Words("missions");
        // The 0 only gives the word the two parts that Mission expects and is not read. A quest
        // with continues and the missions trick:100 and combo:3 thus comes to three.
        string[] wanted = canContinue ? ["continue:0", .. named] : [.. named];
        // The number must be exactly three, as Quest has already named three mission ids.
        if (wanted.Length != 3)
            throw row.Fault("missions", canContinue ? "a quest has two missions besides the first, to win without a continue" : "a quest without continues has three missions");
        for (var slot = 1; slot <= wanted.Length; slot++)
        {
            // The rewards belong to the area and the place, so the second mission pays the same in
            // all quests of an area.
            var reward = Reward.ReadOne(area, "mission" + slot, content.Names);
            var (type, target) = Mission(row, wanted[slot - 1]);
            content.Add(row, new _SD_QuestMissionMaster
            {
                ID = row.Int("id") * 10 + slot,
                quest_mission_type = type,
                quest_mission_target_value = target,
                reward_type = reward.Category,
                reward_item_id = reward.Id,
                reward_item_num = reward.Count,
            });
        }
    }

    /// <summary>
    /// A word needs exactly one colon: trick alone or trick:1:2 matches no pattern and ends in the
    /// fault.
    /// </summary>
    private static (int Type, int Target) Mission(CsvRow row, string text) => text.Split(':') switch
    {
        ["continue", _] => (questmissionmaster_mission_type_DEF.NO_CONTINUE, 0),
        ["trick", var points] => (questmissionmaster_mission_type_DEF.TRICK_NUM, row.Int("missions", points)),
        ["combo", var count] => (questmissionmaster_mission_type_DEF.TRICK_COMBO_NUM, row.Int("missions", count)),
        ["height", var metres] => (questmissionmaster_mission_type_DEF.ORVEL_HIGH, row.Int("missions", metres)),
        ["time", var seconds] => (questmissionmaster_mission_type_DEF.CLEAR_TIME, row.Int("missions", seconds)),
        _ => throw row.Fault("missions", $"'{text}' is none of trick:100, combo:3, height:45, time:120"),
    };

    private static void AddTexts(MasterContent content, CsvRow row)
    {
        var id = row.Int("id");
        // The warning is joined on before the reading time is worked out, so that its letters
        // count as well.
        var opening = row.Text("opening") + (row.Int("no_continue") > 0 ? OnlyOnce : "");
        content.Add(row, new _SD_QuestOpeningTextMaster
        {
            ID = id,
            quest_master_id = id,
            opening_text = opening,
            time_display = ReadingTime(opening),
        });
        // This record is written even when the row names no tips.
        content.Add(row, new _SD_QuestAdviceMaster { ID = id, quest_master_id = id });
        // All tips of a quest have the same weight. Tip 7 of quest 1203 is 120307, so the numbers
        // of tips must stay below 100.
        foreach (var tip in row.Ints("advice"))
        {
            content.Add(row, new _SD_QuestAdviceLotteryMaster
            {
                ID = id * 100 + tip,
                quest_advice_master_id = id,
                defeat_tips_id = tip,
                weight = 1,
            });
        }
    }

    /// <summary>In milliseconds, for somebody who reads every letter.</summary>
    private static int ReadingTime(string text)
    {
        // Tags and white space are removed before counting, as nobody reads them. Up to 20 letters
        // stay at the least time of 2500, while 30 letters take 3600.
        const int Least = 2500, Letter = 120;
        return Math.Max(Least, Letter * Regex.Replace(text, @"<[^>]*>|\s", "").Length);
    }

    private static class QuestCost
    {
        public const int Stamina = 2;
        public const int Item = 3;
    }
}
