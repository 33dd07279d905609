using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Shows the opening film, as the player holds it.</summary>
public static class OpeningFilm
{
    private const float FadeSeconds = 1;

    /// <summary>
    /// Ends behind the loading view, when the player has seen enough. A film that cannot be shown counts as seen. False, and nothing was
    /// shown, when he has declined, or when his download has failed before.
    /// </summary>
    /// <param name="download">What comes while a new player sees the film. Without one he knows it already, and can leave it at any time.</param>
    /// <typeparam name="T">The dialog that asks how he would like to see it.</typeparam>
    public static async Task<bool> Show<T>(ContentDownload? download = null) where T : Dialog_AskPlayMovie
    {
        var fades = FadeManager.Instance;
        if (fades.IsActive_Loading)
            fades.EndLoading();
        OutGame_TutorialPrefabManager? film = null;
        try
        {
            var question = await Manager_MenuAndDialog.Instance.ShowDialog<T>();
            if (question is { IsAgreed: false } || download is { HasFailed: true })
                return false;
            AudioManager.InstanceOrNone?.StopBGM();
            MenuController.IsFilmRunning = true;
            fades.BlackFadeIn(FadeSeconds);
            var loading = Resources.Load<Prefab>("Movie/TutorialDownloadPrefab");
            await Delay.Until(() => !fades.CheckBlackFadeInEnd() && loading.IsCompleted);
            film = (await loading).Make<OutGame_TutorialPrefabManager>();
            var isUpright = question?.GetSelect() != false;
            film.SetDisplay(isUpright, download);
            Display.IsTurned = !isUpright;
            fades.BlackFadeOut(FadeSeconds);
            await Delay.Until(() => !fades.IsActive_BlackFade);
            Input.LetSeeOnce();
            MenuController.Instance.BackKeyAbove = film.BackKey;
            await film.WaitForTap();
        }
        catch (Exception fault) { Errors.Report(nameof(OpeningFilm), fault); }
        finally
        {
            MenuController.IsFilmRunning = false;
            MenuController.InstanceOrNone?.BackKeyAbove = null;
        }
        await Leave(film);
        return true;
    }

    private static async Task Leave(OutGame_TutorialPrefabManager? film)
    {
        var fades = FadeManager.Instance;
        if (Display.IsTurned)
        {
            fades.BlackFadeIn(FadeSeconds);
            await Delay.Until(() => !fades.CheckBlackFadeInEnd());
            Display.IsTurned = false;
        }
        fades.StartLoading(FadeManager.LoadingType.LongLoading);
        await Delay.Until(() => !fades.IsFadeIn_Loading);
        if (fades.CheckBlackFadeDisplaying())
            fades.BlackFadeOut(0);
        film?.Object.Destroy();
    }
}
