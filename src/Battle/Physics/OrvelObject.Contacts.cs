using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What happens when a block meets something.</summary>
public sealed partial class OrvelObject : IContactListener
{
    private static readonly string[] HitSounds = [DefineAudio.ASSETNAME_SE_BLOCKHIT, DefineAudio.ASSETNAME_SE_BLOCKHIT2, DefineAudio.ASSETNAME_SE_BLOCKHIT3];

    /// <summary>All blocks share one voice: two sounds never come in the same moment.</summary>
    private static double _hitSoundTime;

    private readonly List<IDisposable> _joints = [];
    private readonly List<OrvelObject> _glued = [];
    private Action? _firstHit;

    /// <summary>What is heard when something strikes what lies already.</summary>
    internal static string AnyHitSound => HitSounds[RandomSource.Shared.Next(0, HitSounds.Length)];

    /// <summary>Everything that the block has touched.</summary>
    public List<SceneObject> HitObjectList { get; } = [];

    public void SetFirstHitCallback(Action callback) => _firstHit = callback;

    public void OnTouchBegan(Touch touch)
    {
        var other = touch.Other.Object;
        if (isShadow || isShareReceivePos || other.Above<OrvelObject>() is { isShadow: true })
            return;
        OnCollisionEnter2DEx(other, null, touch.Point);
    }

    /// <param name="driver">Of the battle in which another player's contact is told again; else the block's own.</param>
    public void OnCollisionEnter2DEx(SceneObject hitobj, OrvelBattleMain? driver, Vector2 point)
    {
        var battle = battlemainobj ?? driver;
        var isQuiet = battlemainobj == null;
        var isBumper = hitobj.Above<BumperObject>() != null;
        if (!isQuiet && !isBumper && battle!.blockController is { isFall: true } or { IsReCheckMove: true })
            PlayHitSound(battle);
        var isNew = Remember(hitobj);
        if (hitobj.Get<OrvelObject>() is { } block)
            MeetBlock(block, isNew);
        if (isBumper)
            return;
        if (LocksAt(hitobj))
            SetRock();
        else if (!isHitGround)
            Land(isQuiet, point);
        isHitGround = true;
    }

    protected override void OnDisabled() => _firstHit = null;

    private void Land(bool isQuiet, Vector2 point)
    {
        battlemainobj?.fieldStatusManagerObj.SetEnableBumperCollision(false);
        if (isQuiet)
            return;
        Flash();
        battlemainobj!.fallPosControllerObj.ShowLanding(point);
    }

    private bool Remember(SceneObject hitobj)
    {
        if (HitObjectList.Contains(hitobj))
            return false;
        HitObjectList.Add(hitobj);
        return true;
    }

    private void PlayHitSound(OrvelBattleMain battle)
    {
        if (!isHitGround)
        {
            battle.PlaySEMain(DefineAudio.ASSETNAME_SE_BLOCKCOLLIDE);
            _firstHit?.Invoke();
            _firstHit = null;
        }
        else if (Clock.Time < _hitSoundTime + Clock.FixedStep && Clock.Time >= _hitSoundTime)
            return;
        else
            battle.PlaySEMain(AnyHitSound);
        _hitSoundTime = Clock.Time;
    }

    private void MeetBlock(OrvelObject block, bool isNew)
    {
        if (isNew && IsAdhesive && Body.Join(block.Body) is { } joint)
        {
            _joints.Add(joint);
            _glued.Add(block);
            block.SetActiveAdhesivedConnectEffect(true);
        }
        if (isOnFire && block.isFall && battlemainobj is { } battle)
            Explode(battle, block);
    }

    /// <summary>A burning block takes the one that falls on it along.</summary>
    private void Explode(OrvelBattleMain battle, OrvelObject block)
    {
        battle.SpawnBlockFireExplosion(block.Object);
        battle.SpawnBlockFireExplosion(Object);
        if (onfireDamage > 0)
            battle.DisturbPenalty(onfireDamage);
        battle.blockController.RemoveBlock(block, 0);
        battle.blockController.RemoveBlock(this, 0);
    }

    private bool LocksAt(SceneObject hitobj) =>
        isAerialRock && (isAerialRockAttribute == 0 || isAerialRockAttribute == (hitobj.Get<OrvelObject>()?.attribute ?? 0));

    private void LetGoOfGlued()
    {
        foreach (var joint in _joints)
            joint.Dispose();
        foreach (var block in _glued)
            if (block.IsAlive())
                block.SetActiveAdhesivedConnectEffect(false);
        _joints.Clear();
        _glued.Clear();
    }
}
