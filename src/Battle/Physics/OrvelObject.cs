using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A block: held, falling, part of the structure, or one of the pictures that tell what comes.</summary>
public sealed partial class OrvelObject : OrvelObjectBase
{
    private const float UsualMass = 1.5f;
    private const float ForceFrames = 60;

    /// <summary>Of the kind, not of this one: its attribute, and where its cells are.</summary>
    public int attribute { get; set; }
    public bool isDisturbBlock { get; set; }
    public float spawnOffsetY { get; set; }

    [Drawn]
    public Vector2[] hexCenterList { get; set; } = [];

    /// <summary>For the computer's player: the turn in which it lies flat, and the one after which it looks the same.</summary>
    public float rotForSimpleAI { get; set; }

    public OrvelBattleMain? battlemainobj { get; private set; }

    public int spawnCount { get; set; }
    public int spawnKindNum { get; set; }
    public int spawnType { get; set; }
    public int spawnTypeNum { get; set; }

    /// <summary>It has touched something.</summary>
    public bool isHitGround { get; set; }
    public bool isFall { get; set; }

    /// <summary>It has come to rest as a part of the structure.</summary>
    public bool isSetted { get; set; }
    public bool isFallenFromOrvel { get; private set; }

    /// <summary>It hangs over the structure and has not been let go.</summary>
    public bool IsInHand => !isFall && !isHitGround && !isSetted;

    /// <summary>Lies in the structure but is none of its blocks.</summary>
    public bool isIgnoreOrvelBlock { get; set; }

    /// <summary>A field pushes the block as long as it falls.</summary>
    public Vector2 DisturbForcePower { get; set; }

    public int disturbFallDamageRateType { get; private set; }
    public int disturbFallDamageValue { get; private set; }

    public void SetBattle(OrvelBattleMain driver) => battlemainobj = driver;

    /// <summary>What it costs when the block falls off, in place of the quest's own rule.</summary>
    public void SetDropDamage(int rateType, int value) => (disturbFallDamageRateType, disturbFallDamageValue) = (rateType, value);

    public bool isDisturbDropDamage() => disturbFallDamageValue > 0;

    public void SetFallenFromOrvel() => isFallenFromOrvel = true;

    public void ResetFallenFromOrvel() => isFallenFromOrvel = false;

    public void SetDisturbForcePower(Vector2 force) => DisturbForcePower = force;

    public override void Initialize()
    {
        Object.IsOn = true;
        OrvelBattleUtility.SetInitRigitBody(this);
        ClearStates();
        isHitGround = isFall = isSetted = isShadow = isShadowView = isNextBlock = isFallenFromOrvel = isIgnoreOrvelBlock = false;
        HitObjectList.Clear();
        LetGoOfGlued();
        DisturbForcePower = ImpulsePowerVec = Vector2.Zero;
        SetDropDamage(0, 0);
        _fits = new int[hexCenterList.Length];
        ShowAsBlock();
    }

    public override void SetImpulsePower(Vector2 power)
    {
        if (!isHitGround && !isImpulsePowerAddedFixUpdateFrame && ImpulsePowerVec == Vector2.Zero)
            ImpulsePowerVec = power;
    }

    public override void SetLive(OrvelObject? exceptSetted)
    {
        base.SetLive(exceptSetted);
        Body.IsLive = !isRock;
        if (this != exceptSetted)
            isSetted = false;
    }

    public override void Freeze()
    {
        base.Freeze();
        isAerialRock = false;
        isFall = false;
        isSetted = true;
    }

    /// <summary>A turn has passed.</summary>
    public void TurnUpdate()
    {
        if (isFreeze && --freezeTurn <= 0)
            ResetFreeze();
        if (isOnFire && --onfireTurn <= 0)
            ResetOnFire();
        if (!IsAdhesive || --adhesiveTurn > 0)
            return;
        ResetAdhesiveBlock();
        SetActiveAdhesivedConnectEffect(true);
    }

    protected override void OnCreated() => Initialize();

    protected override void OnFixedStep()
    {
        if (isFall && !isHitGround && DisturbForcePower != Vector2.Zero)
            Body.AddForce(DisturbForcePower * Clock.FixedStep * ForceFrames);
        TakeImpulse(isAllowed: !isHitGround);
    }

    protected override void OnDestroyed() => LetGoOfGlued();
}
