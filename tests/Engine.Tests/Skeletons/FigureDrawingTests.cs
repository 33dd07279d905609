/*
 * Draws a figure from real pixels and reads single colours back. The constructor writes a page
 * file with two squares, makes sprites from it, and loads a skeleton that puts blue in front of
 * red. ColorAt then paints the figure on white and returns the pixel at a given distance from its
 * origin. Each test changes one thing, such as alpha, motion or mirroring, and looks where the
 * squares overlap or where only one reaches.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine.Tests;

/// <summary>A red square with a blue one on it, which reaches further to the right.</summary>
public sealed class FigureDrawingTests : EngineTest
{
    private readonly Figure _figure;

    public FigureDrawingTests()
    {
        using var pixels = new SKBitmap(new SKImageInfo(8, 4, SKColorType.Rgba8888));
        // The left half of the page is red and the right half blue, which is what the 0 and 4
        // given to MakeSquare pick out.
        pixels.Erase(SKColors.Red, new SKRectI(0, 0, 4, 4));
        pixels.Erase(SKColors.Blue, new SKRectI(4, 0, 8, 4));
        var page = new SpritePage(Path.Combine(AppContext.BaseDirectory, "pair.pixels"));
        PixelFile.Write(page.Path, pixels.PeekPixels());
        Resources.Sprites = new SpriteStore([MakeSquare("red", page, 0), MakeSquare("blue", page, 4)], []);
        Resources.SkeletonTexts = new TextArchive();
        Resources.SkeletonTexts.Add("pair.skeleton", "", """
            skeleton
                motions all
                bone root
                    bone lower
                    bone upper  at 10 0
                slot lower on lower
                slot upper on upper
                skin default
                    lower  red
                    upper  blue at 10 0
            """);
        // Puts the red part in front from frame 0, so that a single drawing already shows it.
        Resources.SkeletonTexts.Add("all/swap.motion", "", "motion 5\n    lower  front 0: yes");
        _figure = new SceneObject("figure", withRectangle: true).Add<Figure>();
        _figure.Skeleton = Skeleton.Load("pair");
    }

    [Fact]
    public void A_fading_figure_shows_nothing_of_what_lies_behind_its_parts()
    {
        _figure.Alpha = 0.5f;
        var blue = ColorAt(5);
        // Half blue over white keeps blue at 255 and brings red to about 127. Were the parts faded
        // one by one, the red square would show through and pull blue down to about 191.
        Assert.Equal(255, blue.Blue);
        Assert.InRange(blue.Red, 126, 129);
    }

    [Fact]
    public void A_motion_brings_parts_to_the_front()
    {
        _figure.Play("swap");
        // At 5 the squares overlap and the front one wins; at 15 there is only blue.
        Assert.Equal((SKColors.Red, SKColors.Blue), (ColorAt(5), ColorAt(15)));
    }

    [Fact]
    public void A_mirrored_figure_looks_the_other_way()
    {
        _figure.IsMirrored = true;
        // Blue now reaches to the left, so 5 is left to the red square.
        Assert.Equal((SKColors.Blue, SKColors.Red), (ColorAt(-15), ColorAt(5)));
    }

    /// <summary>
    /// Four pixels at a scale of 0.2 make the size of 20, and the origin is the middle.
    /// </summary>
    private static Sprite MakeSquare(string name, SpritePage page, int left) => new()
    {
        Name = name,
        Page = page,
        Source = new SKRectI(left, 0, left + 4, 4),
        Scale = 0.2f,
        Size = new SKSize(20, 20),
        Origin = new SKPoint(10, 10),
    };

    /// <summary>What a white picture shows so far right of the figure's origin.</summary>
    private SKColor ColorAt(int x)
    {
        using var picture = new SKBitmap(new SKImageInfo(60, 60, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.White);
        var painter = new Painter { IsPatient = true };
        painter.Begin(canvas, 1);
        // The figure's y points up and the bitmap's down, hence the flip. The move puts the origin
        // at the middle of the 60 by 60 picture, so x may run from -30 to 29.
        painter.Draw(_figure, Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(30, 30), 1);
        painter.End();
        return picture.GetPixel(30 + x, 30);
    }
}
