using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Shows the opening film, as the player holds it.</summary>
public static class OpeningFilm
{
    private const float FadeSeconds = 1;

    /// <summary>Ends behind the loading view, when the player has seen enough.</summary>
    public static async Task Show()
    {
        if (FadeManager.Instance.IsActive_Loading)
            FadeManager.Instance.EndLoading();
        var question = await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_TutorialMovieSelect>();
        AudioManager.InstanceOrNone?.StopBGM();
        MenuController.IsFilmRunning = true;
        try { await Play(isUpright: question?.GetSelect() != false); }
        finally { MenuController.IsFilmRunning = false; }
    }

    private static async Task Play(bool isUpright)
    {
        var fades = FadeManager.Instance;
        fades.BlackFadeIn(FadeSeconds);
        var loading = Resources.Load<Prefab>("Movie/TutorialDownloadPrefab");
        await Delay.Until(() => !fades.CheckBlackFadeInEnd() && loading.IsCompleted);
        var film = (await loading).Make<OutGame_TutorialPrefabManager>();
        film.SetDisplay(isUpright);
        fades.BlackFadeOut(FadeSeconds);
        await film.WaitForTap();
        fades.StartLoading(FadeManager.LoadingType.LongLoading);
        await Delay.Until(() => !fades.IsFadeIn_Loading);
        film.Object.Destroy();
    }
}
