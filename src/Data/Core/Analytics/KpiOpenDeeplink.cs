using static Orvel.Game.AttributionCustomEvents;

namespace Orvel.Game;

/// <summary>The game was opened by an address that leads to an event.</summary>
public sealed class KpiOpenDeeplink(string eventId) : EventBase(OPEN_DEEP_LINK_EVENT, (OPEN_DEEP_LINK_PARAMETER_EVENT_ID, eventId));
