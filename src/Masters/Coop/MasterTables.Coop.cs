/*
 * Looks up the co-op rows of the master tables: daily rewards, prizes, bot routine and fever. A
 * fever is read in two steps: the row found by quest carries a condition group and an effect
 * group, which the two group lookups then take. Most lookups report a key without a row, but they
 * differ in how they treat the key 0.
 */
using System.Runtime.CompilerServices;

namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_CoopBattleDailyRewardMaster? GetCoopBattleDailyReward_FromQuestAreaMasterId(int questAreaMasterId)
    {
        var reward = Table<_SD_CoopBattleDailyRewardMaster>().First(row => row.quest_area_master_id == questAreaMasterId);
        // The key 0 may go without a row, so a miss is reported for other keys only; the caller
        // gets null either way.
        if (reward is null && questAreaMasterId != 0)
            ReportMiss("Error _SD_CoopBattleDailyRewardMaster(GetCoopBattleDailyReward_FromQuestAreaMasterId) questAreaMasterId: is Data NotFound");
        return reward;
    }

    public _SD_CoopBattleDailyRewardItemMaster[] GetCoopBattleDailyRewardItems(int questMasterId)
    {
        var items = Table<_SD_CoopBattleDailyRewardItemMaster>().Where(item => item.quest_master_id == questMasterId);
        // With 0 the result is returned as found, even if empty; other keys go through OrMissAll
        // with the result.
        return questMasterId == 0 ? items : OrMissAll(items, questMasterId);
    }

    public _SD_CoopBattlePrizeMaster? FindCoopBattlePrizeMasterById(int id) =>
        OrMiss(Table<_SD_CoopBattlePrizeMaster>().Find(id), id, verdict: "Not Found");

    /// <summary>
    /// The key is a value of CoopBattlePrizeType_DEF, not the ID of the label row.
    /// </summary>
    public _SD_CoopBattlePrizeLabelMaster? FindCoopBattlePrizeLabelMasterByPrizeType(int prizeType) =>
        OrMiss(
            Table<_SD_CoopBattlePrizeLabelMaster>().First(label => label.prize_type == prizeType),
            prizeType,
            verdict: "Not Found");

    /// <summary>
    /// Takes the first row in table order and needs no key; an empty table gives null without a
    /// report.
    /// </summary>
    public _SD_CoopBattleBotRoutineMaster? GetFirstCoopBattleBotRoutine() =>
        Table<_SD_CoopBattleBotRoutineMaster>().Rows is [var routine, ..] ? routine : null;

    /// <summary>
    /// 0 is not exempt here, so asking for a quest without a fever is reported too.
    /// </summary>
    public _SD_CoopBattleFeverMaster? FindCoopBattleFeverByQuestId(int questId)
    {
        var fever = Table<_SD_CoopBattleFeverMaster>().First(row => row.quest_master_id == questId);
        if (fever is null)
            ReportFeverMiss<_SD_CoopBattleFeverMaster>(questId);
        return fever;
    }

    public _SD_CoopBattleFeverGaugeConditionMaster? FindCoopBattleFeverGaugeConditionById(int id)
    {
        var condition = Table<_SD_CoopBattleFeverGaugeConditionMaster>().Find(id);
        if (condition is null)
            ReportFeverMiss<_SD_CoopBattleFeverGaugeConditionMaster>(id);
        return condition;
    }

    /// <summary>
    /// A group without rows is reported and comes back as an empty list, so callers can loop
    /// without a null test.
    /// </summary>
    public IReadOnlyList<_SD_CoopBattleFeverGaugeConditionMaster> FindCoopBattleFeverGaugeConditionsByGroupId(int groupId)
    {
        var conditions = Table<_SD_CoopBattleFeverGaugeConditionMaster>().Where(row => row.gauge_condition_group_id == groupId);
        if (conditions.Length == 0)
            ReportFeverMiss<_SD_CoopBattleFeverGaugeConditionMaster>(groupId);
        return conditions;
    }

    public IReadOnlyList<_SD_CoopBattleFeverEffectMaster> FindCoopBattleFeverEffectsByGroupId(int groupId)
    {
        var effects = Table<_SD_CoopBattleFeverEffectMaster>().Where(row => row.fever_effect_group_id == groupId);
        if (effects.Length == 0)
            ReportFeverMiss<_SD_CoopBattleFeverEffectMaster>(groupId);
        return effects;
    }

    /// <summary>
    /// The compiler fills in the name of the calling method, so call this directly from the lookup;
    /// a helper between them would put its own name in the message. Quest 7 without a fever gives
    /// "Error _SD_CoopBattleFeverMaster FindCoopBattleFeverByQuestId: 7 is Not Found".
    /// </summary>
    private void ReportFeverMiss<T>(int key, [CallerMemberName] string lookup = "") =>
        ReportMiss($"Error {typeof(T).Name} {lookup}: {key} is Not Found");
}
