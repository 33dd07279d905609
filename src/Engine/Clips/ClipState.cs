namespace Orvel.Engine;

/// <summary>A state of a <see cref="StateMachine"/>.</summary>
public sealed class ClipState
{
    public string Name { get; set; } = "";

    /// <summary>What is seen in this state; its end leads on.</summary>
    public Clip? Clip { get; set; }

    /// <summary>The state that follows when the clip has ended; without one this state stays.</summary>
    public string? Next { get; set; }
}
