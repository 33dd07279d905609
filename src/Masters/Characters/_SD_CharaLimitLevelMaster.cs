namespace Orvel.Masters;

/// <summary>The level cap at one limit step of a group of characters.</summary>
public class _SD_CharaLimitLevelMaster
{
    public int id;
    public int chara_limit_level_group_id;
    public int limit_step;
    public int limit_level;
}
