/*
 * Looks up quest, area, calendar, reward, advice and scenario rows in the loaded tables. Rows
 * named by their own id go through Find; those tied to another id are scanned for, with First for
 * one row and Where for several. The two calendar lookups turn an empty result into null, because
 * IsQuestAreaOpen and IsQuestOpen take null as always open but would take an empty array as
 * closed. GetClearReward and GetScenarioDataMaster report their own misses.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_QuestMaster? GetQuestData(int id) => Find<_SD_QuestMaster>(id);

    public _SD_QuestMaster[] GetAllQuestData() => Table<_SD_QuestMaster>().ToArray();

    public _SD_QuestAreaMaster? GetQuestAreaData(int id) => Find<_SD_QuestAreaMaster>(id);

    public _SD_QuestAreaMaster[] GetAllQuestAreaData() => Table<_SD_QuestAreaMaster>().ToArray();

    /// <summary>
    /// An area without scales gives an empty array, not null as the calendar lookups do.
    /// </summary>
    public _SD_QuestAreaAttributeScaleMaster[] GetQuestAreaAttributeScales(int questAreaId) =>
        Table<_SD_QuestAreaAttributeScaleMaster>().Where(scale => scale.quest_area_master_id == questAreaId);

    public _SD_QuestAreaCharaScaleMaster[] GetQuestAreaCharaScales(int questAreaId) =>
        Table<_SD_QuestAreaCharaScaleMaster>().Where(scale => scale.quest_area_master_id == questAreaId);

    /// <summary>The periods of a calendar group; null for a group without any.</summary>
    public _SD_QuestAreaCalendarMaster[]? GetQuestAreaCalendars(int groupId) =>
        Table<_SD_QuestAreaCalendarMaster>().Where(period => period.quest_area_calendar_group_id == groupId) is { Length: > 0 } periods
            ? periods
            : null;

    /// <inheritdoc cref="GetQuestAreaCalendars"/>
    public _SD_QuestCalendarMaster[]? GetQuestCalendars(int groupId) =>
        Table<_SD_QuestCalendarMaster>().Where(period => period.quest_calendar_group_id == groupId) is { Length: > 0 } periods
            ? periods
            : null;

    public _SD_QuestMissionMaster? GetQuestMissionData(int id) => Find<_SD_QuestMissionMaster>(id);

    /// <summary>The drop tables with the given ids, in the order of the table.</summary>
    public _SD_ClearRewardMaster[] GetClearReward(int[] ids)
    {
        // The table is scanned rather than the ids, so an id given twice still yields its row
        // once. A miss is reported only if nothing matched and some id is not 0: [] and [0] stay
        // quiet, and so does [7, 9] when only 7 exists, which returns that one row.
        var rewards = Table<_SD_ClearRewardMaster>().Where(reward => ids.Contains(reward.ID));
        if (rewards.Length == 0 && ids.Any(id => id != 0))
            ReportMiss($"Error _SD_ClearRewardMaster(GetClearReward) id: {string.Join(',', ids)} is Data NotFound");
        return rewards;
    }

    /// <summary>
    /// Gives the first match in table order, or null without a report if the quest has no text.
    /// </summary>
    public _SD_QuestOpeningTextMaster? GetQuestOpeningText(int questId) =>
        Table<_SD_QuestOpeningTextMaster>().First(text => text.quest_master_id == questId);

    public _SD_QuestAdviceMaster? GetQuestAdviceData(int id) => Find<_SD_QuestAdviceMaster>(id);

    public _SD_QuestAdviceMaster[] GetAllQuestAdvice() => Table<_SD_QuestAdviceMaster>().ToArray();

    public _SD_QuestAdviceLotteryMaster? GetQuestAdviceLotteryData(int id) => Find<_SD_QuestAdviceLotteryMaster>(id);

    public _SD_QuestAdviceLotteryMaster[] GetAllQuestAdviceLottery() => Table<_SD_QuestAdviceLotteryMaster>().ToArray();

    public _SD_DailyQuestMessageMaster? GetDailyQuestMessage(int questId) =>
        Table<_SD_DailyQuestMessageMaster>().First(message => message.quest_master_id == questId);

    public _SD_ScenarioDataMaster? GetScenarioDataMaster(int scenarioType, int scenarioId)
    {
        // The pair is the key here, not the row's ID, so Find cannot serve and the table is
        // scanned.
        var scenario = Table<_SD_ScenarioDataMaster>().First(row =>
            row.scenario_type == scenarioType && row.scenario_id == scenarioId);
        // The report does not replace the result: callers still get null and must handle it.
        if (scenario is null)
            ReportMiss($"Error _SD_ScenarioDataMaster(GetScenarioDataMaster) scenario_type: {scenarioType},scenario_id: {scenarioId} is NotFound");
        return scenario;
    }
}
