namespace Orvel.Game;

public sealed partial class DownLoadSystems
{
    /// <summary>What a download is to fetch, and how many bytes of it are missing.</summary>
    /// <param name="AssetList">Parts of the names of the bundles' first assets.</param>
    /// <param name="SoundList">Sound files.</param>
    public sealed record DownloadInfo(long AssetSize, long SoundSize, List<string> AssetList, List<string> SoundList)
    {
        public long DownloadSize => AssetSize + SoundSize;
    }
}
