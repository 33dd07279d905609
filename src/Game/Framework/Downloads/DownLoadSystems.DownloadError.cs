namespace Orvel.Game;

public partial class DownLoadSystems
{
    /// <summary>The player is being told that a download has failed.</summary>
    public static bool DownloadError { get; set; }
}
