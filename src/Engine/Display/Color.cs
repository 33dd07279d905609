/*
 * Carries a colour as four floats between vector maths, Skia and text. Blending goes through
 * Vector4 and multiplying works channel by channel; neither limits its result. The clamp to 0 to 1
 * comes in Byte, which SKColor and ToString go through, while SKColorF gets the floats as they
 * are.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Red, green, blue and alpha from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    /// <summary>
    /// Clear is white without alpha, so a blend from White to it changes the alpha alone.
    /// </summary>
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Blend(Color from, Color to, float share) => (Color)Vector4.Lerp(from, to, share);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static implicit operator Vector4(Color x) => new(x.R, x.G, x.B, x.A);

    public static explicit operator Color(Vector4 x) => new(x.X, x.Y, x.Z, x.W);

    public static implicit operator SKColor(Color x) => new(Byte(x.R), Byte(x.G), Byte(x.B), Byte(x.A));

    public static implicit operator SKColorF(Color x) => new(x.R, x.G, x.B, x.A);

    /// <summary>Reads "#rrggbb" or "#rrggbbaa"; the "#" may be missing.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.StartsWith("#"))
            text = text[1..];
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // Six digits move up to make room for an opaque alpha: ff8000 becomes ff8000ff.
        if (text.Length == 6)
            bits = bits << 8 | 255;
        color = new Color((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
        return true;
    }

    public static Color Parse(ReadOnlySpan<char> text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"'{text}' is no colour. Write it as #rrggbb or #rrggbbaa.");

    public override string ToString() => $"#{(uint)(Byte(R) << 24 | Byte(G) << 16 | Byte(B) << 8 | Byte(A)):x8}";

    /// <summary>
    /// Adding 0.5 before the cast cuts off the fraction rounds to the nearest step: 0.5 gives 127.5
    /// + 0.5 = 128.
    /// </summary>
    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
