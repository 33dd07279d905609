/*
 * Gathers the state of the battle's managers into one record and appends it to a list, oldest
 * first. AddSavePositionLog does the gathering; the other methods read, shorten or clear that
 * list. To replace the last record, RemoveLogOneTurn_ForUndo has to run before the new one is
 * added.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Keeps, turn by turn, all that is needed to build the field anew. Online only the last turn is kept.</summary>
public sealed partial class OrvelObjectLogManager : Component
{
    private readonly List<LogDataOneTurn> _turns = [];

    /// <summary>
    /// This is the list itself behind a read-only type, so later additions and a reset show through
    /// it.
    /// </summary>
    public IReadOnlyList<LogDataOneTurn> GetLogAll() => _turns;

    public int CheckLogCount() => _turns.Count;

    /// <summary>
    /// Throws on an empty log; CheckLogCount tells beforehand.
    /// </summary>
    public LogDataOneTurn GetLatestLogOneTurn() => _turns[^1];

    public void ResetLog() => _turns.Clear();

    /// <summary>A skill that changes the field replaces the last record by a new one.</summary>
    public void RemoveLogOneTurn_ForUndo()
    {
        // An empty log is left as it is.
        if (_turns.Count > 0)
            _turns.RemoveAt(_turns.Count - 1);
    }

    public void AddSavePositionLog(OrvelBattleMain battle, bool isSoloMode)
    {
        // Outside solo mode the old records go before the new one is built, so the log ends with
        // one entry.
        if (!isSoloMode)
            ResetLog();
        // Values are read at the moment of the call. NowWaveCount is lowered by one, so a count of
        // 1 is logged as wave 0.
        var turn = new LogDataOneTurn
        {
            turnCount = battle.TurnCount,
            cameraPosition = battle.mainCamera.Object.WorldPosition,
            MainCameraSizeUp_CompareButtom = battle.MainCameraSizeUp_CompareButtom,
            MainCameraSizeUp_CompareTop = battle.MainCameraSizeUp_CompareTop,
            cameraSize = battle.SettedMainCameraSize,
            fallPosition = battle.fallPosControllerObj.Object.WorldPosition,
            goalRizeCount = battle.LineManagerObj.RizeCount_Goal,
            attackLineRizeCount = battle.LineManagerObj.RizeCount_Attack,
            partyHP = battle.PartyMembersManagerObj.GetNowHP(),
            partyLogDataList = battle.PartyMembersManagerObj.GetStatusForLog().ToDictionary(static x => x.manageNum),
            WaveCount = battle.EnemysManagerObj.NowWaveCount() - 1,
            TurnTime = battle.uimanager.TurnTime,
        };
        // A block that is not yet set is left out, since ApplyTo would bring it back as set;
        // disturbances are logged regardless. Count is read before the entry goes in, which gives
        // the keys 0, 1, 2.
        foreach (var placed in battle.blockController.SpawnorvelObjects)
            if (placed is not OrvelObject { isSetted: false })
                turn.orvelObjectLogDataList.Add(turn.orvelObjectLogDataList.Count, new OrvelObjectLogData(placed));
        // Cloned so that the record does not hold the live status object, which the battle may go
        // on changing.
        foreach (var status in battle.fieldStatusManagerObj.FieldStatusList)
            turn.FieldStatusList.Add(turn.FieldStatusList.Count, status.Clone());
        foreach (var enemy in battle.EnemysManagerObj.GetStatusForLog())
            turn.enemyLogDataList.Add(turn.enemyLogDataList.Count, enemy);
        // The trick values join the record before it enters the log.
        battle.trickPlayControllerObj.ShareSetTrickPointToLog(turn);
        _turns.Add(turn);
    }
}
