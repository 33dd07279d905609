/*
 * Draws one picture: the draw list is collected once, then the cameras with a render target fill
 * theirs, and the given surface comes last, when those targets already hold their new pictures.
 * Each surface goes through DrawPasses, which draws pass by pass and lets image effects work in
 * between. A pass draws its runs, and a run its items, through the one Painter and the mask stack
 * that share this list.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Draws what the cameras see and the canvases on the screen over it.</summary>
internal sealed class PictureRenderer
{
    private readonly DrawList _list = new();
    private readonly List<DrawPass> _passes = [];
    private readonly MaskStack _masks;

    /// <summary>
    /// Property initialisers run before this body, so Painter exists already; the masks must work
    /// with the same painter and list as the items.
    /// </summary>
    public PictureRenderer() => _masks = new MaskStack(Painter, _list);

    public Painter Painter { get; } = new();

    /// <param name="place">The pixels of the surface that the picture fills.</param>
    /// <param name="share">Where the picture stands between the last logic frame (0) and the present one (1).</param>
    public void Draw(SKSurface surface, SKRectI place, float share)
    {
        _list.Collect(share);
        foreach (var camera in Camera.All)
        {
            if (camera.Target is not { } target || camera.IsOverlay)
                continue;
            // Arguments are evaluated from left to right: Begin sets the size that Place reads, so
            // the two must stay in this order.
            DrawPasses(target.Begin(), target.Place, target, share);
            target.End();
        }
        DrawPasses(surface, place, null, share);
    }

    private void DrawPasses(SKSurface surface, SKRectI place, RenderTarget? target, float share)
    {
        var canvas = surface.Canvas;
        canvas.ResetMatrix();
        var clip = canvas.Save();
        canvas.ClipRect(place);
        Painter.Begin(canvas, share);
        DrawPass.List(target, _passes);
        // Turns y round, as the screen counts up from the bottom and the surface down from the
        // top. For a place of 540 × 960 at (0, 0), the screen's origin lands on (0, 960) and
        // (1080, 1920) on (540, 0).
        var toPixels = new Matrix3x2((float)place.Width / Screen.Width, 0, 0, (float)-place.Height / Screen.Height, place.Left, place.Bottom);
        // It is -1 where no camera wants it, which no index below equals.
        var processed = _passes.FindLastIndex(static pass => pass.Camera?.IsPostProcessed == true);
        for (var i = 0; i < _passes.Count; i++)
        {
            Draw(_passes[i], toPixels);
            if (_passes[i].Camera is not { } camera)
                continue;
            foreach (var component in camera.Object.ComponentSpan)
                if (component is ImageEffect { IsAwake: true } effect)
                    effect.Change(surface, place);
            // Runs once, after the last pass that wants it, so passes that follow are drawn
            // untouched on top.
            if (i == processed)
                PostProcessing.Active?.Change(surface, place);
        }
        Painter.End();
        canvas.RestoreToCount(clip);
    }

    private void Draw(DrawPass pass, in Matrix3x2 toPixels)
    {
        var canvas = Painter.Settle();
        var clip = canvas.Save();
        if (pass.Camera is { } camera)
        {
            canvas.ResetMatrix();
            var view = new Area(camera.View.Min * Screen.Size, camera.View.Size * Screen.Size).Transformed(toPixels);
            canvas.ClipRect(new SKRect(view.Min.X, view.Min.Y, view.Max.X, view.Max.Y));
            // A fully transparent background keeps what earlier passes have drawn.
            if (camera.Background.A > 0)
                canvas.DrawColor(camera.Background, SKBlendMode.SrcOver);
            Painter.FollowClip();
        }
        foreach (ref readonly var run in _list.Runs)
            if (pass.Sees(run))
                Draw(pass, run, pass.ViewOf(run, Painter.Share) * toPixels);
        // -1 stands for no mask, so none is carried over into the next pass.
        _masks.Use(-1, Matrix3x2.Identity);
        Painter.Settle().RestoreToCount(clip);
        Painter.FollowClip();
    }

    private void Draw(DrawPass pass, in DrawRun run, in Matrix3x2 view)
    {
        foreach (ref readonly var item in _list.ItemsOf(run))
        {
            if (item.Alpha <= 0 || !pass.Sees(item))
                continue;
            _masks.Use(item.Mask, view);
            Painter.Draw(item.Drawable, item.Space * view, item.Alpha);
        }
    }
}
