/*
 * Checks how a camera maps the world to the screen and what reaches the picture through canvases,
 * overlays, render targets and the drawing between frames. The screen is 1080 by 1920 with y up,
 * so its centre is (540, 960). Size is half the visible height in world units: at the starting
 * size of 5, one unit is 1920 / 10 = 192 pixels. Most expected places follow from that scale.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class CameraTests : PictureTest
{
    private readonly Camera _camera = new SceneObject("Camera").Add<Camera>();

    /// <summary>
    /// Size 2.5 shows 5 units, so one unit is 384 pixels. View coordinates run from 0 to 1 within
    /// the camera's own area: after that area shrinks to a quarter of the screen, the top centre
    /// lies at (270, 960), yet FromView gives the same world point as before.
    /// </summary>
    [Fact]
    public void Points_lead_from_the_world_to_view_and_screen_and_back_as_soon_as_the_camera_moves()
    {
        _camera.Object.Position = new Vector2(3, 4);
        _camera.Size = 2.5f;
        Assert.Equal(new Vector2(540, 960), _camera.ToScreen(new Vector2(3, 4)));
        Assert.Equal(new Vector2(540 + 384, 960 + 384), _camera.ToScreen(new Vector2(4, 5)), new Nearly());
        Assert.Equal(new Vector2(4, 5), _camera.FromScreen(new Vector2(540 + 384, 960 + 384)), new Nearly());
        Assert.Equal(new Vector2(0.5f, 1), _camera.ToView(new Vector2(3, 6.5f)), new Nearly());
        _camera.View = new Area(Vector2.Zero, new Vector2(0.5f));
        Assert.Equal(new Vector2(270, 960), _camera.ToScreen(new Vector2(3, 6.5f)), new Nearly());
        Assert.Equal(new Vector2(3, 6.5f), _camera.FromView(new Vector2(0.5f, 1)), new Nearly());
    }

    /// <summary>
    /// A canvas of this mode keeps its size in pixels, so its world places scale with the camera:
    /// 192 pixels are 1 unit at size 5 and 2 units at size 10, while the place on the screen stays
    /// (732, 1344). In world mode it no longer follows the camera.
    /// </summary>
    [Fact]
    public void A_canvas_stays_before_its_camera_and_keeps_its_place_when_it_is_left_in_the_world()
    {
        var root = MakeCanvas(CanvasMode.Camera, _camera);
        var plate = MakePlate(root, Red, x: 192, y: 384);
        _camera.Object.Position = new Vector2(10, 0);
        Assert.Equal(new Vector2(11, 2), plate.Object.WorldPosition, new Nearly());
        _camera.Size = 10;
        Assert.Equal(new Vector2(12, 4), plate.Object.WorldPosition, new Nearly());
        Assert.Equal(new Vector2(732, 1344), root.Get<Canvas>()!.ToScreen(plate.Object.WorldPosition), new Nearly());
        Assert.Equal(Red, ColorAt(732, 1344));
        root.Get<Canvas>()!.Mode = CanvasMode.World;
        _camera.Object.Position = Vector2.Zero;
        Assert.Equal(new Vector2(12, 4), plate.Object.WorldPosition, new Nearly());
    }

    [Fact]
    public void Overlays_draw_in_their_order_and_each_camera_sees_its_layers()
    {
        ObjectLayer.Define("Default", "Effect3D");
        var overlay = new SceneObject("Overlay").Add<Camera>();
        (overlay.IsOverlay, overlay.Mask) = (true, ObjectLayer.Named("Effect3D").Mask);
        _camera.Mask = ~overlay.Mask;
        // Made first and at the same place, this plate would lie under the green one. It can win
        // only by being drawn in the later pass of the overlay.
        MakePlate(null, Red).Object.Layer = ObjectLayer.Named("Effect3D");
        MakePlate(null, Green);
        Assert.Equal(Green, ColorAt(540, 960));
        _camera.Overlays.Add(overlay);
        Assert.Equal(Red, ColorAt(540, 960));
    }

    /// <summary>
    /// The plate stands at 100, far outside the first camera's view. In the image its 2 of 10 units
    /// are 192 of 960 pixels high, so 200 above the centre is still image but already background.
    /// </summary>
    [Fact]
    public void A_raw_image_shows_what_another_camera_draws()
    {
        var other = new SceneObject("Other").Add<Camera>();
        using var target = new RenderTarget(54, 96);
        other.Target = target;
        other.Object.Position = new Vector2(100, 0);
        MakePlate(null, Red, x: 100);
        var x = new SceneObject("Image", MakeCanvas(), withRectangle: true);
        x.Rectangle!.Size = new Vector2(540, 960);
        x.Add<RawImage>().Source = target;
        Assert.Equal([Red, Color.Black], See(new(540, 960), new(540, 960 + 200)));
    }

    [Fact]
    public void Between_two_frames_places_and_alpha_are_on_their_way_but_jumps_are_not()
    {
        var root = MakeCanvas();
        var plate = MakePlate(root, Red);
        var far = MakePlate(root, Green, y: -600);
        Frames(1);
        plate.Object.Position = new Vector2(100, 0);
        plate.Alpha = 0;
        // A way of 300 counts as a jump, so the plate covers 640 to 1040 at once. Halfway it would
        // still have covered 600.
        far.Object.Position = new Vector2(300, -600);
        // The plate reaches from 390 to 790 halfway. What has gone farther than a step is drawn where it is.
        Assert.Equal([Color.Black, Color.Parse("800000"), Color.Black, Green], SeeAt(0.5f, new(380, 960), new(780, 960), new(600, 360), new(1000, 360)));
    }

    /// <summary>
    /// The limits are world units, so 1.5 is 288 pixels. The finger at 500 would put the plate's
    /// left edge at 848; held back, the edge is at 636 and 648 is red. The mark moves along, no
    /// frame is needed after the touch has moved, and the object's own position stays 0.
    /// </summary>
    [Fact]
    public void A_held_object_is_drawn_under_the_finger_but_never_beyond_its_limits()
    {
        var (held, mark) = (MakePlate(null, Red), MakePlate(null, Green, y: 3));
        TouchSource.Begin(0, new Vector2(540, 960));
        Frames(1);
        PointerHold.Keep(held.Object, _camera, -3, 1.5f, mark.Object);
        TouchSource.Move(0, new Vector2(540 + 192, 960));
        Assert.Equal([Color.Black, Red, Green], SeeAt(0.5f, new(540 - 10, 960), new(540 + 192 + 180, 960), new(540 + 192 + 180, 1536)));
        TouchSource.Move(0, new Vector2(540 + 500, 960));
        Assert.Equal([Red, Color.Black], SeeAt(0.5f, new(540 + 288 - 180, 960), new(540 + 288 + 200, 960)));
        Assert.Equal(0, held.Object.Position.X);
    }
}
