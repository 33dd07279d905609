using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

public static class MissionStaticMethods
{
    /// <summary>Announces a character that the player has received; ends when he has seen it. Until then he can do nothing else.</summary>
    public static async Task PlayCharaGetEffect(Item received)
    {
        if (MasterDataStore.Instance.GetCharaData(received.master_id) is not { } chara)
        {
            Log.Error($"キャラは獲得演出を行えませんでしたマスタデータが壊れているかもしれません。{received.master_id}");
            return;
        }
        using var guard = new TouchGuardScope();
        await DownLoadSystems.Instance.intCharacterDownloadTask([chara.ID]);
        if (await Make<GachaGetCharaEffect>(DefinePaths.CHARACTER_GET_DIRETION) is not { } effect)
            return;
        effect.SetData(chara.ID, chara.awaken_num, bIsNew: !(received.to_soul_count > 0 || received.to_piece_count > 0), skipButtonAction: null, autoLoadVoice: true);
        var emblem = await PlayEmblem(chara);
        await Delay.Until(() => !effect.IsLoading);
        effect.Object.IsOn = true;
        effect.Play();
        emblem?.FinalizeEffect();
        await Watch(effect, () => effect.bIsFinished, effect.OnClickScreen);
        effect.FinalizeEffect();
    }

    /// <returns>The emblem stays until the character covers it, else what lies behind would flash up between them.</returns>
    private static async Task<GachaEmblemEffect?> PlayEmblem(_SD_CharaMaster chara)
    {
        if (await GachaEmblemEffect.Make(chara.ID, chara.awaken_num, skipButtonAction: null) is not { } emblem)
            return null;
        emblem.Object.IsOn = true;
        emblem.Play();
        await Watch(emblem, () => emblem.bReadyToExit, emblem.OnClickScreen);
        return emblem;
    }

    /// <summary>0 for a character without a country that has one.</summary>
    public static int EmblemOf(int characterId) =>
        MasterDataStore.Instance.GetCharaData(characterId) is { } chara ? MasterDataStore.Instance.GetCountryMaster(chara.country)?.icon_id ?? 0 : 0;

    /// <summary>
    /// The back key does the same as a tap on the effect, which its first moment ignores: whoever taps twice means what he saw before.
    /// </summary>
    public static async Task Watch(Component effect, Func<bool> isSeen, Action tap)
    {
        var touches = effect.Object.Get<Group>() ?? effect.Object.Add<Group>();
        touches.IsInteractable = false;
        Delay.Call(() => touches.IsInteractable = true, Input.SecondsOfDoubleTap, owner: effect.Object);
        MenuController.Instance.BackKeyAbove = tap;
        try { await Delay.Until(isSeen, effect.EndToken); }
        finally { MenuController.InstanceOrNone?.BackKeyAbove = null; }
    }

    /// <summary>None, when there is no such effect: what it would have told is true all the same.</summary>
    public static async Task<T?> Make<T>(string path) where T : Component =>
        (await AssetBundleManager.Instance.LoadAsset_ToTask<Prefab>(path, LoadFailure.Write))?.Make<T>();
}
