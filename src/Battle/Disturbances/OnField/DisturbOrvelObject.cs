using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What enemies drop on the structure: rocks and ice stay there like blocks, a fireball bursts at its first touch.</summary>
public sealed class DisturbOrvelObject : OrvelObjectBase, IContactListener
{
    /// <summary>How it is blown off the structure: what lies lower waits longer; speeds are degrees a second.</summary>
    private const float HighUp = 3, WaitOfAll = 0.4f, WaitForHeight = 0.1f, Lift = 1, Sideways = 0.3f, BehindAll = 10;
    private const float Creeping = 0.2f;
    private const int WeakestBlast = 25, StrongestBlast = 35, SlowestSpin = 500, FastestSpin = 1500;

    private OrvelBattleMain? _battle;
    private float _dampingInAir;

    public bool isIceBlock { get; set; }
    public bool isFireBall { get; set; }

    /// <summary>Of the status that drops such things.</summary>
    public int StatusType => isIceBlock ? FieldStatusManager.FieldStatus.FIELDSTATUS_ICE_AVALANCHE
        : isFireBall ? FieldStatusManager.FieldStatus.FIELDSTATUS_FALLFIREBALL
        : FieldStatusManager.FieldStatus.FIELDSTATUS_ROCK_AVALANCHE;

    /// <summary>How slowly it slides where it has landed.</summary>
    public float DampingOnGround { get; set; }

    /// <summary>It has touched something.</summary>
    public bool isHitGround { get; private set; }

    /// <summary>It has been blown off, and costs nothing.</summary>
    public bool isReset { get; private set; }

    /// <summary>Nobody waits for ice that creeps.</summary>
    public override float StillSpeed => isHitGround ? Creeping : base.StillSpeed;

    /// <summary>Called at the first touch.</summary>
    public Action? FirstHitCallback { get; set; }

    public void SetParameter(OrvelBattleMain battle) => _battle = battle;

    public override void Initialize()
    {
        isHitGround = isReset = false;
        FirstHitCallback = null;
        Body.LinearDamping = _dampingInAir;
        Collider.Surface = isIceBlock ? OrvelBattleUtility.Icy : OrvelBattleUtility.Rough;
        ImpulsePowerVec = Vector2.Zero;
    }

    /// <summary>It falls hard but breaks nothing through: like a block it loses its speed with the first touch.</summary>
    public void Land()
    {
        isHitGround = true;
        Stop();
        Body.LinearDamping = DampingOnGround;
    }

    public override void SetImpulsePower(Vector2 power)
    {
        if (!isImpulsePowerAddedFixUpdateFrame && ImpulsePowerVec == Vector2.Zero)
            ImpulsePowerVec = power;
    }

    /// <summary>The field is made fit for a fresh start: a blast throws it out of the picture.</summary>
    public void SetResetFieldExplosion(Vector2 from, Vector2 to)
    {
        isReset = true;
        Start(FlyOff(to - from));
    }

    public void OnTouchBegan(Touch touch)
    {
        if (!isShareReceivePos && touch.Other.Object.Above<OrvelObject>() is not { isShadow: true })
            OnCollisionEnter2DEx(touch.Other.Object, null);
    }

    /// <param name="driver">Of the battle in which another player's contact is told again; else the object's own.</param>
    public void OnCollisionEnter2DEx(SceneObject struck, OrvelBattleMain? driver)
    {
        if ((driver ?? _battle) is not { } battle || struck.Above<BumperObject>() != null)
            return;
        if (battle.blockController.isFall || battle.blockController.IsReCheckMove)
            battle.PlaySEMain(isHitGround ? OrvelObject.AnyHitSound : DefineAudio.ASSETNAME_SE_BLOCKCOLLIDE);
        if (isHitGround)
            return;
        Land();
        FirstHitCallback?.Invoke();
        FirstHitCallback = null;
        battle.fieldStatusManagerObj.ShakeByRock(this, struck.Above<OrvelObjectBase>());
        battle.fieldStatusManagerObj.SetEnableBumperCollision(false);
        if (isFireBall)
            Burst(battle, struck.Above<OrvelObjectBase>());
    }

    protected override void OnCreated()
    {
        _dampingInAir = Body.LinearDamping;
        Initialize();
    }

    protected override void OnFixedStep() => TakeImpulse(isAllowed: true);

    private IEnumerator FlyOff(Vector2 way)
    {
        yield return Wait.Seconds(MathF.Max(HighUp - way.Y, 0) * WaitForHeight + WaitOfAll);
        var (chance, side) = (RandomSource.Shared, way.X > 0 ? 1 : -1);
        SwitchLayer(ObjectLayer.Named("EffectBlock"));
        Object.Depth = BehindAll;
        Collider.IsOn = false;
        (Body.IsLive, Body.LinearDamping) = (true, _dampingInAir);
        Body.AngularVelocity = chance.Next(SlowestSpin, FastestSpin) * (chance.Next(0, 2) * 2 - 1);
        Body.AddImpulse((Vector2.Normalize(way) + new Vector2(Sideways * side, Lift)) * chance.Next(WeakestBlast, StrongestBlast));
    }

    /// <summary>A block that is not locked goes up in the fire.</summary>
    private void Burst(OrvelBattleMain battle, OrvelObjectBase? struck)
    {
        if (struck is DisturbOrvelObject or OrvelObject { isRock: false, isAerialRock: false })
        {
            battle.SpawnBlockFireExplosion(struck.Object);
            battle.blockController.RemoveBlock(struck, 0);
        }
        battle.SpawnBlockFireExplosion(Object);
        battle.inGameMainQuakeControllerObj.StartBigScaleQuake1();
        battle.blockController.RemoveBlock(this, 0);
    }
}
