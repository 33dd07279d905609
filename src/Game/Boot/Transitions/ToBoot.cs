using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The ways to the very first scene.</summary>
public static class ToBoot
{
    public static void GoToBoot() => Scenes.Load(DefineScene.CONST_BOOT);

    /// <inheritdoc cref="ToTitle.GoToTitleWithFade"/>
    public static IEnumerator GoToBootWithFade(Action? FadeOutFinishAction = null) =>
        SceneChange.GoBack(DefineScene.CONST_BOOT, FadeOutFinishAction);
}
