using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Orvel.Engine.Tests;

/// <summary>A window that nobody sees.</summary>
public sealed class GameWindowTests : EngineTest, IDisposable
{
    private readonly GameWindow _window;

    public GameWindowTests()
    {
        Force(SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        Force(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        // In its full size: in a smaller one, pages that other tests have loaded would be read anew.
        _window = new GameWindow("Test", Screen.Width);
    }

    [Fact]
    public void Whoever_ends_the_session_waits_for_what_is_to_be_saved()
    {
        var isSaved = false;
        Device.Finish = async () =>
        {
            await Delay.Seconds(0.1f);
            isSaved = true;
        };
        Tell(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        Run(0.1);
        Process.Start("kill", ["-TERM", $"{Environment.ProcessId}"]).WaitForExit();
        _window.Run();
        Assert.True(isSaved);
    }

    void IDisposable.Dispose()
    {
        Device.Finish = static () => Task.CompletedTask;
        _window.Dispose();
        Dispose();
    }

    private static unsafe void Force(ReadOnlySpan<byte> hint, ReadOnlySpan<byte> value)
    {
        fixed (byte* name = hint, text = value)
            SDL_SetHintWithPriority(name, text, SDL_HintPriority.SDL_HINT_OVERRIDE);
    }

    private static unsafe void Tell(SDL_EventType type, int data = 0)
    {
        var e = new SDL_Event { window = new SDL_WindowEvent { type = type, data1 = data } };
        SDL_PushEvent(&e);
    }

    private void Run(double seconds)
    {
        var time = Stopwatch.StartNew();
        var turns = 0;
        _window.Run(() => turns++ == 0 || time.Elapsed.TotalSeconds < seconds);
    }
}
