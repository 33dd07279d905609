/*
 * Passes `skill_param`, the turns to add, to the battle for each enemy that ChooseEnemies picks,
 * together with the user's active skill ID.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Makes enemies wait longer.</summary>
public sealed class BattleLogicCharaSkillObjectEnemyActionTurnUp : BattleLogicCharaSkillObjectBase
{
    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect)
    {
        foreach (var enemy in ChooseEnemies(effect))
            OrvelBattleMainObj.OnActiveSkill_ActTurnCountAdd_ToEnemy(user, enemy, user.GetCharaData.activeSkill_DataID, effect.skill_param);
    }
}
