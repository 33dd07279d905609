using Orvel.Engine;
using Orvel.Game;
using Destination = Orvel.OutGame.AdvStoryMainGame.DestinationAfterAdventure;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.OutGame;

/// <summary>
/// Leads a new player into the game, one saved step after the other: stories, a hero with a name, two battles, an account, and
/// the first ways through the screens. Whoever comes back in between goes on where he was.
/// </summary>
public static partial class OutGameTutorialManager
{
    /// <summary>What scripts call it that want to begin behind it.</summary>
    private const string Name = "tutorial";

    /// <summary>A script plays without it.</summary>
    public static bool IsLeftOut => ScriptRunner.LeavesOut(Name);

    /// <summary>Called when the screens have been set up, and by a battle of the tutorial at its end.</summary>
    /// <param name="onHackTransition">Called when this leads somewhere by itself.</param>
    public static async Task StartManagementIfNeededAsync(Action? onHackTransition)
    {
        Tutorial.Instance.Load();
        Tutorial.Instance.FollowServer();
        SkipWhereAsked();
        switch (Tutorial.Instance.Progress.Step)
        {
            case Step.SCENARIO_1ST:
                onHackTransition?.Invoke();
                FadeManager.Instance.TutorialFirstFadeStart();
                AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.ADV_NORMAL);
                ToScreens(DefineEtc.TUTORIAL_SCENARIO_1, Step.SELECT_HERO);
                break;
            case Step.SELECT_HERO:
                onHackTransition?.Invoke();
                Manager_MenuAndDialog.Instance.CreateMenu<OutGame_TutorialSelectPlayerCharacter>();
                break;
            case Step.SCENARIO_2ND:
                onHackTransition?.Invoke();
                ToSecondStory();
                break;
            case Step.SCENARIO_3RD:
                onHackTransition?.Invoke();
                ToBattle(DefineEtc.TUTORIAL_SCENARIO_3, Step.BATTLE_2ND);
                break;
            case Step.BATTLE_1ST or Step.BATTLE_2ND:
                onHackTransition?.Invoke();
                FadeManager.Instance.Start(new ToInGame().GoInGameForceWithFade(DefineScene.CONST_INGAME_MAIN));
                break;
            case Step.SCENARIO_4TH:
                onHackTransition?.Invoke();
                ToScreens(DefineEtc.TUTORIAL_SCENARIO_4, Step.LOGIN_BONUS);
                break;
            default:
                await Enter(onHackTransition);
                break;
        }
    }

    /// <summary>The hero has a name: the first battle is near.</summary>
    public static void ToSecondStory()
    {
        AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.ADV_NORMAL);
        AudioManager.InstanceOrNone?.ResetVolume(DefineAudio.SOUND_CATEGORY.BGM, DefineTutorialQuotes.BGM_INIT_FADE_TIME);
        ToBattle(DefineEtc.TUTORIAL_SCENARIO_2, Step.BATTLE_1ST);
    }

    public static void SkipWhereAsked()
    {
        if (!IsLeftOut)
            return;
        Tutorial.Instance.DialogFlags = Tutorial.DIALOG_FLAG.ALL;
        if (Tutorial.Instance.IsInTutorial)
            Tutorial.Instance.SetStep(Step.NO_TUTORIAL).Save();
    }

    private static void ToScreens(int story, Step next)
    {
        var screens = new ToOutGame();
        screens.SetToMenuPath(DefineOutGameUI.HOME);
        ToAdventure.SetToOutGame(screens, story);
        Tell(Destination.ToOutGame, next);
    }

    private static void ToBattle(int story, Step next)
    {
        ToAdventure.SetToInGame(new ToInGame(), story);
        Tell(Destination.ToInGame, next);
    }

    /// <summary>The next step begins when the story has been told: whoever leaves the game before hears it again.</summary>
    private static void Tell(Destination destination, Step next)
    {
        AdvStoryMainGame.WhenTold = () => Tutorial.Instance.SetStep(next).Save();
        ToAdventure.GoToAdventureForTutorial(destination);
    }
}
