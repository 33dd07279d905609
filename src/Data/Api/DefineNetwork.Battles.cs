/*
 * Wraps the calls that report battles and fetch their logs, packing plain arguments into request
 * messages. Rank and friend matches go through Send and leave the caller no say in errors. The
 * co-op calls go to the endpoint's SendAsync with the caller's own onError and handling, and pass
 * on only the answer's Data.
 */
using Orvel.Messages;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    public static Task PostProcessRankMatchRequest(long prmlId, PostProcessMatchArgs matchArgs) => Send(
        Endpoints.PostProcessRankMatchApi,
        new PostProcessRankMatchRequest(prmlId, matchArgs.winner, matchArgs.winReason, matchArgs.clearTime, matchArgs.inGameLogs));

    /// <summary>
    /// Carries winner, time and logs as PostProcessRankMatchRequest does, but not the reason for
    /// the win.
    /// </summary>
    public static Task PostRankMatchGameLogRequest(long prmlId, PostProcessMatchArgs matchArgs) => Send(
        Endpoints.PostRankMatchGameLogApi,
        new PostRankMatchGameLogRequest(prmlId, matchArgs.winner, matchArgs.clearTime, matchArgs.inGameLogs));

    public static Task PostProcessFriendMatchRequest(long opponentPlayerId) =>
        Send(Endpoints.PostProcessFriendMatchApi, new PostProcessFriendMatchRequest(opponentPlayerId));

    public static Task<GetRankMatchLogResult> GetRankMatchLogAsync(long rank_match_log_id) =>
        Send(Endpoints.GetRankMatchLogApi, new GetRankMatchLogRequest(rank_match_log_id));

    public static Task ReportRankMatchAsync(long rankMatchLogId, int reportReasonId) =>
        Send(Endpoints.ReportRankMatchApi, new ReportRankMatchRequest(rankMatchLogId, reportReasonId));

    /// <summary>Reports a co-op battle's end for all its seats. None when the caller has dealt with an error itself.</summary>
    /// <param name="clearTime">In 1/10000 seconds.</param>
    public static async Task<ApiEmptyResult?> PostProcessCoopBattleAsync(
        long coopBattleLogId,
        int clearTime,
        bool clear,
        int feverCount,
        ValueList<CoopBattleInGameLog> inGameLogs,
        Func<int, bool>? onError,
        ApiRequestHandling handling)
    {
        // A battle of 90 seconds is reported with a clearTime of 900000.
        var request = new PostProcessCoopBattleRequest(coopBattleLogId, clearTime, clear, feverCount, inGameLogs);
        // Data is null for each error that SendAsync gives back, so also when handling lacks
        // ERROR, or when REFUSALS or TOGETHER lets one through. The error code is lost here; only
        // onError sees it, and it is asked only with ERROR set.
        return (await Endpoints.PostProcessCoopBattleApi.SendAsync(request, onError, handling)).Data;
    }

    /// <summary>None when the caller has dealt with an error itself.</summary>
    public static async Task<GetCoopBattleLogResult?> GetCoopBattleLogAsync(
        long coopBattleLogId, Func<int, bool>? onError, ApiRequestHandling handling) =>
        (await Endpoints.GetCoopBattleLogApi.SendAsync(new GetCoopBattleLogRequest(coopBattleLogId), onError, handling)).Data;
}
