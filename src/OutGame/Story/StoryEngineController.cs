namespace Orvel.Game;

/// <summary>Plays a story over the present screen. As long as no story can be told yet, each ends at once.</summary>
public sealed class StoryEngineController : SceneSingleton<StoryEngineController>
{
    public bool IsPlaying => false;

    /// <param name="charaId">Who tells it.</param>
    /// <param name="onStart">Called before the story is to be seen.</param>
    /// <param name="onComplete">Called when the player is back on the screen.</param>
    public void JumpScenario(int charaId, int scenarioId, Action? onStart = null, Action? onComplete = null)
    {
        onStart?.Invoke();
        onComplete?.Invoke();
    }

    public void JumpScenarioForTutorial(int scenarioId, Action? onComplete = null) => JumpScenario(0, scenarioId, null, onComplete);
}
