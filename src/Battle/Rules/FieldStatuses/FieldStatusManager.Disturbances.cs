using System.Numerics;

namespace Orvel.InGame;

/// <summary>What statuses do to the field and its blocks.</summary>
public sealed partial class FieldStatusManager
{
    private const float WindUnit = 100, LaserUnit = 100;

    /// <summary>The block that the newest skill has bound to an attribute.</summary>
    public FieldStatus? GetFieldStatus_BlockChange_ActiveSkill() => FieldStatusList.FindLast(static x => x.StatusType == FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE);

    public FieldStatus? GetFieldStatus_BlockChangeByEnemy() => FieldStatusList.Find(static x => x.StatusType == FieldStatus.FIELDSTATUS_BLOCKCHANGE);

    public FieldStatus? GetFieldStatus_LockONBlockChange() => FieldStatusList.Find(static x => x.StatusType == FieldStatus.FIELDSTATUS_LOCKON_FALLBLOCK);

    /// <summary>The change that also holds for the block after the next.</summary>
    public FieldStatus? GetNextFieldStatus_BlockChange() =>
        FieldStatusList.Find(static x => x is { StatusType: FieldStatus.FIELDSTATUS_BLOCKCHANGE or FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE, EffectTurn: >= 2 });

    /// <summary>The preview always shows the regular block; its change is shown when it is handed out.</summary>
    public bool CheckNextFieldStatusOtherTableSpawn() => false;

    /// <summary>Draws the block that stands in for the regular one; the same for everybody who watches.</summary>
    public OrvelObject? GetFieldStatusBlockChangeSpawnBlock(FieldStatus status, int spawnCount, out int spawnTypeNum, int turnCountOffset)
    {
        var blocks = battlemainobj.blockController;
        var set = (int)status.SettedEffectPower;
        var choice = battlemainobj.RandamRangeForMultiInt(0, blocks.GetChoiceBlockSetCasheListCount(set), spawnCount, turnCountOffset, isHeightFactorIgnored: true);
        spawnTypeNum = blocks.GetChoiceBlockSetCasheByCount(set, choice);
        return blocks.SpawnSetDatas_ForLoad.GetChoicedListOneByNum(spawnTypeNum);
    }

    public int GetBlockSpawnTableTypeByFieldStatus(FieldStatus status) => status.StatusType == FieldStatus.FIELDSTATUS_BLOCKCHANGE ? 1 : 0;

    /// <summary>The force of the newest wind; it blows to the side on which it was set.</summary>
    public Vector2 GetCrossWind_ForcePower() => SearchFieldStatus_Reverse(FieldStatus.FIELDSTATUS_CROSS_WIND) is not { } wind ? Vector2.Zero
        : new Vector2(wind.WindForce / WindUnit * (wind.SettedPosition.X < 0 ? -1 : 1), 0);

    /// <summary>Shows the wind, and hides what moves in the background by itself. The callback comes when the field may light up again.</summary>
    public void DisturbCrossWindViewOnOFF(bool isOn, Action? bgEndCallback)
    {
        battlemainobj.BG2DsManagerObj.BGEffectHidden(isOn);
        FieldStatusViewManagerObj.DisturbCrossWindViewOnOFF(isOn, bgEndCallback);
    }

    public void DisturbCrossWind_SetPosAndFrip(Vector2 position) => FieldStatusViewManagerObj.DisturbCrossWind_SetFlip(position.X < 0);

    public void SetBlockFallPillarEffect(Vector2 position) => FieldStatusViewManagerObj.SetBlockFallPillarEffect(position, battlemainobj.mainCamera);

    /// <summary>Shows the fog round the top of the structure, or lets it drift away.</summary>
    public void FogViewOnOFF(bool isOn, Action? bgEndCallback)
    {
        if (!isOn)
        {
            FieldStatusViewManagerObj.HideFog();
            return;
        }
        FieldStatusViewManagerObj.StartFog(bgEndCallback);
        Fog_SetPos(atOnce: true);
    }

    public void Fog_SetPos(bool atOnce = false) =>
        FieldStatusViewManagerObj.SetFogPos(battlemainobj.AddgeneOrvelObjectPosition + new Vector2(0, battlemainobj.blockController.FixedOrvelMaxY), atOnce);

    /// <summary>Between the held block and the next line.</summary>
    public Vector2 GetHorizonLaserPosition() => battlemainobj.AddgeneOrvelObjectPosition
        + new Vector2(0, (battlemainobj.fallPosControllerObj.FallPosPoint.WorldPosition.Y + battlemainobj.LineManagerObj.MovePos.WorldPosition.Y) / 2);

    /// <summary>Times are hundredths of a second.</summary>
    public void DisturbHorizonLaser_InitSet(FieldStatus status)
    {
        FieldStatusViewManagerObj.DisturbHorizonLaserViewOnOFF(true);
        FieldStatusViewManagerObj.DisturbHorizonLaser_InitSet(status.DarkTime / LaserUnit, status.LightTime / LaserUnit);
        DisturbHorizonLaser_ResetPos();
    }

    public void DisturbHorizonLaser_ResetPos()
    {
        if (SearchFieldStatus_Reverse(FieldStatus.FIELDSTATUS_HORIZON_LASER) != null)
            FieldStatusViewManagerObj.DisturbHorizonLaser_SetPos(GetHorizonLaserPosition());
    }

    public void DisturbHorizonLaser_ViewPause(bool isPause) => FieldStatusViewManagerObj.DisturbHorizonLaser_ViewPause(isPause);

    /// <summary>What only the player's own move needs hides while an attack is shown.</summary>
    public void ViewAll_InBattlePause(bool isPause) => FieldStatusViewManagerObj.ViewAll_InBattlePause(isPause);

    public void SetEnableBumperCollision(bool on) => FieldStatusViewManagerObj.SetEnableBumperCollision(on);

    /// <summary>Where an enemy is seen who has placed a status; for others the upper edge of the picture.</summary>
    public Vector2 FindSource(FieldStatus status)
    {
        var enemies = battlemainobj.EnemysManagerObj;
        return status.SourceType == FieldStatus.FIELD_SOURCETYPE_ENEMY && enemies.GetEnemyByManageNum(status.SourceNum)?.EnemyForEffectObj is { } body
            ? battlemainobj.mainCamera.FromScreen(enemies.CameraOf(body).ToScreen(body.Object.WorldPosition))
            : battlemainobj.mainCamera.FromView(new Vector2(0.5f, 1));
    }
}
