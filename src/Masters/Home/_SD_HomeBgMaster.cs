namespace Orvel.Masters;

/// <summary>The home background that clearing a quest brings.</summary>
public class _SD_HomeBgMaster
{
    public int ID;
    public int quest_id;
    public int bg_id;
}
