namespace Orvel.InGame;

/// <summary>
/// Judges every dropped block for tricks once it rests, and keeps the battle's points, counts and combo. Points are credited
/// at once; what is shown catches up when the numbers have been counted up.
/// </summary>
public sealed partial class TrickPlayController
{
    public const int TRICKTYPE_BALANCE = 1;
    public const int TRICKTYPE_FIT = 2;
    public const int TRICKTYPE_HEIGHTBYTOP = 3;
    public const int TRICKTYPE_ROLL = 4;
    public const int TRICKTYPE_BLOCKCOUNT = 5;
    public const int TRICKTYPE_ORVELHEIGHT = 6;

    private readonly Dictionary<int, int> _shown = [], _credited = [], _counts = [];
    private OrvelBattleMain _battlemainobj = null!;

    /// <summary>Drops in a row with a trick, and the most of this battle.</summary>
    public int trickPlayComboCount { get; private set; }
    public int trickPlayComboCountMax { get; private set; }

    /// <summary>Told with the new total, and with the type of every trick.</summary>
    public event Action<int>? OnTrickPointUpdateEvent;
    public event Action<int>? OnAddTrickCountEvent;

    public void SetBattleMain(OrvelBattleMain driver) => _battlemainobj = driver;

    /// <summary>What the player sees: blows, skills and abilities go by it.</summary>
    public int GetTrickPlayTotalPoint() => _shown.Values.Sum();

    /// <summary>What counts: for missions, for records, and for all that others are told.</summary>
    public int GetTrickPlayTotalPointInner() => _credited.Values.Sum();

    public void AddTrickPlayTotalPointForInner(int actor, int addpoint) =>
        _credited[actor] = Math.Max(0, _credited.GetValueOrDefault(actor) + addpoint);

    /// <summary>What is shown catches up.</summary>
    public void TrickPlayTotalPointUpdateByInner()
    {
        foreach (var (actor, points) in _credited)
            _shown[actor] = points;
        OnTrickPointUpdateEvent?.Invoke(GetTrickPlayTotalPoint());
    }

    public void AddTrickCount(int trickType)
    {
        _counts[trickType] = GetTrickTotalCount(trickType) + 1;
        OnAddTrickCountEvent?.Invoke(trickType);
    }

    public int GetTrickTotalCount(int trickType) => _counts.GetValueOrDefault(trickType);

    public int GetTrickTotalCount() => _counts.Values.Sum();

    public int GetTrickPlayComboCount() => trickPlayComboCount;

    /// <summary>Blocks of the structure.</summary>
    public int getSpawnOrvelObjectCount() => _battlemainobj.blockController.SpawnorvelObjects.Count(static x => x is OrvelObject);

    public void ShareSetTrickPointToLog(OrvelObjectLogManager.LogDataOneTurn record)
    {
        record.trickPlayActor = _battlemainobj.GetTurnActor();
        record.TotalHeightMax = _battlemainobj.blockController.TotalHeightMax;
        record.BlockNumMax = _battlemainobj.blockController.BlockNumMax;
        record.trickPlayComboCount = trickPlayComboCount;
        record.trickPlayPointTotalList = new Dictionary<int, int>(_credited);
    }

    public void ShareSetTrickPointByLog(OrvelObjectLogManager.LogDataOneTurn record)
    {
        trickPlayComboCount = record.trickPlayComboCount;
        _shown.Clear();
        _credited.Clear();
        foreach (var (actor, points) in record.trickPlayPointTotalList)
            _shown[actor] = _credited[actor] = points;
    }
}
