/*
 * Achieve compares the reported mission numbers with the flags stored for the quest, grants the
 * reward of each newly reached one and stores the flags again. A flag's place is that of its
 * mission in quest_mission_id.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The up to three missions within a quest. Each is rewarded once; whether it was achieved is the client's word.</summary>
static class QuestMissions
{
    public static ValueList<Item> Achieve(Account account, _SD_QuestMaster quest, IEnumerable<int> achieved)
    {
        var rewards = new ValueList<Item>();
        var before = account.Quests.quest_mission_statuses.Find(quest.ID)
            ?? new PlayerQuestMissionStatus(quest.ID, account.Id, quest.ID, [false, false, false]);
        ValueList<bool> flags = [.. before.status];
        foreach (var id in achieved)
        {
            // With missions [11, 12, 0] and flags [true, false, false], a report of 11, 12, 12
            // rewards only the first 12: setting the flag at once stops the repeat. Numbers
            // foreign to the quest are skipped.
            var place = Array.IndexOf(quest.quest_mission_id, id);
            if (id == 0 || place < 0 || place >= flags.Count || flags[place])
                continue;
            flags[place] = true;
            var mission = account.Masters.Require<_SD_QuestMissionMaster>(id);
            rewards.AddRange(account.Grant(mission.reward_type, mission.reward_item_id, mission.reward_item_num));
            Missions.Count(account, missionmaster_judge_type_DEF.GET_MISSIONQUEST_NUM, only: BattleMissions.In(account, quest));
        }
        account.Quests.quest_mission_statuses.Set(before with { status = flags });
        return rewards;
    }
}
