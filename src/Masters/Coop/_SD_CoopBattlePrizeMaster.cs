namespace Orvel.Masters;

/// <summary>A prize that a player can win in a co-op battle.</summary>
public class _SD_CoopBattlePrizeMaster
{
    public int ID;
    public int quest_master_id;
    public string name;
    public int prize_type;
    public int prize_rank;
    public int priority;
}
