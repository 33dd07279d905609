using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The ways back to the title that forget the session.</summary>
public static class ToReboot
{
    public static void GoToReBoot() => Scenes.Load(DefineScene.CONST_REBOOT);

    /// <inheritdoc cref="ToTitle.GoToTitleWithFade"/>
    public static IEnumerator GoToReBootWithFade(Action? FadeOutFinishAction = null)
    {
        yield return SceneChange.CoverScreen();
        FadeOutFinishAction?.Invoke();
        Scenes.LoadInBackground(DefineScene.CONST_REBOOT);
    }
}
