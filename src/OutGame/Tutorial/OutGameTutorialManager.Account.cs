using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.OutGame;

public static partial class OutGameTutorialManager
{
    private const string FirstName = "トルニ";

    /// <summary>
    /// A new player plays on what was shipped until the opening film, and what he needs from then on comes while that runs. Only where the
    /// server sends enemies into the first battles that were not shipped, he can't play without it.
    /// </summary>
    public static bool DownloadsDuringFilm =>
        !AccountCredentials.HasAccount() && !IsLeftOut && Tutorial.Instance.Progress.Step <= Step.LOGIN_BONUS && HasFirstEnemies;

    private static bool HasFirstEnemies => new[] { DefineEtc.TUTORIAL_WAVE_1, DefineEtc.TUTORIAL_WAVE_2 }
        .SelectMany(MasterDataStore.Instance.GetEnemyIdsWithSummoned)
        .Select(MasterDataStore.Instance.GetEnemyData).OfType<_SD_EnemyMaster>()
        .All(static enemy => Resources.FindPrefab(DefinePaths.INGAME_ENEMY_PREFABPATH(enemy.gra_id)) != null);

    /// <summary>Opens the account of a player who has none yet, shows him the opening film, and goes on with the screens.</summary>
    private static async Task Enter(Action? onHackTransition)
    {
        if (!AccountCredentials.HasAccount() && !await OpenAccount() || Tutorial.Instance.Progress.Step == Step.LOGIN_BONUS && !await ShowFilm())
        {
            onHackTransition?.Invoke();
            ToReboot.GoToReBoot();
            return;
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

    /// <summary>What play needs comes meanwhile. False without it: the title asks for it again, and then the film is still to come.</summary>
    private static async Task<bool> ShowFilm()
    {
        var download = new ContentDownload();
        var token = MenuController.Instance.EndToken;
        try
        {
            using var awake = new NeverSleepScope();
            if (!await download.Agree(token))
                return false;
            await Task.WhenAll(download.Run(token), OpeningFilm.Show<Dialog_TutorialMovieSelect>(download));
            if (download.Size > 0)
                await DownLoadSystems.Instance.SetScenarioAsset(token);
            Tutorial.Instance.SetStep(Step.SCENE_HOME).Save();
            OutGameBoot.TRANSITION_PARAM = null;
            return true;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Errors.Report(nameof(ContentDownload), error);
            await TitleMenuController.Tell(error);
            return false;
        }
    }
}
