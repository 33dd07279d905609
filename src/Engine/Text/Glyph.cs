using System.Text;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>The drawing of a letter in the first typeface that has it. Its width is a share of the text's size.</summary>
internal readonly record struct Glyph(SKTypeface Typeface, ushort Id, float Width)
{
    private const float MeasuredSize = 1000;

    private static readonly Dictionary<int, Glyph> Known = [];

    public static Glyph Of(Rune letter)
    {
        if (Known.TryGetValue(letter.Value, out var known))
            return known;
        var typeface = Typefaces.For(letter);
        using var font = new SKFont(typeface, MeasuredSize) { Hinting = SKFontHinting.None, LinearMetrics = true };
        var id = font.GetGlyph(letter.Value);
        Span<float> widths = stackalloc float[1];
        font.GetGlyphWidths([id], widths, []);
        return Known[letter.Value] = new Glyph(typeface, id, widths[0] / MeasuredSize);
    }
}
