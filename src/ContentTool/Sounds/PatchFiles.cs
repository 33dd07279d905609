using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>The files that describe what sounds are made of.</summary>
internal static class PatchFiles
{
    /// <summary>Those of all effects, in the order in which they may use each other.</summary>
    /// <param name="sound">The folder content/sound.</param>
    public static string[] OfEffects(string sound) =>
        [.. Directory.EnumerateFiles(Path.Combine(sound, "effects"), "*" + CueSheetReader.PatchExtension).Order(StringComparer.Ordinal)];

    public static PatchBook Read(params IEnumerable<string> files)
    {
        var patches = new PatchBook();
        foreach (var file in files)
            patches.Read(file, File.ReadAllText(file));
        return patches;
    }
}
