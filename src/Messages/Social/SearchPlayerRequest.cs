namespace Orvel.Messages;

/// <summary>Searches a player by user id.</summary>
public sealed record SearchPlayerRequest(long user_id) : Message;
