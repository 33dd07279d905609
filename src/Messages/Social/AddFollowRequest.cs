namespace Orvel.Messages;

/// <summary>Follows a player.</summary>
public sealed record AddFollowRequest(string player_key, int follow_timing) : Message;
