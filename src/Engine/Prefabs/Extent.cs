namespace Orvel.Engine;

/// <summary>
/// Where a rectangle begins and ends in its parent, along one direction and measured from its left or upper side. What
/// the file leaves open stays as it was.
/// </summary>
internal struct Extent
{
    /// <summary>Distance from the parent's first side to the rectangle's own.</summary>
    public float? Start { get; set; }

    /// <summary>Distance from the rectangle's last side to the parent's.</summary>
    public float? End { get; set; }

    public float? Length { get; set; }

    /// <summary>Distance of the rectangle's middle from the parent's first side.</summary>
    public float? Middle { get; set; }

    /// <summary>Distance of the rectangle's middle from the parent's.</summary>
    public float? Center { get; set; }

    public readonly bool IsPlaced => (Start ?? End ?? Middle ?? Center) != null;

    public readonly bool IsLengthKnown => Length != null || (Start != null && End != null);

    public readonly bool IsSet => IsPlaced || Length != null;

    /// <summary>The anchors, and from each the way to the rectangle's side, from what the file says and what was there.</summary>
    public readonly (float StartAnchor, float StartOffset, float EndAnchor, float EndOffset) Resolve(
        (float StartAnchor, float StartOffset, float EndAnchor, float EndOffset) before, float length)
    {
        length = Length ?? length;
        if (Start is { } start)
            return End is { } end ? (0, start, 1, -end) : (0, start, 0, start + length);
        if (End is { } fromEnd)
            return (1, -fromEnd - length, 1, -fromEnd);
        if (Middle is { } middle)
            return (0, middle - length / 2, 0, middle + length / 2);
        if (Center is { } center)
            return (0.5f, center - length / 2, 0.5f, center + length / 2);
        if (Length == null)
            return before;
        if (before.StartAnchor != before.EndAnchor)
            return (0, 0, 0, length);
        var held = before.StartOffset * (1 - before.StartAnchor) + (before.EndOffset - length) * before.StartAnchor;
        return (before.StartAnchor, held, before.StartAnchor, held + length);
    }
}
