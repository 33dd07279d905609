using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>Draws in plain memory, where a machine has no OpenGL: slow, but everything is seen.</summary>
internal sealed unsafe class MemorySurface(SDL_Window* window) : IWindowSurface
{
    private readonly SDL_Window* _window = window;
    private SKSurface? _surface;
    private nint _pixels;

    public SKSurface Begin(int width, int height)
    {
        var memory = SDL_GetWindowSurface(_window);
        if (memory == null)
            throw new InvalidOperationException($"The window cannot be drawn on: {SDL_GetError()}");
        if (_surface == null || _pixels != memory->pixels)
        {
            _surface?.Dispose();
            _pixels = memory->pixels;
            _surface = SKSurface.Create(new SKImageInfo(memory->w, memory->h, SKColorType.Bgra8888, SKAlphaType.Opaque), _pixels, memory->pitch);
        }
        return _surface;
    }

    public void Present() => SDL_UpdateWindowSurface(_window);

    public void Dispose() => _surface?.Dispose();
}
