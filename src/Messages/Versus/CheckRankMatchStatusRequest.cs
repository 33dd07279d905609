namespace Orvel.Messages;

/// <summary>Asks whether an opponent has been found.</summary>
public sealed record CheckRankMatchStatusRequest(string ticket_id) : Message;
