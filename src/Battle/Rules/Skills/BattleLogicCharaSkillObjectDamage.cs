/*
 * Deals extra damage to each enemy that ChooseEnemies picks; the constructor's flag decides
 * whether the amount is worked out from the user's attack or by FieldStatusManager from the enemy.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Damage besides the skill's blow: a share of the user's attack, or a number that counts from the enemy.</summary>
public sealed class BattleLogicCharaSkillObjectDamage(bool isFromAttack) : BattleLogicCharaSkillObjectBase
{
    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect)
    {
        foreach (var enemy in ChooseEnemies(effect))
            OrvelBattleMainObj.OnActiveSkillDamageToEnemy(user, enemy, DamageTo(enemy, user, effect));
    }

    /// <summary>
    /// From the attack, only RATIO gives damage and other rate types give 0. Widening to long keeps
    /// the product from overflowing an int, and the cast drops any fraction before the blow's share
    /// is applied.
    /// </summary>
    private float DamageTo(EnemyManager enemy, PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect) =>
        !isFromAttack ? FieldStatusManager.CalcDamageSkillToEnemy(enemy, effect.rate_type, effect.skill_param)
        : effect.rate_type == charaskilleffectmaster_ratetype_DEFINE.RATIO ? (int)((long)user.GetCharaData.attack_Power * effect.skill_param / charaskilleffectmaster_rate_DEFINE.RATIOFACTOR)
            * OrvelBattleMainObj.playerActionController.ShareOfBlow(user, isSkill: true)
        : 0;
}
