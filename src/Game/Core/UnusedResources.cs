using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What the game lets go of between two screens.</summary>
public static class UnusedResources
{
    /// <summary>Collects beside the game: nobody waits for it.</summary>
    public static void Release()
    {
        Resources.ReleaseUnused();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
    }
}
