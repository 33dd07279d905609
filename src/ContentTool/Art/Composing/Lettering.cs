using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Texts that are part of a picture.</summary>
public static class Lettering
{
    private const float OutlineWidth = 0.28f;
    private const float LineHeight = 1.25f;
    private const float BaselineBelowMiddle = 0.37f;

    /// <summary>Names what the texts are drawn with, since another font makes other pictures.</summary>
    public static string Fonts => string.Join(", ", Typefaces.All.Select(typeface => typeface.FamilyName));

    /// <inheritdoc cref="Write(string, SKRect, float, bool, Func{SKRect, SKPaint}, SKColor?, float)"/>
    public static Artwork Write(string text, SKRect box, float size, bool isCentred, SKColor colour, SKColor? outline) =>
        Write(text, box, size, isCentred, _ => new SKPaint { IsAntialias = true, Color = colour }, outline);

    /// <summary>Writes as large as the size and the box allow, the rows in the middle of the box.</summary>
    /// <param name="letters">Paints a row of letters that stand in the given area.</param>
    /// <param name="border">The width of the outline; 0 for one that suits the size.</param>
    public static Artwork Write(string text, SKRect box, float size, bool isCentred, Func<SKRect, SKPaint> letters, SKColor? outline, float border = 0) => new(box, canvas =>
    {
        var rows = text.Replace("\\n", "\n").Split('\n').Select(row => Outline(row, size)).ToArray();
        border = outline == null ? 0 : border > 0 ? border : OutlineWidth * size;
        var scale = Math.Min(1, Math.Min(
            box.Width / (rows.Max(row => row.Width) + border),
            box.Height / (rows.Length * LineHeight * size)));

        canvas.Save();
        canvas.Translate(isCentred ? box.MidX : box.Left + border / 2 * scale, box.MidY);
        canvas.Scale(scale);
        foreach (var (i, (path, width)) in rows.Index())
        {
            var middle = (i - (rows.Length - 1) / 2f) * LineHeight * size;
            path.Transform(SKMatrix.CreateTranslation(isCentred ? -width / 2 : 0, middle + BaselineBelowMiddle * size));
            Draw(canvas, path, letters, outline, border);
            path.Dispose();
        }
        canvas.Restore();
    });

    private static void Draw(SKCanvas canvas, SKPath path, Func<SKRect, SKPaint> letters, SKColor? outline, float border)
    {
        if (outline is { } dark)
        {
            using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = border, StrokeJoin = SKStrokeJoin.Round, Color = dark };
            canvas.DrawPath(path, line);
        }
        using var fill = letters(path.TightBounds);
        canvas.DrawPath(path, fill);
    }

    /// <summary>The shape of a row from its baseline, and its width.</summary>
    private static (SKPath Path, float Width) Outline(string row, float size)
    {
        using var shape = new SKPathBuilder();
        var width = 0f;
        foreach (var letter in row.EnumerateRunes())
        {
            using var font = new SKFont(Typefaces.For(letter), size);
            using var glyph = font.GetTextPath($"{letter}");
            shape.AddPath(glyph, width, 0);
            width += font.MeasureText($"{letter}");
        }
        return (shape.Detach(), width);
    }
}
