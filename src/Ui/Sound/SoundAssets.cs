using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Where the files of sounds lie: among the content of the game, or where downloads go.</summary>
public static class SoundAssets
{
    public const string Extension = ".acb", StreamExtension = ".awb";

    private const string FolderName = "sounds";

    /// <summary>The folder of all that was downloaded.</summary>
    public static string DownloadFolder => Path.Combine(Folders.Cache, FolderName);

    /// <summary>Among the content of the game.</summary>
    public static bool IsStreamingAssets(string filename) => filename != "" && File.Exists(StreamingPath(filename));

    /// <summary>Where a file lies. What a joined server has sent goes before what was shipped.</summary>
    public static string GetAssetPath(string filename) =>
        filename == "" ? "" : IsStreamingAssets(filename) && !IsSent(filename) ? StreamingPath(filename) : DownloadPath(filename);

    /// <summary>Where a file goes that a server sends: never among the content of the game.</summary>
    /// <param name="filename">Names no other folder.</param>
    public static string DownloadPath(string filename) => Path.Combine(DownloadFolder, filename);

    public static bool Exists(string filename) => filename != "" && File.Exists(GetAssetPath(filename));

    private static bool IsSent(string filename) => !AssetBundleManager.Instance.UseLocalData && File.Exists(DownloadPath(filename));

    private static string StreamingPath(string filename) => Resources.PathOf($"{FolderName}/{filename}");
}
