/*
 * Draws black and white stripes, each one pixel wide, at about a fifth of their size and expects
 * an even grey.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine.Tests;

public class SmallSpriteTests : EngineTest
{
    /// <summary>Taking one pixel of many, as it comes, makes fine drawings flicker when they move.</summary>
    [Fact]
    public void A_sprite_that_is_drawn_small_shows_the_mean_of_its_pixels()
    {
        using var stripes = new SKBitmap(new SKImageInfo(128, 128, SKColorType.Rgba8888));
        for (var x = 0; x < stripes.Width; x++)
            stripes.Erase(x % 2 == 0 ? SKColors.Black : SKColors.White, SKRectI.Create(x, 0, 1, stripes.Height));
        var page = new SpritePage(Path.Combine(AppContext.BaseDirectory, "stripes.pixels"));
        PixelFile.Write(page.Path, stripes.PeekPixels());
        var image = new SceneObject("stripes", withRectangle: true).Add<Image>();
        image.Sprite = new Sprite { Name = "stripes", Page = page, Source = new SKRectI(0, 0, 128, 128), Size = new SKSize(128, 128) };
        image.UseOwnSize();

        using var picture = new SKBitmap(new SKImageInfo(32, 32, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        var painter = new Painter { IsPatient = true };
        painter.Begin(canvas, 1);
        // The 128 pixels shrink to 26.88, from 2.56 to 29.44 around the middle at 16. One pixel of
        // the picture thus covers nearly five stripes.
        painter.Draw(image, Matrix3x2.CreateScale(0.21f, -0.21f) * Matrix3x2.CreateTranslation(16, 16), 1);
        painter.End();

        // The mean of 0 and 255 is 127.5, while taking single pixels would give 0 or 255. Columns
        // 4 to 27 keep clear of the soft edges, and column 1 lies outside the sprite.
        for (var x = 4; x < 28; x++)
            Assert.InRange(picture.GetPixel(x, 16).Red, 120, 135);
        Assert.Equal(0, picture.GetPixel(1, 16).Alpha);
    }
}
