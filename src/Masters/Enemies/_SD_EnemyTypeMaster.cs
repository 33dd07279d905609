namespace Orvel.Masters;

/// <summary>A type of enemy. No table of it is loaded.</summary>
public class _SD_EnemyTypeMaster
{
    public int ID;
    public string name;
}
