/*
 * Carries out an enemy's skill in two steps: SetDisturbStatusForEnemy hands each effect to the
 * logic for its type, then BringBadStatuses rolls the ailments, applies them at once and starts
 * the coroutine that shows them. The two base-setting methods build a field status from an
 * effect's data, and AbilitySetEffectForEnemy does the like for abilities. Random numbers are
 * drawn with seeds made from turn, enemy, member and ailment, so the order of the loops is part of
 * the result.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Carries out an enemy's skill: its effects one by one, then the ailments that it brings.</summary>
public partial class OrvelBattleEnemyActionController
{
    /// <summary>
    /// RollSeed and TargetSeed are added only at the draw, which keeps the choice of a target apart
    /// from the roll for success. The SeedPer values are the steps by which the running seed moves
    /// on.
    /// </summary>
    private const int RollSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKRAND;
    private const int TargetSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSTARGETCHOICERAND;
    private const int SeedPerTurn = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKADD_TURNCOUNT;
    private const int SeedPerMember = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKADD_CHARAMANAGENUM;
    private const int SeedPerStatus = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKADD_ETC;

    public void SetDisturbStatusForEnemy(EnemyManager enemy, EnemyAction action)
    {
        if (enemy.GetSkillData() is not { } skill)
            return;
        var effects = enemy.GetSkillEffects(skill.ID);
        // Runs parallel to effects: logics[i] belongs to effects[i].
        var logics = effects.ConvertAll(x => battleMain.EnemyGimmickLogicManager.GetLogic(x.Data.effect_type));
        // The last effect alone decides the attack flag, and a single nameless logic makes the
        // other flag false. A skill without effects passes false and true.
        Names.Add(enemy, logics.LastOrDefault()?.IsAttack == true, !logics.Exists(static x => x.IsNameless));
        for (var i = 0; i < effects.Count; i++)
            logics[i].SetDisturbStatusForEnemy(effects[i], enemy, action);
        BringBadStatuses(enemy, skill.ID);
    }

    /// <summary>Holds the enemies' turn until the answer is called, which also lights the field up again.</summary>
    public Action WaitForDisturbance(string reason)
    {
        var hold = DisturbHolds.Take(reason);
        return () =>
        {
            hold.Dispose();
            EnemyBlackBGEnd();
        };
    }

    /// <summary>What comes without a skill, as in a match, is named by the skill with the effect's own number.</summary>
    public FieldStatusManager.FieldStatus SetDisturbStatusBaseSettingByEnemy(EnemyManager enemy, EnemySkillEffect effect, int statusType)
    {
        // Adds source and target to the common part. For a random enemy the roll is a position
        // among the living and is turned into that enemy's number: with 0 and 2 alive, a roll of 1
        // means number 2. If nobody lives, the acting enemy is the target.
        var status = SetDisturbStatusBaseSetting(effect, statusType);
        status.SourceType = FieldStatusManager.FieldStatus.FIELD_SOURCETYPE_ENEMY;
        status.SourceNum = enemy.manageNum;
        status.SourceAttackCount = enemy.attackCount;
        status.EffectSourceID = enemy.GetSkillData()?.ID ?? effect.Data.ID;
        status.TargetNum = status.TargetType switch
        {
            EffectTarget.CHARAALL or EffectTarget.ENEMYALL or EffectTarget.CHARA => 0,
            EffectTarget.ENEMY => Enemies.GetEnemyAliveList() is { Count: > 0 } alive ? alive[battleMain.RandamRangeForMultiInt(0, alive.Count, 0)].manageNum : enemy.manageNum,
            _ => enemy.manageNum,
        };
        return status;
    }

    /// <summary>
    /// Only the effect's first value and rate type go into the status. The elapsed time and the
    /// turn count are noted as they stand now, beside the durations they belong to.
    /// </summary>
    public FieldStatusManager.FieldStatus SetDisturbStatusBaseSetting(EnemySkillEffect effect, int statusType) => new()
    {
        StatusType = statusType,
        EffectTurn = effect.Data.extend_turn,
        EffectSecond = effect.Data.extend_second,
        SettedEffectSecond = Display.TurnTimeElapseTotal,
        SettedEffectPower = effect.Value(0),
        rateType = effect.RateType(0),
        EffectSourceType = FieldStatusManager.FieldStatus.FIELD_EFFECTSOURCETYPE_ENEMYDISTURB,
        EffectType = effect.Data.effect_type,
        SpawnedTurnCount = battleMain.TurnCount,
        effectNum = effect.Number,
        TargetType = effect.Data.skilleffect_target,
        TargetRace = effect.Data.skilleffect_target_race,
        TargetAttribute = -1,
        skillEffectID = effect.Data.ID,
    };

    public void AbilitySetEffectForEnemy(EnemyManager enemy, _SD_EnemyAbilityMaster ability, int listNumber, int activatePhase)
    {
        if (Game.MasterDataStore.Instance.GetEnemyAbilityEffectData(ability.ability_effect_id) is not { } effect)
            return;
        // Effects and parameters lie in parallel arrays. Empty slots are skipped, but Column keeps
        // the place in the table: [5, 0, 7] gives columns 0 and 2.
        for (var i = 0; i < effect.ability_effect.Length; i++)
            if (effect.ability_effect[i] != 0)
                enemy.abilityEffectManagerObj.FlashEffectRun(enemy.abilityEffectManagerObj.AddEffect(new AbilityEffectWork
                {
                    Terms = AbilityTerms.Of(ability),
                    abilitylistnum = listNumber,
                    Column = i,
                    effect_id = effect.ID,
                    effect_type = effect.ability_effect[i],
                    effect_param = effect.ability_param[i],
                    activatePhase = activatePhase,
                    activateTurnCount = battleMain.TurnCount,
                }));
    }

    public bool CheckTargetBadStatus(int type) => Party.partyCharas.Exists(x => x.badStatusEffectManagerObj.CheckTargetBadStatus(type));

    /// <summary>Tries every ailment of the skill on its targets, and shows what has become of it.</summary>
    private void BringBadStatuses(EnemyManager enemy, int skillId)
    {
        var struck = new Dictionary<int, List<PartyMemberCharaManager>>();
        var hasAnyTakenHold = false;
        // Enemy 1 in turn 3 starts from 1 + 3 * SeedPerTurn. The seed then runs on through all
        // ailments and members by ref.
        var seed = enemy.manageNum + battleMain.TurnCount * SeedPerTurn;
        foreach (var status in enemy.GetBadStatusEffectData(skillId))
        {
            var targets = status.target_single == 1
                ? [Party.partyCharas[battleMain.RandamRangeForMultiInt(0, Party.partyCharas.Count, seed + TargetSeed)]] : Party.partyCharas;
            // The |= still calls BadStatusSet after a success; a short-circuiting || would leave
            // the remaining members without their roll.
            foreach (var member in targets)
                hasAnyTakenHold |= BadStatusSet(status, member, skillId, ref seed);
            // Entries of the same kind are merged without duplicates: one that aims at A and
            // another at A and B make a single show over both. Those who resisted are included.
            struck[status.type_id] = [.. struck.GetValueOrDefault(status.type_id, []).Union(targets)];
            seed += SeedPerStatus;
        }
        if (struck.Count == 0)
            return;
        enemy.PlaySkillDebuffAttackVoice();
        // The resistance is used up once per kind and only after all rolls. Taking it off earlier
        // could let the same skill through to a later member.
        foreach (var type in struck.Keys)
            Party.BadStatusResistCountSub(type);
        battleMain.Start(PlayBadStatuEffectAsync(struck, hasAnyTakenHold));
    }

    /// <summary>True when the ailment takes hold.</summary>
    private bool BadStatusSet(_SD_BadStatusMaster status, PartyMemberCharaManager member, int skillId, ref int seed)
    {
        // The steps add up: for members 0, 1 and 2 the seed has grown by 0, 1 and 3 times
        // SeedPerMember.
        seed += member.manageNum * SeedPerMember;
        var roll = battleMain.RandamRangeForMultiInt(0, badstatusmaster_factor_DEFINE.APPLY_PER, seed + RollSeed);
        // The roll lies from 0 to APPLY_PER - 1, so an apply_param of 0 never takes hold and one
        // of APPLY_PER does unless a resistance is left. The seed has moved on by then, so a
        // resistance does not shift the rolls that follow.
        if (Party.CheckBadStatusResistCount(status.type_id) > 0 || roll >= status.apply_param)
            return false;
        member.badStatusEffectManagerObj.AddEffect(status, battleMain.TurnCount, skillId);
        // An ailment of this rule also lengthens the member's skill wait at once, on top of the
        // effect just added; zero or a negative number changes nothing.
        if (status is { reset_rule: badstatusmaster_reset_rule_DEFINE.MOMENT, action_turn_add: > 0 })
            member.AddSkillTurn(status.action_turn_add);
        return true;
    }
}
