namespace Orvel.Messages;

/// <summary>The player found.</summary>
public sealed record SearchPlayerResult(OtherPlayer? player, Supporter? support) : Message;
