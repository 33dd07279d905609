using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>A stronger blow that costs half of the trick points.</summary>
public sealed class BattleLogicCharaSkillObjectSkillAttackUp : BattleLogicCharaSkillObjectBase
{
    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect) =>
        OrvelBattleMainObj.AddTrickPoints(-(OrvelBattleMainObj.trickPlayControllerObj.GetTrickPlayTotalPoint() / 2));
}
