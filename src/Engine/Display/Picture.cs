/*
 * Answers from the scene as it stands what the picture shows, and can save it as a PNG. At and
 * Read refill the same two static lists, with a share of 1 for the present logic frame, then match
 * each pass with the runs it sees. At walks backwards so that the topmost drawable comes first,
 * Read forwards. Since the lists are shared, one call has to finish before the next begins. Take
 * leaves them alone and draws through a renderer of its own.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>What is to be seen at the moment, and in which order.</summary>
public static class Picture
{
    private static readonly DrawList List = new();
    private static readonly List<DrawPass> Passes = [];

    /// <summary>
    /// Lists what lies below a point of the screen, the topmost first: all drawables on canvases whose rectangle holds the
    /// point and that no mask hides there, seen or transparent.
    /// </summary>
    public static void At(Vector2 screen, List<Drawable> found)
    {
        found.Clear();
        List.Collect(share: 1);
        DrawPass.List(null, Passes);
        for (var i = Passes.Count - 1; i >= 0; i--)
        {
            var pass = Passes[i];
            // The view is in shares of the screen: the point (540, 960) is tested as (0.5, 0.5). A
            // pass without a camera gives null here, not false, and so is not skipped.
            if (pass.Camera?.View.Contains(screen / Screen.Size) == false)
                continue;
            for (var run = List.Runs.Length - 1; run >= 0; run--)
                if (pass.Sees(List.Runs[run]))
                    Collect(pass, List.Runs[run], screen, found);
        }
    }

    /// <summary>Lists all drawables on canvases, from the back to the front.</summary>
    internal static void Read(List<Sight> seen)
    {
        seen.Clear();
        List.Collect(share: 1);
        DrawPass.List(null, Passes);
        foreach (var pass in Passes)
            foreach (ref readonly var run in List.Runs)
                if (pass.Sees(run))
                    Read(pass, run, seen);
    }

    /// <summary>Writes the present picture as a PNG file of 1080 × 1920 pixels, with or without a window.</summary>
    public static void Take(string path)
    {
        using var surface = Surfaces.Make(Screen.Width, Screen.Height);
        surface.Canvas.Clear(SKColors.Black);
        var renderer = new PictureRenderer { Painter = { IsPatient = true } };
        renderer.Draw(surface, new SKRectI(0, 0, Screen.Width, Screen.Height), share: 1);
        using var picture = surface.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
        // The full path comes first because a bare file name has no directory part, and
        // CreateDirectory refuses an empty one.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = File.Create(path);
        png.SaveTo(file);
    }

    private static void Collect(DrawPass pass, in DrawRun run, Vector2 screen, List<Drawable> found)
    {
        var view = pass.ViewOf(run, share: 1);
        var items = List.ItemsOf(run);
        for (var i = items.Length - 1; i >= 0; i--)
            if (pass.Sees(items[i]) && items[i].Drawable.Object.Rectangle is { } rectangle
                && Holds(rectangle.Area, items[i].Space * view, screen) && IsShown(items[i].Mask, view, screen))
                found.Add(items[i].Drawable);
    }

    private static Area WindowOf(int mask, in Matrix3x2 view)
    {
        var window = Screen.Area;
        // Each step goes to the next mask outwards; a negative index ends the chain, so an item
        // without masks gets the whole screen.
        for (; mask >= 0; mask = List.Mask(mask).Outer)
            window = window.Common(List.Mask(mask).Area.Transformed(List.Mask(mask).Space * view));
        return window;
    }

    private static void Read(DrawPass pass, in DrawRun run, List<Sight> seen)
    {
        var view = pass.ViewOf(run, share: 1);
        // A view with Min (0.5, 0) and Size (0.5, 1) becomes the right half of the screen: from
        // (540, 0), 540 × 1920 large.
        var frame = pass.Camera is { } camera ? new Area(camera.View.Min * Screen.Size, camera.View.Size * Screen.Size) : Screen.Area;
        foreach (ref readonly var item in List.ItemsOf(run))
            if (pass.Sees(item) && item.Drawable.Object.Rectangle != null)
                seen.Add(new Sight(item.Drawable, item.Space * view, frame.Common(WindowOf(item.Mask, view)), item.Alpha * item.Drawable.Alpha));
    }

    private static bool IsShown(int mask, in Matrix3x2 view, Vector2 screen)
    {
        for (; mask >= 0; mask = List.Mask(mask).Outer)
            if (!Holds(List.Mask(mask).Area, List.Mask(mask).Space * view, screen))
                return false;
        return true;
    }

    /// <summary>
    /// The point is taken back into the area's own space, so turned areas are tested exactly. A
    /// space squeezed to nothing has no inverse and holds no point.
    /// </summary>
    private static bool Holds(Area area, in Matrix3x2 toScreen, Vector2 screen) =>
        Matrix3x2.Invert(toScreen, out var back) && area.Contains(Vector2.Transform(screen, back));
}
