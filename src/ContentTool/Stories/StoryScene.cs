/*
 * Cuts the .story files of a folder into scenes. ReadAll takes the files in ordinal order and
 * hands each to Read, which drops remarks and blank lines and parts the rest at the headings; a
 * missing folder gives no scenes. It all runs lazily, so a bad heading throws while the caller
 * enumerates, after the scenes before it were handed out.
 */
namespace Orvel.ContentTool;

/// <summary>A scene as it was written: a heading like "== 221 聞こえすぎる人" and the lines below it.</summary>
internal sealed record StoryScene(ScenarioKind Kind, int Number, string Title, StoryLine Heading, IReadOnlyList<StoryLine> Lines)
{
    private const string HeadingMark = "==", Remark = "//";

    /// <summary>All scenes of the .story files of a folder. What a file is called says what kind they are.</summary>
    public static IEnumerable<StoryScene> ReadAll(string folder) =>
        Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.story").Order(StringComparer.Ordinal).SelectMany(Read) : [];

    private static IEnumerable<StoryScene> Read(string file)
    {
        // The number is given before blank lines drop out, so that a fault still points to the
        // right line of the file.
        var lines = File.ReadLines(file)
            .Select((text, index) => new StoryLine(file, index + 1, text.Split(Remark)[0].Trim()))
            .Where(static line => line.Text != "").ToList();
        if (lines.Count > 0 && !lines[0].Text.StartsWith(HeadingMark, StringComparison.Ordinal))
            throw lines[0].Fail("A story begins with a heading like '== 221 title'.");
        for (var first = 0; first < lines.Count;)
        {
            var next = lines.FindIndex(first + 1, static line => line.Text.StartsWith(HeadingMark, StringComparison.Ordinal));
            var end = next < 0 ? lines.Count : next;
            yield return lines[first].Text.Split(' ', 3) is [HeadingMark, var number, var title] && int.TryParse(number, out var found)
                ? new StoryScene(KindOf(file), found, title, lines[first], lines[(first + 1)..end])
                : throw lines[first].Fail("A heading is written '== 221 title'.");
            first = end;
        }
    }

    private static ScenarioKind KindOf(string file) => Path.GetFileNameWithoutExtension(file) switch
    {
        "tutorial" => ScenarioKind.Tutorial,
        "talks" => ScenarioKind.Talk,
        _ => ScenarioKind.Story,
    };
}
