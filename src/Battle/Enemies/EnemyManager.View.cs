using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Where the enemy is seen, and how it moves.</summary>
public sealed partial class EnemyManager
{
    public const float ENEMYONE_ATTACK_DELAY = 0.2f;

    /// <summary>Length of an attack: a breath, the lunge, and the way back.</summary>
    public const float AttackMoveTimeAll = AttackDelay + LungeTime + ReturnTime;

    /// <summary>A boss is so tall that its gauge needs room.</summary>
    private static readonly Vector2 UnderTheHeader = new(0, -85), BossArea = new(620, 480);

    private const float AttackDelay = 0.01f, LungeTime = 0.3f, ReturnTime = 0.7f;
    private const float LungeLength = 0.78f, FloatLength = 0.0625f, FloatSpeed = 2;
    private const float QuakeTime = 1 / 3f, MoveTime = 0.5f, BossAim = 2.5f;

    /// <summary>A boss steps back, up to its gauge, while the player holds a block: both stay in sight.</summary>
    private const float StepTime = 0.4f, SizeBehind = 0.7f, RiseBehind = 0.38f;

    private readonly InMainGameButton _targetButton = null!;
    private readonly SceneObject _uiBase = null!, _targetCursor = null!, _taunt = null!;
    private float _floatTime, _lunge, _quakeLeft, _steppedBack;
    private bool _isAway = true;

    /// <summary>Its body, once it is loaded.</summary>
    public EnemyForEffect? EnemyForEffectObj { get; private set; }

    public EnemyPositionSettingData positionSettingData { get; private set; } = new();

    /// <summary>Where its body stands, in the world of the camera that shows it, and how large it is there.</summary>
    internal Vector2 Home { get; set; }
    internal float ViewScale { get; set; } = 1;

    /// <summary>A stroke that only begins on it means the held block, which hangs before a boss.</summary>
    public bool isTargetButtonDown => _targetButton is { onButtonDown: true, IsStroked: false };

    public void targetButtonDownReflesh() => _targetButton.onButtonDown = false;

    private void OnTargetButton()
    {
        if (!_targetButton.IsStroked)
            battlemainobj.uiController.OnTargetButtonByEnemyManager(manageNum);
    }

    /// <summary>The middle of the body, in the enemies' world.</summary>
    public Vector2 GetTargetImagePos() => _uiBase.WorldPosition;

    /// <summary>Lunges at the party.</summary>
    public void SetAttackMove(float delay) => Start(Lunge(delay));

    /// <summary>Answers the kind of the attack, which chooses its effects.</summary>
    public int SetMotionBaseSkel_ATTACK()
    {
        EnemyForEffectObj?.Play("attack");
        return AttackType.OfElement(GetEnemyData.attribute);
    }

    public void SetMotionBaseSkel_SKILL()
    {
        EnemyForEffectObj?.Play("skill");
        EnemyForEffectObj?.PlayEffect(EnemyEffect.disturbEffect);
    }

    /// <summary>A blow has met it.</summary>
    public void SetDamageQuake(int attackType, bool isStrikeOfAll = false)
    {
        _quakeLeft = QuakeTime;
        EnemyForEffectObj?.Suffer(attackType, isStrikeOfAll);
    }

    internal void InitView(EnemyPositionSettingData place, EnemyForEffect body, EnemyUIBase ui)
    {
        (EnemyForEffectObj, _ui) = (body, ui);
        ui.SetUpAttributeObject(GetEnemyData.attribute);
        ui.TurnNum.Show(_turnNum, isCountDown: false);
        _targetButton.SetUpPointerUpCheck(OnTargetButton);
        _targetButton.IsCovered = IsMeantForBlock;
        if (IsBoss)
            (Object.Rectangle!.Size, _targetCursor.Scale) = (BossArea, new Vector2(BossAim));
        ShowHpAtOnce();
        MoveTo(place);
        SetUI(false);
    }

    /// <summary>A single enemy takes no touches at all: there is nobody to choose between, and a boss would be in the way of flicks.</summary>
    private bool IsMeantForBlock(Vector2 place) =>
        _wave.GetEnemyAliveCount() < 2 || battlemainobj.OrvelBattleTouchManagerObj.IsOnHeldBlock(place);

    /// <summary>Comes onto the field; what hangs over it follows.</summary>
    internal void Appear(string motion = "appear")
    {
        _isAway = _taunt.IsOn = false;
        EnemyForEffectObj!.Appear(motion);
        SetUI(true);
        _ui!.FadeIn();
    }

    /// <summary>Runs from the growing tower.</summary>
    /// <param name="taunts">It says that it is not beaten yet.</param>
    internal void RunAway(bool taunts)
    {
        _isAway = true;
        SetUI(false);
        _taunt.IsOn = taunts;
        EnemyForEffectObj?.PlayRunAwayAnim(Math.Sign(positionSettingData.BasePosition.X));
    }

    /// <summary>Takes its place, or goes to a new one when the wave closes up.</summary>
    internal void MoveTo(EnemyPositionSettingData place, bool isSoft = false)
    {
        positionSettingData = place;
        var goal = place.BasePosition + (IsBoss ? UnderTheHeader : Vector2.Zero);
        if (isSoft)
            Tween.Move(Object, goal, MoveTime);
        else
            Object.Position = goal;
    }

    internal void ReturnHome() => (Home, ViewScale) = (_uiBase.WorldPosition, 1);

    protected override void OnFrame()
    {
        if (_wave == null)
            return;
        _targetCursor.IsOn = _wave.IsTargetCursorShown && battlemainobj.targetedEnemy == manageNum && !isHP0();
        MoveHpBar();
        _floatTime += Clock.FrameTime;
        _quakeLeft = Math.Max(0, _quakeLeft - Clock.FrameTime);
        _steppedBack = Math.Clamp(_steppedBack + (MakesRoom ? Clock.FrameTime : -Clock.FrameTime) / StepTime, 0, 1);
        PlaceBody();
        if (isHP0() && !_isDefeating && !battlemainobj.playerActionController.isPlayerAttackAction)
            SetStatusDefeat(-1);
    }

    protected override void OnDestroyed() => EnemyForEffectObj?.Object.Destroy();

    /// <summary>Where its home is now, before the camera that shows it.</summary>
    internal void PlaceBody()
    {
        if (EnemyForEffectObj is not { } body || _isDefeating)
            return;
        if (!_wave.IsOnEffectLayer)
            ReturnHome();
        var hover = new Vector2(0, MathF.Sin(_floatTime * FloatSpeed) * FloatLength - _lunge);
        var quake = new Vector2(MathF.Sin(_quakeLeft * 90), MathF.Sin(_quakeLeft * 70)) * (_quakeLeft * 0.3f);
        var back = Ease.InOutSine.At(_steppedBack);
        body.Show(Home + (hover + quake + new Vector2(0, RiseBehind * back)) * ViewScale,
            new Vector2(ViewScale * positionSettingData.StartScale * float.Lerp(1, SizeBehind, back)), _wave.BodyLayer);
    }

    /// <summary>The support only touches the held block.</summary>
    private bool MakesRoom => IsBoss && battlemainobj.blockController.GeneOrvelObject != null
        && (!battlemainobj.playerActionController.isSkillPlaying || battlemainobj.BeginnerSupportManagerObj.isCutinEffectPlaying());

    private IEnumerator Lunge(float delay)
    {
        while (battlemainobj.uiController.isDaialogOpen || battlemainobj.EnemyDisturbNameViewsManagerObj.isDisturbStartWait())
            yield return null;
        yield return Wait.Seconds(delay + AttackDelay);
        battlemainobj.PlaySEMain(AttackType.EnemySound(GetEnemyData.attribute));
        Tween.Number(Object, 0, LungeLength, LungeTime, x => _lunge = x).With(Ease.InExponential)
            .Then(() => Tween.Number(Object, LungeLength, 0, ReturnTime, x => _lunge = x));
    }
}
