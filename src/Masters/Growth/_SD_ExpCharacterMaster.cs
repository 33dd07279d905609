namespace Orvel.Masters;

/// <summary>The total experience at which a character reaches a level.</summary>
public class _SD_ExpCharacterMaster
{
    public int ID;
    public int exp;
}
