/*
 * Fills the table that the base class searches by effect type. Init sets the battle before it
 * calls SetupLogic, and AddLogic passes that battle on to each object, so entries belong in here
 * and not in a constructor. Effects that only place a status share the base object and differ in
 * its flags, which the three helpers set; effects that do more have a class of their own.
 */
using Orvel.InGame.Common;
using static Orvel.InGame.FieldStatusManager.FieldStatus;
using static Orvel.Masters.charaskilleffectmaster_effecttype_DEFINE;

namespace Orvel.InGame;

/// <summary>The effects of active skills. One without a line here does nothing.</summary>
public sealed class BattleLogciCharaSkillManager : BattleLogicTemplate<int, BattleLogicCharaSkillObjectBase>
{
    /// <summary>
    /// Each code may stand here once: the dictionary's Add throws on a second entry, and Init fails
    /// with it.
    /// </summary>
    protected override void SetupLogic()
    {
        // The same class serves both kinds of damage. Only the one from the attack adds its power
        // to an effect of the same type.
        AddLogic(DAMAGE, new BattleLogicCharaSkillObjectDamage(isFromAttack: false));
        AddLogic(CHARA_ATTACK_DAMAGE, new BattleLogicCharaSkillObjectDamage(isFromAttack: true) { IsPowerAdded = true });
        AddLogic(ENEMY_ACTIONTURNUP, new BattleLogicCharaSkillObjectEnemyActionTurnUp { IsPowerAdded = true });
        AddLogic(SKILL_GAUGE_ADD, new BattleLogicCharaSkillObjectSkillGaugeAdd { IsPowerAdded = true });
        AddLogic(TRICKPOINT_ADD, new BattleLogicCharaSkillObjectTrickPointAdd { IsPowerAdded = true });
        AddLogic(LOCK_ORVEL, new BattleLogicCharaSkillObjectLockOrvel());
        AddLogic(MAKE_GROUND, new BattleLogicCharaSkillObjectSkillMakeGround());
        AddLogic(ADHESIVEROCK, new BattleLogicCharaSkillObjectChangeAdhesiveBlock());

        // Plain statuses: no added power, not tied to the time before the blow, and kept.
        AddStatus(LONGGUIDE, FIELDSTATUS_LONGGUIDE);
        AddStatus(SHADOWGUIDE, FIELDSTATUS_SHADOWGUIDE);
        AddStatus(AERIALROCK, FIELDSTATUS_AERIALROCK);
        AddStatus(BLOCK_CHANGE_ATTRIBUTE, FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE);

        // Healing has its own class but still names a status type, one for each of the two codes.
        AddLogic(HP_RECOVER, new BattleLogicCharaSkillObjectHpRecover { StatusType = FIELDSTATUS_HP_RECOVER, IsPowerAdded = true });
        AddLogic(HP_RECOVER_PT, new BattleLogicCharaSkillObjectHpRecover { StatusType = FIELDSTATUS_HP_RECOVER_PT, IsPowerAdded = true });
        // These act once and leave no status, so CheckEffectType_NoTurn answers true for them.
        AddOnce(BADSTATUS_RECOVERY, FIELDSTATUS_BADSTATUS_RECOVERY);
        AddOnce(FULL_BADSTATUS_RECOVERY, FIELDSTATUS_FULL_BADSTATUS_RECOVERY);
        AddOnce(DEBUFF_RECOVERY, FIELDSTATUS_DEBUFF_RECOVERY);
        AddOnce(FULL_DEBUFF_RECOVERY, FIELDSTATUS_FULL_DEBUFF_RECOVERY);

        // Strengthenings and weakenings are registered alike; the status type alone tells them
        // apart.
        AddStrength(HP_REGENERATE, FIELDSTATUS_HP_REGENERATE);
        AddStrength(CRITICAL_DAMAGE_UP, FIELDSTATUS_CRITICAL_DAMAGE_UP);
        AddStrength(CRITICAL_RATE_UP, FIELDSTATUS_CRITICAL_RATE_UP);
        AddStrength(TRICK_ATTACK_UP, FIELDSTATUS_TRICK_ATTACK_UP);
        AddStrength(SPECIALATTACK_DAMAGE_UP, FIELDSTATUS_SPECIALATTACK_DAMAGE_UP);
        AddStrength(DAMAGE_UP, FIELDSTATUS_NEWBUFF_DAMAGEUP);
        AddStrength(DEBUFF_DAMAGE_DOWN, FIELDSTATUS_NEWBUFF_DAMAGEDOWN);
        AddStrength(DEBUFF_TAKEN_DAMAGE_UP, FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP);
        AddStrength(TAKEN_DAMAGE_DOWN, FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN);
        AddStrength(TRICK_ATTACK_DOWN, FIELDSTATUS_TRICK_ATTACK_DOWN);
        AddStrength(ATTACKUP, FIELDSTATUS_ATTACKUP);
        AddStrength(ATTACKDOWN, FIELDSTATUS_ATTACKDOWN);

        // These have to be in place before the blow of the same skill, or it would be struck
        // without them.
        AddStrength(SKILL_ATTACK_UP, FIELDSTATUS_SKILL_ATTACK_UP, isBeforeDamage: true);
        AddStrength(SKILL_ATTACK_ALL, FIELDSTATUS_SKILL_ATTACK_ALL, isBeforeDamage: true);
        // Has the flags of the two above, set by hand because the helper can only make the base
        // object.
        AddLogic(SKILL_ATTACK_UP_TPUSE, new BattleLogicCharaSkillObjectSkillAttackUp { StatusType = FIELDSTATUS_SKILL_ATTACK_UP_TPUSE, IsPowerAdded = true, IsBeforeDamage = true });
    }

    /// <summary>
    /// Leaves each flag at false, so a second effect of the same type is not merged by adding
    /// power.
    /// </summary>
    private void AddStatus(int effectType, int statusType) => AddLogic(effectType, new BattleLogicCharaSkillObjectBase { StatusType = statusType });

    private void AddOnce(int effectType, int statusType) => AddLogic(effectType, new BattleLogicCharaSkillObjectBase { StatusType = statusType, IsOnlyOnce = true });

    /// <summary>
    /// Power is added in each case; the time before the blow has to be asked for, and by default
    /// the effect acts after it.
    /// </summary>
    private void AddStrength(int effectType, int statusType, bool isBeforeDamage = false) =>
        AddLogic(effectType, new BattleLogicCharaSkillObjectBase { StatusType = statusType, IsPowerAdded = true, IsBeforeDamage = isBeforeDamage });
}
