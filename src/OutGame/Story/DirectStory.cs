/*
 * Starts a scene from master data in the local content folder. Begin sets the static state of the
 * loader before it loads the adventure scene, and its end callback calls Begin with the same id,
 * so the masters are read from the folder again for each round.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Tells those who write stories a scene at once, again and again, without a server.</summary>
public static class DirectStory
{
    private const int TutorialKind = 3;

    public static void Begin(int story)
    {
        var masters = MasterDataStore.Instance;
        masters.LoadFolder(Path.Combine(Folders.Content, "masters"));
        var record = masters.Table<_SD_ScenarioDataMaster>().First(x => x.scenario_id == story)
            ?? throw new ArgumentException($"There is no scene {story}.", nameof(story));
        Tutorial.Instance.Name = "トルニ";
        AdvCustomAssetBundleLoad.SetScenarioId(story);
        AdvCustomAssetBundleLoad.IS_TUTOREAL = record.scenario_type == TutorialKind;
        AdvCustomAssetBundleLoad.ON_SCENARIO_END = () => Begin(story);
        Scenes.Load(DefineScene.CONST_ADVENTURE);
    }
}
