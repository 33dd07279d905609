namespace Orvel.Game;

/// <summary>The game was started.</summary>
public sealed class LogOpen() : EventBase(AttributionCustomEvents.LOGIN_EVENT);
