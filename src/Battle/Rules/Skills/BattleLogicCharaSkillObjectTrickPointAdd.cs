/*
 * Gives `skill_param` trick points if the effect targets the player and does nothing for other
 * targets; ActsWhenSettled is overridden to true.
 */
using Orvel.Masters;

namespace Orvel.InGame;

public sealed class BattleLogicCharaSkillObjectTrickPointAdd : BattleLogicCharaSkillObjectBase
{
    public override bool ActsWhenSettled => true;

    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect)
    {
        if (effect.skilleffect_target == EffectTarget.PLAYER)
            OrvelBattleMainObj.GiveTrickPoints(effect.skill_param);
    }
}
