using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Something that can be painted, and the window that shows it. Works are placed, cut and stacked before any of them becomes pixels.</summary>
public sealed record Artwork(SKRect Window, Action<SKCanvas> Paint)
{
    public static Artwork Stack(SKRect window, IReadOnlyCollection<Artwork> layers) => new(window, canvas =>
    {
        foreach (var layer in layers)
            layer.Paint(canvas);
    });

    public Artwork Seen(SKRect window) => this with { Window = window };

    public Artwork Move(SKMatrix matrix) => new(matrix.MapRect(Window), canvas =>
    {
        canvas.Save();
        canvas.Concat(matrix);
        Paint(canvas);
        canvas.Restore();
    });

    /// <summary>Shows only what lies inside a rectangle.</summary>
    public Artwork Cut(SKRect window, float round = 0) => new(window, canvas =>
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(window, round), antialias: true);
        Paint(canvas);
        canvas.Restore();
    });

    /// <summary>Fills a place as far as it can without being distorted.</summary>
    public Artwork Fit(SKRect place)
    {
        var scale = Math.Min(place.Width / Window.Width, place.Height / Window.Height);
        var matrix = SKMatrix.CreateTranslation(-Window.MidX, -Window.MidY)
            .PostConcat(SKMatrix.CreateScale(scale, scale))
            .PostConcat(SKMatrix.CreateTranslation(place.MidX, place.MidY));
        return Move(matrix);
    }

    /// <summary>Fills a place as a nine-slice, whose corners keep their size.</summary>
    public Artwork Stretch(SKRect place, float corner)
    {
        var columns = Bands(Window.Left, Window.Right, place.Left, place.Right, corner);
        var rows = Bands(Window.Top, Window.Bottom, place.Top, place.Bottom, corner);
        var slices =
            from x in columns
            from y in rows
            let source = new SKRect(x.From, y.From, x.From + x.Length, y.From + y.Length)
            let matrix = SKMatrix.CreateTranslation(-x.From, -y.From)
                .PostConcat(SKMatrix.CreateScale(x.Scale, y.Scale))
                .PostConcat(SKMatrix.CreateTranslation(x.To, y.To))
            select Cut(source).Move(matrix);
        return Stack(place, [.. slices]);
    }

    /// <summary>Mixes every colour with another one.</summary>
    public Artwork Wash(SKColor colour, float share) => Through(() => new SKPaint
    {
        ColorFilter = SKColorFilter.CreateColorMatrix(
        [
            1 - share, 0, 0, 0, colour.Red / 255f * share,
            0, 1 - share, 0, 0, colour.Green / 255f * share,
            0, 0, 1 - share, 0, colour.Blue / 255f * share,
            0, 0, 0, 1, 0,
        ]),
    });

    public Artwork Fade(float alpha) => Through(() => new SKPaint { Color = SKColors.Black.WithAlpha((byte)Math.Round(alpha * 255)) });

    /// <summary>Out of focus. What is drawn beyond the window counts too, or pictures that go on beside themselves would no longer fit.</summary>
    public Artwork Blur(int radius) => Through(() => new SKPaint { ImageFilter = SKImageFilter.CreateBlur(radius, radius) });

    private Artwork Through(Func<SKPaint> makePaint) => this with
    {
        Paint = canvas =>
        {
            using var paint = makePaint();
            canvas.SaveLayer(paint);
            Paint(canvas);
            canvas.Restore();
        },
    };

    private static (float From, float Length, float To, float Scale)[] Bands(float from, float end, float to, float placeEnd, float corner)
    {
        var middle = end - from - 2 * corner;
        var scale = (placeEnd - to - 2 * corner) / middle;
        return corner == 0
            ? [(from, middle, to, scale)]
            : [(from, corner, to, 1), (from + corner, middle, to + corner, scale), (end - corner, corner, placeEnd - corner, 1)];
    }
}
