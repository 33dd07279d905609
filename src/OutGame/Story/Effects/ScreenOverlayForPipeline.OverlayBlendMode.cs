/*
 * Names the blends by which the overlay's colour can meet the picture.
 */
namespace Orvel.OutGame;

public sealed partial class ScreenOverlayForPipeline
{
    public enum OverlayBlendMode
    {
        Additive = 0,
        ScreenBlend = 1,
        Multiply = 2,
        Overlay = 3,
        AlphaBlend = 4,
    }
}
