using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// Decides what of a server's content must be here, and when: at the start what every screen needs and the player's characters,
/// everything else when it is chosen.
/// </summary>
public sealed partial class DownLoadSystems
{
    private const string NEED_SCENARIO_LIST_ASSET_PATH = "Assets/ToDoToAssetBandle/StoryResources/Scenario/ScenarioNeedList.asset";

    /// <summary>What is not fetched at the start.</summary>
    private static readonly string[] SeparateList =
    [
        "Assets/ToDoToAssetBandle/InGameParts/CharaPrefabs",
        "Assets/ToDoToAssetBandle/InGameParts/Enemys",
        "Assets/ToDoToAssetBandle/InGameParts/BaseGround",
        "Assets/ToDoToAssetBandle/InGameParts/BG",
        "Assets/ToDoToAssetBandle/Skeleton/",
        "Assets/ToDoToAssetBandle/Characte_Detailed/",
    ];

    private NeedScenarioList scenarioList = new();

    private DownLoadSystems()
    {
    }

    public static DownLoadSystems Instance { get; } = new();

    private static AssetBundleManager Content => AssetBundleManager.Instance;

    public static bool CheckDiskFreeSpaceNonDialog(long checkSpace) => DiskUtils.CheckBusySpace() >= checkSpace;

    /// <summary>Where there is too little room the player is told, and the game goes back to the title.</summary>
    public static async Task<bool> CheckDiskFreeSpace(long checkSpace)
    {
        if (CheckDiskFreeSpaceNonDialog(checkSpace))
            return true;
        var missing = $"<color={DefineFontColor.ORVEL_RED.Hex}>{DownloadSizeText.Of(checkSpace - DiskUtils.CheckBusySpace(), "N1")}</color>";
        return await DefineNetwork.ExecErrorDialog(
            0, "空き容量不足", $"ゲームプレイに必要な容量が\n{missing}　不足しています。\nお手数ですが\n端末の空き容量を確保してから、\nもう一度お試しください。", isRetry: false, DefineNetwork.DialogType.WithoutErrorCode);
    }

    /// <summary>Forgets which areas have been looked at.</summary>
    public void InitCheckID() => checkThrowID.Clear();

    /// <summary>Adds the bundles of these characters.</summary>
    public List<string> CharacterDlListAdd(IEnumerable<PlayerCharacter> characters, List<string> dlList)
    {
        dlList.AddRange(Content.GetAssetItemFromIds(characters.Select(static x => x.character_master_id.ToString())).Except(dlList));
        return dlList;
    }

    /// <summary>Adds the names of these characters' voices.</summary>
    public List<string> CharacterSoundDlListAdd(IEnumerable<PlayerCharacter> characters, List<string> dlList)
    {
        dlList.AddRange(characters.Select(static x => x.character_master_id.ToString()).Except(dlList));
        return dlList;
    }

    /// <summary>What must be here before anybody plays. Without the server's list of sounds there are none to fetch.</summary>
    public async Task<DownloadInfo> AbsolutelyNecessaryDownloadInfoAsync(IReadOnlyCollection<PlayerCharacter> playerCharacters, CancellationToken token = default)
    {
        if (Content.UseLocalData)
            return new DownloadInfo(0, 0, [], []);
        var assets = CharacterDlListAdd(playerCharacters, Content.GetCeparatedList(SeparateList));
        var assetSize = await Content.GetAssetBundlesSizeOnlyAsync(assets);
        try
        {
            var (sounds, soundSize) = await AudioManager.Instance.GetSoundDownloadListAsync(CharacterSoundDlListAdd(playerCharacters, [.. DefineAudio.FIRST_DOWNLOAD_SOUND]), token);
            return new DownloadInfo(assetSize, soundSize, assets, sounds);
        }
        catch (NoticeException error)
        {
            Log.Error($"[SoundDownload] Error {error}");
            return new DownloadInfo(assetSize, 0, assets, []);
        }
    }

    /// <param name="progress">Told the share that has arrived, from 0 to 1.</param>
    /// <exception cref="AssetBundleException">A bundle could not be had. What has arrived stays.</exception>
    /// <exception cref="SoundDownloadException">A sound could not be had.</exception>
    public async Task SelectAssetsDownloadAsync(DownloadInfo info, Action<double>? progress = null, CancellationToken token = default)
    {
        if (info.DownloadSize > 0)
        {
            await DownloadSelectAssetBundles(info, share => progress?.Invoke(info.AssetSize * share / info.DownloadSize), token);
            await DownloadSelectSoundAssets(info, share => progress?.Invoke((info.AssetSize + info.SoundSize * share) / info.DownloadSize), token);
        }
        progress?.Invoke(1);
    }

    public Task DownloadSelectAssetBundles(DownloadInfo info, Action<double>? progress = null, CancellationToken token = default) =>
        Content.PreLoadSelectFile(info.AssetList, progress, token);

    public Task DownloadSelectSoundAssets(DownloadInfo info, Action<double>? progress = null, CancellationToken token = default)
    {
        double arrived = 0;
        return AudioManager.Instance.SoundDownloadAsync(info.SoundList, bytes => progress?.Invoke((arrived += bytes) / Math.Max(info.SoundSize, 1)), token);
    }

    /// <summary>Learns what the stories need.</summary>
    /// <exception cref="AssetBundleException">It cannot be had.</exception>
    public async Task SetScenarioAsset(CancellationToken token = default)
    {
        scenarioList = await Content.LoadAsset_ToTask<NeedScenarioList>(NEED_SCENARIO_LIST_ASSET_PATH, token: token)
            ?? throw new AssetBundleException("シナリデータの取得に失敗しました", DefineNetwork.ErrorCode.FatalError);
        InitCheckID();
    }
}
