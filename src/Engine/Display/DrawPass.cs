using System.Numerics;

namespace Orvel.Engine;

/// <summary>What a camera sees, or without one what lies over all cameras.</summary>
internal readonly record struct DrawPass(Camera? Camera)
{
    /// <summary>Lists the passes of a picture from the back to the front: those of a render target, or of the screen.</summary>
    public static void List(RenderTarget? target, List<DrawPass> passes)
    {
        passes.Clear();
        foreach (var camera in Engine.Camera.All)
        {
            if (camera.IsOverlay || camera.Target != target)
                continue;
            passes.Add(new DrawPass(camera));
            foreach (var overlay in camera.Overlays)
                if (overlay.IsAwake)
                    passes.Add(new DrawPass(overlay));
        }
        if (target == null)
            passes.Add(default);
    }

    public bool Sees(in DrawRun run) => run.Canvas?.IsSeenBy(Camera) ?? Camera != null;

    public bool Sees(in DrawItem item) => Camera?.Mask.Has(item.Drawable.Object.Layer) != false;

    /// <summary>From the space that the drawables of a run are measured in to the screen.</summary>
    public Matrix3x2 ViewOf(in DrawRun run, float share) =>
        Camera == null ? Matrix3x2.CreateTranslation(Screen.Size / 2)
        : run.Canvas is { Mode: not CanvasMode.World } ? Camera.ScreenFromView
        : Camera.DrawnMatrix(share);
}
