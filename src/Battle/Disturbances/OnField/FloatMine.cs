/*
 * Shows a mine that flies from the source of its status to FirstPlace, and counts as there when
 * the effect calls back. Restore sends a silent one to FirstPlace without that flight. Subclasses
 * vary it through IsMobile, FirstPlace and MoveTo.
 */
using System.Numerics;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A firework that floats over the structure.</summary>
public class FloatMine : HitObject
{
    private DisturbMineEffectController? _look;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_FLOATMINE;

    protected override DisturbEffectControllerBase? Look => _look;

    protected virtual bool IsMobile => false;

    /// <summary>Where the flight ends.</summary>
    protected virtual Vector2 FirstPlace => basePos;

    /// <summary>
    /// Does nothing until Appear or Restore has made the effect.
    /// </summary>
    protected void MoveTo(Vector2 place) => _look?.MoveTo(place);

    protected override void Appear(Action? whenThere)
    {
        _look = Effects.Play<DisturbMineEffectController>(EnemyDisturbEffectManager.EnemyDisturb.Mines, isOneShot: false, () =>
        {
            isAppeared = true;
            if (IsMobile)
                battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_GIMMICK_MOBILEMINE);
            whenThere?.Invoke();
        });
        _look.isHiddenWhilePlayerAttack = true;
        // The source is turned from world space into the parent's, the space in which basePos is
        // given.
        _look.Init(Object.Parent!.FromWorld(Statuses.FindSource(Manage_fieldStatus)), FirstPlace, IsMobile);
    }

    protected override void Restore()
    {
        _look = Effects.Play<DisturbMineEffectController>(EnemyDisturbEffectManager.EnemyDisturb.Mines, isOneShot: false, null, withSound: false);
        _look.MoveTo(FirstPlace);
    }
}
