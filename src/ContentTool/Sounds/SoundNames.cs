using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>What can be heard: the names of all music and effects that a content has.</summary>
internal static class SoundNames
{
    private static readonly string[] Beginnings = ["bgm_", "se_"];

    /// <summary>Whether a word of a prefab or a clip means a sound.</summary>
    public static bool IsOne(string word) => Beginnings.Any(x => word.StartsWith(x, StringComparison.Ordinal));

    public static HashSet<string> Of(string content)
    {
        var sound = Path.Combine(content, "sound");
        var patches = new PatchBook();
        foreach (var file in FilesOf("effects", CueSheetReader.PatchExtension).Order(StringComparer.Ordinal))
            patches.Read(file, File.ReadAllText(file));
        return [.. FilesOf("music", CueSheetReader.ScoreExtension).Select(static x => Path.GetFileNameWithoutExtension(x)), .. patches.Patches.Select(static x => x.Name)];

        IEnumerable<string> FilesOf(string folder, string extension) => Directory.EnumerateFiles(Path.Combine(sound, folder), "*" + extension);
    }
}
