namespace Orvel.InGame;

/// <summary>A skill that hurts the party by a number of its own.</summary>
public class BattleLogicEnemyGimmickObjectDirectDamage : BattleLogicEnemyGimmickObjectBase
{
    private const float DelayOfEachEnemy = EnemyManager.ENEMYONE_ATTACK_DELAY;

    public override void SetDisturbStatusForEnemy(EnemySkillEffect effect, EnemyManager enemy, EnemyAction action)
    {
        Strike(effect, enemy, action);
        enemy.SetAttackMove(DelayOfEachEnemy * action.characountForDelay);
        enemy.PlayNormalAttackVoice();
    }

    protected virtual void Strike(EnemySkillEffect effect, EnemyManager enemy, EnemyAction action)
    {
        var rate = Controller.CalcDamageChangeRateByEnemyAttack(enemy, out var isFear);
        Controller.SetDisturbDirectDamageSetting(action, Statuses.CalcDamageSkillToPlayerChara(effect.RateType(0), effect.Value(0)) * rate, AttackDamageText.DAMAGETYPE_NORMAL, isFear);
    }
}
