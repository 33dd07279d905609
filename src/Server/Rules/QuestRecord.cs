/*
 * Keeps the counts and best figures of each quest, and the play counts of each area. AddClear
 * updates both after a won battle, and StartDay sets the daily counts back. QuestStart reads the
 * same records to decide what is unlocked and how many plays are left, so a wrong count here locks
 * or frees quests there.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>What a player has reached in a quest, and how often it was played.</summary>
static class QuestRecord
{
    /// <summary>
    /// A quest without a record gets a blank one, which is not stored until somebody sets it.
    /// </summary>
    public static PlayerQuestStatus Of(Account account, int questId) =>
        account.Quests.quest_statuses.Find(questId)
        ?? new PlayerQuestStatus(questId, account.Id, questId, false, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, [], [], []);

    public static void AddClear(Account account, _SD_QuestMaster quest, QuestPlay play, PostProcessQuestRequest battle)
    {
        var area = account.Masters.Require<_SD_QuestAreaMaster>(quest.quest_area_id);
        var isOfToday = new Moment(play.StartedAt).Day == account.Now.Day;
        var before = Of(account, quest.ID);
        var log = battle.in_game_log;
        // Every clear raises total_count, but play_count only as Counted allows. The best figures
        // only grow. The first clear takes its time as it is, since the blank record holds 0 and
        // the minimum would stay 0 for good.
        account.Quests.quest_statuses.Set(before with
        {
            clear_flg = true,
            total_count = before.total_count + 1,
            play_count = before.play_count + Counted(quest.quest_number_limit_category, isOfToday),
            max_height = Math.Max(before.max_height, log.max_height),
            max_trick = Math.Max(before.max_trick, log.max_trick),
            max_combo = Math.Max(before.max_combo, log.max_combo),
            max_block = Math.Max(before.max_block, log.max_block),
            max_total_damage = Math.Max(before.max_total_damage, log.total_damage),
            fastest_clear_time = before.clear_flg == true ? Math.Min(before.fastest_clear_time, battle.clear_time) : battle.clear_time,
        });
        // The area goes by its own limit category: a battle begun yesterday in a daily quest of an
        // area without a daily limit adds 0 to the quest and 1 to the area.
        var ofArea = OfArea(account, area.ID);
        account.Quests.quest_area_statuses.Set(
            ofArea with { play_count = ofArea.play_count + Counted(area.limit_category, isOfToday) });
    }

    /// <summary>Gives back the plays that are counted by the day.</summary>
    public static void StartDay(Account account)
    {
        // Looped over a copy, because the body sets entries of the same collection.
        foreach (var quest in account.Quests.quest_statuses.ToArray())
        {
            if (account.Masters.Table<_SD_QuestMaster>().Find(quest.quest_id)?.quest_number_limit_category == PlayLimit.Daily)
                account.Quests.quest_statuses.Set(quest with { play_count = 0 });
        }
        foreach (var area in account.Quests.quest_area_statuses.ToArray())
        {
            var isDaily = account.Masters.Table<_SD_QuestAreaMaster>().Find(area.quest_area_id)?.limit_category == PlayLimit.Daily;
            // Stored for every area, daily or not, since the count of received daily rewards
            // starts over in all of them.
            account.Quests.quest_area_statuses.Set(
                area with { play_count = isDaily ? 0 : area.play_count, received_daily_reward_count = 0 });
        }
    }

    public static PlayerQuestAreaStatus OfArea(Account account, int areaId) =>
        account.Quests.quest_area_statuses.Find(areaId) ?? new PlayerQuestAreaStatus(areaId, 0, 0);

    /// <summary>A battle begun before the day turned does not burden the new day.</summary>
    private static int Counted(int limitCategory, bool isOfToday) => isOfToday || limitCategory != PlayLimit.Daily ? 1 : 0;
}
