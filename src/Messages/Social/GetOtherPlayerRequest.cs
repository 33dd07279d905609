namespace Orvel.Messages;

/// <summary>Looks a player up by public key.</summary>
public sealed record GetOtherPlayerRequest(string other_player_key) : Message;
