using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What the ways between scenes share.</summary>
internal static class SceneChange
{
    /// <summary>Ends when the long loading view covers the screen.</summary>
    public static IEnumerator CoverScreen()
    {
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading, isResourceUnloadAndcallGCCollect: true);
        yield return Wait.While(static () => FadeManager.Instance.IsFadeIn_Loading);
    }

    /// <summary>Leads back to the start of the game; the loading view goes when the scene is there.</summary>
    public static IEnumerator GoBack(string scene, Action? whenCovered)
    {
        yield return CoverScreen();
        whenCovered?.Invoke();
        Scenes.LoadInBackground(scene, static () =>
        {
            FadeManager.Instance.EndLoading();
            DefineNetwork.GoingToTitle = false;
        });
    }
}
