using Orvel.Engine;
using Orvel.Game;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.OutGame;

/// <summary>
/// Walks with a new player from home to his first reward and on to the quests, then explains each screen when it is first seen.
/// Where something to be shown isn't there, he goes on without it.
/// </summary>
public sealed class TutorialGuide : Component
{
    private const string Navigation = "Menus/Dialogs/Tutorial/OutGame_TutorialNavi";
    private const int FirstMission = 99;

    private static MenuController Screens => MenuController.Instance;

    protected override void OnFirstFrame() => Lead().Forget(this);

    private async Task Lead()
    {
        if (Tutorial.Instance.Progress.Step is Step.SCENE_HOME or Step.SCENE_MISSION)
            await ToFirstReward();
        if (Tutorial.Instance.Progress is { Step: Step.SCENE_QUEST, Page: 0 })
            await ToQuests();
        if (Tutorial.Instance.Progress.Step == Step.SCENE_QUEST)
            await Depart();
        await FeatureExplanations.Watch(EndToken);
    }

    /// <summary>A reward that has been fetched already, or cannot be, is nothing to wait for.</summary>
    private async Task ToFirstReward()
    {
        if (PlayerMissions.StateOf(FirstMission) != DefineEtc.MISSION_PROGRESS_STATE.ReceivedReward)
        {
            await Until<OutGame_Home>();
            await Talk(TutorialTalks.Home, isUpper: true, "guide/Button_BG");
            await FetchReward();
        }
        Tutorial.Instance.SetStep(Step.SCENE_QUEST).Save();
    }

    private async Task FetchReward()
    {
        if (!await IsStillAtMissions())
            return;
        await Talk(TutorialTalks.Missions, isUpper: false, "Button_receive");
        Tutorial.Instance.SetStep(Step.SCENE_QUEST).Save();
        if (await IsStillAtMissions())
            await Talk(TutorialTalks.Rewarded, isUpper: false, "Button_home");
    }

    /// <summary>Whoever has gone home by himself needs nobody to show him the way.</summary>
    private async Task<bool> IsStillAtMissions()
    {
        await UntilTop(static screen => screen is OutGame_MissionUI or OutGame_Home);
        return Screens.TopScreen is OutGame_MissionUI;
    }

    private async Task ToQuests()
    {
        await Until<OutGame_Home>();
        await Talk(TutorialTalks.HomeAgain, isUpper: true, "Button_quest");
        Tutorial.Instance.SetPage(1).Save();
    }

    private async Task Depart()
    {
        await Until<OutGame_QuestArea>();
        _ = new LogTutorialEnd();
        await Talk(TutorialTalks.Quests, isUpper: true);
        Tutorial.Instance.SetStep(Step.NO_TUTORIAL).Save();
    }

    private Task Until<T>() where T : ScreenBase => UntilTop(static screen => screen is T);

    /// <summary>
    /// Ends when the screen on which somebody will speak lies on top and nothing covers it. It takes no touches until then, for who
    /// clicks twice would open something beneath the guide; a dialog over it does.
    /// </summary>
    private async Task UntilTop(Predicate<ScreenBase?> isMeant)
    {
        TouchGuardScope? guard = null;
        try
        {
            while (!isMeant(Screens.TopScreen) || !Screens.IsQuiet)
            {
                if (isMeant(Screens.TopScreen))
                    guard ??= new TouchGuardScope();
                else
                {
                    guard?.Dispose();
                    guard = null;
                }
                await Delay.NextFrame(EndToken);
            }
        }
        finally { guard?.Dispose(); }
    }

    /// <param name="target">What the player is to tap on the last page.</param>
    private async Task Talk(TutorialPage[] pages, bool isUpper, string? target = null)
    {
        var guide = await Call(pages);
        try
        {
            for (var i = 0; i < pages.Length; i++)
                if (i == pages.Length - 1 && target != null && FindButton(target) is { } button)
                    await guide.Point(pages[i], isUpper, button);
                else
                    await guide.Say(pages[i], isUpper);
        }
        finally { guide.Object.Destroy(); }
    }

    /// <summary>Until somebody speaks, nothing can be touched: a quick tap would lead the player away from what he is to be shown.</summary>
    private static async Task<OutGame_TutorialNavi> Call(TutorialPage[] pages)
    {
        using var _ = new TouchGuardScope(buttonFlag: true);
        var prefab = await Resources.Load<Prefab>(Navigation);
        var guide = prefab.Make<OutGame_TutorialNavi>();
        await guide.LoadVoices(pages);
        return guide;
    }

    private static Button? FindButton(string path) => Scenes.Find(path)?.Get<Button>();
}
