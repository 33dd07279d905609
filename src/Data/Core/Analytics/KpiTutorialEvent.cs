using static Orvel.Game.AttributionCustomEvents;

namespace Orvel.Game;

/// <summary>A battle of the tutorial is over.</summary>
public sealed class KpiTutorialEvent(int step) : EventBase(TUTORIAL_COMPLETION_EVENT, (TUTORIAL_STEP, step));
