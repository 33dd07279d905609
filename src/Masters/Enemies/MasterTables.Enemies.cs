/*
 * Looks up the enemy rows of the master tables and follows the links between them. A wave row
 * leads to groups and these to enemies; an enemy leads to its skills, either from its own list or,
 * if it has an action group, from the rows of that group. Skills lead on to effects, and from
 * effects that summon come the enemies called for help.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    /// <summary>
    /// The value_order of the row that holds the ID of the summoned enemy among the values of a
    /// summoning effect.
    /// </summary>
    private const int SummonedEnemyValue = 1;

    public _SD_EnemyWaveMaster? GetEnemyWaveData(int id) => Find<_SD_EnemyWaveMaster>(id);

    public _SD_EnemyGroupMaster? GetEnemyGroupData(int id) => Find<_SD_EnemyGroupMaster>(id);

    public _SD_EnemyMaster? GetEnemyData(int id) => Find<_SD_EnemyMaster>(id);

    public _SD_EnemyActionMaster[] GetEnemyActionData(int actionGroupId) =>
        OrMissAll(Table<_SD_EnemyActionMaster>().Where(action => action.action_group == actionGroupId), actionGroupId);

    /// <summary>The enemies of all waves, each once, in the order in which they come.</summary>
    public IEnumerable<int> GetEnemyIdsOfWaves(int waveId) => GetEnemyWaveData(waveId) is { } waves
        ? waves.enemy_group_id.Take(waves.wave_num).SelectMany(group => GetEnemyGroupData(group)?.enemy_id ?? []).Where(static id => id != 0).Distinct()
        : [];

    /// <summary>The same with those whom these enemies call for help.</summary>
    public IEnumerable<int> GetEnemyIdsWithSummoned(int waveId)
    {
        // The list is read twice below, once for itself and once for the summons, so it is stored
        // to walk the waves only once.
        var enemies = GetEnemyIdsOfWaves(waveId).ToList();
        // Goes one level deep: enemies that a summoned enemy would call are not followed. If the
        // waves hold 5 and 7, and 7 summons 5 and 9, the result is 5, 7, 9.
        return enemies.Concat(enemies.SelectMany(GetSummonedEnemyIds)).Distinct();
    }

    /// <summary>The skills of an enemy's actions, in their order.</summary>
    public IEnumerable<int> GetEnemySkillIds(int enemyId) => GetEnemyData(enemyId) is { } enemy
        ? (enemy.action_group == 0 ? enemy.action_id : GetEnemyActionData(enemy.action_group).Select(static action => action.enemy_skill_id)).Where(static id => id > 0)
        : [];

    public _SD_EnemyActionStartTextMaster? GetEnemyActionStartTextMaster(int id) =>
        Find<_SD_EnemyActionStartTextMaster>(id);

    public _SD_EnemySkillMaster? GetEnemySkillData(int id) => Find<_SD_EnemySkillMaster>(id);

    public _SD_EnemyGimmick_SkillEffectMaster? GetEnemyGimmickSkillEffectData(int id) =>
        Find<_SD_EnemyGimmick_SkillEffectMaster>(id);

    public _SD_EnemySkillEffectValueMaster[] GetEnemySkillEffectValueData_FromeffectID(int effectid) =>
        OrMissAll(Table<_SD_EnemySkillEffectValueMaster>().Where(value => value.skill_effect_id == effectid), effectid);

    public _SD_EnemyAbilityMaster? GetEnemyAbilityData(int id) => Find<_SD_EnemyAbilityMaster>(id);

    public _SD_EnemyAbilityEffectMaster? GetEnemyAbilityEffectData(int id) => Find<_SD_EnemyAbilityEffectMaster>(id);

    /// <summary>
    /// Runs only while the result is read, and can give the same ID more than once; the caller
    /// removes repeats.
    /// </summary>
    private IEnumerable<int> GetSummonedEnemyIds(int enemyId)
    {
        // A skill without a row adds nothing. An effect of 0 or less is dropped before its lookup,
        // and values are fetched only for effects that summon. Each such effect gives at most one
        // enemy, from the first value row with the right order.
        foreach (var effect in GetEnemySkillIds(enemyId).SelectMany(skill => GetEnemySkillData(skill)?.skill_effect_id ?? []))
            if (effect > 0 && GetEnemyGimmickSkillEffectData(effect)?.effect_type == enemygimmick_skilleffectmaster_effecttype_DEFINE.SUMMON_ENEMY
                && Array.Find(GetEnemySkillEffectValueData_FromeffectID(effect), static value => value.value_order == SummonedEnemyValue) is { } summoned)
                yield return summoned.value;
    }
}
