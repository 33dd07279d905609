namespace Orvel.Masters;

/// <summary>A reward for drawing a featured character.</summary>
public class _SD_GachaPickupRewardMaster
{
    public int ID;
    /// <summary>Its GachaCoreMaster.</summary>
    public int gacha_master_id;
    public int chara_master_id;
    public int category_id;
    public int master_id;
    public int count;
}
