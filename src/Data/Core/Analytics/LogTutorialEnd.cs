namespace Orvel.Game;

/// <summary>The whole tutorial is over.</summary>
public sealed class LogTutorialEnd() : EventBase(AttributionCustomEvents.TUTORIAL_COMPLETION_EVENT);
