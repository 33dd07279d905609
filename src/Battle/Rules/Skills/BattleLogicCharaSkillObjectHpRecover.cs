using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Healing that is written for several turns still comes once; regeneration is what heals every turn.</summary>
public sealed class BattleLogicCharaSkillObjectHpRecover : BattleLogicCharaSkillObjectBase
{
    public override bool CheckEffectType_NoTurn(_SD_CharaSkillEffectMaster effect) => effect.extend_turn > 1;
}
