/*
 * Summons the enemy named by the first value and lets the battle wait for its arrival.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Calls another enemy, as long as there is room for one.</summary>
public sealed class BattleLogicEnemyGimmickObjectSummonEnemy : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        var enemies = OrvelBattleMainObj.EnemysManagerObj;
        // The wait is only taken in the other branch, so a refused summon leaves nothing to
        // release.
        if (enemies.GetEnemyAliveCount() >= EnemysManager.MostEnemies)
            Log.Warning("3体より多くなるように召喚はできないようにセーフティとして召喚は不発とさせる");
        else
            enemies.SummonEnemy(effect.Value(0), Controller.WaitForDisturbance("a summon"));
    }
}
