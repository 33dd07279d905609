using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Changes the picture after its camera has drawn: fades it, blurs it, bends it. The effects of a camera work in the order
/// in which they were added, each on what the one before has left. Of one kind there is only one.
/// </summary>
public abstract class ImageEffect : Component
{
    /// <summary>Draws the changed picture over the old one.</summary>
    /// <param name="canvas">Measured in pixels of the picture, from its upper left corner.</param>
    protected abstract void Draw(SKCanvas canvas, SKImage picture);

    /// <summary>A further picture to work on, where the screen is drawn.</summary>
    protected static SKSurface MakeSurface(int width, int height) => Surfaces.Make(width, height);

    protected override void OnCreated()
    {
        foreach (var other in Object.Components)
            if (other != this && other.GetType() == GetType())
            {
                Log.Error($"{this} is already there; the second one ends.");
                Destroy();
                return;
            }
    }

    /// <param name="place">The pixels that the picture fills.</param>
    internal void Change(SKSurface surface, SKRectI place)
    {
        var canvas = surface.Canvas;
        using var picture = surface.Snapshot(place);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.Translate(place.Left, place.Top);
        Draw(canvas, picture);
        canvas.Restore();
    }
}
