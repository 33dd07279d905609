namespace Orvel.Masters;

/// <summary>A level, as the row's id, and the total experience at which it is reached.</summary>
public abstract class ExpLevel
{
    public int ID;
    public int exp;
}
