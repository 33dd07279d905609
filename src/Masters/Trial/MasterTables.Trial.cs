/*
 * Hands out the trial tables whole, as arrays for the caller to filter, and works out how strong a
 * trial's enemies are in a given loop.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_TrialMaster[] GetAllTrialMaster() => Table<_SD_TrialMaster>().ToArray();

    public _SD_TrialQuestMaster[] GetAllTrialQuestMaster() => Table<_SD_TrialQuestMaster>().ToArray();

    public _SD_TrialFloorTextMaster[] GetAllTrialFloorText() => Table<_SD_TrialFloorTextMaster>().ToArray();

    public _SD_TrialWalkRewardMaster[] GetAllTrialWalkReward() => Table<_SD_TrialWalkRewardMaster>().ToArray();

    public _SD_TrialWalkRewardLotteryGroupMaster[] GetAllTrialWalkRewardLotteryGroup() =>
        Table<_SD_TrialWalkRewardLotteryGroupMaster>().ToArray();

    public _SD_TrialWalkRewardLotteryMaster[] GetAllTrialWalkRewardLottery() =>
        Table<_SD_TrialWalkRewardLotteryMaster>().ToArray();

    /// <summary>What the values of a trial's enemies are multiplied by in a loop; loops beyond the table keep its last strength.</summary>
    public float GetTrialEnemyScaleRate(int questAreaId, int loopNumber)
    {
        var loops = Table<_SD_TrialEnemyScaleParamMaster>().Where(loop => loop.quest_area_master_id == questAreaId);
        // Null when the area has no rows; the comparison below is then false, the search finds
        // nothing and the rate is 1.
        var last = loops.MaxBy(loop => loop.loop_num);
        // With loops 1 to 5, loop 8 takes row 5. A loop missing below the last gets no row, and so
        // also 1.
        var scale = last?.loop_num < loopNumber ? last : Array.Find(loops, loop => loop.loop_num == loopNumber);
        // The float divisor keeps the fraction: 12500 gives 1.25.
        return scale is null ? 1 : scale.param_up_ratio / 10000f;
    }
}
