namespace Orvel.Server.Players;

/// <summary>A player's complaint about an opponent.</summary>
sealed record RankMatchReport(long Player, int Reason);
