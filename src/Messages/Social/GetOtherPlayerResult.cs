namespace Orvel.Messages;

/// <summary>The player looked up.</summary>
public sealed record GetOtherPlayerResult(OtherPlayer? player, Supporter? support) : Message;
