namespace Orvel.Engine;

/// <summary>The events of a clip that rules hang on, and how long it lasts where it cannot be seen.</summary>
/// <param name="Component">The type of component that the events are for.</param>
internal sealed record ClipSchedule(string Component, float Length, IReadOnlyList<ClipEvent> Events);
