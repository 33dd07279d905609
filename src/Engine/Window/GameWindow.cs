using System.Diagnostics;
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>
/// The window of the game. It owns time: it runs the logic frames at their pace, draws pictures in between where the
/// display shows more, and hands on what the player does.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    private const int MinimizedWait = 100;

    /// <summary>In seconds: so long the window stays for what is still to be saved.</summary>
    private const double LongestFarewell = 3;

    private readonly SDL_Window* _window;
    private readonly WindowShape _shape;
    private readonly WindowPicture _picture;
    private readonly WindowInput _input;
    private readonly WindowEvents _events;
    private readonly SoundDevice? _sound;
    private readonly Func<Vector2, Vector2> _toWindow;
    private readonly Action _drawFrame, _drawPicture;
    private readonly FramePacer _pacer = new();
    private bool _isMinimized;

    private readonly EndRequests _endRequests;
    private volatile bool _isAskedToClose;
    private Task? _farewell;
    private double _closesAt;

    /// <summary>A new scene has no picture yet, and the old one is gone.</summary>
    private bool _hasSceneChanged;

    /// <summary>Of several logic frames in the time of one, only the last is drawn.</summary>
    private bool _isDrawn;

    /// <summary>Opens the window. Its size is the largest that fits the desktop, unless a width is given.</summary>
    /// <param name="icon">A small picture, as a PNG file.</param>
    public GameWindow(string title, int width = 0, Stream? icon = null)
    {
        WindowInput.Prepare();
        OpenGlSurface.Prepare();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw NoWindow();
        var (w, h) = width > 0 ? (width, width * Screen.Height / Screen.Width) : WindowShape.LargestSize(SDL_GetPrimaryDisplay(), Screen.Width, Screen.Height);
        _window = Open(title, w, h, SDL_WindowFlags.SDL_WINDOW_OPENGL, out var openGl);
        _picture = new WindowPicture(openGl ?? (IWindowSurface)new MemorySurface(_window));
        _shape = new WindowShape(_window);
        if (icon != null)
            WindowIcon.Show(_window, icon);
        _input = new WindowInput(_window, point => Box.ToScreen(point));
        _events = new WindowEvents(GoOnWhileHeld);
        _toWindow = point => Box.ToWindow(point);
        (_drawFrame, _drawPicture) = (DrawFrame, DrawPicture);
        _sound = SoundDevice.Open();
        FollowDisplay();
        Device.KeepScreenAwake = static on => _ = on ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
        Device.ReadBattery = ReadBattery;
        Device.Quitting += Close;
        _endRequests = new EndRequests(() => _isAskedToClose = true);
        Scenes.Loaded += MarkSceneChange;
    }

    /// <summary>Tells after each picture how many milliseconds it took to draw and show it.</summary>
    public event Action<double>? Drawn;

    /// <summary>Runs the game until the player closes the window, the game quits, or a condition no longer holds.</summary>
    public void Run(Func<bool>? goesOn = null)
    {
        FrameLoop.Draw = _drawFrame;
        _pacer.Restart(Now);
        while (!IsClosed && goesOn?.Invoke() != false)
        {
            TakeEvents();
            _sound?.Rest(IsResting);
            if (IsResting)
                SDL_WaitEventTimeout(null, MinimizedWait);
            else if (RunWhatIsDue())
                FollowGame();
            else if (!FreshPages.TakeNext())
                SDL_DelayPrecise((ulong)(_pacer.TimeToSleep(Now) * 1e9));
        }
        FrameLoop.Draw = null;
    }

    /// <summary>The game goes on until it has saved what the player is in the middle of.</summary>
    public void Close()
    {
        if (_farewell != null)
            return;
        _closesAt = Now + LongestFarewell;
        _farewell = Device.Finish();
    }

    public void Dispose()
    {
        _endRequests.Dispose();
        Device.Quitting -= Close;
        Scenes.Loaded -= MarkSceneChange;
        _events.Dispose();
        _picture.Dispose();
        _sound?.Dispose();
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static Battery? ReadBattery()
    {
        int seconds, percent;
        var state = SDL_GetPowerInfo(&seconds, &percent);
        return percent < 0 ? null : new Battery(percent, state == SDL_PowerState.SDL_POWERSTATE_CHARGING);
    }

    private static IOException NoWindow() => new($"No window can be opened: {SDL_GetError()}.");

    private bool IsClosed => _farewell != null && (_farewell.IsCompleted || Now > _closesAt);

    /// <summary>Who plays alone finds the game again as it was when the window was minimised.</summary>
    private bool IsResting => _isMinimized && !Pace.IsShared && !_isAskedToClose && _farewell == null;

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    /// <summary>In the units of the window system, in which it tells where the mouse is.</summary>
    private LetterBox Box
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(_window, &width, &height);
            return new LetterBox(width, height, Display.IsTurned);
        }
    }

    /// <summary>Where no OpenGL can be had, the window is opened once more without it.</summary>
    private static SDL_Window* Open(string title, int width, int height, SDL_WindowFlags drawing, out OpenGlSurface? openGl)
    {
        openGl = null;
        var window = SDL_CreateWindow(title, width, height, drawing | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window != null && (drawing == 0 || (openGl = OpenGlSurface.Open(window)) != null))
            return window;
        if (drawing == 0)
            throw NoWindow();
        if (window == null)
            Log.Warning($"No OpenGL: {SDL_GetError()}");
        else
            SDL_DestroyWindow(window);
        return Open(title, width, height, 0, out openGl);
    }

    private void FollowDisplay()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
        _pacer.DisplayPeriod = mode != null && mode->refresh_rate > 0 ? 1 / mode->refresh_rate : 1.0 / 60;
    }

    private void MarkSceneChange(string scene) => _hasSceneChanged = true;

    private void TakeEvents()
    {
        while (_events.Take(out var e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    Close();
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN when e.key.key == SDL_Keycode.SDLK_F11 && !e.key.repeat:
                    _shape.ToggleFullScreen();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                    _input.LetGo();
                    Pause(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                    Pause(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                    FollowDisplay();
                    break;
                default:
                    _input.Take(e);
                    break;
            }
        }
    }

    private void Pause(bool isMinimized)
    {
        if (_isMinimized == isMinimized)
            return;
        _isMinimized = isMinimized;
        _sound?.Mute(isMinimized);
        Callbacks.Pause(isMinimized);
        _pacer.Restart(Now);
    }

    private void GoOnWhileHeld()
    {
        if (!IsClosed && !IsResting)
            RunWhatIsDue();
    }

    /// <summary>Runs a logic frame, or draws a picture between two of them. False while there is time.</summary>
    private bool RunWhatIsDue()
    {
        if (_isAskedToClose)
            Close();
        if (_pacer.TakeTicks(Now) is var ticks and > 0)
            RunFrames(ticks);
        else if (!_isMinimized && !_hasSceneChanged && _pacer.IsPictureDue(Now))
            Errors.Guard(_drawPicture);
        else
            return false;
        return true;
    }

    private void RunFrames(int ticks)
    {
        _hasSceneChanged = false;
        for (var frames = Pace.TakeFrames(); frames > 0 && !IsClosed; frames--)
        {
            _isDrawn = frames == 1 && !_isMinimized;
            FrameLoop.Advance(ticks);
        }
    }

    /// <summary>Gives the window the shape that the game needs, and text its input method. While the window is held, they wait.</summary>
    private void FollowGame()
    {
        _input.FollowTextField(_toWindow);
        _shape.Follow(Display.IsTurned);
    }

    /// <summary>In the phase of drawing of a logic frame.</summary>
    private void DrawFrame()
    {
        if (_isDrawn)
            DrawPicture();
    }

    private void DrawPicture()
    {
        var begun = Now;
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        _picture.Draw(width, height, Display.IsTurned, _pacer.ShareAt(begun));
        _pacer.PictureDrawn(begun, Now);
        Drawn?.Invoke((Now - begun) * 1000);
    }
}
