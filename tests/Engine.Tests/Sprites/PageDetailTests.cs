/*
 * Compares a nine-slice sprite drawn from its whole page with the same sprite drawn from a page of
 * reduced detail. Paint writes the page to a file, and Draw reads it through a new SpritePage and
 * paints it into a small bitmap. SpritePage.WantedDetail is static, so it is set only around the
 * second Draw and has to be 1 during the first.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine.Tests;

public sealed class PageDetailTests : EngineTest
{
    private const int Side = 300, Shown = 120;

    private static readonly string PagePath = Path.Combine(AppContext.BaseDirectory, "detail.pixels");

    /// <summary>Sprites lie where they lay on the page, with holes and nine-slice corners.</summary>
    [Theory]
    [InlineData(0.75f), InlineData(0.5f)]
    public void A_page_of_fewer_pixels_shows_the_same_in_a_small_window(float detail)
    {
        Paint();
        var whole = Draw();
        SpritePage.WantedDetail = detail;
        SKBitmap reduced;
        // Draw makes its own SpritePage, so this one is loaded at the lower detail. The finally
        // keeps that detail from reaching other tests even if drawing throws.
        try { reduced = Draw(); }
        finally { SpritePage.WantedDetail = 1; }

        for (var y = 0; y < Shown; y += 3)
            for (var x = 0; x < Shown; x += 3)
                Assert.True(Distance(whole.GetPixel(x, y), reduced.GetPixel(x, y)) < 40, $"{x}, {y}: {whole.GetPixel(x, y)} and {reduced.GetPixel(x, y)}");
    }

    /// <summary>
    /// The largest difference of a single channel, not the sum: (10, 0, 0, 255) and (0, 30, 0, 255)
    /// are 30 apart.
    /// </summary>
    private static int Distance(SKColor a, SKColor b) =>
        Math.Max(Math.Max(Math.Abs(a.Red - b.Red), Math.Abs(a.Green - b.Green)), Math.Max(Math.Abs(a.Blue - b.Blue), Math.Abs(a.Alpha - b.Alpha)));

    /// <summary>Soft colours, so that only a wrong place makes a difference.</summary>
    private void Paint()
    {
        using var page = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(page);
        using var paint = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(Side, Side), [SKColors.Red, SKColors.Blue, SKColors.Lime], SKShaderTileMode.Clamp) };
        canvas.DrawRect(20, 20, Side - 40, Side - 40, paint);
        PixelFile.Write(PagePath, page.PeekPixels());
    }

    private SKBitmap Draw()
    {
        var image = new SceneObject("page", withRectangle: true).Add<Image>();
        // SKRectI takes left, top, right and bottom, so the source is 200 × 200 and lies wholly
        // within the painted 20 to 280. Drawing it at 240 × 220 stretches the parts between the
        // corners.
        image.Sprite = new Sprite { Name = "page", Page = new SpritePage(PagePath), Source = new SKRectI(60, 40, 260, 240), Size = new SKSize(200, 200), Corners = new Edges(30, 30, 30, 30) };
        image.Object.Rectangle!.Size = new Vector2(240, 220);

        var picture = new SKBitmap(new SKImageInfo(Shown, Shown, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        var painter = new Painter { IsPatient = true };
        painter.Begin(canvas, 1);
        // Half size makes 120 × 110 of 240 × 220. The negative height turns the picture over, as y
        // points up in the scene and down on the canvas.
        painter.Draw(image, Matrix3x2.CreateScale(0.5f, -0.5f) * Matrix3x2.CreateTranslation(Shown / 2f, Shown / 2f), 1);
        painter.End();
        return picture;
    }
}
