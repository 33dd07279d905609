namespace Orvel.Masters;

/// <summary>How the number of plays of a quest or an area is limited.</summary>
public static class PlayLimit
{
    public const int Unlimited = 1;
    public const int Limited = 2;
    public const int Daily = 3;
}
