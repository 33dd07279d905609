/*
 * Starts the story scene by writing static fields of AdvStoryMainGame and AdvCustomAssetBundleLoad
 * and then loading it. SetToInGame and SetToOutGame store what follows and the scenario id, which
 * GoToAdventure and GoToAdventureForTutorial leave as they are. GoToAdventureAdditive takes the id
 * itself. The methods that return IEnumerator do nothing until they are stepped as coroutines.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Destination = Orvel.OutGame.AdvStoryMainGame.DestinationAfterAdventure;

namespace Orvel.OutGame;

/// <summary>The ways into a story.</summary>
public static class ToAdventure
{
    /// <summary>A battle follows the story.</summary>
    public static void SetToInGame(ToInGame toingame, int senaio_id)
    {
        AdvStoryMainGame.toInGame = toingame;
        AdvCustomAssetBundleLoad.SetScenarioId(senaio_id);
    }

    /// <summary>The screens follow the story.</summary>
    public static void SetToOutGame(ToOutGame tooutgame, int senaio_id)
    {
        AdvStoryMainGame.toOutGame = tooutgame;
        AdvCustomAssetBundleLoad.SetScenarioId(senaio_id);
    }

    public static void GoToAdventureForTutorial(Destination destinationAfterAdventure)
    {
        Prepare(destinationAfterAdventure, isTutorial: true);
        Scenes.Load(DefineScene.CONST_ADVENTURE);
    }

    /// <summary>Behind the loading view, which the story takes away when it is ready.</summary>
    public static IEnumerator GoToAdventure(Destination destinationAfterAdventure)
    {
        Prepare(destinationAfterAdventure, isTutorial: false);
        yield return SceneChange.CoverScreen();
        // A white fade may still be active from before, and it is only taken away after the cover
        // step has finished.
        if (FadeManager.Instance.IsActive_WhiteFade)
            FadeManager.Instance.WhiteFadeOut();
        Scenes.LoadInBackground(DefineScene.CONST_ADVENTURE);
        TouchGuardManager.Instance.ResetGuardScreen();
        TouchGuardManager.Instance.ResetFlagCounter();
    }

    /// <summary>Over the present scene, which goes on afterwards.</summary>
    public static IEnumerator GoToAdventureAdditive(int senaio_id, Action? onScenarioEnd)
    {
        yield return SceneChange.CoverScreen();
        // The present scene stays loaded underneath, so no destination is given.
        Prepare(Destination.None, isTutorial: false);
        AdvCustomAssetBundleLoad.SetScenarioId(senaio_id);
        // Assigned even when null, so that the callback of an earlier story does not remain.
        AdvCustomAssetBundleLoad.ON_SCENARIO_END = onScenarioEnd;
        Scenes.Add(DefineScene.CONST_ADVENTURE);
    }

    /// <summary>
    /// Each way into a story writes both fields, so a tutorial flag from an earlier story does not
    /// carry over into the next.
    /// </summary>
    private static void Prepare(Destination destination, bool isTutorial) =>
        (AdvStoryMainGame.destinationAfterAdventure, AdvCustomAssetBundleLoad.IS_TUTOREAL) = (destination, isTutorial);
}
