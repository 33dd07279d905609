using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Stories;

/// <summary>Stories with the shipped content, for a reader who taps as fast as he can.</summary>
internal static class StoryScene
{
    private const int Talk = 2, Tutorial = 3;

    /// <summary>Long scenes have 40 lines.</summary>
    private const int MostFrames = 3000;

    /// <summary>Plays all scenes but the small talks; an error in any of them fails. Boys and girls give different answers.</summary>
    public static void PlayAll(DefineEtc.PLAYER_GENDER gender) => Play(gender, async () =>
    {
        foreach (var record in MasterDataStore.Instance.Table<_SD_ScenarioDataMaster>().Where(static x => x.scenario_type != Talk))
        {
            var isOver = false;
            Open(record.scenario_id, record.scenario_type == Tutorial, () => isOver = true);
            await Read(record.scenario_id, () => isOver, answer: (int)gender - 1);
        }
    });

    /// <summary>Plays all small talks over the screen that is open.</summary>
    public static async Task PlayTalks(int answer)
    {
        foreach (var record in MasterDataStore.Instance.Table<_SD_ScenarioDataMaster>().Where(static x => x.scenario_type == Talk))
        {
            var isOver = false;
            StoryEngineController.Instance.JumpScenario(record.scenario_id, onComplete: () => isOver = true);
            await Read(record.scenario_id, () => isOver, answer);
        }
    }

    public static void Open(int story, bool isTutorial, Action ended)
    {
        AdvCustomAssetBundleLoad.SetScenarioId(story);
        AdvCustomAssetBundleLoad.IS_TUTOREAL = isTutorial;
        AdvCustomAssetBundleLoad.ON_SCENARIO_END = ended;
        Scenes.Load(DefineScene.CONST_ADVENTURE);
    }

    /// <summary>Runs steps where stories can be told; an error that is logged fails, unless it tells of what is expected.</summary>
    public static void Play(DefineEtc.PLAYER_GENDER gender, Func<Task> steps, string? expectedError = null)
    {
        var errors = new List<string>();
        var (level, sink) = (Log.Level, Log.Sink);
        GameHere.Play(async () =>
        {
            EngineState.Reset();
            SystemInitializeManager.Init();
            MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
            Game.Tutorial.Instance.Reset().SetStep(Game.Tutorial.PROGRESS_STEP.NO_TUTORIAL);
            PlayerDataStore.Instance.Initialize();
            await PlayerDataStore.DataStore.UpdatePlayerData(new GetPlayerRequest(player: true), new GetPlayerResult(
                player: new Player(1, "key", "みなと", "uid", (int)gender, 1, 0, null, 0, null), player_stamina: new PlayerStamina(1, 1, 0, 0), player_club: new PlayerClub(0), player_titles: []));
            (Log.Level, Log.Sink) = (LogLevel.Error, (_, line) => errors.Add(line));
            try { await steps(); }
            finally { (Log.Level, Log.Sink) = (level, sink); }
        }, expectsErrors: expectedError != null);
        Assert.All(errors, x => Assert.Contains(expectedError ?? "no error", x));
        Assert.Equal(expectedError != null, errors.Count > 0);
    }

    /// <summary>Tells these rows in place of a scene, and runs steps meanwhile.</summary>
    public static async Task Tell(StoryRow[] rows, Func<Task> steps)
    {
        const int Story = 1004;
        var (isOver, texts) = (false, new TextArchive());
        texts.Add($"{Story}{StoryChapter.Extension}", "", new StoryChapter($"{Story}", [], [], [new("Label", $"{Story}"), .. rows]).Write());
        Resources.StoryTexts = texts;
        try
        {
            Open(Story, isTutorial: true, () => isOver = true);
            await steps();
            await Read(Story, () => isOver);
        }
        finally { Resources.Overlays = []; }
    }

    /// <param name="answer">The one that is given to every question, from 0 on.</param>
    public static async Task Read(int story, Func<bool> isOver, int answer = 0)
    {
        for (var frame = 0; !isOver(); frame++)
        {
            Assert.True(frame < MostFrames, $"The story {story} does not end.");
            await Delay.NextFrame();
            if (Scenes.FindAll<AdvUiSelectionCustom>() is { Count: > 0 } answers)
                answers[answer].Get<Button>()!.Click();
            else
                Scenes.Find<StoryEngine>()?.Tap();
        }
    }
}
