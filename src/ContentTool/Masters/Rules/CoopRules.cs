/*
 * Makes the co-op tables: first the fever effects and prize labels that all quests share, then for
 * each row of coop_quests a fever with its conditions, the prizes, their rewards and the daily
 * reward. The place of the row, counted from 1, numbers the records of the fever, prizes and daily
 * reward. It reads quests and enemies made earlier and writes reward numbers into the quest
 * record, so it must run after the rules that make those.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Every co-op quest has the same prizes and the same ways to a fever; its numbers begin with its place in the table.</summary>
internal static class CoopRules
{
    /// <summary>
    /// The one group that every fever effect is put in and every quest's fever refers to.
    /// </summary>
    private const int FeverEffects = 1;
    private const int FeverTurns = 3;

    /// <summary>
    /// The position plus 1 is the condition_type: "height" is 1 and "skills" is 6. Reordering
    /// changes the meaning of the records.
    /// </summary>
    private static readonly string[] Measures = ["height", "trick_points", "tricks", "blocks", "damage", "skills"];

    public static void Make(MasterContent content)
    {
        AddFeverEffects(content);
        AddPrizeLabels(content);
        var place = 0;
        content.ForEach("coop_quests", row =>
        {
            // Counted before anything can throw, so a faulty row still uses up its number. Moving
            // a row changes the ids of its records.
            place++;
            AddFever(content, row, place);
            AddPrizes(content, row, place);
            AddPrizeRewards(content, row);
            AddDailyReward(content, row, place);
        });
    }

    private static void AddFeverEffects(MasterContent content)
    {
        var kinds = SkillRules.Kinds(content);
        content.ForEach("fever_effects", row =>
        {
            // The id of the row replaces whatever the effect came with, and must be set before the
            // fever record below copies it.
            var effect = SkillRules.Effect(row, "effect", row.Text("effect"), kinds, content.Names);
            effect.ID = row.Int("id");
            content.Add(row, effect);
            content.Add(row, new _SD_CoopBattleFeverEffectMaster
            {
                ID = row.Int("id"),
                fever_effect_group_id = FeverEffects,
                chara_skill_effect_master_id = effect.ID,
                description = row.Text("text"),
            });
        });
    }

    private static void AddPrizeLabels(MasterContent content)
    {
        content.ForEach("prizes", row =>
        {
            var type = row.Int("id");
            content.Add(row, new _SD_CoopBattlePrizeLabelMaster { ID = type, prize_type = type, label_format = row.Text("text") });
        });
    }

    private static void AddFever(MasterContent content, CsvRow row, int place)
    {
        var quest = QuestRules.Find(row, content);
        // Needed for thresholds written as a share: with hp 50000, "25%" is 2500 ten-thousandths
        // and gives 12500. The product is taken as long because it can exceed an int.
        var hp = FeaturedHp(row, quest, content);
        content.Add(row, new _SD_CoopBattleFeverMaster
        {
            ID = place,
            quest_master_id = quest.ID,
            gauge_condition_group_id = place,
            fever_effect_group_id = FeverEffects,
            turn_count = FeverTurns,
        });
        // The conditions are read again for each quest, so one bad cell is noted as often as there
        // are quests reaching it; Pack drops the repeats. Condition 3 of the quest in place 2 gets
        // the id 203, so condition ids must stay below 100.
        content.ForEach("fever_conditions", condition => content.Add(condition, new _SD_CoopBattleFeverGaugeConditionMaster
        {
            ID = place * 100 + condition.Int("id"),
            gauge_condition_group_id = place,
            condition_type = Measure(condition),
            threshold = condition.Text("threshold").EndsWith('%')
                ? (int)((long)hp * condition.Share("threshold") / 10000)
                : condition.Int("threshold"),
            increase_fever_gauge = condition.Int("gauge"),
            description = condition.Text("text"),
            contribution_description = condition.Text("score"),
        }));
    }

    /// <summary>
    /// IndexOf gives -1 for an unknown word, which becomes a fault that lists the allowed ones.
    /// </summary>
    private static int Measure(CsvRow row) => Array.IndexOf(Measures, row.Text("counts")) is var index and >= 0
        ? index + 1
        : throw row.Fault("counts", $"'{row.Text("counts")}' is none of {string.Join(", ", Measures)}");

    /// <summary>
    /// The featured enemy is the one whose ID equals the quest's strategy_tips_id. Only a missing
    /// record is a fault; an hp of 0 is returned as it is.
    /// </summary>
    private static int FeaturedHp(CsvRow row, _SD_QuestMaster quest, MasterContent content) =>
        content.Records<_SD_EnemyMaster>().FirstOrDefault(enemy => enemy.ID == quest.strategy_tips_id)?.hp
        ?? throw row.Fault("quest", "its featured enemy is in none of its waves");

    private static void AddPrizes(MasterContent content, CsvRow row, int place)
    {
        // Here the outer row is the quest and the inner one the prize. Prize 5 in place 2 gets the
        // id 2005, so prize ids must stay below 1000.
        content.ForEach("prizes", prize =>
        {
            var type = prize.Int("id");
            content.Add(prize, new _SD_CoopBattlePrizeMaster
            {
                ID = place * 1000 + type,
                quest_master_id = row.Int("quest"),
                name = prize.Text("name"),
                prize_type = type,
                prize_rank = prize.Int("rank"),
                priority = type,
            });
        });
    }

    /// <summary>What the best prize and the others bring are drops with the number of the quest.</summary>
    private static void AddPrizeRewards(MasterContent content, CsvRow row)
    {
        // Two drop tables are numbered from the quest: 500 takes 500 for the best prize and 501
        // for the others, so the number after a co-op quest's must be free among the drops as
        // well.
        var quest = QuestRules.Find(row, content);
        quest.mvp_reward_id = quest.ID;
        quest.multiplay_reward_id = quest.ID + 1;
        content.Add(row, DropRules.Table(quest.mvp_reward_id, Reward.ReadAll(row, "best_prize", content.Names)));
        content.Add(row, DropRules.Table(quest.multiplay_reward_id, Reward.ReadAll(row, "prize", content.Names)));
    }

    private static void AddDailyReward(MasterContent content, CsvRow row, int place)
    {
        // Exactly one reward is required; an empty cell or a second reward is a fault.
        var reward = Reward.ReadOne(row, "daily_reward", content.Names);
        content.Add(row, new _SD_CoopBattleDailyRewardItemMaster
        {
            ID = place,
            quest_master_id = row.Int("quest"),
            category_id = reward.Category,
            master_id = reward.Id,
            count = reward.Count,
        });
    }
}
