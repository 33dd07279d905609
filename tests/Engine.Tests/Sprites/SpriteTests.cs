/*
 * Checks that sprites survive being written to an index and found again, and that a stretched
 * sprite keeps its border. Both tests start from Frame, which paints a small page into the
 * temporary folder and describes the sprite on it. The drawing test turns a row and a column of
 * pixels into text with Letter, so that a wrong width shows as a wrong number of letters. xUnit
 * makes a new instance for each case, so each has its own folder, which Dispose deletes.
 */
using SkiaSharp;

namespace Orvel.Engine.Tests;

public sealed class SpriteTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-sprites-").FullName;

    [Fact]
    public void A_store_finds_what_was_packed()
    {
        var sprite = Frame();
        // The same sprite goes into two atlases, and the store must still hold a single object for
        // it, which Assert.Same checks below.
        SpriteIndex.Write(_folder, [sprite], [new SpriteAtlas("Buttons", [sprite]), new SpriteAtlas("Image/Home/001", [sprite])]);

        var store = SpriteStore.Open(_folder);

        var found = store.Find("frame")!;
        Assert.Equal(
            (sprite.Source, sprite.Scale, sprite.Size, sprite.Margin, sprite.Corners, sprite.Origin),
            (found.Source, found.Scale, found.Size, found.Margin, found.Corners, found.Origin));
        Assert.Same(found, store.FindAtlas("Assets/Atlas/Buttons.spriteatlas")!.Find("frame"));
        // The path splits into the atlas Image/Home/001 and the sprite frame. With 002 the
        // sprite's name is known but the atlas is not, so the result is null.
        Assert.Same(found, store.FindPicture("Assets/Image/Home/001/frame.png"));
        Assert.Null(store.FindPicture("Assets/Image/Home/002/frame.png"));
        Assert.Null(store.FindAtlas("Assets/Atlas/Tabs.spriteatlas"));
        Assert.Null(store.Find("other"));
    }

    [Theory]
    [InlineData(10, 10)]
    [InlineData(40, 24)]
    public async Task A_stretched_frame_keeps_its_border_and_draws_its_margin_outside(int width, int height)
    {
        var sprite = Frame();
        await sprite.Page.Load();
        using var surface = SKSurface.Create(new SKImageInfo(60, 60));

        // The rectangle is the place of the sprite without its margin. The shadow therefore begins
        // at 3, two pixels before it.
        surface.Canvas.DrawSprite(sprite, SKRect.Create(5, 5, width, height));

        using var pixels = surface.PeekPixels();
        var row = string.Concat(Enumerable.Range(0, width + 10).Select(x => Letter(pixels.GetPixelColor(x, 5 + height / 2))));
        var column = string.Concat(Enumerable.Range(0, height + 10).Select(y => Letter(pixels.GetPixelColor(5 + width / 2, y))));
        // Only the white part grows: a width of 40 gives 3 empty, 2 shadow, 2 border, 36 white and
        // then the same in reverse, 50 letters in all.
        Assert.Equal($"...ss##{new string('o', width - 4)}##ss...", row);
        Assert.Equal($"...ss##{new string('o', height - 4)}##ss...", column);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>A frame of 10 × 10, two wide, with a shadow of two around it, somewhere on its page.</summary>
    private Sprite Frame()
    {
        using var surface = SKSurface.Create(new SKImageInfo(30, 20, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Lime surrounds the sprite on its page, so that a pixel read from beyond Source turns up
        // as a question mark.
        surface.Canvas.Clear(SKColors.Lime);
        Fill(SKRect.Create(7, 3, 14, 14), SKColors.Gray);
        Fill(SKRect.Create(9, 5, 10, 10), SKColors.Black);
        Fill(SKRect.Create(11, 7, 6, 6), SKColors.White);
        using var pixels = surface.PeekPixels();
        var path = Path.Combine(_folder, "page.pixels");
        PixelFile.Write(path, pixels);
        return new Sprite
        {
            Name = "frame",
            Page = new SpritePage(path),
            Source = SKRectI.Create(7, 3, 14, 14),
            Size = new SKSize(10, 10),
            Margin = new Edges(2, 2, 2, 2),
            Corners = new Edges(3, 3, 3, 3),
            Origin = new SKPoint(5, 9),
        };

        void Fill(SKRect place, SKColor colour)
        {
            using var paint = new SKPaint { Color = colour };
            surface.Canvas.DrawRect(place, paint);
        }
    }

    /// <summary>
    /// Colours have to match exactly. A blend of two neighbours becomes a question mark and fails
    /// the test, just as Lime does.
    /// </summary>
    private static char Letter(SKColor colour) => colour == SKColors.Gray ? 's' : colour == SKColors.Black ? '#' : colour == SKColors.White ? 'o' : colour.Alpha == 0 ? '.' : '?';
}
