/*
 * Passes the figures of one battle on to the mission counters. Count takes what is reckoned
 * whether won or lost, CountClear what only a cleared quest brings. Both limit the missions with
 * the same predicate from In, built from the event of the quest's area.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Judge = Orvel.Masters.missionmaster_judge_type_DEF;

namespace Orvel.Server.Rules;

/// <summary>The missions that count what happens in battles.</summary>
static class BattleMissions
{
    /// <summary>
    /// Clear times come in ten-thousandths of a second, while missions are judged in seconds.
    /// </summary>
    private const int TimeUnitsPerSecond = 10000;

    /// <summary>Won or lost.</summary>
    public static void Count(Account account, _SD_QuestMaster quest, InGameLog log)
    {
        var only = In(account, quest);
        Missions.CountBest(account, Judge.TOTAL_DAMAGE_QUEST, log.total_damage, only);
        Missions.Count(account, Judge.TOTAL_DAMAGE_NUM, log.total_damage, only);
        Missions.Count(account, Judge.TRICK_COUNT_NUM, log.trick_count, only);
        Missions.Count(account, Judge.TRICK_BALANCE_COUNT_NUM, log.trick_balance_count, only);
        Missions.Count(account, Judge.TRICK_FIT_COUNT_NUM, log.trick_fit_count, only);
        Missions.Count(account, Judge.TRICK_POINT_NUM, log.max_trick, only);
        Missions.Count(account, Judge.USE_BLOCK_COUNT_NUM, log.max_block, only);
        Missions.Count(account, Judge.BLOCK_HEIGHT_NUM, log.max_height, only);
        Missions.CountBest(account, Judge.COMBO_UPPER_COUNT, log.max_combo, only);
        Missions.Count(account, Judge.COMBO_UPPER_COUNT_NUM, log.max_combo, only);
    }

    public static void CountClear(Account account, _SD_QuestMaster quest, int clearTime)
    {
        var only = In(account, quest);
        // The division drops fractions: a clear time of 605000 counts as 60 seconds.
        var seconds = clearTime / TimeUnitsPerSecond;
        // An area without groups gives an empty list, which intersects with nothing, so no group
        // mission counts.
        var groups = account.Masters.Require<_SD_QuestAreaMaster>(quest.quest_area_id).quest_area_mission_group ?? [];
        Missions.Reach(account, Judge.CLEAR_QUEST, mission => mission.judge_value == quest.ID && only(mission));
        Missions.Count(account, Judge.CLEAR_QUEST_NUM, only: only);
        Missions.Count(account, Judge.CLEAR_TIME_NUM, seconds, only);
        Missions.Count(account, Judge.CLEAR_QUEST_AREA_MISSION_GROUP, only: mission =>
            mission.sub_judge_value?.Intersect(groups).Any() == true && only(mission));
        // Compares the exact time and not the rounded seconds: a mission for 60 seconds allows up
        // to 600000, so 605000 misses it. The product is reckoned as long because an int overflows
        // above 214748 seconds.
        Missions.Reach(account, Judge.CLEAR_TIME, mission => clearTime <= mission.judge_value * (long)TimeUnitsPerSecond && only(mission));
    }

    /// <summary>A battle counts for the missions of an event only in the event's own areas.</summary>
    public static Predicate<_SD_MissionMaster> In(Account account, _SD_QuestMaster quest) =>
        Missions.OfEvent(account.Masters.Require<_SD_QuestAreaMaster>(quest.quest_area_id).event_id);
}
