using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>What a quest area or a character needs, fetched when the player chooses it.</summary>
public sealed partial class DownLoadSystems
{
    private const int CHARACTER_CATEGORY = RewardCategory.CHAR;

    private readonly HashSet<int> checkThrowID = [];

    /// <summary>Parts of the names of what an area's quests need: enemies, lands, characters to be won, stories. Nothing for one that is here already.</summary>
    public (List<string> Assets, List<string> Sounds) getAreaAsset(int areaId)
    {
        if (checkThrowID.Contains(areaId))
            return ([], []);
        var (assets, sounds) = (new HashSet<string>(), new HashSet<string>());
        var masters = MasterDataStore.Instance;
        foreach (var quest in masters.GetAllQuestData().Where(x => x.quest_area_id == areaId))
        {
            foreach (var enemy in masters.GetEnemyIdsWithSummoned(quest.enemy_wave_id).Select(masters.GetEnemyData).OfType<_SD_EnemyMaster>())
            {
                assets.Add($"Enemy_{enemy.gra_id:D9}");
                if (enemy.chara_id != 0)
                    sounds.Add(enemy.chara_id.ToString());
            }
            assets.UnionWith([$"BGImage{quest.bg_id:D4}", $"BaseGround_{quest.bg_id:D4}"]);
            sounds.Add(quest.bgm_id);
            foreach (var reward in quest.first_clear_item.Where(static x => x.item_category_id == CHARACTER_CATEGORY))
                if (masters.GetCharaData(reward.item_id) is { } character)
                {
                    assets.Add(character.gra_id.ToString());
                    sounds.Add(character.gra_id.ToString());
                }
        }
        var story = scenarioList.scenarioNeedDataList.Find(x => x.ScenarioStoryID == areaId)?.Assetnames ?? [];
        assets.UnionWith(story);
        sounds.UnionWith(story);
        return ([.. assets], [.. sounds]);
    }

    /// <summary>Fetches what these quest areas need. Ends when it is here.</summary>
    public async Task StageDownloadTask(IReadOnlyCollection<int> areaIds, Action? callback = null)
    {
        if (!Content.UseLocalData)
        {
            var needs = areaIds.Select(getAreaAsset).ToList();
            await AllDownloader([.. needs.SelectMany(static x => x.Assets).Distinct()], [.. needs.SelectMany(static x => x.Sounds).Distinct()]);
            checkThrowID.UnionWith(areaIds);
        }
        callback?.Invoke();
    }

    /// <summary>Fetches what these characters need.</summary>
    /// <param name="sounds">Parts of the names of further sounds.</param>
    public Task intCharacterDownloadTask(IEnumerable<int> characterIds, List<string>? sounds = null, Action? callback = null) =>
        stringCharacterDownloadTask([.. characterIds.Select(static x => x.ToString())], sounds, callback);

    /// <inheritdoc cref="intCharacterDownloadTask"/>
    public async Task stringCharacterDownloadTask(List<string> characterIds, List<string>? sounds = null, Action? callback = null)
    {
        if (!Content.UseLocalData)
            await AllDownloader(characterIds, [.. characterIds, .. sounds ?? []]);
        callback?.Invoke();
    }

    /// <summary>Fetches, with a view of the progress. After an error the player may try again; otherwise the game goes to the title.</summary>
    private async Task AllDownloader(List<string> assets, List<string> sounds)
    {
        while (true)
        {
            var assetSize = await Content.GetAssetBundlesSizeOnlyAsync(assets);
            var (soundSize, isListed) = (0L, true);
            var soundFiles = await AudioManager.Instance.GetSoundDownLoadList(sounds, size => soundSize = size, _ => isListed = false);
            var info = new DownloadInfo(assetSize, soundSize, assets, soundFiles);
            if (isListed && info.DownloadSize > 0 && !await CheckDiskFreeSpace(info.DownloadSize))
                continue;
            var isHere = isListed && (info.DownloadSize == 0 || !(await DownloadSequence(info)).error);
            if (isHere || await AskRetry())
                return;
        }
    }

    /// <summary>One attempt, with a view of the progress.</summary>
    private async Task<CallFunction> DownloadSequence(DownloadInfo info)
    {
        var returns = DefineNetwork.Returns;
        try
        {
            using var view = new FadeDownloadScope(info.DownloadSize);
            await SelectAssetsDownloadAsync(info, view.UpdateDlSizeAtProgress);
            return new CallFunction();
        }
        catch (Exception error) when (error is AssetBundleException or SoundDownloadException)
        {
            Log.Error(error.Message);
            await DefineNetwork.EndIfLeft(returns);
            if (error.InnerException is AssetBundleLoadException { Error: AssetBundleLoadError.CrcMismatched })
                await GoForNewContent();
            return new CallFunction { error = true, e_msg = "アセットのダウンロードに失敗しました。\n再度お試しください" };
        }
    }

    /// <summary>The server has other content than at the login. Only the next one learns what, so this leads to the title and never ends.</summary>
    private static Task GoForNewContent()
    {
        var (title, message) = DefineTexts.GetApiErrorString(0, AppErrorCode_DEF.MISMATCH_DATA_LOCK_VERSION);
        return DefineNetwork.ExecErrorDialog(0, title, message, isRetry: false, DefineNetwork.DialogType.WithoutErrorCode);
    }

    /// <summary>Ends with false when the player wants to try again; otherwise the game goes to the title.</summary>
    private static Task<bool> AskRetry()
    {
        var (title, message) = DefineTexts.GetApiErrorString(0, 0);
        return DefineNetwork.ExecErrorDialog(0, title, message, isRetry: true, DefineNetwork.DialogType.WithoutErrorCode);
    }
}
