using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Holds the placed blocks of one attribute, or all of them, where they are.</summary>
public sealed class BattleLogicCharaSkillObjectLockOrvel : BattleLogicCharaSkillObjectBase
{
    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect) =>
        OrvelBattleMainObj.blockController.RockBlockAttribute(effect.skill_param, OrvelBattleMainObj.isSettled);
}
