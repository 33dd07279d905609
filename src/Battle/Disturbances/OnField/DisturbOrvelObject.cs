using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What enemies drop on the structure: rocks and ice stay there like blocks, a fireball bursts at its first touch.</summary>
public sealed class DisturbOrvelObject : OrvelObjectBase, IContactListener
{
    private static readonly string[] HitSounds = ["se_block_hit1", "se_block_hit2", "se_block_hit3"];

    private OrvelBattleMain? _battle;

    public bool isIceBlock { get; set; }
    public bool isFireBall { get; set; }

    /// <summary>It has touched something.</summary>
    public bool isHitGround { get; set; }

    /// <summary>Called at the first touch.</summary>
    public Action? FirstHitCallback { get; set; }

    public void SetParameter(OrvelBattleMain battle) => _battle = battle;

    public override void Initialize()
    {
        isHitGround = false;
        FirstHitCallback = null;
        Collider.Surface = isIceBlock ? OrvelBattleUtility.Icy : OrvelBattleUtility.Rough;
        ImpulsePowerVec = Vector2.Zero;
    }

    public override void SetImpulsePower(Vector2 power)
    {
        if (!isImpulsePowerAddedFixUpdateFrame && ImpulsePowerVec == Vector2.Zero)
            ImpulsePowerVec = power;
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
        if (!battle.isPhysicsSim && (battle.blockController.isFall || battle.blockController.IsReCheckMove))
            battle.PlaySEMain(isHitGround ? HitSounds[RandomSource.Shared.Next(0, HitSounds.Length)] : "se_block_collide");
        if (isHitGround)
            return;
        isHitGround = true;
        FirstHitCallback?.Invoke();
        FirstHitCallback = null;
        battle.fieldStatusManagerObj.ShakeByRock(this, struck.Above<OrvelObjectBase>());
        battle.fieldStatusManagerObj.SetEnableBumperCollision(false);
        if (isFireBall)
            Burst(battle, struck.Above<OrvelObjectBase>());
    }

    protected override void OnCreated() => Initialize();

    protected override void OnFixedStep()
    {
        isImpulsePowerAddedFixUpdateFrame = ImpulsePowerVec != Vector2.Zero;
        if (isImpulsePowerAddedFixUpdateFrame)
        {
            Body.AngularVelocity = 0;
            Body.AddImpulse(ImpulsePowerVec);
        }
        ImpulsePowerVec = Vector2.Zero;
    }

    /// <summary>A block that is not locked goes up in the fire.</summary>
    private void Burst(OrvelBattleMain battle, OrvelObjectBase? struck)
    {
        if (struck is DisturbOrvelObject or OrvelObject { isRock: false, isAerialRock: false })
        {
            battle.SpawnBlockFireExplosion(struck.Object);
            battle.blockController.RemoveBlock(struck, 0, 0);
        }
        battle.SpawnBlockFireExplosion(Object);
        battle.blockController.RemoveBlock(this, 0, 0);
    }
}
