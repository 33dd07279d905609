using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Makes the shows of disturbances: each has a clip, many a picture and a sound.</summary>
public sealed partial class EnemyDisturbEffectManager : Component
{
    /// <summary>Called like the clips. A kind without a picture shows itself on those whom it strikes.</summary>
    private readonly List<DisturbEffectControllerBase> _effectPrefabs = [];

    public OrvelBattleMain battlemainobj { get; set; } = null!;

    /// <param name="isOneShot">It ends by itself; others last until <see cref="Stop"/>.</param>
    /// <param name="bgEndCallback">Called when the field may light up again.</param>
    public DisturbEffectControllerBase Play(EnemyDisturb kind, bool isOneShot, Action? bgEndCallback, bool withSound = true)
    {
        var clip = "EnemyDisturb_" + kind;
        if (withSound && SoundOf(kind) is { } sound)
            battlemainobj.PlaySEMain_CheckFastMode(sound);
        var effect = _effectPrefabs.Find(x => x.Object.Name == clip)?.Copy(battlemainobj.mainCamera.Object) ?? MakeUnseen(clip);
        effect.Init(battlemainobj, isOneShot, bgEndCallback);
        (effect.Object.Get<ClipPlayer>() ?? effect.Object.Add<ClipPlayer>()).Play(clip);
        return effect;
    }

    /// <summary>Lets a lasting effect fade away.</summary>
    public static void Stop(DisturbEffectControllerBase effect, float seconds = 0.5f) =>
        Tween.Fade(effect.Object, 0, seconds).Then(effect.Object.Destroy);

    private DisturbEffectControllerBase MakeUnseen(string name) => new SceneObject(name, Object).Add<DisturbEffectControllerBase>();

    private static string? SoundOf(EnemyDisturb kind) => kind switch
    {
        EnemyDisturb.Wind => "se_enemyattack_wind",
        EnemyDisturb.Laser => "se_jamming_laser",
        EnemyDisturb.Lockon => "se_jamming_lockon",
        EnemyDisturb.Rain => "se_jamming_slimy",
        EnemyDisturb.Fire => "se_jamming_flame",
        EnemyDisturb.Norotation => "se_jamming_restrict_spin",
        EnemyDisturb.Rock => "se_jamming_avalanche_rock",
        EnemyDisturb.Gravity => "se_jamming_gravity",
        EnemyDisturb.Mines => "se_jamming_mine",
        EnemyDisturb.Fog => "se_jamming_fog",
        EnemyDisturb.SpinningSword => "se_jamming_sword_rotate",
        EnemyDisturb.FireWallBall => "se_jamming_firework",
        EnemyDisturb.SnowIce => "se_jamming_ice",
        EnemyDisturb.Fireball => "se_jamming_fireball",
        EnemyDisturb.Comet => "se_jamming_comet",
        EnemyDisturb.Recovery or EnemyDisturb.EnemyRecovery_All or EnemyDisturb.EnemyRecovery_Single => "se_status_heal_02",
        EnemyDisturb.Buff_ToEnemy_All or EnemyDisturb.Buff_ToEnemy_Single => "se_status_buf_02",
        EnemyDisturb.SkillBan_All or EnemyDisturb.SkillBan_Single
            or (>= EnemyDisturb.Debuff_All and <= EnemyDisturb.Sleep_Single)
            or EnemyDisturb.Debuff_ToEnemy_All or EnemyDisturb.Debuff_ToEnemy_Single
            or (>= EnemyDisturb.Cursed_All and <= EnemyDisturb.Electric_Single) => "se_status_debuf_02",
        _ => null,
    };
}
