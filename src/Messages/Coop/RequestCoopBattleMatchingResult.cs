namespace Orvel.Messages;

/// <summary>The ticket under which the search goes on.</summary>
public sealed record RequestCoopBattleMatchingResult(string ticket_id) : Message;
