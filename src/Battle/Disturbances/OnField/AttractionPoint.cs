/*
 * Draws falling blocks sideways towards itself by the force in ForcePoint, and shows an effect as
 * long as it lasts. Appear sets isAppeared only when that effect calls back, and until then no
 * block is drawn; Restore is silent and leaves the flag to SetReset.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A mouth in the air that swallows wind.</summary>
public sealed class AttractionPoint : ForcePoint
{
    private DisturbEffectControllerBase? _look;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_ATTRACTION;

    protected override int Direction => 1;

    protected override void Appear(Action? whenThere) => Open(() =>
    {
        isAppeared = true;
        whenThere?.Invoke();
    }, withSound: true);

    protected override void Restore() => Open(null, withSound: false);

    protected override void Leave()
    {
        // The effect is an object of its own and would outlast this one.
        if (_look.IsAlive())
            EnemyDisturbEffectManager.Stop(_look);
        Object.Destroy();
    }

    private void Open(Action? whenThere, bool withSound)
    {
        _look = Effects.Play(EnemyDisturbEffectManager.EnemyDisturb.Gravity, isOneShot: false, whenThere, withSound);
        _look.isHiddenWhilePlayerAttack = true;
        _look.Object.Position = basePos;
    }
}
