using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A small talk that lies over another screen.</summary>
public sealed class StoryDiscussion : Component
{
    /// <summary>The last words stay for a moment.</summary>
    private const float DISCUSSION_END_WAIT_TIME = 0.125f;

    private const float FadeSeconds = 0.2f;

    private StoryEngine engine = null!;
    private AdvCustomAssetBundleLoad _loader = null!;
    private Group _group = null!;
    private Button skipButton = null!;
    private SceneObject skipButton_gray = null!;

    public IEnumerator Tell()
    {
        _group.Alpha = 0;
        var loading = _loader.ScenarioLoad();
        yield return Wait.Until(() => loading.IsCompleted);
        if (loading.Result is not { } label)
            yield break;
        var isOver = false;
        engine.Ended.Add(() => isOver = true);
        Tween.Fade(Object, 1, FadeSeconds);
        engine.Play(label);
        yield return Wait.Until(() => isOver);
        Tween.Fade(Object, 0, DISCUSSION_END_WAIT_TIME);
        yield return Wait.Seconds(DISCUSSION_END_WAIT_TIME);
    }

    /// <summary>Whoever is asked something has to answer.</summary>
    protected override void OnFrame()
    {
        skipButton_gray.IsOn = engine.Choices is { IsAsking: true };
        skipButton.IsInteractable = !skipButton_gray.IsOn;
    }

    private void OnClickSkip()
    {
        if (skipButton.IsInteractable)
            engine.EndScenario();
    }

    protected override void OnEnabled() => Take(OnClickSkip);

    protected override void OnDisabled() => Take(null);

    /// <summary>The screen below keeps still as long as the talk has the back key.</summary>
    private static void Take(Action? backKey)
    {
        if (MenuController.InstanceOrNone is not { } screens)
            return;
        screens.BackKeyAbove = backKey;
        screens.HasBars = backKey == null;
    }
}
