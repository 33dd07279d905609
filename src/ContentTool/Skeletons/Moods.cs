namespace Orvel.ContentTool;

/// <summary>The names by which the game asks for the faces of figures.</summary>
internal static class Moods
{
    /// <summary>Battles and stories call the same mood by different names.</summary>
    private static readonly string[][] Same = [["hurt", "damage"], ["fight", "attack"]];

    /// <summary>The labels of an attachment that shows a mood, as skeletons write them: "face_hurt: face_damage:".</summary>
    public static string Labels(string mood) =>
        string.Join(' ', (Array.Find(Same, names => names.Contains(mood)) ?? [mood]).Select(static name => $"face_{name}:"));
}
