using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Something that a status has put over the field: it comes, acts on falling blocks, and goes with its status. It hangs on
/// the main camera, so it keeps its place in the picture when that rises with the structure.
/// </summary>
public abstract class DisturbObject : Component
{
    private const float EndTime = 2;

    /// <summary>The kind of status that brings it.</summary>
    public abstract int StatusType { get; }

    public OrvelBattleMain battlemainobj { get; private set; } = null!;
    public FieldStatusManager.FieldStatus Manage_fieldStatus { get; private set; } = null!;

    /// <summary>It has come, and acts from now on.</summary>
    public bool isAppeared { get; protected set; }

    /// <summary>It is on its way out.</summary>
    public bool isEnd { get; private set; }

    /// <summary>Where the status has put it, beside the camera.</summary>
    protected Vector2 basePos { get; private set; }

    protected FieldStatusManager Statuses => battlemainobj.fieldStatusManagerObj;

    protected EnemyDisturbEffectManager Effects => battlemainobj.uimanager.EnemyDisturbEffectManager;

    /// <param name="whenThere">Called once the turn may go on.</param>
    public void SetStart(FieldStatusManager.FieldStatus status, OrvelBattleMain battle, Action? whenThere)
    {
        Bind(status, battle);
        Appear(whenThere);
    }

    /// <summary>Comes back with a field that is shown anew, without a show.</summary>
    public void SetReset(FieldStatusManager.FieldStatus status, OrvelBattleMain battle)
    {
        Bind(status, battle);
        Restore();
        isAppeared = true;
    }

    public void SetEnd()
    {
        if (isEnd)
            return;
        isEnd = true;
        Leave();
    }

    /// <summary>On another player's screen a block has met it.</summary>
    public virtual void ShareHit(OrvelObject block) { }

    protected abstract void Appear(Action? whenThere);

    protected abstract void Restore();

    protected virtual void Leave() => Tween.Fade(Object, 0, EndTime).Then(Object.Destroy);

    /// <summary>A block that has been dropped and touches nothing yet.</summary>
    protected static bool IsFalling(OrvelObject? block) =>
        block is { isFall: true, isHitGround: false, isShadow: false, isShadowView: false, isNextBlock: false, isShareReceivePos: false, isIgnoreOrvelBlock: false };

    private void Bind(FieldStatusManager.FieldStatus status, OrvelBattleMain battle)
    {
        (Manage_fieldStatus, battlemainobj) = (status, battle);
        basePos = Object.Parent!.FromWorld(status.SettedPosition + battle.AddgeneOrvelObjectPosition);
        Object.Position = basePos;
        Object.Jump();
    }
}
