/*
 * Looks up the record for the static SCENARIO_ID, loads its chapter, prepares the engine and waits
 * for the voice sheets before it answers the label. SCENARIO_ID and IS_TUTOREAL must therefore be
 * set before ScenarioLoad is called. The sheets gather in the static soundResources until
 * ClearSoundResources disposes of them.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Finds the story that was asked for and loads all that it will show and say.</summary>
public sealed partial class AdvCustomAssetBundleLoad : Component
{
    private StoryEngine _engine = null!;

    /// <summary>A scene, or a small talk over another screen.</summary>
    private ScenarioType scenarioType;

    public enum ScenarioType
    {
        Adventure = 0,
        Discussion = 1,
    }

    /// <summary>Answers the label from which to play; none for a story that cannot be told, which is logged.</summary>
    public async Task<string?> ScenarioLoad()
    {
        try
        {
            // Kind and ID form the key together: a scene in the tutorial is looked up under 3, the
            // same ID outside it under 1.
            if (MasterDataStore.Instance.GetScenarioDataMaster(KindOfScenario, SCENARIO_ID) is not { } record)
            {
                Log.Error($"設定されたシナリオIDは存在しません ScenarioType:{KindOfScenario} ScenarioID:{SCENARIO_ID}");
                return null;
            }
            var chapter = await Resources.Load<StoryChapter>(record.chapter_name);
            var parameters = new StoryParameters(chapter.Parameters);
            SetPlayer(parameters);
            await _engine.Prepare(chapter, parameters);
            await LoadSound(chapter);
            return record.episode_name;
        }
        catch (Exception error)
        {
            Errors.Report($"the story {SCENARIO_ID}", error);
            return null;
        }
    }

    /// <summary>
    /// The set of commands is chosen once, on creation; a later change of scenarioType would not
    /// swap it.
    /// </summary>
    protected override void OnCreated() => _engine.CustomCommand += scenarioType == ScenarioType.Adventure
        ? AdvCustomCommand.CreateCustomCommand
        : AdvCustomCommandForDiscussion.CreateCustomCommand;

    /// <summary>The column scenario_type.</summary>
    private int KindOfScenario => (scenarioType, IS_TUTOREAL) switch
    {
        (ScenarioType.Adventure, false) => 1,
        (ScenarioType.Discussion, false) => 2,
        (ScenarioType.Adventure, true) => 3,
        _ => 4,
    };

    private static void SetPlayer(StoryParameters parameters)
    {
        parameters.Set(DefineStoryScene.PARAM_PLAYER_NAME, PlayerHero.Name);
        // The number behind the enum goes in as text; AdvCustomCommandUtils.PlayerGraphic reads it
        // back as a number.
        parameters.Set("gender", $"{(int)PlayerHero.Gender}");
    }

    private static async Task LoadSound(StoryChapter chapter)
    {
        // OfType drops the nulls, rows without a voice and voices without a sheet, and Distinct
        // has each sheet requested once per chapter.
        var sheets = chapter.Rows.Select(static x => x.Voice).OfType<string>()
            .Select(static x => StoryVoice.GetVoiceCueInfo(x).Sheet).OfType<string>().Distinct();
        soundResources.AddRange(sheets.Select(static x => SoundResource.Request(x)));
        await Delay.Until(static () => soundResources.TrueForAll(static x => x.IsDone));
    }
}
