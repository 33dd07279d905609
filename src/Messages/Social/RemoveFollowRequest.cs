namespace Orvel.Messages;

/// <summary>Stops following a player.</summary>
public sealed record RemoveFollowRequest(string player_key) : Message;
