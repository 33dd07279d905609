/*
 * Carries one story from the first frame to what follows it: Tell waits for the loader, plays from
 * its label until the engine reports the end, covers the screen and calls LeadOn. Without a label
 * the playing is left out, but LeadOn still runs, so the player does not get stuck. What comes
 * next is read from static properties, which have to be set before the story ends.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Tells a story in a scene of its own, or over the present one, and leads on. One that cannot be told counts as told.</summary>
public sealed partial class AdvStoryMainGame : Component
{
    private const float MusicFadeSeconds = 0.5f, CoverSeconds = 0.3f;

    private StoryEngine engine = null!;
    private AdvCustomAssetBundleLoad _loader = null!;
    private AdvStoryButtons _buttons = null!;

    /// <summary>Hides the stage until the first scene stands.</summary>
    private SceneObject _cover = null!;

    protected override void OnFirstFrame() => Start(Tell());

    protected override void OnFrame()
    {
        if (Input.BackWentDown && engine.IsPlaying)
            _buttons.BackKey();
    }

    private IEnumerator Tell()
    {
        var loading = _loader.ScenarioLoad();
        yield return Wait.Until(() => loading.IsCompleted);
        // ScenarioLoad turns its exceptions into null, so reading Result here does not throw them
        // again.
        if (loading.Result is { } label)
        {
            StopBGM();
            var isOver = false;
            // Subscribed before Play, so that even a story that ends at once is noticed.
            engine.Ended.Add(() => isOver = true);
            engine.Play(label);
            if (FadeManager.InstanceOrNone is { IsActive_Loading: true } loadingView)
                loadingView.EndLoading();
            Tween.Fade(_cover, 0, CoverSeconds).Then(() => _cover.IsOn = false);
            yield return Wait.Until(() => isOver);
        }
        yield return SceneChange.CoverScreen();
        LeadOn();
    }

    /// <summary>The first steps of the tutorial share one piece of music.</summary>
    private static void StopBGM()
    {
        // In these three steps the music plays on; in any other it fades out within half a second.
        if (Tutorial.Instance.Progress.Step is not (Tutorial.PROGRESS_STEP.SCENARIO_1ST or Tutorial.PROGRESS_STEP.SELECT_HERO or Tutorial.PROGRESS_STEP.SCENARIO_2ND))
            AudioManager.InstanceOrNone?.StopBGM(MusicFadeSeconds);
    }

    private void LeadOn()
    {
        AdvCustomAssetBundleLoad.IS_TUTOREAL = false;
        AdvCustomAssetBundleLoad.ClearSoundResources();
        // Copied and cleared before anything is called, so that a callback can set up the next
        // story without having its values wiped here.
        var (destination, battle, screens, told) = (destinationAfterAdventure, toInGame, toOutGame, WhenTold);
        (destinationAfterAdventure, toInGame, toOutGame, WhenTold) = (DestinationAfterAdventure.None, null, null, null);
        told?.Invoke();
        switch (destination)
        {
            // Needs toInGame to be set along with the destination, as ToOutGame needs toOutGame.
            case DestinationAfterAdventure.ToInGame:
                battle!.GoInGame(DefineScene.CONST_INGAME_MAIN);
                break;
            case DestinationAfterAdventure.ToOutGame:
                screens!.GoToOutGame();
                break;
            default:
                var ended = AdvCustomAssetBundleLoad.ON_SCENARIO_END;
                // Cleared before the call, so that the callback can register another one for a
                // story that it starts.
                AdvCustomAssetBundleLoad.ON_SCENARIO_END = null;
                ended?.Invoke();
                break;
        }
    }
}
