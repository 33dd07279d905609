/*
 * Hands the enemy and its action to the controller's attack damage setting; the values of the
 * effect play no part.
 */
namespace Orvel.InGame;

/// <summary>The plain attack.</summary>
public sealed class BattleLogicEnemyGimmickObjectEnemyAttack : BattleLogicEnemyGimmickObjectDirectDamage
{
    public override bool IsAttack => true;
    public override bool IsNameless => true;

    protected override void Strike(EnemySkillEffect effect, EnemyManager enemy, EnemyAction action) => Controller.SetDisturbEnemyAttackDamageSetting(enemy, action);
}
