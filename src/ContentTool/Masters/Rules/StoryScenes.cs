using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// The scenes that have been written. The story quest n of chapter c plays scene c × 100 + n × 10 + 1 before its battle
/// and the next number after it; a character's talk on the home screen has the number of the character.
/// </summary>
internal sealed class StoryScenes
{
    private readonly Dictionary<(ScenarioKind Kind, int Number), CsvRow> _scenes = [];

    /// <param name="folder">Holds the .story files; without it no battle has a scene yet.</param>
    public StoryScenes(string folder)
    {
        if (!Directory.Exists(folder))
            return;
        foreach (var file in Directory.EnumerateFiles(folder, "*.story").Order())
        {
            foreach (var heading in Headings(file))
            {
                if (!_scenes.TryAdd((KindOf(file), heading.Int("number")), heading))
                    throw heading.Fault("number", "there are two scenes with this number");
            }
        }
    }

    public static void Make(MasterContent content, StoryScenes scenes)
    {
        foreach (var ((kind, number), heading) in scenes._scenes)
        {
            content.Add(heading, new _SD_ScenarioDataMaster
            {
                ID = number,
                scenario_type = (int)kind,
                scenario_id = number,
                chapter_name = heading.Text("number"),
                sub_title = heading.Text("title"),
            });
        }
    }

    public (int Before, int After) Around(CsvRow quest, int category)
    {
        if (category != QuestCategory_DEF.STORY || quest.Int("difficulty") > 0)
            return (0, 0);
        var chapter = quest.Int("area") % 100;
        var first = chapter * 100 + quest.Int("order") * 10 + 1;
        return (IfWritten(first), IfWritten(first + 1));

        int IfWritten(int number) => _scenes.ContainsKey((ScenarioKind.Story, number)) ? number : 0;
    }

    public bool HasTalk(int character) => _scenes.ContainsKey((ScenarioKind.Talk, character));

    private static ScenarioKind KindOf(string file) => Path.GetFileNameWithoutExtension(file) switch
    {
        "tutorial" => ScenarioKind.Tutorial,
        "talks" => ScenarioKind.Talk,
        _ => ScenarioKind.Story,
    };

    /// <summary>The lines like "== 221 聞こえすぎる人".</summary>
    private static IEnumerable<CsvRow> Headings(string file)
    {
        var line = 0;
        foreach (var text in File.ReadLines(file))
        {
            line++;
            if (text.Split(' ', 3) is ["==", var number, var title])
                yield return new CsvRow(file, line, ["number", "title"], [number, title]);
        }
    }
}
