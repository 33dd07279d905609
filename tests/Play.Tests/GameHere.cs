using System.Collections.Concurrent;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.OutGame;

// One game at a time fits into this program. Tests that start programs of their own name a collection, and run beside the others.
[assembly: CollectionBehavior(CollectionBehavior.CollectionPerAssembly)]

namespace Orvel.Play.Tests;

/// <summary>The game in the process of the tests, without a window. There is one engine, so they take turns.</summary>
internal static class GameHere
{
    /// <summary>Of the game's own time; no test takes nearly as long.</summary>
    private const int PatienceSeconds = 1200;

    /// <summary>Always the same, whenever the tests run: days differ in presents for everybody and in what can be played.</summary>
    private static readonly DateTimeOffset Today = new(2026, 12, 31, 12, 0, 0, ServerClock.Offset);

    /// <summary>One passes on the server between two tests: whoever still searched for company at the end of one would be found in the next.</summary>
    private static int _hours;

    /// <summary>Opens a scene and runs the steps in it.</summary>
    public static void Play(string scene, Func<Task> steps, bool expectsErrors = false) => Play(async () =>
    {
        SystemInitializeManager.Init();
        Scenes.Load(scene);
        await Delay.Until(() => Scenes.Active == scene);
        await steps();
    }, expectsErrors);

    /// <summary>
    /// On a machine that has never seen the game. An error that nobody has caught fails the test, and so does what
    /// <see cref="ScreenWatch"/> has found; nothing is left behind for the next one.
    /// </summary>
    /// <param name="ahead">How far the clock is ahead of that day.</param>
    public static void Play(Func<Task> game, bool expectsErrors = false, TimeSpan ahead = default)
    {
        var data = Directory.CreateTempSubdirectory("orvel-play-");
        Folders.Use(data.FullName);
        RoomNetwork.Reset();
        DefineNetwork.GoingToTitle = false;
        EngineState.Reset();
        Clock.Wall = new StoppedWallClock(Today + ahead, TimeSpan.FromHours(++_hours));
        ServerClock.CreateInstance();
        ApiCrypto.SessionToken = "";
        CharaPanelPrefabData.Clear();
        LoadingConnecting.Hide();
        var errors = new ConcurrentQueue<string>();
        Errors.Raised += (owner, error) => errors.Enqueue($"{owner}: {error}");
        using var watch = new ScreenWatch();
        try
        {
            HeadlessLoop.Run(async () =>
            {
                var played = game();
                await Task.WhenAny(played, Delay.RealSeconds(PatienceSeconds));
                Assert.True(played.IsCompleted, $"The game waits for something that does not come. {ScreenReader.Describe()}");
                await played;
                return true;
            });
        }
        finally
        {
            Scenes.EndAll();
            EngineState.Reset();
            data.Delete(recursive: true);
        }
        if (!expectsErrors)
            Assert.True(errors.IsEmpty, string.Join("\n", errors));
        Assert.True(watch.Faults.Count == 0, string.Join('\n', watch.Faults));
    }

    public static Task Run(params string[] steps) => ScriptRunner.Read(steps, TextWriter.Null).Run();

    /// <summary>Taps where these are now, one at once after the other: the later touches meet whatever comes of the first.</summary>
    public static async Task TapQuickly(params string[] names)
    {
        foreach (var place in names.Select(ScreenReader.PlaceToTouch).ToArray())
            await ScriptHand.Tap(Assert.NotNull(place));
    }

    /// <summary>Goes on tapping for some seconds where this is now, without a look at what comes up there.</summary>
    public static Task TapOn(string name, float seconds) => TapOnAt(Assert.NotNull(ScreenReader.PlaceToTouch(name)), seconds);

    /// <inheritdoc cref="TapOn(string, float)"/>
    /// <param name="place">From the lower left corner.</param>
    public static async Task TapOnAt(Vector2 place, float seconds, float pause = 0.2f)
    {
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end; await Delay.RealSeconds(pause))
            await ScriptHand.Tap(place);
    }
}
