/*
 * Checks abilities at given moments of the battle, for the party first and then for the living
 * enemies, and refreshes the buff icons of each side after its check. Most entry points only name
 * a timing and go through CheckAbilities; the one for a block at rest has its own test because
 * several timings meet there. EffectTurnUpdateAll closes a turn: party effects, then ailment
 * damage, then enemy effects. The counts and rates further down are queries that change no battle
 * state here, apart from the caller's ref values.
 */
using Orvel.Game;
using static Orvel.Masters.charaabilitymaster_timing_DEFINE;

namespace Orvel.InGame;

/// <summary>The moments at which abilities of members and enemies take hold, and the end of a turn for their effects.</summary>
public abstract partial class OrvelBattleMain
{
    /// <summary>A block has come to rest, and its tricks are counted.</summary>
    public void AbilityActivateCheck_BlockSet()
    {
        // Null when there is no last block; the timings that do not look at the attribute still
        // work then.
        var attribute = blockController.LastSpawnOrvelObject?.attribute;
        // Four timings share this moment, each with its own condition. In turn 5, a SKILLAFTERSELF
        // ability passes only for a member whose skillUseTurn is 5, while SKILLAFTERALL asks about
        // the whole party. Enemies are checked below for BLOCKSTABLE alone.
        playerActionController.ActivateAbilities((member, ability) => ability.ability_timing switch
        {
            BLOCKSTABLE => true,
            CHARACOLORBLOCKS => member.GetCharaSDData.attribute == attribute,
            SKILLAFTERSELF => member.skillUseTurn == TurnCount,
            SKILLAFTERALL => PartyMembersManagerObj.CheckSkillUseTurn(TurnCount),
            _ => false,
        });
        PartyMembersManagerObj.UpdateBuffIconViewAll();
        EnemyAblityActivateCheck(static x => x == BLOCKSTABLE);
    }

    public void AbilityActivateCheck_TrickPlay() => CheckAbilities(TRICKPLAY, isTrickCheckOk: true);

    public void AbilityActivateCheck_GimmickPlay() => CheckAbilities(GIMMICKPLAY);

    public void AbilityActivateCheck_TurnUpdate() => CheckAbilities(TURN_UPDATE);

    public void AbilityActivateCheck_TakeDamage() => CheckAbilities(TAKEDAMAGE, (int)CurrentPhase);

    public void AbilityActivateCheck_TakeDamageFromEnemyAttack() => CheckAbilities(TAKEDAMAGE_FROM_ENEMYATTACK, (int)CurrentPhase);

    public void AbilityActivateCheck_BlockFall() => CheckAbilities(FALLBLOCK, (int)CurrentPhase);

    public void AbilityActivateCheck_HPRecoverFromSkill() => CheckAbilities(HP_RECOVER_FROM_SKILL, (int)CurrentPhase);

    /// <summary>
    /// The timing is tested before AbilityTriggerCheck, so that check runs only for abilities meant
    /// for this moment. The loop counts because the ability's index in the enemy's list is handed
    /// on with it.
    /// </summary>
    public void EnemyAblityActivateCheck(Predicate<int> isMeant, int activatePhase = -1, bool isTrickCheckOk = false)
    {
        foreach (var enemy in EnemysManagerObj.GetEnemyAliveList())
        {
            for (var i = 0; i < enemy.abilityDatalist.Count; i++)
                if (isMeant(enemy.abilityDatalist[i].ability_timing) && enemy.abilityEffectManagerObj.AbilityTriggerCheck(enemy.abilityDatalist[i], this, isTrickCheckOk))
                    enemyActionController.AbilitySetEffectForEnemy(enemy, enemy.abilityDatalist[i], i, activatePhase);
            enemy.UpdateBuffIconView();
        }
    }

    /// <summary>The end of a turn: effects run down, and ailments hurt.</summary>
    public void EffectTurnUpdateAll()
    {
        if (!isTurnUpdate())
            return;
        var damages = new Dictionary<int, int>();
        var lastType = 0;
        foreach (var member in PartyMembersManagerObj.partyCharas)
        {
            member.abilityEffectManagerObj.EffectTurnUpdate(this);
            // The harm is taken before the ailments are updated below, so an ailment that runs out
            // in this update has still hurt.
            var (damage, type) = member.badStatusEffectManagerObj.BadStatusEffectTurnRun();
            // Damage is keyed by manageNum, but one type serves the whole party: the last hurt
            // member's. If member 0 takes 30 of type 2 and member 3 takes 50 of type 4, the
            // penalty gets both amounts with type 4.
            if (damage > 0)
                (damages[member.manageNum], lastType) = (damage, type);
            member.badStatusEffectManagerObj.EffectTurnUpdate();
            member.badStatusEffectManagerObj.EffectUpdateRuleIsMoment();
        }
        PartyMembersManagerObj.UpdateBuffIconViewAll();
        // Runs before the collected damage is dealt, so the penalty meets maximum hit points that
        // are up to date.
        PartyMembersManagerObj.ReloadMaxHPWhenNeeded();
        if (damages.Count > 0)
            BadStatusDamagePenalty(lastType, damages);
        UpdateEnemyAbilities();
    }

    /// <summary>
    /// Type 0 matches nobody, here and in the other counts that test for it; the role count passes
    /// its id on unchanged.
    /// </summary>
    public int CheckPartyAttributeCount(int type) => type == 0 ? 0 : PartyMembersManagerObj.CheckCount_Attribute(type);

    public int CheckPartyRaceCount(int type) => type == 0 ? 0 : PartyMembersManagerObj.CheckCount_Race(type);

    public int CheckPartyWeaponCount(int type) => type == 0 ? 0 : PartyMembersManagerObj.CheckCount_EquipWeaponType(type);

    public int CheckPartyRoleCount(int roleId) => PartyMembersManagerObj.CheckCount_Role(roleId);

    public virtual int CheckEnemyAttributeCount(int type) => type == 0 ? 0 : EnemysManagerObj.CheckCount_Attribute(type);

    public int CheckEnemyRaceCount(int type) => type == 0 ? 0 : EnemysManagerObj.CheckCount_Race(type);

    /// <summary>Only opponents in versus carry weapons.</summary>
    public virtual int CheckEnemyWeaponCount(int weapon) => 0;

    /// <summary>One member's rates of damage that enemies deal, added to what the caller has.</summary>
    public void CalcTakenDamageChangeRateByEnemyAttack(PartyMemberCharaManager member, ref float up, ref float down, bool isInterruptTurn)
    {
        up += member.abilityEffectManagerObj.CalcTakenDamageUpRate(isInterruptTurn) + fieldStatusManagerObj.debuffTakenDamageUpByCharaRate(member);
        if (!member.badStatusEffectManagerObj.CheckStop_Buff())
            down += fieldStatusManagerObj.buffTakenDamageDownByCharaRate(member);
        // The lower limit applies to the whole sum, the caller's share included. With down at -0.2
        // and an ability rate of -0.1 the result is -0.3, or SmallestShare if that is greater.
        // CheckStop_Buff holds back only the field's reduction, not its increase.
        down = Math.Max(FieldStatusManager.SmallestShare, down + member.abilityEffectManagerObj.CalcTakenDamageDownRate(isInterruptTurn));
    }

    /// <summary>Trick points that a skill or an ability gives.</summary>
    public void GiveTrickPoints(int points)
    {
        AddTrickPoints(points);
        PlaySEMain(DefineAudio.ASSETNAME_SE_GET_TP);
    }

    public void AddTrickPoints(int points)
    {
        // The points go to the actor whose turn it is, and the total is updated before the display
        // is refreshed.
        trickPlayControllerObj.AddTrickPlayTotalPointForInner(GetTurnActor(), points);
        trickPlayControllerObj.TrickPlayTotalPointUpdateByInner();
        uimanager.UpdateOrvelStatus_TrickPlayPointOnly();
    }

    internal void UpdateEnemyAbilities()
    {
        if (isMatchMode)
            return;
        // Goes through EnemyList, not the list of living enemies that the ability checks use.
        foreach (var enemy in EnemysManagerObj.EnemyList)
        {
            enemy.abilityEffectManagerObj.EffectTurnUpdate(this);
            enemy.UpdateBuffIconView();
        }
    }

    private void CheckAbilities(int timing, int activatePhase = -1, bool isTrickCheckOk = false)
    {
        playerActionController.ActivateAbilities((_, x) => x.ability_timing == timing, activatePhase, isTrickCheckOk);
        PartyMembersManagerObj.UpdateBuffIconViewAll();
        EnemyAblityActivateCheck(x => x == timing, activatePhase, isTrickCheckOk);
    }
}
