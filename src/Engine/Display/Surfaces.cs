using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Makes surfaces to draw on beside the window: on its graphics device where there is one, otherwise in plain memory.</summary>
internal static class Surfaces
{
    public static GRContext? Device { get; set; }

    public static SKSurface Make(int width, int height)
    {
        var info = new SKImageInfo(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul);
        return (Device == null ? null : SKSurface.Create(Device, true, info)) ?? SKSurface.Create(info);
    }
}
