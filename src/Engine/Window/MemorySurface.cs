using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>Draws in plain memory, where a machine has no OpenGL: slow, but everything is seen.</summary>
internal sealed unsafe class MemorySurface : IWindowSurface
{
    private readonly SDL_Window* _window;
    private SKSurface? _surface;
    private (nint Pixels, SKImageInfo Layout, int Pitch) _memory;

    public MemorySurface(SDL_Window* window)
    {
        _window = window;
        // Or SDL looks for OpenGL once more: the window would be opened anew for that, with its title bar above the screen.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
    }

    public SKSurface Begin(int width, int height)
    {
        var memory = SDL_GetWindowSurface(_window);
        if (memory == null)
            throw new InvalidOperationException($"The window cannot be drawn on: {SDL_GetError()}");
        var now = (memory->pixels, new SKImageInfo(memory->w, memory->h, SKColorType.Bgra8888, SKAlphaType.Opaque), memory->pitch);
        if (_surface == null || _memory != now)
        {
            _surface?.Dispose();
            _memory = now;
            _surface = SKSurface.Create(_memory.Layout, _memory.Pixels, _memory.Pitch);
        }
        return _surface;
    }

    public void Present() => SDL_UpdateWindowSurface(_window);

    public void Dispose() => _surface?.Dispose();
}
