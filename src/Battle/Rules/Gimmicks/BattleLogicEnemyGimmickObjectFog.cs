/*
 * Records the status and turns the fog view on; the battle waits until that view calls the
 * release.
 */
namespace Orvel.InGame;

/// <summary>Fog round the top of the structure.</summary>
public sealed class BattleLogicEnemyGimmickObjectFog : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        Statuses.FieldStatusAdd(status);
        Statuses.FogViewOnOFF(true, Controller.WaitForDisturbance("fog"));
    }
}
