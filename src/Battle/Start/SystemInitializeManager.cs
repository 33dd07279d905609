using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Brings the game to its first scene.</summary>
public static class SystemInitializeManager
{
    /// <summary>Beginnings of paths that the code writes and the shipped files leave out.</summary>
    private static readonly string[] PathRoots = ["Assets/ToDoToAssetBandle/", "Assets/Resources/", "Tutorial/"];

    /// <summary>All that scenes rest on; once in a run, when the folders are known.</summary>
    public static void Init()
    {
        CrashReport.Start();
        FrameStreams.Use();
        DefineNetwork.Screens = new NetworkScreens();
        ScriptRunner.IsCurtained = static () => FadeManager.InstanceOrNone is { IsActive_Loading: true };
        DefineLayers.Define();
        Resources.LeaveOut(PathRoots);
        Scenes.Maker = static name => Prefab.Load(DefineScene.PrefabOf(name)).Make();
        Scenes.Preparer = static name => Resources.Load<Prefab>(DefineScene.PrefabOf(name));
        Prefab.Load("System/Services").Make();
    }

    /// <summary>Begins the game.</summary>
    /// <param name="server">Ends when the server's address is known; the first picture does not wait for it.</param>
    /// <param name="start">Where those who work on the game want it to begin.</param>
    public static void Begin(Task<Uri> server, GameStart? start = null)
    {
        Init();
        Ludria.EntryPoint(server);
        Ludria.OpenWith(Device.LaunchAddress);
        if (start?.Battle is { } quest)
            DirectBattle.Begin(server, quest).Forget("the way into a battle");
        else if (start is { IsMatch: true })
            DirectBattle.BeginMatch(server).Forget("the way into a match");
        else if (start?.Story is { } story)
            DirectStory.Begin(story);
        else
            Scenes.LoadInBackground(DefineScene.CONST_BOOT);
    }
}
