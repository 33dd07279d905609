using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Puts characters onto a screen, each into a place of its own.</summary>
public sealed class OutGame_MiniCharaManager : Component
{
    private OutGame_MiniCharaController charaPrefab = null!;

    /// <summary>One for each character who may come.</summary>
    public List<OutGame_MiniCharaSkeletonSettingData> settingList { get; set; } = [];

    /// <summary>In the order of the places.</summary>
    public List<OutGame_MiniCharaController> MiniCharaControllerList { get; } = [];

    /// <summary>The masters of the party that was chosen last.</summary>
    public static int[] GetPlayerFormationMasterIds()
    {
        var player = PlayerDataStore.DataStore;
        var party = player.Formations.Values.FirstOrDefault(static formation => formation.formation_number == FormationSet.LastSelectSoloIndex + 1);
        return party == null
            ? []
            : [.. new FormationSet.FormationSetData(party).user_characterIDs.Select(player.Charas.GetValueOrDefault).Where(static chara => chara != null).Select(static chara => chara!.character_master_id)];
    }

    /// <summary>False when one of them cannot be shown, or when there are too few places; then nobody comes.</summary>
    public async Task<bool> LoadCharaData(IReadOnlyCollection<int> ids)
    {
        if (ids.Count > settingList.Count)
            return false;
        var loading = ids.Zip(settingList).Select(x => Add(x.First, x.Second)).ToArray();
        return (await Task.WhenAll(loading)).All(static isLoaded => isLoaded);
    }

    public Task<bool> LoadFormationChara() => LoadCharaData(GetPlayerFormationMasterIds());

    /// <summary>False for an empty party.</summary>
    public async Task<bool> LoadFormationTopChara() => GetPlayerFormationMasterIds() is [var first, ..] && await LoadCharaData([first]);

    public void DestroyAllChara()
    {
        foreach (var chara in MiniCharaControllerList)
            chara.Object.Destroy();
        MiniCharaControllerList.Clear();
    }

    /// <summary>Lets the characters appear in a film, in the order of their places.</summary>
    public void BindSkeletonAssetData(OutGame_MiniCharaBinder binder)
    {
        foreach (var (graphic, chara) in binder.graphics.Zip(MiniCharaControllerList))
            if (chara.Skeleton is { } skeleton)
                graphic.SetModelAndInitAnime(skeleton);
    }

    private Task<bool> Add(int id, OutGame_MiniCharaSkeletonSettingData place)
    {
        var chara = charaPrefab.Copy(place.anchor);
        chara.IdleMotion = place.idleMotion;
        chara.LookAt(isRight: !place.flip);
        MiniCharaControllerList.Add(chara);
        return chara.Load(id);
    }
}
