namespace Orvel.Masters;

/// <summary>The souls that awakening to a level costs.</summary>
public class _SD_CharaAwakenMaster
{
    public int id;
    /// <summary>The rarity that is reached.</summary>
    public int awaken_level;
    public int level_up_soul_cost;
}
