namespace Orvel.Messages;

/// <summary>Removes a follower.</summary>
public sealed record KickFollowerRequest(string player_key) : Message;
