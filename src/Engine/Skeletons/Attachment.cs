namespace Orvel.Engine;

/// <summary>What a slot can show: parts that lie on each other, the lowest first.</summary>
public sealed record Attachment(string Name, FigurePart[] Parts);
