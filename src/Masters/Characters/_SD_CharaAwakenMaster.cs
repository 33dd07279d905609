namespace Orvel.Masters;

/// <summary>The souls that awakening to a level costs.</summary>
public class _SD_CharaAwakenMaster
{
    public int id;
    public int awaken_level;
    public int level_up_soul_cost;
}
