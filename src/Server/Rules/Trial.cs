/*
 * Tracks a player's way through the trial area. AddClear records a cleared quest under the present
 * loop, moves floor and walk count on, and lets OfferRewards mark the rewards that the walk count
 * has reached. GetReward then hands out one waiting reward for each call, drawing its contents by
 * lot. Reset starts the next loop, which makes the quests count as first clears again while the
 * walk count runs on.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The trial: its floors, its loops and the rewards on the way.</summary>
static class Trial
{
    private const int Area = 800000000;

    /// <summary>
    /// A player without a status gets one of zeros, which is not stored until something changes it.
    /// </summary>
    public static PlayerTrialStatus Status(Account account) =>
        account.Quests.player_trial_statuses.Find(Area) ?? new PlayerTrialStatus(Area, 0, 0, 0);

    /// <summary>The floor of a trial quest, null for any other quest.</summary>
    public static int? FloorOf(MasterTables masters, _SD_QuestMaster quest) => quest.quest_area_id == Area
        ? masters.Table<_SD_TrialQuestMaster>().First(row => row.quest_master_id == quest.ID)?.floor
        : null;

    /// <summary>The first clear in a loop leads one step further.</summary>
    public static void AddClear(Account account, _SD_QuestMaster quest)
    {
        if (FloorOf(account.Masters, quest) is not { } floor)
            return;
        var status = Status(account);
        var clears = account.Quests.player_trial_quest_statuses;
        // The key holds the loop number: a repeat in the same loop only raises its count, while
        // the same quest in the next loop is a first clear.
        if (clears.Find((status.loop_num, quest.ID)) is { } earlier)
        {
            clears.Set(earlier with { clear_count = earlier.clear_count + 1 });
            return;
        }
        clears.Set(new PlayerTrialQuestStatuses(quest.ID, status.loop_num, 1));
        status = status with
        {
            floor = Math.Max(status.floor, floor),
            clear_quest_walk_count = status.clear_quest_walk_count + 1,
        };
        // To be stored before rewards are offered, because TimesReached reads the status afresh
        // from the account.
        account.Quests.player_trial_statuses.Set(status);
        OfferRewards(account);
    }

    public static GetTrialWalkRewardResult GetReward(Account account, GetTrialWalkRewardRequest request)
    {
        var rewards = account.Quests.player_trial_walk_reward_statuses;
        if (rewards.Find(request.trial_walk_reward_master_id) is not { received: false } waiting)
            return new GetTrialWalkRewardResult([]);
        var count = waiting.received_count + 1;
        // The reward stays open while it has been reached more often than received. Reached 3
        // times and received once, this call makes it 2 and leaves it open; the next makes it 3
        // and closes it.
        var isLast = !Way(account).Any(reward => reward.ID == waiting.trial_walk_reward_master_id && TimesReached(account, reward) > count);
        rewards.Set(waiting with { received_count = count, received = isLast });
        return new GetTrialWalkRewardResult(account.Grant(Draw(account, waiting.trial_walk_reward_master_id)));
    }

    /// <summary>Begins the next loop once every trial quest is cleared in this one.</summary>
    public static void Reset(Account account, ResetTrialRequest request)
    {
        if (request.quest_area_master_id != Area)
            throw Refusal.Malformed($"Area {request.quest_area_master_id} is no trial.");
        var status = Status(account);
        var isFinished = account.Masters.GetAllTrialQuestMaster().All(quest =>
            account.Quests.player_trial_quest_statuses.Contains((status.loop_num, quest.quest_master_id)));
        // The clears of the old loop remain under its number, and the walk count is left alone, so
        // rewards already received are not earned again. An unfinished loop is left as it is,
        // without an error.
        if (isFinished)
            account.Quests.player_trial_statuses.Set(status with { loop_num = status.loop_num + 1, floor = 0 });
    }

    private static void OfferRewards(Account account)
    {
        var rewards = account.Quests.player_trial_walk_reward_statuses;
        foreach (var reward in Way(account))
        {
            var status = rewards.Find(reward.ID) ?? new PlayerTrialWalkRewardStatus(reward.ID, 0, false);
            // This also reopens a reward that was closed, once the walk has reached it again; its
            // received count is kept.
            if (status.received_count < TimesReached(account, reward))
                rewards.Set(status with { received = false });
        }
    }

    /// <summary>Beyond the last reward of the way, that one comes again at fixed distances.</summary>
    private static int TimesReached(Account account, _SD_TrialWalkRewardMaster reward)
    {
        var beyond = Status(account).clear_quest_walk_count - reward.required_quest_walk_count;
        if (beyond < 0)
            return 0;
        var isGoal = Way(account).All(other => other.required_quest_walk_count <= reward.required_quest_walk_count);
        var distance = account.Masters.GetAllTrialMaster().First(trial => trial.quest_area_master_id == Area).loop_required_quest_walk_count;
        // With 30 clears required, a distance of 10 and 55 walked, 25 lie beyond: 1 + 25 / 10
        // gives 3 times. A reward that is not the furthest counts once, as does the furthest when
        // the distance is 0, which also avoids dividing by it.
        return isGoal && distance > 0 ? 1 + beyond / distance : 1;
    }

    private static _SD_TrialWalkRewardMaster[] Way(Account account) =>
        [.. account.Masters.GetAllTrialWalkReward().Where(reward => reward.quest_area_master_id == Area)];

    /// <summary>One content of each of the reward's groups.</summary>
    private static IEnumerable<Item> Draw(Account account, int rewardId)
    {
        foreach (var group in account.Masters.GetAllTrialWalkRewardLotteryGroup().Where(group => group.trial_walk_reward_master_id == rewardId))
        {
            var contents = account.Masters.Table<_SD_TrialWalkRewardLotteryMaster>().Where(content =>
                content.trial_walk_reward_lottery_group_master_id == group.ID);
            // The index is drawn from the number of contents, without regard to any weight. A
            // group needs at least one content, since an empty array has nothing to pick.
            var drawn = contents[account.Dice.Next(contents.Length)];
            yield return new Item(drawn.category_id, drawn.master_id, drawn.count);
        }
    }
}
