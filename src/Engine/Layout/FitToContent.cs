using System.Numerics;

namespace Orvel.Engine;

/// <summary>Gives its rectangle the size of what the same object arranges, or else of what it shows.</summary>
public sealed class FitToContent : Layout
{
    public bool Width { get; set; } = true;

    public bool Height { get; set; } = true;

    internal override bool Arrange(bool isAsked)
    {
        if (Object.Rectangle is not { } rectangle || ((IOwnSize?)this.Get<LineLayout>() ?? this.Get<IOwnSize>()) is not { } content)
            return false;
        var own = content.OwnSize;
        var size = new Vector2(Width ? own.X : rectangle.Size.X, Height ? own.Y : rectangle.Size.Y);
        if (Vector2.DistanceSquared(size, rectangle.Size) < 1e-4f)
            return false;
        rectangle.Size = size;
        return true;
    }
}
