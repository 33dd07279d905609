namespace Orvel.Game;

/// <summary>A covered screen is the best moment to clean up.</summary>
public static class UnusedResources
{
    /// <summary>
    /// Collects what earlier scenes have left and closes the gaps, so that the system gets their memory back. That takes most of
    /// a frame.
    /// </summary>
    public static void Release() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
}
