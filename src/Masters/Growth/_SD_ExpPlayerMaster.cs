namespace Orvel.Masters;

/// <summary>The total experience at which a player reaches a rank.</summary>
public class _SD_ExpPlayerMaster
{
    public int ID;
    public int exp;
}
