/*
 * Checks which pixels masks leave visible. Plates are 400 wide and reach beyond the masks, so a
 * pixel that lies on the plate but outside the mask tells whether the mask works. Siblings of a
 * mask must stay untouched by it.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class MaskTests : PictureTest
{
    private readonly SceneObject _root = MakeCanvas();

    [Fact]
    public void A_mask_hides_what_lies_below_it_in_the_tree_and_outside_of_it()
    {
        var mask = MakeMask(_root, width: 200);
        MakePlate(mask, Red);
        MakePlate(_root, Green, x: 100, y: 500);
        Assert.Equal([Red, Color.Black, Green], See(new(540, 960), new(540 + 150, 960), new(540 + 250, 960 + 500)));
    }

    /// <summary>
    /// The outer mask leaves 440 to 640 and the inner one 440 to 840, so both leave 440 to 640. At
    /// 690 only the outer mask hides the plate, which reaches to 740.
    /// </summary>
    [Fact]
    public void Masks_within_masks_show_what_both_leave()
    {
        var inner = MakeMask(MakeMask(_root, width: 200), width: 400, x: 100);
        MakePlate(inner, Red, x: -100);
        Assert.Equal([Color.Black, Red, Color.Black], See(new(540 - 110, 960), new(540 + 50, 960), new(540 + 150, 960)));
    }

    /// <summary>
    /// Only the left half of the sprite is opaque. The green plate is probed above the transparent
    /// half, where a mask that outlasted its children would still hide it.
    /// </summary>
    [Fact]
    public void A_sprite_masks_with_its_shape()
    {
        using var sprites = new SampleSprite(static (x, _) => x < 8 ? 0xFFFFFFFF : 0);
        var mask = new SceneObject("Mask", _root, withRectangle: true);
        mask.Rectangle!.Size = new Vector2(400);
        mask.Add<SpriteMask>().Sprite = sprites.Sprite;
        MakePlate(mask, Red);
        MakePlate(_root, Green, y: 600);
        Assert.Equal([Red, Color.Black, Green], See(new(540 - 100, 960), new(540 + 100, 960), new(540 + 100, 960 + 600)));
    }

    private static SceneObject MakeMask(SceneObject parent, float width, float x = 0)
    {
        var mask = new SceneObject("Mask", parent, withRectangle: true);
        mask.Rectangle!.Size = new Vector2(width, 400);
        mask.Position = new Vector2(x, 0);
        mask.Add<RectangleMask>();
        return mask;
    }
}
