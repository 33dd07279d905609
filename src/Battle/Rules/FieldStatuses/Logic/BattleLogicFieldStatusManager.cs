using Orvel.InGame.Common;
using static Orvel.InGame.BuffIconViewManager;
using static Orvel.InGame.ConditionType;
using static Orvel.InGame.FieldStatusManager.FieldStatus;

namespace Orvel.InGame;

/// <summary>The rules of all field statuses. One without a line here loses its turns whenever a block has come to rest.</summary>
public sealed class BattleLogicFieldStatusManager : BattleLogicTemplate<int, BattleLogicFieldStatusObjectBase>
{
    /// <summary>None for what strikes the field, not persons.</summary>
    public BattleLogicFieldStatusCondition? GetConditionLogic(int statusType) => GetLogic(statusType) as BattleLogicFieldStatusCondition;

    public IEnumerable<BattleLogicFieldStatusCondition> Conditions => All.OfType<BattleLogicFieldStatusCondition>();

    protected override void SetupLogic()
    {
        AddLogic(FIELDSTATUS_BLOCKCHANGE, new BattleLogicFieldStatusObjectBase { Moment = FieldStatusMoment.SpawnBlock, isActiveEffectListUp = false });
        AddLogic(FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE, new BattleLogicFieldStatusObjectBase { isActiveEffectListUp = false });
        AddLogic(FIELDSTATUS_CROSS_WIND, new BattleLogicFieldStatusObjectCrossWind());
        AddLogic(FIELDSTATUS_CHARGE_ATTACK, new BattleLogicFieldStatusObjectChargeAttack { Moment = FieldStatusMoment.BeforeEnemies });
        AddLogic(FIELDSTATUS_LOCKON_FALLBLOCK, new BattleLogicFieldStatusObjectPlaced { Moment = FieldStatusMoment.BattleEnd, isActiveEffectListUp = false });
        AddLogic(FIELDSTATUS_FOG, new BattleLogicFieldStatusObjectFog());
        AddLogic(FIELDSTATUS_HORIZON_LASER, new BattleLogicFieldStatusObjectHorizonLaser { isLineOverRemove = true });
        AddLogic(FIELDSTATUS_THEME_BOMB, new BattleLogicFieldStatusObjectThemeBomb { Moment = FieldStatusMoment.BeforeEnemies, IsWaveClearRemove = true });
        AddLogic(FIELDSTATUS_SKILL_ATTACK_ALL, new BattleLogicFieldStatusObjectBase { Moment = FieldStatusMoment.SkillAttackEnd });
        foreach (var inTheWay in (int[])[FIELDSTATUS_FLOATMINE, FIELDSTATUS_MOBILEMINE, FIELDSTATUS_SPINNINGSWORD, FIELDSTATUS_FIREWALLBALL, FIELDSTATUS_BUMPER])
            AddLogic(inTheWay, new BattleLogicFieldStatusObjectPlaced { isLineOverRemove = true });
        foreach (var beside in (int[])[FIELDSTATUS_ATTRACTION, FIELDSTATUS_REPULSION])
            AddLogic(beside, new BattleLogicFieldStatusObjectPlaced());
        foreach (var falling in (int[])[FIELDSTATUS_ROCK_AVALANCHE, FIELDSTATUS_ICE_AVALANCHE, FIELDSTATUS_COMET, FIELDSTATUS_FALLFIREBALL])
            AddLogic(falling, new BattleLogicFieldStatusObjectBase { isActiveEffectListUp = false });

        AddCondition(FIELDSTATUS_NEWBUFF_DAMAGEUP, Buff, BUFFICON_NUM_DMG_Up);
        AddLogic(FIELDSTATUS_HP_RECOVER, new BattleLogicFieldStatusHPRecover(isForAll: false));
        AddLogic(FIELDSTATUS_HP_RECOVER_PT, new BattleLogicFieldStatusHPRecover(isForAll: true));
        AddCondition(FIELDSTATUS_NEWBUFF_DAMAGEDOWN, Debuff, BUFFICON_NUM_DMG_Down);
        AddLogic(FIELDSTATUS_BADSTATUS_RECOVERY, new BattleLogicFieldStatusObjectBadStatusRecovery(isFull: false));
        AddLogic(FIELDSTATUS_FULL_BADSTATUS_RECOVERY, new BattleLogicFieldStatusObjectBadStatusRecovery(isFull: true));
        AddLogic(FIELDSTATUS_DEBUFF_RECOVERY, new BattleLogicFieldStatusObjectDebuffRecovery(isFull: false));
        AddLogic(FIELDSTATUS_FULL_DEBUFF_RECOVERY, new BattleLogicFieldStatusObjectDebuffRecovery(isFull: true));
        AddCondition(FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP, Debuff, BUFFICON_NUM_TAKEN_DMG_Up);
        AddCondition(FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN, Buff, BUFFICON_NUM_TAKEN_DMG_Down);
        AddCondition(FIELDSTATUS_NEWBUFF_FORCEDAMAGEDOWN, Debuff, BUFFICON_NUM_DMG_Down);
        AddCondition(FIELDSTATUS_ATTACKUP, Buff, BUFFICON_NUM_ATK_Up);
        AddCondition(FIELDSTATUS_ATTACKDOWN, Debuff, BUFFICON_NUM_ATK_Down);
        AddCondition(FIELDSTATUS_DEBUFF_RECOVERDOWN, Debuff, BUFFICON_NUM_HP_Heal_Down);
        AddCondition(FIELDSTATUS_TRICK_ATTACK_UP, Buff, BUFFICON_NUM_TA_Up);
        AddCondition(FIELDSTATUS_TRICK_ATTACK_DOWN, Debuff, BUFFICON_NUM_TA_Down);
        AddCondition(FIELDSTATUS_SPECIALATTACK_DAMAGE_UP, Buff, BUFFICON_NUM_SpecialATK_DMG_Up);
        AddCondition(FIELDSTATUS_CRITICAL_DAMAGE_UP, Buff);
        AddCondition(FIELDSTATUS_CRITICAL_RATE_UP, Buff);
        AddCondition(FIELDSTATUS_SKILL_ATTACK_UP, Buff, moment: FieldStatusMoment.SkillAttackEnd);
        AddCondition(FIELDSTATUS_SKILL_ATTACK_UP_TPUSE, Buff, moment: FieldStatusMoment.SkillAttackEnd);
        AddLogic(FIELDSTATUS_ENEMY_HP_RECOVER, new BattleLogicFieldStatusObjectEnemyHPRecover());
        AddLogic(FIELDSTATUS_HP_REGENERATE, new BattleLogicFieldStatusHPRegenerate { Moment = FieldStatusMoment.BeforeEnemies });
    }

    private void AddCondition(int statusType, ConditionType conditionType, int icon = BUFFICON_NUM_NONE, FieldStatusMoment moment = FieldStatusMoment.BattleEnd) =>
        AddLogic(statusType, new BattleLogicFieldStatusCondition(conditionType, icon) { Moment = moment });
}
