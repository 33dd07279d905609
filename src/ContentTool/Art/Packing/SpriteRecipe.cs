using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>A sprite that is to be packed: what it shows and how screens use it.</summary>
/// <param name="Work">What is painted; its window is all that can be seen.</param>
/// <param name="Nominal">The rectangle by which screens place the sprite, in the work's coordinates.</param>
public sealed record SpriteRecipe(Artwork Work, SKRect Nominal)
{
    /// <summary>A few pixels hold all that is left to see of a picture out of focus.</summary>
    private const float BlurredScale = 0.25f;

    public string Name { get; init; } = "";

    /// <summary>Sprites of one group lie on the same pages.</summary>
    public string Group { get; init; } = "";

    /// <summary>Changes whenever the pixels may change.</summary>
    public string Fingerprint { get; init; } = "";

    public Edges Corners { get; init; }

    /// <summary>Pixels per canvas unit.</summary>
    public float Scale { get; init; } = 1;

    public static SpriteRecipe Of(Drawing drawing, IReadOnlyDictionary<string, string>? colours = null) =>
        new(drawing.ToArtwork(colours ?? new Dictionary<string, string>()), drawing.Nominal)
        {
            Name = drawing.Name,
            Group = drawing.Folder,
            Corners = drawing.Corners,
        };

    /// <summary>The same picture in another size.</summary>
    public SpriteRecipe Enlarge(float scale)
    {
        var matrix = SKMatrix.CreateScale(scale, scale);
        return this with
        {
            Work = Work.Move(matrix),
            Nominal = matrix.MapRect(Nominal),
            Corners = new Edges(Corners.Left * scale, Corners.Top * scale, Corners.Right * scale, Corners.Bottom * scale),
        };
    }

    /// <summary>The picture out of focus, on a page of its own as the large one has.</summary>
    public SpriteRecipe Blur(int radius) => this with
    {
        Name = $"{Name}_blurred",
        Group = $"{Group}@{Name}",
        Fingerprint = $"{Fingerprint}/{radius}",
        Work = Work.Blur(radius),
        Scale = BlurredScale,
    };

    /// <summary>A part of the picture, with round corners.</summary>
    public SpriteRecipe Cut(SKRect window, float round) => this with { Work = Work.Cut(window, round), Nominal = window };

    /// <summary>One of several bands from the top, counted from 1.</summary>
    public SpriteRecipe Band(int number, int count)
    {
        var height = Nominal.Height / count;
        var band = SKRect.Create(Nominal.Left, Nominal.Top + (number - 1) * height, Nominal.Width, height);
        return this with { Work = Work with { Window = band }, Nominal = band };
    }

    /// <summary>The zero point where that lies inside the sprite, else the middle; from the nominal upper left corner.</summary>
    public SKPoint Origin => Nominal is { Left: < 0, Top: < 0, Right: >= 0, Bottom: >= 0 }
        ? new SKPoint(-Nominal.Left, -Nominal.Top)
        : new SKPoint(Nominal.Width / 2, Nominal.Height / 2);

    /// <summary>The sprite as it lies on its page.</summary>
    public Sprite ToSprite(SpritePage page, PackedPixels pixels)
    {
        var seen = SKRect.Create(
            pixels.Offset.X / Scale, pixels.Offset.Y / Scale,
            pixels.Source.Width / Scale, pixels.Source.Height / Scale);
        return new Sprite
        {
            Name = Name,
            Page = page,
            Source = pixels.Source,
            Scale = Scale,
            Size = Nominal.Size,
            Margin = new Edges(Nominal.Left - seen.Left, Nominal.Top - seen.Top, seen.Right - Nominal.Right, seen.Bottom - Nominal.Bottom),
            Corners = Corners,
            Origin = Origin,
        };
    }
}
