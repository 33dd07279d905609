namespace Orvel.Server.Players;

/// <summary>How many days of a login bonus the player has received in the present round.</summary>
sealed record LoginBonusProgress(int Id, int Days);
