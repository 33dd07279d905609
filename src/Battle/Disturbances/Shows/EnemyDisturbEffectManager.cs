using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Makes the shows of disturbances: a picture, a clip that moves it or those whom it strikes, or both, and mostly a sound.</summary>
public sealed partial class EnemyDisturbEffectManager : Component
{
    /// <summary>Called "EnemyDisturb_" and the name of the kind. A kind without a picture shows itself on those whom it strikes.</summary>
    private readonly List<DisturbEffectControllerBase> _effectPrefabs = [];

    public OrvelBattleMain battlemainobj { get; set; } = null!;

    public DisturbEffectControllerBase Play(EnemyDisturb kind, bool isOneShot, Action? bgEndCallback, bool withSound = true) =>
        Play<DisturbEffectControllerBase>(kind, isOneShot, bgEndCallback, withSound);

    /// <summary>The show hangs on the main camera.</summary>
    /// <param name="isOneShot">It ends by itself; others last until <see cref="Stop"/>.</param>
    /// <param name="bgEndCallback">Called when the field may light up again.</param>
    public T Play<T>(EnemyDisturb kind, bool isOneShot, Action? bgEndCallback, bool withSound = true) where T : DisturbEffectControllerBase, new()
    {
        var clip = "EnemyDisturb_" + kind;
        if (withSound && SoundOf(kind) is { } sound)
            battlemainobj.PlaySEMain_CheckFastMode(sound);
        var effect = _effectPrefabs.Find(x => x.Object.Name == clip)?.Copy(battlemainobj.mainCamera.Object) as T
            ?? new SceneObject(clip, battlemainobj.mainCamera.Object).Add<T>();
        effect.Init(battlemainobj, isOneShot, bgEndCallback);
        (effect.Object.Get<ClipPlayer>() ?? effect.Object.Add<ClipPlayer>()).Play(clip);
        return effect;
    }

    /// <summary>Lets a lasting effect fade away.</summary>
    public static void Stop(DisturbEffectControllerBase effect, float seconds = 0.5f) =>
        Tween.Fade(effect.Object, 0, seconds).Then(effect.Object.Destroy);

    /// <summary>What is heard at the start; clips play the blows at their moments.</summary>
    private static string? SoundOf(EnemyDisturb kind) => kind switch
    {
        EnemyDisturb.Wind => DefineAudio.ASSETNAME_SE_GIMMICK_WIND,
        EnemyDisturb.Lockon => DefineAudio.ASSETNAME_SE_GIMMICK_LOCKON,
        EnemyDisturb.ChargeAttack => DefineAudio.ASSETNAME_SE_JAMMING_CHARGE,
        EnemyDisturb.Blockchange or EnemyDisturb.Bumper or EnemyDisturb.Comet or EnemyDisturb.Fire or EnemyDisturb.Fireball
            or EnemyDisturb.FireWallBall or EnemyDisturb.Fog or EnemyDisturb.Gravity or EnemyDisturb.Laser or EnemyDisturb.Mines
            or EnemyDisturb.Norotation or EnemyDisturb.Rain or EnemyDisturb.Rock or EnemyDisturb.SnowIce or EnemyDisturb.SpinningSword
            or EnemyDisturb.ThemeBomb => "se_jamming_warn_" + kind.ToString().ToLowerInvariant(),
        EnemyDisturb.Recovery or EnemyDisturb.EnemyRecovery_All or EnemyDisturb.EnemyRecovery_Single => DefineAudio.ASSETNAME_SE_GIMMICK_HEAL,
        EnemyDisturb.Buff_ToEnemy_All or EnemyDisturb.Buff_ToEnemy_Single => DefineAudio.ASSETNAME_SE_GIMMICK_BUFF,
        EnemyDisturb.SkillBan_All or EnemyDisturb.SkillBan_Single
            or (>= EnemyDisturb.Debuff_All and <= EnemyDisturb.Sleep_Single)
            or EnemyDisturb.Debuff_ToEnemy_All or EnemyDisturb.Debuff_ToEnemy_Single
            or (>= EnemyDisturb.Cursed_All and <= EnemyDisturb.Electric_Single) => DefineAudio.ASSETNAME_SE_GIMMICK_DEBUFF,
        _ => null,
    };
}
