/*
 * Records the status and shows the sign at the fall point; without an effect object only the sign
 * is left out.
 */
namespace Orvel.InGame;

/// <summary>Blocks cannot be turned.</summary>
public sealed class BattleLogicEnemyGimmickObjectRotBan : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        Statuses.FieldStatusAdd(status);
        Play(EnemyDisturbEffectManager.EnemyDisturb.Norotation)?.Object.WorldPosition = OrvelBattleMainObj.fallPosControllerObj.FallPosPoint.WorldPosition;
    }
}
