namespace Orvel.Messages;

/// <summary>Asks how the search goes.</summary>
public sealed record CheckCoopBattleMatchingStatusRequest(string ticket_id) : Message;
