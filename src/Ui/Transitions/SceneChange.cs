using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What the ways between scenes share.</summary>
public static class SceneChange
{
    /// <summary>Ends when the long loading view covers the screen.</summary>
    public static IEnumerator CoverScreen()
    {
        if (!FadeManager.Instance.IsActive_Loading)
            FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading, isResourceUnloadAndcallGCCollect: true);
        yield return Wait.While(static () => FadeManager.Instance.IsFadeIn_Loading);
    }
}
