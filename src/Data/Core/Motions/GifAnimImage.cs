/*
 * Picks the sprite by the shared clock and not by a count of its own, so images with equal Fps and
 * as many sprites stay in step.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Shows one sprite after the other.</summary>
public class GifAnimImage : Component
{
    protected Image ImageObj = null!;
    protected Sprite[] TextureImages = [];
    protected float Fps = 30;

    protected override void OnFrame()
    {
        // An empty array would make the remainder divide by zero.
        if (TextureImages.Length > 0)
            ImageObj.Sprite = TextureImages[(long)(Clock.Time * Fps) % TextureImages.Length];
    }
}
