/*
 * Keeps quest and trial progress as six lists in one document, each with a key of its own, so one
 * quest can have a row in several of them.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>What the player has reached in quests and in the trial.</summary>
sealed class QuestSection
{
    public Rows<int, PlayerQuestStatus> quest_statuses { get; set; } = new(quest => quest.quest_id);
    public Rows<int, PlayerQuestAreaStatus> quest_area_statuses { get; set; } = new(area => area.quest_area_id);
    /// <summary>
    /// The id may be null, and such a row gets the key 0; a second one would replace it through
    /// Rows.Set.
    /// </summary>
    public Rows<int, PlayerQuestMissionStatus> quest_mission_statuses { get; set; } = new(quest => quest.quest_id ?? 0);
    public Rows<int, PlayerTrialStatus> player_trial_statuses { get; set; } = new(trial => trial.quest_area_master_id);
    /// <summary>
    /// The key is a pair, so a quest has a row for each loop: quest 30 in loops 1 and 2 gives (1,
    /// 30) and (2, 30).
    /// </summary>
    public Rows<(int, int), PlayerTrialQuestStatuses> player_trial_quest_statuses { get; set; } = new(quest => (quest.loop_num, quest.quest_master_id));
    public Rows<int, PlayerTrialWalkRewardStatus> player_trial_walk_reward_statuses { get; set; } = new(reward => reward.trial_walk_reward_master_id);
}
