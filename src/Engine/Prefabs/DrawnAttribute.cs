namespace Orvel.Engine;

/// <summary>
/// Marks a point, an outline or a length that files measure as the drawings do: in pixels, y down. Loading turns it into the
/// space of its object.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class DrawnAttribute : Attribute
{
    /// <summary>Two lengths, which have no direction.</summary>
    public bool IsSize { get; init; }
}
