namespace Orvel.Masters;

public partial class MasterTables
{
    /// <summary>The level cap of a character whose group is unknown.</summary>
    private const int DefaultLimitLevel = 100;

    /// <param name="quiet">Whether an unknown id is expected and goes unreported.</param>
    public _SD_CharaMaster? GetCharaData(int id, bool quiet = false) =>
        quiet ? Table<_SD_CharaMaster>().Find(id) : Find<_SD_CharaMaster>(id);

    public IEnumerator<_SD_CharaMaster> GetCharaMasterEnumerator() =>
        Table<_SD_CharaMaster>().Each(_ => true).GetEnumerator();

    public bool HasCharaRole(int id, int roleId) => GetCharaData(id) is { } chara && HasCharaRole(chara, roleId);

    public bool HasCharaRole(_SD_CharaMaster chara, int roleId) => chara.role_id?.Contains(roleId) ?? false;

    /// <summary>The character's roles in its own order; unknown ones are left out.</summary>
    public List<_SD_CharaRoleMaster> GetCharaRoles(_SD_CharaMaster chara)
    {
        var roles = Table<_SD_CharaRoleMaster>();
        return [.. (chara.role_id ?? []).Select(roles.Find).OfType<_SD_CharaRoleMaster>()];
    }

    public _SD_CharaAbilityMaster? GetCharaAbilityData(int id) => Find<_SD_CharaAbilityMaster>(id);

    public _SD_CharaAwakenMaster? GetCharaAwakenData(int awakenLevel) =>
        Find<_SD_CharaAwakenMaster>(awakenLevel, "awaken_level");

    /// <summary>The voices of a character, looked up at each enumeration.</summary>
    public IEnumerable<_SD_CharaVoiceMaster> GetCharaVoices(int charaMasterID) =>
        Table<_SD_CharaVoiceMaster>().Each(voice => voice.chara_master_id == charaMasterID);

    public _SD_ProtagonistMaster? GetProtagonistMaster()
    {
        if (Table<_SD_ProtagonistMaster>().Rows is [var protagonist, ..])
            return protagonist;
        ReportMiss("Error _SD_ProtagonistMaster(GetProtagonistMaster) is NotFound");
        return null;
    }

    public _SD_CountryMaster? GetCountryMaster(int id) => Find<_SD_CountryMaster>(id);

    /// <summary>The limit steps of a group in rising order.</summary>
    public ReadOnlySpan<_SD_CharaLimitLevelMaster> GetCharaLimitLevelMasters(int groupID)
    {
        var rows = Table<_SD_CharaLimitLevelMaster>().Rows;
        var start = ~rows.BinarySearch(new _SD_CharaLimitLevelMaster.FindComparableFromGroupID(groupID));
        if (start == rows.Length || (start == 0 && rows[0].chara_limit_level_group_id != groupID))
            OrMiss<_SD_CharaLimitLevelMaster>(null, groupID);
        var count = 0;
        while (start + count < rows.Length && rows[start + count].chara_limit_level_group_id == groupID)
            count++;
        return rows.Slice(start, count);
    }

    /// <summary>The level cap at a limit step; without a row for the step, that of the step below.</summary>
    public int GetCharaLimitLevel(int groupID, int limitStep)
    {
        var steps = GetCharaLimitLevelMasters(groupID);
        if (steps.IsEmpty)
            LogError($"groupID({groupID})が見つかりませんでした。return {DefaultLimitLevel}");

        var level = DefaultLimitLevel;
        foreach (var step in steps)
        {
            if (step.limit_step == limitStep)
                return step.limit_level;
            if (step.limit_step > limitStep)
            {
                LogError($"groupID({groupID})のlimitStep:({limitStep})が見つかりませんでした。return {level}");
                return level;
            }

            level = step.limit_level;
        }

        return level;
    }

    /// <summary>What opens a limit step, by the <c>id</c> of its row.</summary>
    public ReadOnlySpan<_SD_CharaLimitLevelOpenItemMaster> GetCharaLimitLevelOpenItems(int levelMasterId)
    {
        var rows = Table<_SD_CharaLimitLevelOpenItemMaster>().Rows;
        var start = ~rows.BinarySearch(new _SD_CharaLimitLevelOpenItemMaster.FindComparableFromLevelMasterID(levelMasterId));
        var count = 0;
        while (start + count < rows.Length && rows[start + count].chara_limit_level_master_id == levelMasterId)
            count++;
        return rows.Slice(start, count);
    }
}
