using SkiaSharp;

namespace Orvel.Engine;

/// <summary>A picture on a page. All measures but <see cref="Source"/> are canvas units, y down.</summary>
public sealed class Sprite
{
    private Sprite? _half;

    public required string Name { get; init; }

    public required SpritePage Page { get; init; }

    /// <summary>The pixels of the page that belong to the sprite, its margin included.</summary>
    public required SKRectI Source { get; init; }

    /// <summary>Pixels per canvas unit: 1 unless the game shows the sprite enlarged or very soft.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The size by which screens place the sprite. Margin and shadow lie outside of it.</summary>
    public required SKSize Size { get; init; }

    /// <summary>How far the pixels reach beyond the nominal rectangle; negative where its border is empty.</summary>
    public Edges Margin { get; init; }

    /// <summary>The corners that keep their size when the sprite is stretched, measured from the nominal rectangle.</summary>
    public Edges Corners { get; init; }

    /// <summary>The point that a drawing is hung up by, measured from the nominal rectangle's upper left corner.</summary>
    public SKPoint Origin { get; init; }

    public bool IsNineSlice => Corners != default;

    /// <summary>The page's pixels, or none while they are being loaded; asking starts that.</summary>
    public SKImage? Image => Page.Image;

    /// <summary>The same sprite of half as many pixels each way, for places where it is drawn much smaller than it is.</summary>
    internal Sprite Half => _half ??= MakeHalf();

    /// <summary>Whether it is nothing but a white rectangle, with which screens fill what is plain.</summary>
    internal bool IsWhite => Name == "white";

    public override string ToString() => Name;

    private Sprite MakeHalf()
    {
        var source = new SKRectI(Source.Left / 2, Source.Top / 2, (Source.Right + 1) / 2, (Source.Bottom + 1) / 2);
        return new Sprite
        {
            Name = Name,
            Page = Page.Half,
            Source = source,
            Scale = Scale / 2,
            Size = Size,
            Margin = new Edges(
                Margin.Left + (Source.Left - source.Left * 2) / Scale, Margin.Top + (Source.Top - source.Top * 2) / Scale,
                Margin.Right + (source.Right * 2 - Source.Right) / Scale, Margin.Bottom + (source.Bottom * 2 - Source.Bottom) / Scale),
            Corners = Corners,
            Origin = Origin,
        };
    }
}
