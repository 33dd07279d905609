using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Texts that are part of a picture.</summary>
public static class Lettering
{
    private const float OutlineWidth = 0.28f;
    private const float LineHeight = 1.25f;
    private const float BaselineBelowMiddle = 0.37f;

    private static readonly SKTypeface[] Typefaces = [.. FindTypefaces()];

    /// <summary>Names what the texts are drawn with, since another font makes other pictures.</summary>
    public static string Fonts => string.Join(", ", Typefaces.Select(typeface => typeface.FamilyName));

    /// <summary>Writes as large as the size and the box allow, the rows in the middle of the box.</summary>
    public static Artwork Write(string text, SKRect box, float size, bool isCentred, SKColor colour, SKColor? outline) => new(box, canvas =>
    {
        var rows = text.Replace("\\n", "\n").Split('\n');
        var border = outline == null ? 0 : OutlineWidth * size;
        var width = rows.Max(row => Measure(row, size)) + border;
        var height = rows.Length * LineHeight * size;
        var scale = Math.Min(1, Math.Min(box.Width / width, box.Height / height));

        canvas.Save();
        canvas.Translate(isCentred ? box.MidX : box.Left + border / 2 * scale, box.MidY);
        canvas.Scale(scale);
        for (var i = 0; i < rows.Length; i++)
        {
            var middle = (i - (rows.Length - 1) / 2f) * LineHeight * size;
            using var path = Outline(rows[i], size);
            path.Transform(SKMatrix.CreateTranslation(isCentred ? -Measure(rows[i], size) / 2 : 0, middle + BaselineBelowMiddle * size));
            Draw(canvas, path, colour, outline, border);
        }
        canvas.Restore();
    });

    private static void Draw(SKCanvas canvas, SKPath path, SKColor colour, SKColor? outline, float border)
    {
        if (outline is { } dark)
        {
            using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = border, StrokeJoin = SKStrokeJoin.Round, Color = dark };
            canvas.DrawPath(path, line);
        }
        using var fill = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(path, fill);
    }

    private static float Measure(string row, float size)
    {
        using var font = new SKFont(Typefaces[0], size);
        return font.MeasureText(row);
    }

    private static SKPath Outline(string row, float size)
    {
        using var font = new SKFont(Typefaces[0], size);
        return font.GetTextPath(row);
    }

    private static IEnumerable<SKTypeface> FindTypefaces()
    {
        yield return SKTypeface.FromFile("/usr/share/fonts/truetype/rocknroll/RocknRollOne-Regular.ttf");
    }
}
