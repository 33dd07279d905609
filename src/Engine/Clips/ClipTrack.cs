namespace Orvel.Engine;

/// <summary>How one property of an object goes through a clip.</summary>
/// <param name="Target">Name or path of the object below the player; "self" is the player's own.</param>
/// <param name="Property">A word that clips know, or the name of a field of one of the object's components.</param>
internal sealed record ClipTrack(string Target, string Property, Curve[] Curves, WordKeys? Words, SourceLine Line)
{
    /// <summary>The track runs for each child of the target, each so many seconds later than the one before.</summary>
    public float? Each { get; init; }

    /// <summary>The track runs so many seconds later.</summary>
    public float Lag { get; init; }

    /// <summary>Whether a value jumps instead of gliding between these two moments.</summary>
    public bool Jumps(float from, float to)
    {
        foreach (var curve in Curves)
            foreach (var key in curve.Keys)
                if (key.Ease == Ease.Hold && key.Time > from && key.Time <= to)
                    return true;
        return false;
    }
}
