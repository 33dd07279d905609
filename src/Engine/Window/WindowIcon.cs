using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>The small picture that stands for the window among others. Some Wayland desktops show none.</summary>
internal static unsafe class WindowIcon
{
    public static void Show(SDL_Window* window, Stream picture)
    {
        using var codec = SKCodec.Create(picture);
        using var pixels = SKBitmap.Decode(codec, codec.Info.WithColorType(SKColorType.Bgra8888).WithAlphaType(SKAlphaType.Unpremul));
        var surface = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PIXELFORMAT_BGRA32, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
