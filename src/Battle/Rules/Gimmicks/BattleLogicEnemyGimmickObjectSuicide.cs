/*
 * Damages the source by all the HP it has left and then marks it as defeated.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Fells itself.</summary>
public sealed class BattleLogicEnemyGimmickObjectSuicide : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        // Any other target, or a source that can no longer be found, leaves everything as it is.
        if (status.TargetType != EffectTarget.SELF || OrvelBattleMainObj.EnemysManagerObj.GetEnemyByManageNum(status.SourceNum) is not { } enemy)
            return;
        enemy.DamageHP(enemy.GetNowHP());
        enemy.SetStatusDefeat(-1);
    }
}
