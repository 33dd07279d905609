/*
 * Lets a wheel strike falling blocks turn after turn, since a hit only notes the current turn.
 * Unfold starts the show for a new or a restored wheel; OnFrame waits for its IsThere, then makes
 * the wheel touchable and turns it. Contacts go through the inherited Meet, which stops early
 * while isHit is true.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A wheel of fans that turns beside the structure. It stays when it has struck, and strikes once a turn.</summary>
public sealed class SpinningSword : HitObject
{
    private const float SPINNINGSPEED = -600;

    private readonly SceneObject? RotObject;
    private DisturbSpinningSwordEffectController? _look;
    private int _hitTurnCount = -1;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_SPINNINGSWORD;

    public override bool isHit => _hitTurnCount == battlemainobj.TurnCount;

    protected override DisturbEffectControllerBase? Look => _look;

    protected override void Appear(Action? whenThere)
    {
        Unfold(whenThere, withSound: true);
        _look!.isHiddenWhilePlayerAttack = true;
    }

    protected override void Restore() => Unfold(null, withSound: false);

    protected override void HitFunc(OrvelObject block)
    {
        // The base version is not called, so status and look survive: a strike in turn 4 keeps
        // isHit true until TurnCount is no longer 4.
        _hitTurnCount = battlemainobj.TurnCount;
        BombEffect?.WorldPosition = block.Object.WorldPosition;
        Blast();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_look is not { IsThere: true } || isEnd)
            return;
        // Until the look has unfolded this stays unset here, and Meet ignores blocks.
        isAppeared = true;
        _look.Object.Angle += SPINNINGSPEED * Clock.FrameTime;
        RotObject?.Angle = _look.Object.Angle;
    }

    private void Unfold(Action? whenThere, bool withSound)
    {
        var size = Manage_fieldStatus.Factor;
        Object.Scale = new(size);
        _look = Effects.Play<DisturbSpinningSwordEffectController>(EnemyDisturbEffectManager.EnemyDisturb.SpinningSword, isOneShot: false, whenThere, withSound);
        _look.Init(basePos, size);
    }
}
