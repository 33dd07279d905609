using System.Text.Json;
using Orvel.Messages;

namespace Orvel.Server.Players;

/// <summary>One play of a quest, from the moment it was begun.</summary>
/// <param name="Members">The characters of the party, by the ids they have in the account.</param>
sealed record QuestPlay(long StartedAt, ValueList<long?> Members, Formation Formation, PlayerQuestLog Log, bool IsCleared = false)
{
    public static QuestPlay Require(Account account, long id) =>
        account.Transaction.Logs.Read(id, account.Id) is { } json
            ? JsonSerializer.Deserialize(json, StateContext.Default.QuestPlay)!
            : throw Refusal.Malformed($"There is no quest log {id}.");

    public void Keep(Account account) => account.Transaction.Logs.Write(
        Log.quest_log_id, account.Id, StartedAt, JsonSerializer.SerializeToUtf8Bytes(this, StateContext.Default.QuestPlay));
}
