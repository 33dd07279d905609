using Orvel.Game;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.OutGame;

public static partial class OutGameTutorialManager
{
    private const string FirstName = "トルニ";

    /// <summary>Opens the account of a player who has none yet, and goes on with the screens.</summary>
    private static async Task Enter(Action? onHackTransition)
    {
        if (!AccountCredentials.HasAccount() && !await OpenAccount())
        {
            onHackTransition?.Invoke();
            ToReboot.GoToReBoot();
            return;
        }
        if (Tutorial.Instance.Progress.Step == Step.LOGIN_BONUS)
        {
            await OpeningFilm.Show<Dialog_TutorialMovieSelect>();
            Tutorial.Instance.SetStep(Step.SCENE_HOME).Save();
            OutGameBoot.TRANSITION_PARAM = null;
        }
        if (Tutorial.Instance.IsInTutorial || Tutorial.Instance.DialogFlags != Tutorial.DIALOG_FLAG.ALL)
            MenuController.Instance.Object.Add<TutorialGuide>();
    }

    private static async Task<bool> OpenAccount()
    {
        var (name, gender) = IsLeftOut ? (FirstName, DefineEtc.PLAYER_GENDER.MALE) : Tutorial.GetPlayerNameAndGender();
        AudioManager.InstanceOrNone?.StopBGM();
        return await AccountService.RegisterAsync(name, gender) && await AccountService.EnterAsync();
    }
}
