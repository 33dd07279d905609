namespace Orvel.Masters;

/// <summary>The waves of a quest; the lists run by wave.</summary>
public class _SD_EnemyWaveMaster
{
    public int ID;
    public int wave_num;
    /// <summary>How the enemies stand.</summary>
    public int[] enemy_position_id;
    public int[] enemy_group_id;
}
