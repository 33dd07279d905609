using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Lightning that runs across the field by the clock. A block that falls into it is lost, and it goes out.</summary>
public sealed class DisturbHorizonLaserMother : Component
{
    private const float HIT_ACTIVATE_WAIT = 0.1f, BurstTime = 1;

    /// <summary>The two lamps, with what shows how soon the lightning strikes, the lightning, and its end.</summary>
    private readonly SceneObject _lamps = null!, _beam = null!;
    private readonly SceneObject _burstPrefab = null!;
    private readonly List<Image> _charges = [];

    /// <summary>The lightning runs between these.</summary>
    private readonly SceneObject _start = null!, _end = null!;
    private OrvelBattleMain _battle = null!;
    private float _time;

    /// <summary>Seconds of darkness and of light.</summary>
    public float StatusOffTime { get; private set; } = 3;
    public float StatusOnTime { get; private set; } = 1;

    /// <summary>The lightning runs, or will do so again after a pause.</summary>
    public bool isLaserActive { get; private set; }

    /// <summary>The clock stands, and nothing strikes.</summary>
    public bool isPause { get; private set; }

    private bool IsPlayerAttacking => _battle.playerActionController.isPlayerAttackAction || _battle.isDisturbHideMode();

    public void SetUp(OrvelBattleMain battle) => _battle = battle;

    public void Initialize(float offTime, float onTime)
    {
        (StatusOffTime, StatusOnTime) = (offTime, onTime);
        (_time, isLaserActive) = (0, true);
        SetPause(true);
    }

    /// <summary>Lightning that ran when a pause began goes on after it, and a new one begins lit.</summary>
    public void SetPause(bool pause)
    {
        isPause = pause;
        _beam.IsOn = isLaserActive && !pause;
    }

    public void SetLaserSpawnPos(Vector2 place) => Object.WorldPosition = place;

    /// <summary>On another player's screen a block has fallen into it.</summary>
    public void ShareHit(OrvelObject block) => Hit(block);

    protected override void OnFrame()
    {
        Object.Scale = new(_battle.mainCamera.Size / _battle.BaseCameraSize);
        _lamps.IsOn = !IsPlayerAttacking;
        if (IsPlayerAttacking)
            _beam.IsOn = false;
        else if (!isPause)
            Go();
        foreach (var charge in _charges)
            charge.FillAmount = _beam.IsOn || isPause ? 0 : _time / StatusOffTime;
    }

    private void Go()
    {
        _time += Clock.FrameTime;
        var span = _beam.IsOn ? StatusOnTime : StatusOffTime;
        if (_time > span)
        {
            _time %= span;
            Strike(!_beam.IsOn);
        }
        if (_beam.IsOn && _time > HIT_ACTIVATE_WAIT)
            HitCheck();
    }

    private void Strike(bool on) => _beam.IsOn = isLaserActive = on;

    /// <summary>Strikes the block that is being dropped, as long as it has touched nothing.</summary>
    private void HitCheck()
    {
        if (_battle.blockController.GeneOrvelObject is not { isFall: true, isHitGround: false, isShareReceivePos: false, isIgnoreOrvelBlock: false } block)
            return;
        var crossed = PhysicsWorld.Of(Object).Ray(_start.WorldPosition, _end.WorldPosition, LayerMask.All);
        if (crossed.Exists(x => x.Collider == block.Collider))
            Hit(block);
    }

    private void Hit(OrvelObject block)
    {
        _time = 0;
        Strike(false);
        var burst = _burstPrefab.Copy(Object.Parent);
        (burst.Position, burst.Scale) = (Object.Position, Object.Scale);
        burst.Destroy(after: BurstTime);
        _battle.HitLaserPenalty(block);
        _battle.blockController.RemoveBlockByField(block, 0);
    }
}
