/*
 * Looks up skills, abilities and bad statuses, mostly by their own id.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_CharaSkillMaster? GetCharaSkillData(int id) => Find<_SD_CharaSkillMaster>(id);

    /// <summary>A copy of the effect, which a battle may change.</summary>
    public _SD_CharaSkillEffectMaster? GetCharaSkillEffectData(int id) => Find<_SD_CharaSkillEffectMaster>(id)?.Clone();

    /// <summary>
    /// Rows come in table order, not in the order of ids, and unknown ids are left out without a
    /// report. Unlike GetCharaSkillEffectData, it does not clone them, so callers must not change
    /// them.
    /// </summary>
    public IReadOnlyList<_SD_CharaSkillEffectMaster> GetCharaSkillEffectsByIds(IReadOnlyList<int> ids) =>
        Table<_SD_CharaSkillEffectMaster>().Where(effect => ids.Contains(effect.ID));

    public _SD_AbilityEffectMaster? GetCharaAbilityEffectData(int id) => Find<_SD_AbilityEffectMaster>(id);

    public _SD_BadStatusMaster? GetBadStatusMaster(int id) => Find<_SD_BadStatusMaster>(id);

    /// <summary>
    /// Matches type_id rather than ID, hence the scan instead of Find.
    /// </summary>
    public _SD_BadStatusTextMaster? GetBadStatusTextMaster(int typeId) =>
        OrMiss(Table<_SD_BadStatusTextMaster>().First(text => text.type_id == typeId), typeId);
}
