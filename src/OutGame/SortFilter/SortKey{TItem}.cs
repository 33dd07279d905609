namespace Orvel.OutGame;

/// <summary>Something by which a list can be sorted.</summary>
public sealed record SortKey<TItem>(string Label, Comparison<TItem> Rising);
