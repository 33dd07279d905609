namespace Orvel.Engine;

/// <summary>A short motion written as a text file: tracks for the objects below its player, events and cues.</summary>
public sealed class Clip
{
    public required string Name { get; init; }

    /// <summary>In seconds.</summary>
    public required float Length { get; init; }

    public bool Loops { get; init; }

    /// <summary>A motion in which each figure begins somewhere else, so that those side by side don't breathe and blink as one.</summary>
    public bool IsApart { get; init; }

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>Sounds, shakes and bursts of particles that are due, by name.</summary>
    public IReadOnlyList<ClipEvent> Cues { get; init; } = [];

    internal IReadOnlyList<ClipTrack> Tracks { get; init; } = [];

    public override string ToString() => Name;
}
