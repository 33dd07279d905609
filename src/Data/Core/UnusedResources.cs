namespace Orvel.Game;

/// <summary>A covered screen is the best moment to clean up.</summary>
public static class UnusedResources
{
    /// <summary>Collects beside the game: nobody waits for it.</summary>
    public static void Release() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
}
