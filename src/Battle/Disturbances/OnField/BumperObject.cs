/*
 * Swings a cloud sideways over the structure and throws back the first falling thing that touches
 * it. Appear and Restore both build the swing, which OnFrame then moves. It goes in one of two
 * ways: a hit in OnTouchBegan removes the status and calls Vanish, or SetEnd calls Leave.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A cloud with springs that swings over the structure. It throws one falling block up again.</summary>
public sealed class BumperObject : DisturbObject, IContactListener
{
    private const string BASEANIME_NAME_START = "EnemyDisturb_Bumper_start", BASEANIME_NAME_END = "EnemyDisturb_Bumper_end";
    private const float EFFECTTIME_OUT_ERASETIME = 0.5f, HideTime = 0.5f;
    private const float FORCEPOWER = 8;

    private static readonly Vector2 Ajust = new(0.5f, 2);

    private readonly Collider? m_HitCollider;
    private readonly ClipPlayer? m_BaseAnimation;
    private Swing _swing = null!;
    private float _shown = 1;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_BUMPER;

    /// <summary>It has thrown its block.</summary>
    public bool isHit { get; private set; }

    /// <summary>Blocks that settle must not jump.</summary>
    public void SetEnableCollision(bool on) => m_HitCollider?.IsOn = on && !isHit && !isEnd;

    public void OnTouchBegan(Touch touch)
    {
        if (!isAppeared || isEnd || isHit || touch.Other.Object.Above<OrvelObjectBase>() is not { } thrown)
            return;
        // A block must still be falling freely, while an enemy's object counts until its first
        // touch.
        if (thrown is OrvelObject block ? !IsFalling(block) : thrown is DisturbOrvelObject { isHitGround: true })
            return;
        var way = Vector2.Normalize(touch.Point - Object.WorldPosition);
        // The way from the cloud's centre to the touch is halved sideways and doubled in height:
        // (0.6, 0.8) becomes a push of (2.4, 12.8).
        thrown.SetImpulsePower(way * Ajust * FORCEPOWER);
        battlemainobj.blockController.ResetBumperHitFallStatus();
        battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_JAMMING_BUMPER_REFLECT);
        // Set before the status is removed: if that ends this object, Leave sees the hit and does
        // not make it vanish a second time.
        isHit = true;
        SetEnableCollision(false);
        Statuses.RemoveFieldStatus(Manage_fieldStatus);
        Vanish();
    }

    protected override void Appear(Action? whenThere)
    {
        Effects.Play(EnemyDisturbEffectManager.EnemyDisturb.Bumper, isOneShot: true, whenThere).Object.Position = basePos;
        // Builds the swing that OnFrame needs from the next frame on.
        Restore();
        m_BaseAnimation?.Play(BASEANIME_NAME_START);
    }

    protected override void Restore()
    {
        _swing = new Swing(battlemainobj);
        Hang();
        Object.Jump();
    }

    /// <summary>One whose time is over dissolves; one that ends before just goes.</summary>
    protected override void Leave()
    {
        SetEnableCollision(false);
        if (isHit)
            return;
        if (Manage_fieldStatus.EffectTurn >= 1)
        {
            Object.Destroy();
            return;
        }
        Vanish();
    }

    protected override void OnFrame()
    {
        // Acts once the start animation is over, or at once without a player. The "|=" keeps it so
        // while the end animation plays.
        isAppeared |= m_BaseAnimation?.IsPlaying != true;
        if (isEnd || isHit)
            return;
        if (isAppeared)
            _swing.Go(Clock.FrameTime * Manage_fieldStatus.Factor);
        Hang();
        var isAway = battlemainobj.isDisturbHideMode() || battlemainobj.playerActionController.isPlayerAttackAction;
        // Shrinks to nothing in half a second and grows back as slowly: a frame of 0.05 seconds
        // changes the scale by 0.1. The swing goes on meanwhile.
        _shown = Math.Clamp(_shown + (isAway ? -Clock.FrameTime : Clock.FrameTime) / HideTime, 0, 1);
        Object.Scale = new(_shown);
    }

    private void Hang() => Object.Position = basePos + new Vector2(_swing.X, 0);

    private void Vanish()
    {
        m_BaseAnimation?.Play(BASEANIME_NAME_END);
        Object.Destroy(after: EFFECTTIME_OUT_ERASETIME + HideTime);
    }
}
