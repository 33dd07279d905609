namespace Orvel.Masters;

/// <summary>Stamina comes back by itself, point by point, up to the player's maximum.</summary>
public static class StaminaRecovery
{
    public const int SecondsPerPoint = 300;

    /// <returns>The stamina at <paramref name="now"/> and the time from which the next point counts.</returns>
    public static (int Stamina, long UpdatedAt) Recover(int stamina, int maximum, long updatedAt, long now)
    {
        if (stamina >= maximum)
            return (stamina, now);
        if (now <= updatedAt)
            return (stamina, updatedAt);

        var gained = (now - updatedAt) / SecondsPerPoint;
        return stamina + gained >= maximum
            ? (maximum, now)
            : (stamina + (int)gained, updatedAt + gained * SecondsPerPoint);
    }
}
