namespace Orvel.Masters;

/// <summary>A reward for a number of draws.</summary>
public class _SD_GachaRollRewardMaster
{
    public int ID;
    /// <summary>Its GachaCoreMaster.</summary>
    public int gacha_master_id;
    public int required_roll_count;
    public int category_id;
    public int master_id;
    public int count;
}
