using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Draws laid out texts: all shadows first, then all outlines, then all letters, so that no letter covers its neighbour.</summary>
internal sealed class TextPainter
{
    private readonly SKPaint _paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    private readonly SKPaint _layer = new();

    public void Draw(SKCanvas canvas, TextBlock text, Color tint, Mixing mixing)
    {
        var style = text.Style;
        var isFaded = tint.A < 0.999f && (style.Outline > 0 || style.Shadow != default);
        if (isFaded)
        {
            _layer.ColorF = Color.White.WithAlpha(tint.A);
            canvas.SaveLayer(BoundsOf(text), _layer);
            tint = tint.WithAlpha(1);
        }
        mixing.Apply(_paint);
        _paint.StrokeWidth = style.Outline * text.Shrinkage;
        if (style.Shadow != default)
            DrawPieces(canvas, text, style.Shadow.X, -style.Shadow.Y, tint, style.ShadowColor, _paint.StrokeWidth > 0);
        if (style.Outline > 0)
            DrawPieces(canvas, text, 0, 0, tint, style.OutlineColor, isOutline: true);
        DrawPieces(canvas, text, 0, 0, tint, null, isOutline: false);
        if (isFaded)
            canvas.Restore();
    }

    /// <summary>All that the text may colour: a larger layer would only cost time.</summary>
    private static SKRect BoundsOf(TextBlock text)
    {
        var letters = SKRect.Empty;
        foreach (var piece in text.Pieces)
            letters = letters.IsEmpty ? piece.Letters.Bounds : SKRect.Union(letters, piece.Letters.Bounds);
        var shadow = letters;
        shadow.Offset(text.Style.Shadow.X, -text.Style.Shadow.Y);
        var all = SKRect.Union(letters, shadow);
        all.Inflate(text.Style.Outline, text.Style.Outline);
        return all;
    }

    /// <param name="color">The colour of all pieces; none for their own.</param>
    private void DrawPieces(SKCanvas canvas, TextBlock text, float x, float y, Color tint, Color? color, bool isOutline)
    {
        _paint.Style = isOutline ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        foreach (var piece in text.Pieces)
        {
            _paint.ColorF = tint * (color ?? piece.Color ?? text.Style.Color);
            canvas.DrawText(piece.Letters, x, y, _paint);
        }
    }
}
