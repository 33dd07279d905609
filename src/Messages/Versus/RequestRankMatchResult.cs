namespace Orvel.Messages;

/// <summary>The ticket under which an opponent is looked for.</summary>
/// <param name="npc">The computer plays; no need to wait.</param>
public sealed record RequestRankMatchResult(string ticket_id, bool npc) : Message;
