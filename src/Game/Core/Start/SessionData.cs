namespace Orvel.Game;

/// <summary>What the out-game scene has made of the master tables, for everybody until the player returns to the title.</summary>
public sealed class SessionData
{
    private static SessionData? instance;

    public static SessionData Instance => instance ??= new SessionData();

    public static void Reset() => instance = null;
}
