/*
 * Puts a recorded turn back into the running battle, either whole, with blocks, camera and lines,
 * or only the statuses of enemies, party and field. Both ways share RestoreParty and finish with
 * the field statuses.
 */
namespace Orvel.InGame;

/// <summary>Builds the field anew from a record of the log.</summary>
public abstract partial class OrvelBattleMain
{
    public void RefreshSpawnObjectByLog(OrvelObjectLogManager.LogDataOneTurn logData)
    {
        foreach (var placed in logData.orvelObjectLogDataList.Values)
            blockController.RefleshGenerateOne(placed);
        // DrawSeed builds its key from the turn count, so chance repeats the recorded turn's draws
        // only once this is restored.
        TurnCount = logData.turnCount;
        // The record holds places relative to the structure's own origin: with an offset of (20,
        // 0), a logged (1, 5) becomes (21, 5).
        fallPosControllerObj.Object.WorldPosition = logData.fallPosition + AddgeneOrvelObjectPosition;
        MainCameraSizeUp_CompareButtom = logData.MainCameraSizeUp_CompareButtom;
        MainCameraSizeUp_CompareTop = logData.MainCameraSizeUp_CompareTop;
        if (!IsMatchOpponentOrvel)
        {
            CameraMoveObj.SetCameraSizeALL(logData.cameraSize);
            CameraMoveObj.SetCameraPositionALL(logData.cameraPosition + AddgeneOrvelObjectPosition);
        }
        // The recorded counts go in between the reset and PosUpdate; keep this order.
        LineManagerObj.ResetLine();
        LineManagerObj.RizeCount_Goal = logData.goalRizeCount;
        LineManagerObj.RizeCount_Attack = logData.attackLineRizeCount;
        LineManagerObj.PosUpdate();
        uimanager.UpdateTurnNum(TurnCount);
        RestoreParty(logData);
        fieldStatusManagerObj.FieldResetByLog(logData.FieldStatusList);
    }

    public void RefreshActiveSkillUsedStatusByLog(OrvelObjectLogManager.LogDataOneTurn logData)
    {
        EnemysManagerObj.RefreshStatusByLog(logData.enemyLogDataList);
        RestoreParty(logData);
        fieldStatusManagerObj.FieldResetByLog(logData.FieldStatusList);
    }

    private void RestoreParty(OrvelObjectLogManager.LogDataOneTurn logData)
    {
        PartyMembersManagerObj.SetHPDirect(logData.partyHP);
        PartyMembersManagerObj.RefreshStatusByLog(logData.partyLogDataList);
    }
}
