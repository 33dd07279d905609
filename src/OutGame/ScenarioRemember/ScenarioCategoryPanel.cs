/*
 * Shows an area's heading and makes a ScenarioPanel for each of its scenes inside the folding
 * content. SetData must run before Find or AreaID is of use; Menu_ScenarioRemember uses them to
 * find the scene to scroll to and to list the areas for download.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A chapter or an event as a strip of film; its scenes unfold below it.</summary>
public sealed class ScenarioCategoryPanel : FoldingPanel
{
    private const char Gap = '　';

    private Label episodeNum = null!;
    private Label episodeTitle = null!;
    private Image episodeHeader = null!;
    private ScenarioPanel panelTemplate = null!;

    private ScenarioPanel[] _scenes = [];

    public int AreaID { get; private set; }

    /// <summary>
    /// Gives null when this area does not hold the scene, which is how the menu tells which chapter
    /// to open.
    /// </summary>
    public ScenarioPanel? Find(int story) => Array.Find(_scenes, scene => scene.Record.scenario_id == story);

    public void SetData(_SD_QuestAreaMaster area, _SD_ScenarioDataMaster[] scenes, Action<_SD_ScenarioDataMaster> chosen)
    {
        AreaID = area.ID;
        var isStory = area.quest_category_id == QuestCategory_DEF.STORY;
        string[] name = isStory ? [$"Episode{area.banner_filename}", area.quest_area_name] : area.quest_area_name.Split(Gap, 2);
        (episodeNum.Text, episodeTitle.Text) = (name.Length > 1 ? name[0] : "", name[^1]);
        (isStory
            ? episodeHeader.ShowSprite(DefineTexture.CA_SCENARIO_REMEMBER, DefineTexture.GetScenarioRemember_SpriteName(area.banner_filename))
            : episodeHeader.ShowSprite(DefineTexture.CA_EVENT_SCENARIO_REMEMBER, DefineTexture.GetEventScenarioRemember_SpriteName(area.banner_filename))).Forget(this);
        _scenes = Array.ConvertAll(scenes, scene =>
        {
            var panel = panelTemplate.Copy(content);
            panel.SetData(scene, chosen);
            return panel;
        });
    }
}
