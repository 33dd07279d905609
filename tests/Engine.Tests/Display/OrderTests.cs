/*
 * Checks which of two overlapping drawables ends up in front, and that touches agree with the
 * picture. The constructor defines the sorting layers from back to front and adds a camera, which
 * plates without a canvas need to be seen. Layer decides first, then order, then depth, where the
 * smaller is nearer, and last the place in the tree.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class OrderTests : PictureTest
{
    public OrderTests()
    {
        SortingLayer.Define("Default", "Enemy", "UI");
        new SceneObject("Camera").Add<Camera>();
    }

    /// <summary>
    /// The values belong to the second, green plate; the red one keeps the first layer, order 0 and
    /// depth 0. The reason is passed to the assertion to name the case that fails.
    /// </summary>
    [Theory]
    [InlineData("later in the tree", "Default", 0, 0, true)]
    [InlineData("farther", "Default", 0, 0.01f, false)]
    [InlineData("farther, but of a higher order", "Default", 1, 5, true)]
    [InlineData("nearer, but of a lower order", "Default", -1, -5, false)]
    [InlineData("of a layer in front, whatever else", "Enemy", -9, 9, true)]
    [InlineData("of an unknown layer, which counts as the first", "Nowhere", 0, 0, true)]
    public void In_the_world_layer_order_depth_and_tree_decide(string why, string layer, int order, float depth, bool isInFront)
    {
        MakePlate(null, Red);
        var second = MakePlate(null, Green);
        (second.SortingLayer, second.Order, second.Object.Depth) = (SortingLayer.Named(layer), order, depth);
        Assert.True((isInFront ? Green : Red) == ColorAt(540, 960), why);
    }

    /// <summary>
    /// With no order set, the inner canvas is drawn at its place in the tree, before its green
    /// sibling. Order 3 lifts it with all it holds above the outer one.
    /// </summary>
    [Fact]
    public void A_canvas_below_another_draws_in_its_place_unless_it_has_an_order_of_its_own()
    {
        var root = MakeCanvas();
        var inner = new SceneObject("Inner", root, withRectangle: true).Add<Canvas>();
        MakePlate(inner.Object, Red);
        MakePlate(root, Green);
        Assert.Equal(Green, ColorAt(540, 960));
        inner.Order = 3;
        Assert.Equal(Red, ColorAt(540, 960));
    }

    [Fact]
    public void A_touch_meets_first_what_is_drawn_last()
    {
        var root = MakeCanvas();
        var front = MakePlate(root, Red);
        MakePlate(root, Green);
        front.Order = 1;
        var beside = MakePlate(root, Blue, x: 500);
        var found = new List<Drawable>();
        // A frame has to pass before the picture can be asked what lies at a point.
        Frames(1);
        Picture.At(new Vector2(540, 960), found);
        Assert.Equal([Red, Green], found.Select(static x => x.Color));
        // The same list is used again and must hold only the new result, so At empties it before
        // filling it.
        Picture.At(new Vector2(1040, 960), found);
        Assert.Equal([beside], found);
    }
}
