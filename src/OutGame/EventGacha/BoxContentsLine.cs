namespace Orvel.OutGame;

/// <summary>A line in the list of what a box holds: a kind of prizes, or two of them.</summary>
public sealed record BoxContentsLine(int Rarity, BoxContent[] Contents, bool IsHeading);
