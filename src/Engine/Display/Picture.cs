using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>What is to be seen at the moment, and in which order.</summary>
public static class Picture
{
    /// <summary>
    /// Lists what lies below a point of the screen, the topmost first: all drawables on canvases whose rectangle holds the
    /// point and that no mask hides there, seen or transparent.
    /// </summary>
    public static void At(Vector2 screen, List<Drawable> found)
    {
        found.Clear();
        foreach (var root in Scenes.Roots)
            Collect(root, screen, found);
        found.Reverse();
        for (var i = 1; i < found.Count; i++)
            for (var j = i; j > 0 && IsOver(found[j], found[j - 1]); j--)
                (found[j], found[j - 1]) = (found[j - 1], found[j]);
    }

    /// <summary>Writes the present picture as a PNG file of 1080 × 1920 pixels, with or without a window.</summary>
    public static void Take(string path)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.Black);
        var renderer = new PictureRenderer { Painter = { IsPatient = true } };
        renderer.Draw(surface.Canvas, new SKRect(0, 0, Screen.Width, Screen.Height), share: 1);
        using var picture = surface.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = File.Create(path);
        png.SaveTo(file);
    }

    private static bool IsOver(Drawable a, Drawable b) =>
        a.SortingLayer.Index != b.SortingLayer.Index ? a.SortingLayer.Index > b.SortingLayer.Index : a.Order > b.Order;

    private static void Collect(SceneObject x, Vector2 screen, List<Drawable> found)
    {
        if (!x.IsOn || x.Scale.X == 0 || x.Scale.Y == 0)
            return;
        var holdsPoint = x.Rectangle?.Area.Contains(x.FromScreen(screen)) == true;
        if (!holdsPoint && x.Get<RectangleMask>() is { IsAwake: true })
            return;
        if (holdsPoint)
            foreach (var component in x.Components)
                if (component is Drawable { IsAwake: true } drawable)
                    found.Add(drawable);
        foreach (var child in x.Children)
            Collect(child, screen, found);
    }
}
