/*
 * Maps each effect type that acts at once to the object that carries it out. The effect managers
 * fetch it by type through GetLogic and call its Give.
 */
using Orvel.InGame.Common;
using static Orvel.Masters.abilityeffectmaster_type_DEFINE;

namespace Orvel.InGame.Ability;

/// <summary>The abilities that act at once; all others only change numbers.</summary>
public sealed class BattleLogciAbilityManager : BattleLogicTemplate<int, BattleLogicAbilityeObjectBase>
{
    protected override void SetupLogic()
    {
        // One class serves both types. For healing, isForAll picks whose maximum is shared out;
        // for the others, who receives.
        AddLogic(HPRECOVERRATIO, new BattleLogicAbilityObjectHprecoverratio(isForAll: false));
        AddLogic(HPRECOVERRATIO_PT, new BattleLogicAbilityObjectHprecoverratio(isForAll: true));
        AddLogic(SKILL_TURN_CHANGE, new BattleLogicAbilityObjectSkillTurnChange(isForAll: false));
        AddLogic(SKILL_TURN_CHANGE_PT, new BattleLogicAbilityObjectSkillTurnChange(isForAll: true));
        AddLogic(FULL_BADSTATUS_RECOVERY, new BattleLogicAbilityObjectFullBadStatusRecovery(isForAll: false));
        AddLogic(FULL_BADSTATUS_RECOVERY_PT, new BattleLogicAbilityObjectFullBadStatusRecovery(isForAll: true));
        AddLogic(TRICKPOINT_ADD, new BattleLogicAbilityObjectTrickPointAdd());
    }
}
