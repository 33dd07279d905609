using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What must stand before the first scene.</summary>
public static class SystemInitializeManager
{
    /// <summary>Beginnings of paths that the code writes and the shipped files leave out.</summary>
    private static readonly string[] PathRoots = ["Assets/ToDoToAssetBandle/", "Assets/Resources/", "Tutorial/"];

    /// <summary>Once in a run, when the folders are known.</summary>
    public static void Init()
    {
        CrashReport.Start();
        Device.UseCulture("ja-JP");
        DefineLayers.Define();
        Resources.LeaveOut(PathRoots);
    }
}
