using System.Numerics;

namespace Orvel.InGame;

/// <summary>Wind from one side; which one is drawn.</summary>
public sealed class BattleLogicEnemyGimmickObjectCrossWind : BattleLogicEnemyGimmickObjectBase
{
    private const int SideSeed = 31;

    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        status.SettedPosition = new Vector2(OrvelBattleMainObj.RandamRangeForMultiInt(0, 2, characountForDelay + SideSeed) == 0 ? 1 : -1, 0);
        status.WindForce = effect.Value(0);
        Statuses.FieldStatusAdd(status);
        Statuses.DisturbCrossWindViewOnOFF(true, Controller.WaitForDisturbance("wind"));
        Statuses.DisturbCrossWind_SetPosAndFrip(status.SettedPosition);
    }
}
