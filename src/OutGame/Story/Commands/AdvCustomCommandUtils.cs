using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using SkeletonType = Orvel.OutGame.AdvTalkCharacterOffset.SkeletonType;

namespace Orvel.OutGame;

/// <summary>What the commands that show people share.</summary>
public static class AdvCustomCommandUtils
{
    private const string PlainSkin = "EffectOff";

    /// <summary>Nobody talks with a weapon in the hand.</summary>
    private static readonly string[] WeaponSlots = ["weapon", "worn"];

    /// <summary>Puts somebody into a frame. A place is added to the present one; no scale keeps the figure's own.</summary>
    public static IEnumerator SetSkeletonAsset(Figure view, AdvTalkCharacterOffset offset, SkeletonType skeletonType, int charaGraId,
        Vector2 pos = default, Vector2 scale = default, bool isFlipX = false, bool isFlipY = false)
    {
        offset.SetSkeletonID(skeletonType, charaGraId);
        view.Object.IsOn = false;
        var loading = Load(skeletonType, charaGraId);
        while (!loading.IsCompleted)
            yield return null;
        if (!loading.IsCompletedSuccessfully)
        {
            Log.Error($"指定された({charaGraId})に当てはまるSkeletonDataAssetが見つかりませんでした。{loading.Exception?.InnerException?.Message}");
            yield break;
        }
        (view.Skin, view.IsMirrored, view.IsUpsideDown) = (PlainSkin, isFlipX, isFlipY);
        view.Skeleton = loading.Result;
        foreach (var slot in WeaponSlots)
            view.Show(slot, null);
        SetScale(offset, scale == Vector2.Zero ? Vector2.One : scale);
        offset.Object.Position += pos;
        view.Object.Position = offset.GetCommonOffsetData()?.Position ?? FeetOf(view, skeletonType);
        view.Object.IsOn = true;
    }

    /// <summary>Monsters hang by their middle, because in battles they float.</summary>
    private static Vector2 FeetOf(Figure view, SkeletonType type) =>
        type == SkeletonType.Chara ? Vector2.Zero : new Vector2(0, -view.Bounds.Min.Y * view.Object.Scale.Y);

    /// <summary>The figure's usual size times a factor; one that is mirrored stays so.</summary>
    public static void SetScale(AdvTalkCharacterOffset offset, Vector2 factor)
    {
        var now = offset.Object.Scale;
        offset.Object.Scale = factor * offset.GetCommonOffsetCharaScale() * offset.GetCharaScalePerFrame()
            * new Vector2(now.X < 0 ? -1 : 1, now.Y < 0 ? -1 : 1);
    }

    public static Task<Skeleton> Load(SkeletonType skeletonType, int charaGraId) => Resources.Load<Skeleton>(skeletonType switch
    {
        SkeletonType.Boss => DefinePaths.INGAME_BOSS_SKELETONPATH(charaGraId),
        SkeletonType.Enemy => DefinePaths.INGAME_ENEMY_SKELETONPATH(charaGraId),
        _ => DefinePaths.INGAME_SKILLCUTINCHARA_SKELETONPATH(charaGraId),
    });

    /// <summary>The figure of the player's own character.</summary>
    public static int PlayerGraphic(StoryEngine engine) => DefineEtc.GET_PLAYER_SKELSKELETONDATA_ID(engine.Parameters.Number("gender"));

    /// <summary>The figure that a parameter names; 0, with an error, where it names none.</summary>
    public static int FindGraphic(StoryEngine engine, string parameter)
    {
        var id = engine.Parameters.Number(parameter);
        if (id > 0)
            return id;
        Log.Error($"ラベル名({parameter})で定義しているパラメーターは存在しません");
        Log.Error("SkeletonDataAssetのIDについてはParamシートにてInt型で登録してください");
        return 0;
    }
}
