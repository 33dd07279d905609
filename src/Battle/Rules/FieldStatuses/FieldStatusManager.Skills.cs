/*
 * Turns the effects of active skills, of the beginners' support and of another player's skills
 * into field statuses on the list that the manager holds. An active skill passes through twice,
 * before its blow and after it; both passes collect its effects afresh and take those whose logic
 * belongs to that pass. An effect with a status then gets a target, runs its logic, is shown and
 * is placed. Placing adds it to the list if it lasts, and heals at once if it is a direct
 * recovery. Setup must have run first, since the battle is reached through battlemainobj.
 */
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Masters.charaskillmaster_trigger_DEFINE;

namespace Orvel.InGame;

/// <summary>What active skills and the beginners' support place.</summary>
public sealed partial class FieldStatusManager
{
    /// <summary>
    /// Subtracted from a status's power to get the first argument of PlayBlockAttributeLock: a
    /// power of 17 gives 2.
    /// </summary>
    private const int AttributeLockBase = 15;

    /// <summary>Applies the effects that strengthen the skill's own blow.</summary>
    public void SetUpFieldStatusByActiveSkillForSkillDamageBefore(PartyMemberCharaManager skilluser) => ApplySkill(skilluser, isBeforeDamage: true);

    /// <summary>Applies all others, when the blow has landed; answers what they have placed.</summary>
    public List<FieldStatus> SetUpFieldStatusByActiveSkill(PartyMemberCharaManager skilluser)
    {
        // The list holds statuses only. Effects whose logic has status type 0 have run as well but
        // leave nothing in it, so an empty list does not mean that the skill did nothing.
        var placed = ApplySkill(skilluser, isBeforeDamage: false);
        PlayPlacedSounds(placed);
        return placed;
    }

    public List<FieldStatus> SetUpFieldStatusByBeginnerSupport()
    {
        // Does not go through ActiveSkillEffectAdd: no person uses this skill, so no target is
        // chosen, the logic's Run is not called and no placing animation is shown.
        var placed = new List<FieldStatus>();
        var effect = BeginnerSupportManager.ChoiceSkillEffectData();
        var logic = SkillLogicOf(effect);
        var status = MakeStatus(effect, logic.StatusType);
        (status.SourceNum, status.TargetNum, status.EffectSourceType) = (-1, -1, FieldStatus.FIELD_EFFECTSOURCETYPE_BIGGINERSUPPORTSKILL);
        // An effect without turns stays off the list, but Place still heals with it if it is a
        // direct recovery. It is also returned to the caller like a lasting one.
        Place(status, isKept: !logic.CheckEffectType_NoTurn(effect));
        placed.Add(status);
        PlayPlacedSounds(placed);
        return placed;
    }

    /// <summary>Another player's skill weakens the party; one that he has aimed at one enemy weakens one member.</summary>
    public FieldStatus SetUpFieldStatusByActiveSkillForMatch(int skill, _SD_CharaSkillEffectMaster effect)
    {
        // The sender's target is seen from the other side, so it is replaced here: the whole party
        // by default, whatever the effect names. The source type MATCHPLAYER is what lets
        // Disturbances count the status as coming from the other side.
        var status = MakeStatus(effect, SkillLogicOf(effect).StatusType);
        (status.SourceType, status.EffectSourceID, status.TargetType) = (FieldStatus.FIELD_SOURCETYPE_MATCHPLAYER, skill, EffectTarget.CHARAALL);
        // There is no skill user on this side, hence the null. Only an effect aimed at a single
        // enemy is narrowed down to one member; one aimed at all enemies keeps CHARAALL.
        if (effect.skilleffect_target == EffectTarget.ENEMY)
            (status.TargetType, status.TargetNum) = (EffectTarget.CHARA, battlemainobj.PartyMembersManagerObj.SkillEffect_TargetTypeCharaChoice(null, effect));
        Place(status, isKept: true);
        PlayPlacedSounds([status]);
        return status;
    }

    /// <summary>Applies one effect and adds what it places to the list.</summary>
    public void ActiveSkillEffectAdd(PartyMemberCharaManager skilluser, _SD_CharaSkillEffectMaster effect, List<FieldStatus> placed)
    {
        var logic = SkillLogicOf(effect);
        // Once the battle is settled, only logics that ask for it may still act; the others
        // neither run nor place anything.
        if (battlemainobj.isSettled && !logic.ActsWhenSettled)
            return;
        // Type 0 means that the effect leaves no status. It acts at once through its logic,
        // without a choice of target, and does not get into the list of placed ones.
        if (logic.StatusType == 0)
        {
            logic.Run(skilluser, effect);
            return;
        }
        // Null comes from an effect on one enemy when the choice answers a negative number. The
        // effect is then dropped whole, so this check must stay ahead of Run.
        if (ChooseTarget(skilluser, effect) is not { } target)
            return;
        logic.Run(skilluser, effect);
        var status = MakeStatus(effect, logic.StatusType);
        (status.SourceNum, status.TargetNum, status.EffectSourceID) = (skilluser.manageNum, target, skilluser.GetCharaData.activeSkill_DataID);
        var isKept = !logic.CheckEffectType_NoTurn(effect);
        // Shown before Place, so that the hold on the icon update is already taken when the status
        // enters the list.
        if (isKept)
            ShowPlacing(status, effect);
        // In a versus match, what is aimed at enemies is handed to the other player and does not
        // enter this side's list. It still counts as placed below, so its sound is played here.
        if (battlemainobj.isMatchMode && status.TargetType is EffectTarget.ENEMY or EffectTarget.ENEMYALL)
            battlemainobj.OnActiveSkillEffectToMatchPlayer(status);
        else
            Place(status, isKept);
        placed.Add(status);
        // The display gets one turn less than the status has: an EffectTurn of 3 is passed on as
        // 2.
        if (status.StatusType == FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE)
            battlemainobj.uimanager.PlayerSkillEffectAnimManager.PlayBlockAttributeLock((int)status.SettedEffectPower - AttributeLockBase, status.EffectTurn - 1, status);
    }

    /// <summary>Whether the condition of a skill's additional effect holds.</summary>
    public bool ActiveSkillAddEffectTriggerCheck(_SD_CharaSkillMaster skill, PartyMemberCharaManager skilluser)
    {
        var (param, kind) = (skill.add_skill_trigger_param, skill.add_skill_trigger_paramkind);
        var party = battlemainobj.PartyMembersManagerObj;
        var situation = new BattleSituation(battlemainobj);
        // CheckCommon decides if it answers true or false; only its null leads to the switch. OVER
        // and UNDER both include the limit, so a count of 3 with a param of 3 fulfils either. The
        // arm for versus matches rejects the triggers whose values lie from ENEMY_NUM_OVER to
        // IF_NOT_BOSS, and must stand before their own arms, since the first match wins.
        // Renumbering these constants changes what it covers. Unknown triggers do not hold.
        return situation.CheckCommon(skill.add_skill_trigger, param) ?? skill.add_skill_trigger switch
        {
            CommonTrigger.ALWAYS => true,
            SKILLUSE_RACE_COUNTOVER => party.CheckCount_SkillUse_Race(kind) >= param,
            SKILLUSE_RACE_COUNTUNDER => party.CheckCount_SkillUse_Race(kind) <= param,
            PARTY_ATTRIBUTE_COUNTOVER => party.CheckCount_Attribute(kind) >= param,
            PARTY_ATTRIBUTE_COUNTUNDER => party.CheckCount_Attribute(kind) <= param,
            PARTY_RACE_COUNTOVER => party.CheckCount_Race(kind) >= param,
            PARTY_RACE_COUNTUNDER => party.CheckCount_Race(kind) <= param,
            PARTY_WEAPON_COUNTOVER => party.CheckCount_Weapon(kind) >= param,
            PARTY_WEAPON_COUNTUNDER => party.CheckCount_Weapon(kind) <= param,
            ENEMY_ATTRIBUTE_COUNTOVER => battlemainobj.CheckEnemyAttributeCount(kind) >= param,
            ENEMY_ATTRIBUTE_COUNTUNDER => battlemainobj.CheckEnemyAttributeCount(kind) <= param,
            ENEMY_RACE_COUNTOVER => Enemies.CheckCount_Race(kind) >= param,
            ENEMY_RACE_COUNTUNDER => Enemies.CheckCount_Race(kind) <= param,
            PARTY_HP_OVER => situation.PartyHpPercent >= param,
            PARTY_HP_UNDER => situation.PartyHpPercent <= param,
            TARGET_HP_OVER => battlemainobj.playerActionController.skillAttackTargetHPRate >= param,
            TARGET_HP_UNDER => battlemainobj.playerActionController.skillAttackTargetHPRate <= param,
            IN_BAD_STATE => skilluser.badStatusEffectManagerObj.CheckBadStatus(),
            IN_DEBUFF => skilluser.CheckDebuffStatus(),
            >= ENEMY_NUM_OVER and <= IF_NOT_BOSS when battlemainobj.isMatchMode => false,
            ENEMY_NUM_OVER => Enemies.GetEnemyAliveCount() >= param,
            ENEMY_NUM_UNDER => Enemies.GetEnemyAliveCount() <= param,
            WAVE_NUM_OVER => Enemies.NowWaveCount() >= param,
            WAVE_NUM_UNDER => Enemies.NowWaveCount() <= param,
            IF_BOSS => IsSkillTargetBoss,
            IF_NOT_BOSS => !IsSkillTargetBoss,
            PARTY_ROLE_COUNTOVER => party.CheckCount_Role(kind) >= param,
            PARTY_ROLE_COUNTUNDER => party.CheckCount_Role(kind) <= param,
            _ => false,
        };
    }

    private EnemysManager Enemies => battlemainobj.EnemysManagerObj;

    /// <summary>
    /// False also when no enemy has the target's number, so IF_NOT_BOSS holds in that case.
    /// </summary>
    private bool IsSkillTargetBoss => Enemies.GetEnemyByManageNum(battlemainobj.m_SkillAttackTarget) is { IsBoss: true };

    private BattleLogicCharaSkillObjectBase SkillLogicOf(_SD_CharaSkillEffectMaster effect) => battlemainobj.CharaSkillLogicManager.GetLogic(effect.effect_type);

    /// <summary>
    /// IsBeforeDamage splits the effects, so each one belongs to exactly one of the two passes.
    /// They are applied in the order of the collected list.
    /// </summary>
    private List<FieldStatus> ApplySkill(PartyMemberCharaManager skilluser, bool isBeforeDamage)
    {
        var placed = new List<FieldStatus>();
        foreach (var effect in CollectEffects(skilluser).Where(x => SkillLogicOf(x).IsBeforeDamage == isBeforeDamage))
            ActiveSkillEffectAdd(skilluser, effect, placed);
        return placed;
    }

    /// <summary>The skill's effects; an additional one strengthens the first of its type, or stands by itself.</summary>
    private List<_SD_CharaSkillEffectMaster> CollectEffects(PartyMemberCharaManager skilluser)
    {
        var skill = skilluser.GetCharaSkillData;
        // A missing id list counts as empty, ids of 0 are unused places, and OfType drops ids for
        // which the store answers null.
        List<_SD_CharaSkillEffectMaster> effects = [.. (skill.skill_effect_id ?? []).Where(static x => x != 0).Select(MasterDataStore.Instance.GetCharaSkillEffectData).OfType<_SD_CharaSkillEffectMaster>()];
        // The id is tested first, so skills without an additional effect skip the condition. As
        // both passes come through here, the condition is checked once before the blow and again
        // after it.
        if (skill.add_skill_effect_id <= 0 || !ActiveSkillAddEffectTriggerCheck(skill, skilluser)
            || MasterDataStore.Instance.GetCharaSkillEffectData(skill.add_skill_effect_id) is not { } additional)
            return effects;
        // Merging needs both IsPowerAdded and an effect of the same type; otherwise the additional
        // effect goes to the end and is applied last in its pass.
        if (SkillLogicOf(additional).IsPowerAdded && effects.Find(x => x.effect_type == additional.effect_type) is { } same)
            same.skill_param += additional.skill_param;
        else
            effects.Add(additional);
        return effects;
    }

    /// <summary>The number of the one who is struck; none when there is nobody.</summary>
    private int? ChooseTarget(PartyMemberCharaManager skilluser, _SD_CharaSkillEffectMaster effect) => effect.skilleffect_target switch
    {
        EffectTarget.CHARA => battlemainobj.PartyMembersManagerObj.SkillEffect_TargetTypeCharaChoice(skilluser, effect),
        EffectTarget.ENEMY => battlemainobj.SkillEffect_TargetTypeEnemyChoice() is >= 0 and var enemy ? enemy : null,
        _ => skilluser.manageNum,
    };

    /// <summary>
    /// Fills in what comes from the effect and the moment; source and target number are left to the
    /// callers. SettedEffectSecond is the start from which EffectSecond is measured, and
    /// SpawnedTurnCount lets the end of the turn spare what has only just been placed.
    /// </summary>
    private FieldStatus MakeStatus(_SD_CharaSkillEffectMaster effect, int statusType) => new()
    {
        StatusType = statusType,
        EffectTurn = effect.extend_turn,
        EffectSecond = effect.extend_second,
        SettedEffectSecond = battlemainobj.uimanager.TurnTimeElapseTotal,
        SettedEffectPower = effect.skill_param,
        rateType = effect.rate_type,
        SpawnedTurnCount = battlemainobj.TurnCount,
        TargetType = effect.skilleffect_target,
        TargetRace = effect.skilleffect_target_race,
        TargetAttribute = effect.skilleffect_target_attribute,
        TargetRole = effect.skilleffect_target_role,
        skillEffectID = effect.ID,
    };

    /// <summary>Of statuses that bind the blocks' attribute only the newest holds; others add up.</summary>
    private void Place(FieldStatus status, bool isKept)
    {
        // The old ones must go before the new one is added, or this search would find and remove
        // the new one too.
        if (status.StatusType == FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE)
            Remove(FieldStatusList.FindAll(static x => x.StatusType == FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE));
        if (isKept)
            FieldStatusAdd(status);
        // Runs for statuses that are not kept as well, which is how a heal without turns takes
        // effect. Regenerate is left out, as it heals between the party's attack and the enemies'.
        if (CheckEffectType_Recover(status.StatusType) is RecoverKind.Hp or RecoverKind.Status)
            RunFieldStatus_Recover(status);
    }

    private void ShowPlacing(FieldStatus status, _SD_CharaSkillEffectMaster effect)
    {
        var kind = CheckEffectType_Recover(status.StatusType);
        // Direct recoveries play their own animation when they run, and statuses that end with the
        // skill's attack get none. Leave before the hold is taken, as nothing would give it back.
        if (kind is RecoverKind.Hp or RecoverKind.Status || Logic.GetLogic(status.StatusType).Moment == FieldStatusMoment.SkillAttackEnd)
            return;
        var effects = battlemainobj.uimanager.PlayerSkillEffectAnimManager;
        // Every branch below has to pass on hold.Dispose or call it; a new target type without an
        // animation belongs with the default, which gives the hold back at once.
        var hold = battlemainobj.BuffIconUpdateHolds.Take($"icon of status {status.StatusType}");
        switch (status.TargetType)
        {
            case EffectTarget.SELF or EffectTarget.CHARA:
                effects.PlayPlayerBuffSingleAnimation([status.TargetNum], hold.Dispose);
                break;
            case EffectTarget.CHARAALL when kind == RecoverKind.Regenerate:
                effects.PlayPlayerRegenerateBuffAllAnimation(hold.Dispose);
                break;
            case EffectTarget.CHARAALL:
                var party = battlemainobj.PartyMembersManagerObj;
                var members = party.GetCharaSkillEffectTargetByType(effect.skilleffect_target_race, effect.skilleffect_target_attribute, effect.skilleffect_target_role);
                // The animation for everybody is used only when the filters by race, attribute and
                // role let the whole party through: 5 of 5 members get it, 3 of 5 are shown
                // singly.
                if (members.Count == party.partyCharas.Count)
                    effects.PlayPlayerBuffAllAnimation(hold.Dispose);
                else
                    effects.PlayPlayerBuffSingleAnimation(members, hold.Dispose);
                break;
            case EffectTarget.ENEMYALL:
                effects.PlayEnemyDebuffAllAnimation(hold.Dispose);
                break;
            case EffectTarget.ENEMY:
                effects.PlayEnemyDebuffSingleAnimation(status.TargetNum, hold.Dispose);
                break;
            default:
                hold.Dispose();
                break;
        }
    }

    /// <summary>
    /// Each sound is played at most once, however many statuses were placed, and a mixed skill
    /// plays both. Hit point recoveries count as buffs, so they sound here in addition to their
    /// healing sound.
    /// </summary>
    private void PlayPlacedSounds(List<FieldStatus> placed)
    {
        if (placed.Exists(CheckEffect_BuffParamUp))
            battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_SKILL_BUFF);
        if (placed.Exists(CheckEffect_BuffParamDown))
            battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_SKILL_DEBUFF);
    }
}
