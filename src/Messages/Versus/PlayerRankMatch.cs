namespace Orvel.Messages;

/// <summary>The player's rank match points.</summary>
public sealed record PlayerRankMatch(int point) : Message;
