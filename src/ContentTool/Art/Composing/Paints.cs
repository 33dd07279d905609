/*
 * Turns colour texts and gradient lists from the art folder's JSON into functions that make a
 * paint for a given area. Fill and Line parse their input at once, so a malformed colour throws
 * there and not in the middle of drawing. The functions they return hold the parsed values and
 * make a new SKPaint at each call.
 */
using System.Globalization;
using System.Text.Json;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Colours and gradients as the files of the art folder write them.</summary>
public static class Paints
{
    /// <summary>#RRGGBB, or #RRGGBBAA where it is not opaque.</summary>
    public static SKColor Colour(string text)
    {
        if (text.Length is not (7 or 9) || !uint.TryParse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
            throw new InvalidDataException($"'{text}' is not a colour like #RRGGBB or #RRGGBBAA.");
        // Six digits get an opaque alpha at the end, so both lengths go on as RRGGBBAA: #102030
        // becomes 0x102030FF.
        if (text.Length == 7)
            value = value << 8 | 0xFF;
        return new SKColor((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
    }

    /// <summary>What fills an area: one colour, or a gradient that goes down (else), to the right or into the corner.</summary>
    public static Func<SKRect, SKPaint> Fill(JsonElement fill, string? to)
    {
        if (fill.ValueKind == JsonValueKind.String)
        {
            var colour = Colour(fill.GetString()!);
            return _ => new SKPaint { IsAntialias = true, Color = colour };
        }

        // Stops without a place of their own are spread evenly: three stand at 0, 0.5 and 1. Max
        // keeps a single stop from dividing zero by zero and puts it at 0.
        var stops = fill.EnumerateArray().Index().Select(stop => Stop(stop.Item, stop.Index / Math.Max(1f, fill.GetArrayLength() - 1))).ToArray();
        var (across, down) = to switch
        {
            null or "down" => (0, 1),
            "right" => (1, 0),
            "corner" => (1, 1),
            _ => throw new InvalidDataException($"A gradient goes down, right or to the corner, not '{to}'."),
        };
        // The shader is bound to coordinates, so it has to be built for each area.
        return area => new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(
                area.Location,
                new SKPoint(area.Left + across * area.Width, area.Top + down * area.Height),
                [.. stops.Select(stop => stop.Colour)],
                [.. stops.Select(stop => stop.Place)],
                SKShaderTileMode.Clamp),
        };
    }

    public static Func<SKRect, SKPaint> Line(string text, float width)
    {
        var colour = Colour(text);
        return _ => new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            Color = colour,
        };
    }

    /// <summary>
    /// The even place counts all stops: if the middle one of three is [0.2, colour], the others
    /// still stand at 0 and 1.
    /// </summary>
    private static (float Place, SKColor Colour) Stop(JsonElement stop, float place) => stop.ValueKind == JsonValueKind.Array
        ? (stop[0].GetSingle(), Colour(stop[1].GetString()!))
        : (place, Colour(stop.GetString()!));
}
