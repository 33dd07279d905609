namespace Orvel.Masters;

/// <summary>The enemies of one wave.</summary>
public class _SD_EnemyGroupMaster
{
    public int ID;
    public string bgm_id;
    public int[] enemy_id;
}
