/*
 * Looks up stage, gimmick, support and computer-opponent rows. Most lookups hand back a nullable
 * row, while the combo rate falls back to a neutral 1.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_StageMaster? GetStageData(int id) => Find<_SD_StageMaster>(id);

    public _SD_RandomGimmickMaster? GetRandomGimmickData(int id) => Find<_SD_RandomGimmickMaster>(id);

    public _SD_BeginnerSupportMaster? GetBeginnerSupportData(int patternId) =>
        Find<_SD_BeginnerSupportMaster>(patternId, "patternid");

    /// <summary>The multiplier of trick points at a combo count; counts beyond the table take its last row.</summary>
    public float GetTrickComboRate(int combonum)
    {
        var rates = Table<_SD_TrickComboRateMaster>();
        // The row count serves as the highest ID, which holds only while IDs run from 1 without
        // gaps. With 10 rows, 0 becomes 1 and 25 becomes 10; an empty table still gives 1.
        combonum = Math.Max(1, Math.Min(combonum, rates.Rows.Length));
        if (rates.Find(combonum) is { } rate)
            return (float)rate.comborate;
        ReportMiss($"Error float({nameof(GetTrickComboRate)}) {nameof(combonum)}: {combonum} is NotFound");
        return 1;
    }

    /// <summary>
    /// Searches by ai_category rather than ID, and OrMiss handles the result.
    /// </summary>
    public _SD_AiCategoryMaster? GetAiCategoryData(int aiCategoryId) =>
        OrMiss(
            Table<_SD_AiCategoryMaster>().First(opponent => opponent.ai_category == aiCategoryId),
            aiCategoryId,
            verdict: "Data NotFound");

    /// <summary>
    /// Both ends count, so neighbouring bands must not share a height.
    /// </summary>
    public _SD_AiEvaluationMaster? GetAiEvaluationData(int hight) =>
        OrMiss(
            Table<_SD_AiEvaluationMaster>().First(band => band.hight_min <= hight && hight <= band.hight_max),
            hight,
            verdict: "Data NotFound");
}
