namespace Orvel.Messages;

/// <summary>Part of the server's account messages; the game does not send it.</summary>
public sealed record CreateOrResetPlayerRequest(string player_key) : Message;
