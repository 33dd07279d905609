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
            throw new InvalidDataException($"'{text}' is not a colour like #RRGGBB or #RRGGBBAA");
        if (text.Length == 7)
            value = value << 8 | 0xFF;
        return new SKColor((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
    }

    /// <summary>A paint with one colour or a gradient over an area; to: down (else), right or corner.</summary>
    public static SKPaint Fill(JsonElement fill, string? to, SKRect area)
    {
        var paint = new SKPaint { IsAntialias = true };
        if (fill.ValueKind == JsonValueKind.String)
        {
            paint.Color = Colour(fill.GetString()!);
            return paint;
        }

        var stops = fill.EnumerateArray().Index().Select(stop => Stop(stop.Item, stop.Index / Math.Max(1f, fill.GetArrayLength() - 1))).ToArray();
        var end = to switch
        {
            null or "down" => new SKPoint(area.Left, area.Bottom),
            "right" => new SKPoint(area.Right, area.Top),
            "corner" => new SKPoint(area.Right, area.Bottom),
            _ => throw new InvalidDataException($"a gradient goes down, right or to the corner, not '{to}'"),
        };
        paint.Shader = SKShader.CreateLinearGradient(area.Location, end, [.. stops.Select(stop => stop.Colour)], [.. stops.Select(stop => stop.Place)], SKShaderTileMode.Clamp);
        return paint;
    }

    public static SKPaint Line(string colour, float width) => new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
        Color = Colour(colour),
    };

    private static (float Place, SKColor Colour) Stop(JsonElement stop, float place) => stop.ValueKind == JsonValueKind.Array
        ? (stop[0].GetSingle(), Colour(stop[1].GetString()!))
        : (place, Colour(stop.GetString()!));
}
