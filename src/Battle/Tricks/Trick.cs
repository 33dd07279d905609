namespace Orvel.InGame;

/// <summary>A trick of the present drop: which banner shows it, and what it is worth before all factors.</summary>
internal readonly record struct Trick(int Effect, int Points);
