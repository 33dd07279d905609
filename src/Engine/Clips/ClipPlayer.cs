namespace Orvel.Engine;

/// <summary>
/// Plays clips on its object and those below it, one at a time: starting one ends the other. Events of a clip call the
/// methods of that name on this object.
/// </summary>
public class ClipPlayer : Component
{
    /// <summary>In their order; the names by which the player knows them.</summary>
    public IReadOnlyList<Clip> Clips => throw new NotImplementedException();

    /// <summary>The clip that <see cref="Play()"/> starts, and the one that was started last.</summary>
    public Clip? Current { get; set; }

    /// <summary>Starts the current clip at every activation.</summary>
    public bool Automatic { get; set; }

    /// <summary>Runs on although the time scale is 0.</summary>
    public bool InRealTime { get; set; }

    /// <summary>From the starting call until the clips of the frame have run in which the end is reached.</summary>
    public bool IsPlaying => throw new NotImplementedException();

    /// <summary>Seconds since the start of the clip. Setting it jumps there.</summary>
    public float Time { get; set; }

    /// <summary>The clip came to its end, or was cut short.</summary>
    public Signal Ended { get; } = new();

    /// <summary>A sound, a shake or a burst of particles is due; only such things hang on cues.</summary>
    public Signal<string> Cue { get; } = new();

    /// <summary>Starts the current clip from its beginning.</summary>
    public bool Play() => throw new NotImplementedException();

    /// <summary>Starts the clip of this name from its beginning; false when it cannot be played.</summary>
    public bool Play(string name) => throw new NotImplementedException();

    public bool IsPlayingClip(string name) => IsPlaying && Current?.Name == name;

    /// <summary>Ends the clip; the pose stays.</summary>
    public void Stop() => throw new NotImplementedException();

    /// <summary>Jumps to the end of the running clip.</summary>
    public void Finish() => throw new NotImplementedException();

    /// <summary>Shows a moment of a clip without playing it.</summary>
    public void Pose(string name, float time) => throw new NotImplementedException();

    public void Add(Clip clip) => throw new NotImplementedException();

    /// <summary>Completes when no clip runs any more.</summary>
    public Task WaitForEnd() => Delay.Until(() => !IsPlaying, EndToken);
}
