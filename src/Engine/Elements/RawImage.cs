using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Shows a picture that is no sprite, for example what a camera has drawn.</summary>
public class RawImage : Element
{
    public SKImage? Picture { get; set; }

    public override Vector2 OwnSize => Picture is { } picture ? new Vector2(picture.Width, picture.Height) : Vector2.Zero;

    protected internal override void Draw(Painter painter)
    {
        if (Picture is { } picture)
            painter.Image(picture, Bounds);
    }
}
