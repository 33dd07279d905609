namespace Orvel.Masters;

/// <summary>An item of the daily reward of a co-op quest.</summary>
public class _SD_CoopBattleDailyRewardItemMaster
{
    public int ID;
    public int quest_master_id;
    public int category_id;
    public int master_id;
    public int count;
}
