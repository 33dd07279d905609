using SDL;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>
/// Size and place of the window: it stands upright, and lies on its side with a picture that does. Where it fills the screen it
/// waits with that until it is free again.
/// </summary>
internal sealed unsafe class WindowShape
{
    private const float ShareOfDesktop = 0.9f;
    private const int SmallestWidth = 270, SmallestHeight = 480;
    private const SDL_WindowFlags Filling = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;

    private readonly SDL_Window* _window;
    private bool _isLying;

    /// <summary>Where the window stood before it lay down.</summary>
    private SDL_Rect _upright;

    public WindowShape(SDL_Window* window)
    {
        _window = window;
        SDL_SetWindowMinimumSize(_window, SmallestWidth, SmallestHeight);
    }

    /// <summary>The largest picture of these proportions that a display has room for.</summary>
    public static (int Width, int Height) LargestSize(SDL_DisplayID display, int width, int height)
    {
        SDL_Rect desktop;
        if (!SDL_GetDisplayUsableBounds(display, &desktop))
            return (width / 2, height / 2);
        var scale = Math.Min(1, Math.Min((float)desktop.w / width, (float)desktop.h / height) * ShareOfDesktop);
        return ((int)(width * scale), (int)(height * scale));
    }

    /// <summary>The window itself knows how it is: its manager begins and ends full screen too.</summary>
    public void ToggleFullScreen() => SDL_SetWindowFullscreen(_window, !Is(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));

    /// <summary>After each logic frame.</summary>
    public void Follow(bool isTurned)
    {
        if (isTurned == _isLying || Is(Filling))
            return;
        _isLying = isTurned;
        if (isTurned)
            LieDown();
        else
            StandUp();
    }

    private void LieDown()
    {
        SDL_Rect place;
        SDL_GetWindowPosition(_window, &place.x, &place.y);
        SDL_GetWindowSize(_window, &place.w, &place.h);
        _upright = place;
        var display = SDL_GetDisplayForWindow(_window);
        var (width, height) = LargestSize(display, Screen.Height, Screen.Width);
        var middle = (int)SDL_WINDOWPOS_CENTERED | (int)display;
        SDL_SetWindowMinimumSize(_window, SmallestHeight, SmallestWidth);
        SDL_SetWindowSize(_window, width, height);
        SDL_SetWindowPosition(_window, middle, middle);
    }

    private void StandUp()
    {
        SDL_SetWindowMinimumSize(_window, SmallestWidth, SmallestHeight);
        SDL_SetWindowSize(_window, _upright.w, _upright.h);
        SDL_SetWindowPosition(_window, _upright.x, _upright.y);
    }

    private bool Is(SDL_WindowFlags state) => (SDL_GetWindowFlags(_window) & state) != 0;
}
