/*
 * Gives the picture tests a common way to place plain areas and read back colours. MakeCanvas and
 * MakePlate build the objects; See and ColorAt lead to SeeAt, which renders into a small surface
 * and samples it. Tests give places in full screen pixels, and the scaling and turning of y happen
 * only there.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine.Tests;

/// <summary>Draws small pictures and reads their pixels. Places are pixels of the screen, y up.</summary>
public abstract class PictureTest : EngineTest
{
    protected static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    /// <summary>
    /// The picture is drawn at a tenth of the screen, so one pixel stands for 10 by 10 of the
    /// screen. Probes should keep about that distance from an edge.
    /// </summary>
    private const int Reduction = 10;

    /// <summary>A plain area on a canvas or in the world.</summary>
    protected sealed class Plate : Drawable
    {
        public Vector2 Size { get; set; } = new(400);

        /// <summary>
        /// The box is white because the drawable's own Color tints it, and centred so that the
        /// object's position is the middle.
        /// </summary>
        protected internal override void Draw(Painter painter) => painter.Box(new Area(-Size / 2, Size), Color.White);
    }

    protected static SceneObject MakeCanvas(CanvasMode mode = CanvasMode.Screen, Camera? camera = null)
    {
        var x = new SceneObject("Canvas", withRectangle: true);
        var canvas = x.Add<Canvas>();
        (canvas.Mode, canvas.Camera) = (mode, camera);
        return x;
    }

    protected static Plate MakePlate(SceneObject? parent, Color color, float x = 0, float y = 0)
    {
        // The rectangle follows the parent: below a canvas sizes are pixels, without one they are
        // world units. Hence 400 there and 2 here, which is 384 pixels at the camera's starting
        // size.
        var made = new SceneObject(color.ToString(), parent, withRectangle: parent?.Rectangle != null);
        if (made.Rectangle is { } rectangle)
            rectangle.Size = new Vector2(400);
        made.Position = new Vector2(x, y);
        var plate = made.Add<Plate>();
        plate.Color = color;
        if (parent?.Rectangle == null)
            plate.Size = new Vector2(2);
        return plate;
    }

    /// <summary>The colours of the next picture at some places.</summary>
    protected static Color[] See(params Vector2[] places) => SeeAt(1, places);

    /// <inheritdoc cref="See"/>
    protected static Color[] SeeAt(float share, params Vector2[] places)
    {
        var (width, height) = (Screen.Width / Reduction, Screen.Height / Reduction);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Places where nothing is drawn read as black, which the tests use as proof that something
        // is hidden.
        surface.Canvas.Clear(SKColors.Black);
        new PictureRenderer { Painter = { IsPatient = true } }.Draw(surface, new SKRectI(0, 0, width, height), share);
        using var pixels = surface.PeekPixels();
        // Rows of the surface count downwards, so y is turned: 960 becomes 192 - 1 - 96 = 95. The
        // spread reads the pixels before the surface is disposed; a lazy query returned from here
        // would read too late. Going through hex digits gives the same values as the colours that
        // tests parse.
        return [.. places.Select(place => pixels.GetPixelColor((int)place.X / Reduction, height - 1 - (int)place.Y / Reduction)).Select(static x => Color.Parse($"{x.Red:x2}{x.Green:x2}{x.Blue:x2}"))];
    }

    protected static Color ColorAt(float x, float y) => See(new Vector2(x, y))[0];
}
