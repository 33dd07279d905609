namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_EnemyWaveMaster? GetEnemyWaveData(int id) => Find<_SD_EnemyWaveMaster>(id);

    public _SD_EnemyGroupMaster? GetEnemyGroupData(int id) => Find<_SD_EnemyGroupMaster>(id);

    public _SD_EnemyMaster? GetEnemyData(int id) => Find<_SD_EnemyMaster>(id);

    public _SD_EnemyActionMaster[] GetEnemyActionData(int actionGroupId) =>
        OrMissAll(Table<_SD_EnemyActionMaster>().Where(action => action.action_group == actionGroupId), actionGroupId);

    public _SD_EnemyActionStartTextMaster? GetEnemyActionStartTextMaster(int id) =>
        Find<_SD_EnemyActionStartTextMaster>(id);

    public _SD_EnemySkillMaster? GetEnemySkillData(int id) => Find<_SD_EnemySkillMaster>(id);

    public _SD_EnemyGimmick_SkillEffectMaster? GetEnemyGimmickSkillEffectData(int id) =>
        Find<_SD_EnemyGimmick_SkillEffectMaster>(id);

    public _SD_EnemySkillEffectValueMaster[] GetEnemySkillEffectValueData_FromeffectID(int effectid) =>
        OrMissAll(Table<_SD_EnemySkillEffectValueMaster>().Where(value => value.skill_effect_id == effectid), effectid);

    public _SD_EnemyAbilityMaster? GetEnemyAbilityData(int id) => Find<_SD_EnemyAbilityMaster>(id);

    public _SD_EnemyAbilityEffectMaster? GetEnemyAbilityEffectData(int id) => Find<_SD_EnemyAbilityEffectMaster>(id);
}
