/*
 * Joins an event's name and its key=value pairs with spaces and adds the text to events.log.
 */
namespace Orvel.Game;

/// <summary>Keeps the notes on this machine.</summary>
public sealed class LocalAnalytics : IAnalytics
{
    private readonly LocalLog _log = new("events.log");

    public bool IsStarted { get; private set; }

    public void Start() => IsStarted = true;

    /// <summary>
    /// Null parameters leave the name alone; step 2 gives "tutorial_completion tutorial_step=2".
    /// </summary>
    public void Send(string eventName, IReadOnlyDictionary<string, string>? parameters) =>
        _log.Add(string.Join(' ', [eventName, .. parameters?.Select(static x => $"{x.Key}={x.Value}") ?? []]));
}
