namespace Orvel.Game;

/// <summary>Takes the notes that the game makes of its own use.</summary>
public interface IAnalytics
{
    /// <summary>Ready to take events.</summary>
    bool IsStarted { get; }

    void Start();

    /// <param name="parameters">None for an event that says everything with its name.</param>
    void Send(string eventName, IReadOnlyDictionary<string, string>? parameters);
}
