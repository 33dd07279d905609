using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>How often the quests of an area give something on top.</summary>
/// <param name="rewardCount">So often again today.</param>
/// <param name="rewardMaxCount">So often a day.</param>
public readonly record struct CoopDailyRewardData(int rewardCount, int rewardMaxCount)
{
    public static CoopDailyRewardData Of(int area)
    {
        var most = MasterDataStore.Instance.GetCoopBattleDailyReward_FromQuestAreaMasterId(area)?.daily_receive_count ?? 0;
        var received = PlayerDataStore.DataStore.QuestAreaStatus.GetValueOrDefault(area)?.received_daily_reward_count ?? 0;
        return new CoopDailyRewardData(most - received, most);
    }
}
