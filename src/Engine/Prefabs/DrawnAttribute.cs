namespace Orvel.Engine;

/// <summary>
/// Marks a distance, point or outline that files measure as the drawings do: in pixels, y down. Loading turns it into the
/// space of its object.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class DrawnAttribute : Attribute;
