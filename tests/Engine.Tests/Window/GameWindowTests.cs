using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Orvel.Engine.Tests;

/// <summary>A window that nobody sees, and a sound device that writes down what is heard, ten times as fast as others.</summary>
public sealed class GameWindowTests : EngineTest, IDisposable
{
    private readonly string _sounds = Path.GetTempFileName();
    private readonly SheetFile _cues = new();
    private readonly GameWindow _window;

    public GameWindowTests()
    {
        Force(SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        Force(SDL_HINT_AUDIO_DRIVER, "disk"u8);
        Force(SDL_HINT_AUDIO_DISK_TIMESCALE, "0.1"u8);
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, _sounds, SDL_HintPriority.SDL_HINT_OVERRIDE);
        // In its full size: in a smaller one, pages that other tests have loaded would be read anew.
        _window = new GameWindow("Test", Screen.Width);
    }

    /// <summary>Windows sends such events every few milliseconds, and meanwhile doesn't return from asking for others.</summary>
    [Theory]
    [InlineData(1, false, true)]
    [InlineData(0, false, false)]
    [InlineData(1, true, false)]
    public unsafe void The_game_goes_on_while_somebody_holds_the_title_bar(int exposure, bool isMinimized, bool goesOn)
    {
        if (isMinimized)
            Tell(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        Run(0.1);
        var before = Clock.Frame;
        var holding = new Thread(() => SDL_RunOnMainThread(&Hold, exposure, wait_complete: false));
        holding.Start();
        holding.Join();
        Run(0);
        Assert.Equal(goesOn, Clock.Frame - before > 3);
    }

    /// <summary>Alone he finds everything as it was. With others the game has gone on, and what sounded meanwhile is over.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Who_comes_back_from_a_minimised_window_hears_what_waited_for_him(bool playsWithOthers, bool isHeardLater)
    {
        Pace.IsShared = playsWithOthers;
        Play();
        Run(0.2);
        Assert.True(IsHeardSince(0));
        Tell(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        Run(0.1);
        var start = new FileInfo(_sounds).Length;
        Play();
        Run(0.5);
        Assert.False(IsHeardSince(start));
        Tell(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        Run(0.3);
        Assert.Equal(isHeardLater, IsHeardSince(start));
    }

    /// <summary>With a session its terminals close, each of them says so twice, and either may be heard first.</summary>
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
        foreach (var signal in (string[])["HUP", "TERM", "HUP"])
            ProcessSignal.Send(signal, Environment.ProcessId);
        _window.Run();
        Assert.True(isSaved);
    }

    void IDisposable.Dispose()
    {
        Device.Finish = static () => Task.CompletedTask;
        _window.Dispose();
        _cues.Dispose();
        File.Delete(_sounds);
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

    /// <summary>Keeps whoever asks for events for half a second.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hold(nint exposure)
    {
        for (var time = Stopwatch.StartNew(); time.ElapsedMilliseconds < 500; Thread.Sleep(10))
            Tell(SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, (int)exposure);
    }

    private void Run(double seconds)
    {
        var time = Stopwatch.StartNew();
        var turns = 0;
        _window.Run(() => turns++ == 0 || time.Elapsed.TotalSeconds < seconds);
    }

    private void Play()
    {
        new CuePlayer().Play(_cues["tone"]);
        _cues["tone"].Begin(1).Wait();
    }

    private bool IsHeardSince(long start) => MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(_sounds).AsSpan((int)start)).ContainsAnyExceptInRange(-0.001f, 0.001f);
}
