/*
 * Checks the pixels of filled, sliced, blended, tinted and whitened drawables, and that one
 * failing drawable does not spoil the rest. Images and most plates hang on one screen canvas, are
 * 400 wide and lie around (540, 960), so their edges are 200 from the centre. The sprites come
 * from a function of pixel places and must live until the picture has been read.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class PainterTests : PictureTest
{
    private const uint RedPixel = 0xFFFF0000, GreenPixel = 0xFF00FF00;

    private readonly SceneObject _root = MakeCanvas();

    /// <summary>
    /// A straight quarter fills 100 pixels from its starting side, which takes in both corners
    /// there, 170 from the centre. Round gauges start at the top, so a clockwise quarter is the top
    /// right corner. A tiny amount must show nothing, not a thin line or the whole sprite.
    /// </summary>
    [Theory]
    [InlineData(FillDirection.Right, 0.25f, "X.X.")]
    [InlineData(FillDirection.Left, 0.25f, ".X.X")]
    [InlineData(FillDirection.Up, 0.25f, "..XX")]
    [InlineData(FillDirection.Down, 0.25f, "XX..")]
    [InlineData(FillDirection.Right, 1e-9f, "....")]
    [InlineData(FillDirection.Left, 1e-9f, "....")]
    [InlineData(FillDirection.Up, 1e-9f, "....")]
    [InlineData(FillDirection.Down, 1e-9f, "....")]
    [InlineData(FillDirection.Clockwise, 0.25f, ".X..")]
    [InlineData(FillDirection.Clockwise, 0.5f, ".X.X")]
    [InlineData(FillDirection.Clockwise, 0.75f, ".XXX")]
    [InlineData(FillDirection.CounterClockwise, 0.25f, "X...")]
    [InlineData(FillDirection.CounterClockwise, 0.75f, "X.XX")]
    public void A_gauge_shows_a_share_of_its_sprite(FillDirection direction, float amount, string corners)
    {
        using var sprite = new SampleSprite(static (_, _) => RedPixel);
        var image = MakeImage(sprite);
        (image.FillAmount, image.FillDirection) = (amount, direction);
        // The four corners in reading order. Straight gauges of a quarter are seen close to their start.
        var seen = See(new(540 - 170, 960 + 170), new(540 + 170, 960 + 170), new(540 - 170, 960 - 170), new(540 + 170, 960 - 170));
        Assert.Equal(corners, string.Concat(seen.Select(static color => color == Red ? 'X' : '.')));
    }

    /// <summary>
    /// The sprite is 16 pixels wide with a red rim of one pixel. Stretched as a whole, that rim
    /// would be 25 wide and cover the probe at 190. With slices it keeps its width, and the probe
    /// falls on green.
    /// </summary>
    [Fact]
    public void The_corners_of_a_nine_slice_keep_their_size()
    {
        using var sprite = new SampleSprite(static (x, y) => x is 0 or 15 || y is 0 or 15 ? RedPixel : GreenPixel, new Edges(4, 4, 4, 4));
        MakeImage(sprite);
        Assert.Equal([Green, Green, Color.Black], See(new(540 - 190, 960), new(540, 960 + 190), new(540 - 210, 960)));
    }

    /// <summary>
    /// Adding gives (0.6, 0.8, 0.6), which is 99cc99. The multiplying plate covers only 540 to 940,
    /// so the left probe shows the sum alone and the right one the sum without its green.
    /// </summary>
    [Fact]
    public void Materials_add_and_multiply()
    {
        MakePlate(_root, new Color(0.2f, 0.4f, 0.6f));
        MakePlate(_root, new Color(0.4f, 0.4f, 0)).Material.Blend = BlendMode.Adding;
        MakePlate(_root, new Color(1, 0, 1), x: 200).Material.Blend = BlendMode.Multiplying;
        Assert.Equal([Color.Parse("99cc99"), Color.Parse("990099")], See(new(540 - 100, 960), new(540 + 100, 960)));
    }

    /// <summary>
    /// The two colours multiply to (1, 0.4, 0.2), and half of that over black is (0.5, 0.2, 0.1),
    /// which is 80331a.
    /// </summary>
    [Fact]
    public void Colours_groups_and_materials_tint_together()
    {
        var group = new SceneObject("Group", _root, withRectangle: true).Add<Group>();
        group.Alpha = 0.5f;
        MakePlate(group.Object, new Color(1, 1, 0.2f)).Material.SetColor("_DamageColor", new Color(1, 0.4f, 1));
        Assert.Equal(Color.Parse("80331a"), ColorAt(540, 960));
    }

    [Fact]
    public void White_covers_a_shape_without_filling_its_holes()
    {
        using var sprite = new SampleSprite(static (x, _) => x < 8 ? RedPixel : 0);
        MakeImage(sprite).Whiteness = 1;
        Assert.Equal([Color.White, Color.Black], See(new(540 - 100, 960), new(540 + 100, 960)));
    }

    [Fact]
    public void A_drawable_that_fails_takes_no_other_with_it()
    {
        ExpectsErrors = true;
        new SceneObject("Broken", _root, withRectangle: true).Add<Broken>();
        MakePlate(_root, Red);
        Assert.Equal(Red, ColorAt(540, 960));
        Assert.Single(RaisedErrors);
    }

    private sealed class Broken : Drawable
    {
        protected internal override void Draw(Painter painter)
        {
            // The transform is left on the painter when the exception comes. If it stayed in
            // force, the plate drawn next would shrink to nothing and the test would see black.
            painter.Push(Matrix3x2.CreateScale(0));
            throw new InvalidOperationException("broken");
        }
    }

    /// <summary>
    /// The image only refers to the sprite. The caller keeps it and disposes of it after the
    /// picture has been read.
    /// </summary>
    private Image MakeImage(SampleSprite sprite)
    {
        var x = new SceneObject("Image", _root, withRectangle: true);
        x.Rectangle!.Size = new Vector2(400);
        var image = x.Add<Image>();
        image.Sprite = sprite.Sprite;
        return image;
    }
}
