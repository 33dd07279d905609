using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Keeps the notes in the log of the program; nothing leaves the machine.</summary>
public sealed class LocalAnalytics : IAnalytics
{
    public bool IsStarted { get; private set; }

    public void Start() => IsStarted = true;

    public void Send(string eventName, IReadOnlyDictionary<string, string>? parameters) =>
        Log.Info(string.Join(' ', [eventName, .. parameters?.Select(x => $"{x.Key}={x.Value}") ?? []]));
}
