/*
 * Runs image effects on a camera and reads the colours they leave behind. The constructor puts a
 * red plate on a canvas that belongs to the camera, so the effects get it as part of the picture.
 * The test effects derive from Swap, which draws that picture again through a colour matrix and
 * thereby moves one channel into another.
 */
using SkiaSharp;

namespace Orvel.Engine.Tests;

public class ImageEffectTests : PictureTest
{
    private readonly Camera _camera = new SceneObject("Camera").Add<Camera>();

    public ImageEffectTests() => MakePlate(MakeCanvas(CanvasMode.Camera, _camera), Red);

    /// <summary>
    /// In this order red passes the first effect unchanged and then turns green; the other way
    /// round it would end blue. The plate on the screen canvas is not drawn by the camera and stays
    /// red.
    /// </summary>
    [Fact]
    public void Effects_work_in_their_order_on_what_their_camera_has_drawn()
    {
        _camera.Object.Add<GreenToBlue>();
        _camera.Object.Add<RedToGreen>();
        MakePlate(MakeCanvas(), Red, y: 600);
        Assert.Equal([Green, Red], See(new(540, 960), new(540, 1560)));
    }

    /// <summary>
    /// Adding a second one leaves the first in place and the list of components as it was.
    /// </summary>
    [Fact]
    public void Of_one_kind_there_is_only_one()
    {
        var first = _camera.Object.Add<RedToGreen>();
        _camera.Object.Add<RedToGreen>();
        Assert.Equal([first], _camera.Object.Components.OfType<RedToGreen>());
    }

    /// <summary>
    /// It takes both a profile and the camera's consent. The tint multiplies: 0.2 of 255 is 51, hex
    /// 33.
    /// </summary>
    [Fact]
    public void Without_a_profile_post_processing_changes_nothing()
    {
        var processing = new SceneObject("Processing").Add<PostProcessing>();
        _camera.IsPostProcessed = true;
        Assert.Equal(Red, ColorAt(540, 960));
        processing.Profile = new PostProcessingProfile { Tint = new Color(0.2f, 1, 1) };
        Assert.Equal(Color.Parse("330000"), ColorAt(540, 960));
        _camera.IsPostProcessed = false;
        Assert.Equal(Red, ColorAt(540, 960));
    }

    /// <summary>
    /// The matrix has a row of five for each of red, green, blue and alpha of the result. Here
    /// green takes the old red, red becomes 0, and blue and alpha stay.
    /// </summary>
    private sealed class RedToGreen() : Swap([0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0]);

    private sealed class GreenToBlue() : Swap([1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1, 0]);

    private abstract class Swap(float[] matrix) : ImageEffect
    {
        protected override void Draw(SKCanvas canvas, SKImage picture)
        {
            using var filter = SKColorFilter.CreateColorMatrix(matrix);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        }
    }
}
