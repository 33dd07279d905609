using static Orvel.Game.AttributionCustomEvents;

namespace Orvel.Game;

/// <summary>A newcomer has come to this step: whoever leaves has left after the last one.</summary>
public sealed class KpiTutorialStep(Tutorial.PROGRESS_STEP step) : EventBase(TUTORIAL_PROGRESS_EVENT, (TUTORIAL_STEP, step));
