using System.Numerics;

namespace Orvel.Engine;

/// <summary>Stands its active children in a line, in their order.</summary>
public abstract class LineLayout : Layout, IOwnSize
{
    private int _arranged;

    public Edges Padding { get; set; }

    /// <summary>Between two children.</summary>
    public float Spacing { get; set; }

    /// <summary>Where the line stands when there is more room than it needs, and each child across it.</summary>
    public TextAlignment Alignment { get; set; } = TextAlignment.UpperLeft;

    /// <summary>A child that is scaled takes more or less room; otherwise its scale is only seen.</summary>
    public bool CountsScale { get; set; }

    /// <summary>Children are made as wide as a column, as high as a row.</summary>
    public bool StretchesAcross { get; set; }

    public Vector2 OwnSize
    {
        get
        {
            var (along, across, count) = (0f, 0f, 0);
            foreach (var child in Object.Children)
            {
                if (!Counts(child))
                    continue;
                var size = SizeOf(child);
                along += Along(size);
                across = MathF.Max(across, Across(size));
                count++;
            }
            return Sized(along + Spacing * Math.Max(0, count - 1), across) + new Vector2(Padding.Width, Padding.Height);
        }
    }

    /// <summary>Length along the line and across it.</summary>
    private protected abstract float Along(Vector2 x);

    private protected abstract float Across(Vector2 x);

    private protected abstract Vector2 Sized(float along, float across);

    internal override bool Arrange(bool isAsked)
    {
        if (Object.Rectangle is not { } rectangle)
            return false;
        var wanted = Fingerprint(rectangle);
        if (wanted == _arranged && !isAsked)
            return false;
        Place(rectangle);
        var now = Fingerprint(rectangle);
        var hasChanged = now != _arranged;
        _arranged = now;
        return hasChanged;
    }

    protected override void OnEnabled()
    {
        _arranged = 0;
        base.OnEnabled();
    }

    private static bool Counts(SceneObject child) => child is { IsOn: true, Rectangle: not null };

    private Vector2 SizeOf(SceneObject child) => CountsScale ? child.Rectangle!.Size * child.Scale : child.Rectangle!.Size;

    private void Place(Rectangle rectangle)
    {
        var inner = Area.Between(
            rectangle.Area.Min + new Vector2(Padding.Left, Padding.Bottom),
            rectangle.Area.Max - new Vector2(Padding.Right, Padding.Top));
        if (StretchesAcross)
            Stretch(Across(inner.Size));
        var free = inner.Size - OwnSize + new Vector2(Padding.Width, Padding.Height);
        var shares = Shares;
        // From the upper left corner on: a row runs to the right, a column downwards.
        var at = Along(free) * Along(shares);
        foreach (var child in Object.Children)
        {
            if (!Counts(child))
                continue;
            var size = SizeOf(child);
            var corner = Sized(at, (Across(inner.Size) - Across(size)) * Across(shares));
            var lowerLeft = new Vector2(inner.Min.X + corner.X, inner.Max.Y - corner.Y - size.Y);
            child.Position = lowerLeft + size * child.Rectangle!.Pivot;
            at += Along(size) + Spacing;
        }
    }

    private void Stretch(float across)
    {
        foreach (var child in Object.Children)
            if (Counts(child) && child.Rectangle!.Size is var size && Across(size) != across)
                child.Rectangle.Size = Sized(Along(size), across);
    }

    /// <summary>The share of free room that lies left of and above what is aligned.</summary>
    private Vector2 Shares => new((int)Alignment % 3 / 2f, (int)Alignment / 3 / 2f);

    /// <summary>Everything that the places of the children follow from, in one number.</summary>
    private int Fingerprint(Rectangle rectangle)
    {
        var hash = new HashCode();
        hash.Add(rectangle.Size);
        hash.Add(rectangle.Pivot);
        hash.Add(Padding);
        hash.Add(Spacing);
        hash.Add(Alignment);
        foreach (var child in Object.Children)
        {
            if (!Counts(child))
                continue;
            hash.Add(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(child));
            hash.Add(SizeOf(child));
            hash.Add(child.Rectangle!.Pivot);
        }
        return hash.ToHashCode();
    }
}
