using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Shows a picture that is no sprite, for example what a camera has drawn.</summary>
public class RawImage : Element
{
    public SKImage? Picture { get; set; }

    /// <summary>Shows what cameras draw there, instead of a picture.</summary>
    public RenderTarget? Source { get; set; }

    public override Vector2 OwnSize => Shown is { } picture ? new Vector2(picture.Width, picture.Height) : Vector2.Zero;

    protected internal override void Draw(Painter painter)
    {
        if (Shown is { } picture)
            painter.Image(picture, Bounds);
    }

    private SKImage? Shown => Source == null ? Picture : Source.Picture;
}
