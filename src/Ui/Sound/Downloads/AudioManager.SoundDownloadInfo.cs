namespace Orvel.Game;

public sealed partial class AudioManager
{
    /// <summary>Sound files that are to be fetched, and the bytes of all together.</summary>
    public sealed record SoundDownloadInfo(List<string> DlList, long DlSize);
}
