using Orvel.Game;
using Choice = Orvel.OutGame.Dialog_AskDownloadData.DownloadType;

namespace Orvel.OutGame;

/// <summary>What another server's content has and this machine lacks: what play needs now, or everything, as the player likes.</summary>
public sealed class ContentDownload
{
    private DownLoadSystems.DownloadInfo _needed = new(0, 0, [], []);
    private BatchDownloadInfo? _everything;
    private Task _arrival = Task.CompletedTask;

    /// <summary>In bytes. 0 where there is nothing to download.</summary>
    public long Size => _everything?.DownloadSize ?? _needed.DownloadSize;

    /// <summary>In bytes: what play needs now, and what there is in all, if the player wanted to know.</summary>
    public (long First, long All) assetDlSize => (_needed.AssetSize, _everything?.AssetSize ?? 0);

    /// <inheritdoc cref="assetDlSize"/>
    public (long First, long All) soundDlSize => (_needed.SoundSize, _everything?.SoundSize ?? 0);

    public bool IsUnderWay => !_arrival.IsCompleted;

    /// <summary>Something could not be had. What has arrived stays.</summary>
    public bool HasFailed => _arrival.IsFaulted;

    /// <summary>The share that has arrived, from 0 to 1.</summary>
    public double Progress { get; private set; }

    /// <summary>Asks the player, where there is something to download. False when he does without it, or has no room for it.</summary>
    public async Task<bool> Agree(CancellationToken token)
    {
        _needed = await DownLoadSystems.Instance.AbsolutelyNecessaryDownloadInfoAsync([.. PlayerDataStore.DataStore.Charas.Values], token);
        if (Size == 0)
            return true;
        if (!await TitleMenuController.HasRoom(Size))
            return false;
        var choice = await TitleMenuController.AskDownloadDialog(Size);
        if (choice != Choice.All)
            return choice == Choice.Apply;
        _everything = await BatchDownloadSystem.GetAllDownloadSizeAndListAsync(token);
        return await TitleMenuController.HasRoom(Size) && await TitleMenuController.AskAllDownLoadDialog(Size);
    }

    /// <summary>Ends when everything is here, and fails when something could not be had.</summary>
    /// <param name="progress">Told the share that has arrived, from 0 to 1.</param>
    public Task Run(CancellationToken token, Action<double>? progress = null)
    {
        return _arrival = _everything != null
            ? BatchDownloadSystem.DownloadAllAsync(_everything, Count, token)
            : DownLoadSystems.Instance.SelectAssetsDownloadAsync(_needed, Count, token);

        void Count(double share)
        {
            Progress = share;
            progress?.Invoke(share);
        }
    }
}
