using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>
/// Hands over what happens to the window. While its title bar, its border or its menu is held, Windows and macOS keep whoever asks
/// for events: the game then goes on from within.
/// </summary>
internal sealed unsafe class WindowEvents : IDisposable
{
    /// <summary>The window is to be drawn anew because it is held, and not for another reason.</summary>
    private const int Held = 1;

    /// <summary>Whoever asks at the moment. In the middle of a frame nothing else may run, whatever happens to the window.</summary>
    private static WindowEvents? _asking;

    private readonly Action _goOn;

    /// <param name="goOn">Does what is due. Called again and again while the window is held; it must not wait.</param>
    public WindowEvents(Action goOn)
    {
        _goOn = goOn;
        SDL_AddEventWatch(&Watch, 0);
    }

    /// <summary>Takes the next event, if there is any.</summary>
    public bool Take(out SDL_Event e)
    {
        _asking = this;
        fixed (SDL_Event* target = &e)
        {
            var isTaken = SDL_PollEvent(target);
            _asking = null;
            return isTaken;
        }
    }

    public void Dispose() => SDL_RemoveEventWatch(&Watch, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint data, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == Held && _asking is { } events)
        {
            _asking = null;
            Errors.Guard(events._goOn);
            _asking = events;
        }
        return true;
    }
}
