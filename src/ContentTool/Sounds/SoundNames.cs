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
        var music = Directory.EnumerateFiles(Path.Combine(sound, "music"), "*" + CueSheetReader.ScoreExtension);
        return [.. music.Select(static x => Path.GetFileNameWithoutExtension(x)), .. PatchFiles.Read(PatchFiles.OfEffects(sound)).Patches.Select(static x => x.Name)];
    }
}
