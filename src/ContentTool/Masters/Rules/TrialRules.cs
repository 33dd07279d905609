/*
 * Builds the trial's records from its quests and its reward table. Make takes the area from the
 * first trial record, and each quest of that area yields a floor and the text shown for it.
 * AddReward then turns each reward row into a box, up to two lottery groups and their entries. The
 * IDs are nested, each level adding a digit to the number above it.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The floors of the trial are its quests in order; every ten floors it grows harder.</summary>
internal static class TrialRules
{
    public static void Make(MasterContent content)
    {
        var trial = content.First<_SD_TrialMaster>().quest_area_master_id;
        var texts = content.Rows("trial_floors");
        content.ForEach(content.Rows("quests").Where(row => row.Int("area") == trial), row =>
        {
            // The quest's order serves as floor and as ID of both records, so it must be unique
            // within the area.
            var floor = row.Int("order");
            // Whole-number division: floors 1 to 10 give 0, floors 11 to 20 give 1.
            content.Add(row, new _SD_TrialQuestMaster
            {
                ID = floor,
                floor = floor,
                quest_difficulty = (floor - 1) / 10,
                quest_master_id = row.Int("id"),
            });
            // Takes the last row in table order that starts at or below the floor, so the rows
            // must stand in ascending order. With texts from 1, 11 and 21, floor 15 gets that of
            // 11. A floor before the first text is a fault.
            content.Add(row, new _SD_TrialFloorTextMaster
            {
                ID = floor,
                quest_area_master_id = trial,
                floor = floor,
                floor_text = (texts.LastOrDefault(text => text.Int("from_floor") <= floor) ?? throw row.Fault("order", "trial_floors.csv has no text for this floor")).Text("text"),
            });
        });
        content.ForEach("trial_rewards", row => AddReward(content, row, trial));
    }

    /// <summary>What a box holds is sure to come, or one thing of it is drawn.</summary>
    private static void AddReward(MasterContent content, CsvRow row, int trial)
    {
        // The walk count is also the ID, so two rows cannot share one.
        var id = row.Int("walk");
        content.Add(row, new _SD_TrialWalkRewardMaster
        {
            ID = id,
            quest_area_master_id = trial,
            required_quest_walk_count = id,
            reward_category = row.Int("box"),
        });
        // Walk 50 gets the groups 501 and 502.
        AddGroup(id * 10 + 1, "sure");
        AddGroup(id * 10 + 2, "one_of");

        void AddGroup(int group, string column)
        {
            var rewards = Reward.ReadAll(row, column, content.Names);
            // An empty column makes no group, so a box may have just one of the two.
            if (rewards.Length == 0)
                return;
            content.Add(row, new _SD_TrialWalkRewardLotteryGroupMaster { ID = group, trial_walk_reward_master_id = id });
            var order = 0;
            foreach (var reward in rewards)
            {
                order++;
                // The order is the last digit: group 501 has 5011, 5012 and so on, which leaves
                // room for nine rewards.
                content.Add(row, new _SD_TrialWalkRewardLotteryMaster
                {
                    ID = group * 10 + order,
                    trial_walk_reward_lottery_group_master_id = group,
                    category_id = reward.Category,
                    master_id = reward.Id,
                    count = reward.Count,
                    display_order = order,
                });
            }
        }
    }
}
