namespace Orvel.Game;

/// <summary>Shows the download view for as long as it lives.</summary>
public sealed class FadeDownloadScope : IDisposable
{
    private readonly float _maxSize;

    /// <param name="size">Of the whole download, in bytes.</param>
    public FadeDownloadScope(long size)
    {
        _maxSize = (float)ByteConvert.Byte2ShownMB(size);
        FadeManager.Instance.SetDownLoad_MaxSize(_maxSize);
        FadeManager.Instance.SetDownLoad_CurrentSize(0, 0);
        FadeManager.Instance.StartDownLoad();
    }

    /// <param name="progress">0 to 1.</param>
    public void UpdateDlSizeAtProgress(double progress) =>
        FadeManager.Instance.SetDownLoad_CurrentSize((float)(_maxSize * progress), (float)progress);

    public void Dispose() => FadeManager.Instance.EndDownLoad();
}
