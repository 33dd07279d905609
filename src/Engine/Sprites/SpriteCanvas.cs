/*
 * Draws a sprite's part of a loaded page into a rectangle given in canvas units. DrawSprite draws
 * it as a whole, or hands a sprite with corners to DrawNineSlice when the place differs from its
 * own size. Both ways get their target from WithMargin.
 */
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Draws sprites on a canvas.</summary>
public static class SpriteCanvas
{
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    /// <summary>
    /// Fills a rectangle with a sprite; margin and shadow are drawn around it. Corners keep their size,
    /// a direction without corners is scaled as a whole. Draws nothing while the page is being loaded.
    /// </summary>
    public static void DrawSprite(this SKCanvas canvas, Sprite sprite, SKRect place, SKPaint? paint = null)
    {
        if (sprite.Image is not { } image)
            return;

        // Source counts pixels of the full page, but the page may be loaded with fewer: at a
        // detail of 0.5, a left edge of 40 is found at 20.
        var detail = TextureShaders.DetailOf(image);
        var source = SKMatrix.CreateScale(detail, detail).MapRect(sprite.Source);
        if (sprite.IsNineSlice && place.Size != sprite.Size)
            DrawNineSlice(canvas, sprite, image, detail, SKRectI.Round(source), place, paint);
        else
            canvas.DrawImage(image, source, WithMargin(sprite, place), Linear, paint);
    }

    private static void DrawNineSlice(SKCanvas canvas, Sprite sprite, SKImage image, float detail, SKRectI source, SKRect place, SKPaint? paint)
    {
        var scale = sprite.Scale * detail;
        var target = WithMargin(sprite, place);
        var lattice = new SKLattice
        {
            Bounds = source,
            XDivs = Divisions(source.Left, source.Right, sprite.Margin.Left, sprite.Corners.Left, sprite.Corners.Right, sprite.Margin.Right, scale),
            YDivs = Divisions(source.Top, source.Bottom, sprite.Margin.Top, sprite.Corners.Top, sprite.Corners.Bottom, sprite.Margin.Bottom, scale),
        };

        // A lattice draws its fixed cells at one unit per image pixel. At scale 0.5 a corner of 10
        // units has 5 pixels, so the canvas is enlarged twice, and the target is multiplied by
        // scale to stay in place.
        canvas.Save();
        canvas.Scale(1 / scale);
        canvas.DrawImageLattice(image, lattice, SKMatrix.CreateScale(scale, scale).MapRect(target), SKFilterMode.Linear, paint);
        canvas.Restore();
    }

    /// <summary>
    /// The pixels between the two cuts stretch. From 100 to 200, with margins of 4, corners of 12
    /// and scale 0.5, the cuts are 108 and 192.
    /// </summary>
    private static int[] Divisions(int start, int end, float marginBefore, float cornerBefore, float cornerAfter, float marginAfter, float scale) =>
        cornerBefore + cornerAfter == 0
            ? []
            : [start + (int)MathF.Round((marginBefore + cornerBefore) * scale), end - (int)MathF.Round((marginAfter + cornerAfter) * scale)];

    private static SKRect WithMargin(Sprite sprite, SKRect place)
    {
        // Without corners the margin stretches too: at twice the width, a margin of 5 reaches out
        // 10. With corners it stays 5.
        var x = sprite.Corners.Width == 0 ? place.Width / sprite.Size.Width : 1;
        var y = sprite.Corners.Height == 0 ? place.Height / sprite.Size.Height : 1;
        return new SKRect(
            place.Left - sprite.Margin.Left * x,
            place.Top - sprite.Margin.Top * y,
            place.Right + sprite.Margin.Right * x,
            place.Bottom + sprite.Margin.Bottom * y);
    }
}
