/*
 * Times the opening of the sprite index, then the loading of the interface's atlas and of the
 * eleven atlases of a battle.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.Benchmarks;

/// <summary>What the game waits for before it can show its first picture, and before a battle.</summary>
internal sealed class SpritesBenchmark : IBenchmark
{
    private static readonly string[] Battle =
    [
        "backgrounds/land_1", "grounds", "blocks", "interface/battle", "icons/skills",
        "figures/10100100", "figures/10200100", "figures/10300100", "figures/10400100", "figures/10500200", "figures/10600100",
    ];

    public string Name => "sprites";

    public IEnumerable<Measurement> Run()
    {
        var folder = Path.Combine("artifacts", "content", "art");
        yield return Measurement.Time("open the index of all sprites", 60, () => SpriteStore.Open(folder));
        SKSurface.Create(new SKImageInfo(1, 1)).Dispose(); // The window has loaded Skia by then.
        yield return Measurement.Time("load the interface", 150, () => Load(folder, "interface/common"));
        yield return Measurement.Time("load the pictures of a battle", 400, () => Load(folder, Battle));
    }

    /// <summary>
    /// Opens a store of its own, so the opening counts in each time and no atlas is taken over from
    /// an earlier measurement's store.
    /// </summary>
    private static void Load(string folder, params string[] atlases)
    {
        var store = SpriteStore.Open(folder);
        // The loads are all started before the wait, so the time is that of the whole group
        // together.
        Task.WaitAll(atlases.Select(atlas => store.FindAtlas(atlas)!.Load()));
    }
}
