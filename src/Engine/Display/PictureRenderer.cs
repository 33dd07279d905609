using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Draws what the cameras see and the canvases on the screen over it.</summary>
internal sealed class PictureRenderer
{
    private readonly DrawList _list = new();
    private readonly MaskStack _masks;

    public PictureRenderer() => _masks = new MaskStack(Painter, _list);

    public Painter Painter { get; } = new();

    /// <param name="place">The pixels of the canvas that the picture fills.</param>
    /// <param name="share">Where the picture stands between the last logic frame (0) and the present one (1).</param>
    public void Draw(SKCanvas canvas, SKRect place, float share)
    {
        canvas.ResetMatrix();
        var clip = canvas.Save();
        canvas.ClipRect(place);
        Painter.Begin(canvas, share);
        _list.Collect(share);
        var toPixels = new Matrix3x2(place.Width / Screen.Width, 0, 0, -place.Height / Screen.Height, place.Left, place.Bottom);
        foreach (var camera in Camera.All)
            if (!camera.IsOverlay)
                DrawStack(camera, toPixels);
        DrawRuns(null, Matrix3x2.CreateTranslation(Screen.Size / 2) * toPixels);
        Painter.End();
        canvas.RestoreToCount(clip);
    }

    private void DrawStack(Camera camera, in Matrix3x2 toPixels)
    {
        Draw(camera, toPixels);
        foreach (var overlay in camera.Overlays)
            if (overlay.IsAwake)
                Draw(overlay, toPixels);
    }

    private void Draw(Camera camera, in Matrix3x2 toPixels)
    {
        var canvas = Painter.Settle();
        var clip = canvas.Save();
        canvas.ResetMatrix();
        var view = new Area(camera.View.Min * Screen.Size, camera.View.Size * Screen.Size).Transformed(toPixels);
        canvas.ClipRect(new SKRect(view.Min.X, view.Min.Y, view.Max.X, view.Max.Y));
        if (camera.Background.A > 0)
            canvas.DrawColor(camera.Background, SKBlendMode.SrcOver);
        Painter.FollowClip();
        DrawRuns(camera, toPixels);
        Painter.Settle().RestoreToCount(clip);
        Painter.FollowClip();
    }

    /// <summary>Draws what a camera sees, or without one the canvases that lie on the screen.</summary>
    private void DrawRuns(Camera? camera, in Matrix3x2 toPixels)
    {
        foreach (ref readonly var run in _list.Runs)
        {
            var mode = run.Canvas?.Mode ?? CanvasMode.World;
            if (camera == null ? mode != CanvasMode.Screen : mode == CanvasMode.Screen || (mode == CanvasMode.Camera && run.Canvas!.Camera != camera))
                continue;
            var view = camera == null ? toPixels : (mode == CanvasMode.Camera ? camera.ScreenFromView : camera.DrawnMatrix(Painter.Share)) * toPixels;
            foreach (ref readonly var item in _list.ItemsOf(run))
            {
                if (camera?.Mask.Has(item.Drawable.Object.Layer) == false)
                    continue;
                _masks.Use(item.Mask, view);
                Painter.Draw(item.Drawable, item.Space * view, item.Alpha);
            }
        }
        _masks.Use(-1, Matrix3x2.Identity);
    }
}
