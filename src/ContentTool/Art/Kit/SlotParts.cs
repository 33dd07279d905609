namespace Orvel.ContentTool;

/// <summary>Parts that replace those of the recipe where space is narrow.</summary>
public sealed record SlotParts(string? HairBack = null, IReadOnlyList<string>? Back = null, IReadOnlyList<string>? Behind = null);
