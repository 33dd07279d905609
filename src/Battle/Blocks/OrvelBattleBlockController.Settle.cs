using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Decides once a frame whether the structure has come to rest.</summary>
public partial class OrvelBattleBlockController
{
    /// <summary>Still checks in a row that mean rest, and checks that count as moving after a movement.</summary>
    private const int DEFAULT_NOMOVECOUNT = 2, DEFAULT_MOVECHECKIGNORECOUNTMAX = 2;

    /// <summary>How many still checks a dropped block may take before it begins to fall.</summary>
    private const int FORCEISFALLSTARTOFF_COUNTMAX = 60;

    /// <summary>Above such a speed a body is not stopped by force.</summary>
    private const float FastSpeed = 0.1001f;
    private const float FORCEMOVECHECKFINISHTIME = 15, FORCEMOVECHECKRETRYTIME = 2;
    private const int FORCEMOVECHECKRETRYCOUNTMAX = 3;

    private int _stillCount, _ignoreCount, _waitingCount, _forces;
    private float _settleTime;

    /// <summary>A dropped block is on its way, or the structure is not yet at rest.</summary>
    public bool isFall { get; set; }

    /// <summary>The dropped block has not been seen moving yet.</summary>
    public bool IsFallStart { get; set; }

    /// <summary>The dropped block, or a fresh start, calls for a new block.</summary>
    public void MakeWay()
    {
        if (IsGeneReady)
            IsGeneReady = IsGene = false;
    }

    /// <summary>Follows the structure again after something has pushed it.</summary>
    public void SetFallStartFall() => StartSettling();

    /// <summary>A block was thrown up again.</summary>
    public void ResetBumperHitFallStatus() => _stillCount = _ignoreCount = 0;

    /// <summary>Whether the structure still moves.</summary>
    public bool CheckMove()
    {
        if (_stillCount >= DEFAULT_NOMOVECOUNT)
            return false;
        if (IsMoving())
        {
            _stillCount = 0;
            if (_ignoreCount <= 0)
                _ignoreCount = DEFAULT_MOVECHECKIGNORECOUNTMAX;
        }
        else
            _stillCount++;
        return _stillCount < DEFAULT_NOMOVECOUNT;
    }

    private void StartSettling()
    {
        IsFallStart = isFall = true;
        _stillCount = _ignoreCount = _waitingCount = _forces = 0;
        _settleTime = 0;
        battleMain.physicsSimulateController.BeginFall();
    }

    private bool IsMoving()
    {
        if (SpawnorvelObjects.Count == 0)
            return false;
        if (_settleTime >= FORCEMOVECHECKFINISHTIME)
            return !StopByForce();
        _settleTime += Clock.FrameTime;
        if (_ignoreCount >= 1 && !IsFallStart && --_ignoreCount >= 1)
            return true;
        return IsAnyBodyMoving() || IsWaitingForFall();
    }

    /// <summary>Bodies that creep are brought to rest on the way.</summary>
    private bool IsAnyBodyMoving()
    {
        foreach (var placed in SpawnorvelObjects)
        {
            if (!placed.Body.IsLive)
                continue;
            if (placed.Body.Velocity.Length() < placed.StillSpeed)
            {
                placed.Body.Velocity = Vector2.Zero;
                continue;
            }
            if (IsFallStart)
                _settleTime = 0;
            IsFallStart = false;
            return true;
        }
        return false;
    }

    private bool IsWaitingForFall()
    {
        if (!IsFallStart)
            return false;
        if (++_waitingCount <= FORCEISFALLSTARTOFF_COUNTMAX)
            return true;
        _waitingCount = 0;
        IsFallStart = false;
        return false;
    }

    /// <summary>A structure that rocks for ever is stopped; one that falls fast gets more time at first.</summary>
    private bool StopByForce()
    {
        Log.Warning("ブロック強制安定化判定");
        var live = SpawnorvelObjects.Where(static x => x.Body.IsLive).ToList();
        if (_forces < FORCEMOVECHECKRETRYCOUNTMAX && live.Exists(static x => x.Body.Velocity.Length() >= FastSpeed))
        {
            Log.Warning($"ブロック強制安定化キャンセル　リトライ数{_forces}");
            _settleTime -= FORCEMOVECHECKRETRYTIME;
            _forces++;
            return false;
        }
        foreach (var placed in live)
            placed.Stop();
        Log.Warning("ブロック強制安定化実行");
        return true;
    }
}
