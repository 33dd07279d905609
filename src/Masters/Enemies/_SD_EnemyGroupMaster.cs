namespace Orvel.Masters;

/// <summary>The enemies of one wave.</summary>
public class _SD_EnemyGroupMaster
{
    public int ID;
    /// <summary>The music that begins with the wave; empty keeps what is playing.</summary>
    public string bgm_id;
    public int[] enemy_id;
}
