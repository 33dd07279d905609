using System.Numerics;

namespace Orvel.Engine;

/// <summary>A finger, or the mouse with its button down, as one logic frame sees it. Positions are pixels of the <see cref="Screen"/>.</summary>
public readonly record struct ScreenTouch(int Number, TouchPhase Phase, Vector2 Position, Vector2 Movement)
{
    /// <summary>Made from the wheel or a modifier key: code that reads touches sees it, no element does.</summary>
    internal bool IsImitated { get; init; }

    /// <summary>When the first of the taps began from which this one goes on at the same place without a pause.</summary>
    internal double TappedSince { get; init; }

    /// <summary>The system has taken the touch away: the player hasn't lifted the finger, and wants nothing by it.</summary>
    public bool IsCancelled { get; init; }
}
