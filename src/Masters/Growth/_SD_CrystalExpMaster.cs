namespace Orvel.Masters;

/// <summary>One level of a table that crystals grow by.</summary>
public class _SD_CrystalExpMaster
{
    public int ID;
    public int exp_table_id;
    public int level;
    /// <summary>The total experience at which the level is reached; each item spent is one point.</summary>
    public int cost;
    public int hp;
    public int atk;
    public int ta;
}
