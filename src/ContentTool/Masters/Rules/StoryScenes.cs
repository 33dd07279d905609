using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// The scenes that have been written. The story quest n of chapter c plays scene c × 100 + n × 10 + 1 before its battle
/// and the next number after it, that of an event likewise with the number of its area; a character's talk on the home screen has the number of the character.
/// </summary>
internal sealed class StoryScenes
{
    private readonly Dictionary<(ScenarioKind Kind, int Number), CsvRow> _scenes = [];

    /// <param name="folder">Holds the .story files; without it no battle has a scene yet.</param>
    public StoryScenes(string folder)
    {
        foreach (var scene in StoryScene.ReadAll(folder))
        {
            if (!_scenes.TryAdd((scene.Kind, scene.Number), new CsvRow(scene.Heading.File, scene.Heading.Number, ["number", "title"], [$"{scene.Number}", scene.Title])))
                throw scene.Heading.Fail("There are two scenes with this number.");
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
                episode_name = heading.Text("number"),
                sub_title = heading.Text("title"),
            });
        }
    }

    public (int Before, int After) Around(CsvRow quest, int category)
    {
        if (category is not (QuestCategory_DEF.STORY or QuestCategory_DEF.EVENT) || quest.Int("difficulty") > 0)
            return (0, 0);
        var chapter = category == QuestCategory_DEF.STORY ? quest.Int("area") % 100 : quest.Int("area");
        var first = chapter * 100 + quest.Int("order") * 10 + 1;
        return (IfWritten(first), IfWritten(first + 1));

        int IfWritten(int number) => _scenes.ContainsKey((ScenarioKind.Story, number)) ? number : 0;
    }

    public bool HasTalk(int character) => _scenes.ContainsKey((ScenarioKind.Talk, character));
}
