using System.Text.Json;
using Orvel.Messages;

namespace Orvel.Server.Players;

/// <summary>One rank match, from its preparation on.</summary>
/// <param name="Player1">Who has prepared it.</param>
/// <param name="Player2">0 for the computer.</param>
sealed record RankMatchPlay(long StartedAt, long Player1, long Player2, GetRankMatchLogResult Match, bool IsDecided = false, ValueList<RankMatchReport>? Reports = null)
{
    public PlayerRankMatchLog Log => Match.rank_match_log!;

    /// <exception cref="Refusal">The account did not play it.</exception>
    public static RankMatchPlay Require(Account account, long id)
    {
        var play = account.Transaction.SharedLogs.Read(id) is { } json ? JsonSerializer.Deserialize(json, StateContext.Default.RankMatchPlay) : null;
        return play != null && (account.Id == play.Player1 || account.Id == play.Player2)
            ? play
            : throw Refusal.Malformed($"There is no rank match {id}.");
    }

    public void Keep(Transaction transaction) =>
        transaction.SharedLogs.Write(Log.prml_id, StartedAt, JsonSerializer.SerializeToUtf8Bytes(this, StateContext.Default.RankMatchPlay));
}
