using Orvel.Engine;
using Orvel.Game;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Orvel.Play.Tests;

/// <summary>The game in the process of the tests, without window and server. There is one engine, so they take turns.</summary>
internal static class GameHere
{
    /// <summary>Opens a scene and runs the steps in it.</summary>
    public static void Play(string scene, Func<Task> steps) => Play(async () =>
    {
        EngineState.Reset();
        SystemInitializeManager.Init();
        Scenes.Load(scene);
        await Delay.Until(() => Scenes.Active == scene);
        await steps();
    });

    /// <summary>On a machine that has never seen the game.</summary>
    public static void Play(Func<Task> game)
    {
        var data = Directory.CreateTempSubdirectory("orvel-play-");
        Folders.Use(data.FullName);
        HeadlessLoop.Run(async () =>
        {
            await game();
            return true;
        });
        data.Delete(recursive: true);
    }

    public static Task Run(params string[] steps) => ScriptRunner.Read(steps, TextWriter.Null).Run();
}
