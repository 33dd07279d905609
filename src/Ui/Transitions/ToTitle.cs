using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The ways to the title.</summary>
public static class ToTitle
{
    public static void GoToTitle(Action? whenLoaded = null) => Scenes.LoadInBackground(DefineScene.CONST_TITLE, whenLoaded);

    /// <summary>Behind the loading view. The session is forgotten on the way.</summary>
    /// <param name="FadeOutFinishAction">Called when the view covers the screen.</param>
    public static IEnumerator GoToTitleWithFade(Action? FadeOutFinishAction = null) => ToReboot.GoToReBootWithFade(FadeOutFinishAction);
}
