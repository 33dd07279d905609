using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// A software driver works on several pictures at once. It keeps the textures that each of them has shown, also those that are
/// long gone, until as many are under way again.
/// </summary>
internal static class PicturesUnderWay
{
    private const int Most = 24, Layers = 32, Large = 1024, Small = 64;

    /// <summary>Lets many small pictures wait for one that takes a while, so that all earlier ones are forgotten.</summary>
    public static void Replace(GRContext device)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(1) };
        using var slow = Surfaces.Make(Large, Large);
        for (var i = 0; i < Layers; i++)
            slow.Canvas.DrawRect(0, 0, Large, Large, paint);
        device.Flush();
        using var one = Surfaces.Make(Small, Small);
        using var other = Surfaces.Make(Small, Small);
        for (var i = 0; i < Most; i++)
        {
            (i % 2 == 0 ? one : other).Canvas.DrawRect(0, 0, Small, Small, paint);
            device.Flush();
        }
    }
}
