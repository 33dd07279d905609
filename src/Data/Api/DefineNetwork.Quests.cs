using Orvel.Messages;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    /// <summary>
    /// Opens the log of a quest about to be played. None when the server does not let it begin: the player's data then shows why.
    /// </summary>
    public static async Task<PrepareQuestResult?> PrepareQuestRequestForSolo(int questId, int formationNo)
    {
        var begun = await Endpoints.PrepareQuestApi.SendAsync(
            new PrepareQuestRequest(questId, formationNo), null, ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS);
        if (begun.IsError)
            await LearnWhatIsMissing();
        return begun.Data;
    }

    /// <summary>After a refusal: the server knew what the game did not.</summary>
    public static Task LearnWhatIsMissing() => PlayerDataStore.SGetPlayerAsync(GetPlayerRequest.CreateAll());

    public static Task<GetQuestLogResult> GetQuestLogRequest(long logID) =>
        Send(Endpoints.GetQuestLogApi, new GetQuestLogRequest(logID));

    /// <summary>Reports a quest won.</summary>
    /// <param name="clearTime">In 1/10000 seconds.</param>
    public static Task PostProcessQuestRequestForSoloClear(long pqlId, int clearTime, IEnumerable<int> missionIds, InGameLog inGameLog) =>
        Send(Endpoints.PostProcessQuestApi, new PostProcessQuestRequest(pqlId, clearTime, null, true, [.. missionIds], inGameLog));

    /// <summary>Reports a quest lost or given up; it achieves no missions.</summary>
    /// <param name="clearTime">In 1/10000 seconds.</param>
    public static Task PostProcessQuestRequestForSoloGiveUp(long pqlId, int clearTime, InGameLog inGameLog) =>
        Send(Endpoints.PostProcessQuestApi, new PostProcessQuestRequest(pqlId, clearTime, null, false, null, inGameLog));

    public static Task QuestContinueRequest(int log_type, long log_id) =>
        Send(Endpoints.QuestContinueApi, new QuestContinueRequest(log_type, log_id));

    /// <param name="difficulty">"normal" or "hard".</param>
    public static Task<SkipQuestResult> SkipQuestAsync(int questId, string difficulty, int ticket_quantity, int formationNo) =>
        Send(Endpoints.SkipQuestApi, new SkipQuestRequest(questId, difficulty, ticket_quantity, formationNo));

    public static Task RecoverStaminaRequest(RecoverStaminaRequest request) => Endpoints.RecoverStaminaApi.SendAsync(request, null, ApiRequestHandling.ASKED);
}
