using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Where the files of sounds lie: among the content of the game, or where downloads go.</summary>
public static class SoundAssets
{
    public const string Extension = ".acb", StreamExtension = ".awb";

    private const string FolderName = "sounds";

    /// <summary>The folder of all that was downloaded.</summary>
    public static string DownloadFolder => Path.Combine(Folders.Cache, FolderName);

    private static string StreamingFolder => Path.Combine(Resources.Folder, FolderName);

    /// <summary>Shipped with the game.</summary>
    public static bool IsStreamingAssets(string filename) => filename != "" && File.Exists(Path.Combine(StreamingFolder, filename));

    public static string GetAssetPath(string filename) =>
        filename == "" ? "" : Path.Combine(IsStreamingAssets(filename) ? StreamingFolder : DownloadFolder, filename);

    public static bool Exists(string filename) => filename != "" && File.Exists(GetAssetPath(filename));
}
