using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>An enemy's body. It stands before the enemies' camera, and before the effect camera while it is attacked.</summary>
public sealed class EnemyForEffect : Component
{
    public enum BossTypeDef
    {
        /// <summary>Flies off into the sky.</summary>
        Normal,

        /// <summary>Falls to pieces where it stands.</summary>
        TypeA,
    }

    private const string Idle = "idle";
    private const float AuraTime = 0.5f;

    private readonly Figure _figure = null!;
    private readonly ClipPlayer _clips = null!;

    /// <summary>By their names; some are those of the motions' cues.</summary>
    private readonly SceneObject _effects = null!;

    /// <summary>The blows of each kind, by the attack type.</summary>
    private readonly List<SceneObject> _attackTypeEffects = [];

    /// <summary>The air round it. A boss always glows; the others are lit while it gathers for a blow, the second one in the last turn before it.</summary>
    private readonly SceneObject _charge = null!, _chargeLoop = null!, _chargeLoop2 = null!;
    private readonly Image _aura = null!;
    private EnemyManager _enemy = null!;
    private Tween? _fade;

    internal Skeleton Skeleton => _figure.Skeleton!;

    /// <summary>How it ends, if it is a boss.</summary>
    public BossTypeDef BossType { get; set; }

    public bool isPlayingBossBreakAnim => _clips.IsPlayingClip(BreakClip);

    private string BreakClip => BossType == BossTypeDef.TypeA ? "Boss_BreakEffect_TypeA" : "Boss_BreakEffect";

    internal void Init(EnemyManager enemy, Skeleton skeleton)
    {
        _enemy = enemy;
        _figure.Skeleton = skeleton;
        _figure.Motion = Idle;
        _figure.Object.IsOn = !enemy.IsStandIn;
        _figure.Cue.Add(Follow);
        _aura.Object.IsOn = enemy.IsBoss;
        _aura.Color = DefineFontColor.ATTRIBUTE_COLOR[enemy.GetEnemyData.attribute];
        Object.IsOn = false;
    }

    /// <summary>Plays a motion once and goes on standing; one that stays shows its last moment.</summary>
    internal MotionRun? Play(string motion, bool stays = false)
    {
        var run = _figure.Play(motion, loops: false);
        if (!stays)
            _figure.Queue(Idle);
        return run;
    }

    /// <summary>A blow of this kind has met it.</summary>
    /// <param name="isStrikeOfAll">Against the red of that strike it shows as a shadow.</param>
    internal void Suffer(int attackType, bool isStrikeOfAll)
    {
        _figure.PlayOnce("damage", Idle);
        _figure.ShowHurt(isStrikeOfAll ? DefineFontColor.COLOR_DAMAGECOLOR_ENEMY_SPECIALDAMAGE : DefineFontColor.COLOR_DAMAGECOLOR_ENEMY_NORMALDAMAGE);
        PlayEffect(EnemyEffect.hit);
        PlayAttackTypeEffect(attackType);
    }

    internal void Turn(float angle) => Object.Angle = angle;

    internal void StandStill(float seconds) => _figure.StandStill(seconds);

    public void PlayEffect(EnemyEffect effect) => Light(_effects.Child(effect.ToString()));

    public void PlayAttackTypeEffect(int attackType) => Light(_attackTypeEffects[attackType]);

    public void PlayAnimationChargeStart() => PlayAnimationChargeProgress(false);

    public void PlayAnimationChargeProgress(bool isLastTurn)
    {
        PlayEffect(isLastTurn ? EnemyEffect.chargeLast : EnemyEffect.chargeStart);
        (_chargeLoop.IsOn, _chargeLoop2.IsOn) = (true, isLastTurn);
    }

    public void PlayAnimationChargeCancel()
    {
        PlayEffect(EnemyEffect.chargeFinish);
        PlayAnimationChargeFinish();
    }

    public void PlayAnimationChargeFinish() => _chargeLoop.IsOn = _chargeLoop2.IsOn = false;

    /// <summary>A boss's own air is not seen against the sky of a fever.</summary>
    internal void ShowAura(bool on) => Tween.Fade(_charge, on ? 1 : 0, AuraTime);

    /// <summary>The end of a boss.</summary>
    internal void PlayBossBreakAnim()
    {
        _charge.IsOn = false;
        _clips.Play(BreakClip);
    }

    /// <summary>Runs from the growing tower: −1 to the left, 1 to the right, 0 away into the distance.</summary>
    internal void PlayRunAwayAnim(int side)
    {
        _charge.IsOn = false;
        _clips.Play(side switch { < 0 => "Enemy_RunAway_02", > 0 => "Enemy_RunAway_03", _ => "Enemy_RunAway_01" });
    }

    internal void Appear(string motion)
    {
        Object.IsOn = _charge.IsOn = true;
        Play(motion);
    }

    /// <summary>Told by the clips.</summary>
    public void MainCameraCorrectionStart() => _enemy.battlemainobj.CameraMoveObj.IsMainCameraCorrection = true;

    public void BossBreak_FlashWhiteBG() => _enemy.battlemainobj.EnemysManagerObj.FlashWhite();

    public void WhiteOut_Start() => _enemy.battlemainobj.EnemysManagerObj.WhiteOut();

    public void ResultFade_Start() => _enemy.battlemainobj.uiController.OpenWinAfterBoss();

    /// <summary>Others than the one in focus step back.</summary>
    internal void FadeTo(float alpha, float seconds)
    {
        _fade?.Cancel();
        _fade = Tween.Fade(Object, alpha, seconds);
    }

    internal void Show(Vector2 place, Vector2 scale, ObjectLayer layer)
    {
        Object.WorldPosition = place;
        Object.Scale = scale;
        if (Object.Layer != layer)
        {
            OrvelBattleMain.SetLayerRecursively(Object, layer);
            Object.Jump();
        }
    }

    /// <summary>Its motion raises dust or stars; where a boss comes down, everything trembles.</summary>
    private void Follow(string cue)
    {
        Light(_effects.Child(cue));
        if (!_enemy.IsBoss)
            return;
        if (cue == "land")
            _enemy.battlemainobj.CameraMoveObj.CameraShakeOnBlock();
        else if (cue == "roar")
            _enemy.battlemainobj.CameraMoveObj.CameraShake();
    }

    private static void Light(SceneObject? effect)
    {
        if (effect == null)
            return;
        effect.IsOn = false;
        effect.IsOn = true;
    }
}
