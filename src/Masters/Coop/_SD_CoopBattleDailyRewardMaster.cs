namespace Orvel.Masters;

/// <summary>How many daily rewards a co-op area gives.</summary>
public class _SD_CoopBattleDailyRewardMaster
{
    public int ID;
    public int quest_area_master_id;
    /// <summary>For each player and day.</summary>
    public int daily_receive_count;
}
