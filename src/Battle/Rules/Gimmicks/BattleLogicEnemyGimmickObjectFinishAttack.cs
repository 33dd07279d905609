/*
 * Deals direct damage equal to the HP the party has when the blow is struck, so 730 left means 730
 * damage.
 */
namespace Orvel.InGame;

/// <summary>Fells the party, whatever it has left.</summary>
public sealed class BattleLogicEnemyGimmickObjectFinishAttack : BattleLogicEnemyGimmickObjectDirectDamage
{
    public override bool IsAttack => true;

    protected override void Strike(EnemySkillEffect effect, EnemyManager enemy, EnemyAction action) =>
        Controller.SetDisturbDirectDamageSetting(action, OrvelBattleMainObj.PartyMembersManagerObj.GetNowHP(), AttackDamageText.DAMAGETYPE_FINISHATTACK, isFear: false);
}
