namespace Orvel.Masters;

/// <summary>A prize that a player can win in a co-op battle.</summary>
public class _SD_CoopBattlePrizeMaster
{
    public int ID;
    public int quest_master_id;
    public string name;
    /// <summary>What it measures: <see cref="CoopBattlePrizeType_DEF"/>.</summary>
    public int prize_type;
    public int prize_rank;
    /// <summary>The lowest is given first and shown largest.</summary>
    public int priority;
}
