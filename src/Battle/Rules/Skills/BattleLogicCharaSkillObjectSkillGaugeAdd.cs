/*
 * Turns the effect's target into member numbers, which are the user, one chosen member, or those
 * picked by race, attribute and role, and charges each member found by `skill_param`.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Charges the skills of members.</summary>
public sealed class BattleLogicCharaSkillObjectSkillGaugeAdd : BattleLogicCharaSkillObjectBase
{
    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect)
    {
        var party = OrvelBattleMainObj.PartyMembersManagerObj;
        // Another target gives an empty list and charges nobody; a number without a member is
        // passed over.
        foreach (var number in effect.skilleffect_target switch
        {
            EffectTarget.SELF => [user.manageNum],
            EffectTarget.CHARA => [party.SkillEffect_TargetTypeCharaChoice(user, effect)],
            EffectTarget.CHARAALL => party.GetCharaSkillEffectTargetByType(effect.skilleffect_target_race, effect.skilleffect_target_attribute, effect.skilleffect_target_role),
            _ => [],
        })
            party.GetMember(number)?.ChargeSkill(effect.skill_param);
    }
}
