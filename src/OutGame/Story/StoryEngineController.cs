using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Plays a small talk over the present screen. One that cannot be told ends at once.</summary>
public sealed class StoryEngineController : SceneSingleton<StoryEngineController>
{
    private const string Discussion = "Story/Discussion";

    public bool IsPlaying { get; private set; }

    /// <param name="onStart">Called before the story is to be seen.</param>
    /// <param name="onComplete">Called when the player is back on the screen.</param>
    public void JumpScenario(int scenarioId, Action? onStart = null, Action? onComplete = null)
    {
        if (IsPlaying)
            return;
        IsPlaying = true;
        AdvCustomAssetBundleLoad.SetScenarioId(scenarioId);
        Start(JumpScenarioAsync(onStart, onComplete));
    }

    public void JumpScenarioForTutorial(int scenarioId, Action? onComplete = null)
    {
        AdvCustomAssetBundleLoad.IS_TUTOREAL = true;
        JumpScenario(scenarioId, onComplete: onComplete);
    }

    private IEnumerator JumpScenarioAsync(Action? onStart, Action? onComplete)
    {
        onStart?.Invoke();
        var loading = Resources.Load<Prefab>(Discussion);
        yield return Wait.Until(() => loading.IsCompleted);
        if (loading.IsCompletedSuccessfully)
        {
            var talk = loading.Result.Make<StoryDiscussion>();
            yield return talk.Start(talk.Tell());
            talk.Object.Destroy();
        }
        else
            loading.Forget(this);
        IsPlaying = false;
        AdvCustomAssetBundleLoad.IS_TUTOREAL = false;
        AdvCustomAssetBundleLoad.ClearSoundResources();
        onComplete?.Invoke();
    }
}
