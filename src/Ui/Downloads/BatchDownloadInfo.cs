namespace Orvel.Game;

/// <summary>Everything that is not on this machine yet.</summary>
public sealed record BatchDownloadInfo(long AssetSize, long SoundSize, PreloadList PreloadList, List<string> SoundList)
{
    public long DownloadSize => AssetSize + SoundSize;
}
