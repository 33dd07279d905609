namespace Orvel.Engine;

/// <summary>
/// Plays clips on its object and those below it, one at a time: starting one ends the other. Events of a clip call the
/// methods of that name on this object.
/// </summary>
public sealed class ClipPlayer : Component
{
    private ClipRun? _run;
    private Clip? _current;
    private bool _inRealTime;
    private Dictionary<string, SceneObject>? _bound;

    /// <summary>The clips that belong to this player, in their order.</summary>
    public List<Clip> Clips { get; } = [];

    /// <summary>The clip that <see cref="Play()"/> starts: the one that was started last, at first the first one.</summary>
    public Clip? Current
    {
        get => _current ?? Clips.FirstOrDefault();
        set => _current = value;
    }

    /// <summary>Starts the current clip at every activation.</summary>
    public bool Automatic { get; set; }

    /// <summary>Runs on although the time scale is 0.</summary>
    public bool InRealTime
    {
        get => _inRealTime;
        set
        {
            _inRealTime = value;
            if (_run != null)
                _run.InRealTime = value;
        }
    }

    /// <summary>From the starting call until the clips of the frame have run in which the end is reached.</summary>
    public bool IsPlaying => _run is { IsOver: false };

    /// <summary>Seconds since the start of the clip; 0 when none runs. Setting it jumps there.</summary>
    public float Time
    {
        get => IsPlaying ? _run!.Time : 0;
        set
        {
            if (IsPlaying)
                _run!.JumpTo(value);
        }
    }

    /// <summary>A clip came to its end, or was cut short.</summary>
    public Signal Ended { get; } = new();

    /// <summary>A sound, a shake or a burst of particles is due; only such things hang on cues.</summary>
    public Signal<string> Cue { get; } = new();

    /// <summary>The cues of all clips, for whoever makes their sounds.</summary>
    public static Signal<string> AnyCue { get; } = new();

    /// <summary>The clip of this name: one of this player's own, or any that the content has.</summary>
    public Clip? Find(string name) => Clips.Find(x => x.Name == name) ?? Resources.FindClip(name);

    public bool IsPlayingClip(string name) => IsPlaying && Current?.Name == name;

    /// <summary>Starts the current clip from its beginning.</summary>
    public bool Play() => Start(Current, Current?.Name ?? "");

    /// <summary>Starts the clip of this name from its beginning; false when it cannot be played.</summary>
    public bool Play(string name) => Start(Find(name), name);

    /// <summary>Ends the clip; the pose stays.</summary>
    public void Stop() => _run?.CutShort();

    /// <summary>Jumps to the end of the running clip, which is told in the next phase of clips.</summary>
    public void Finish() => Time = float.MaxValue;

    /// <summary>Shows a moment of a clip without playing it.</summary>
    public void Show(string name, float time)
    {
        Stop();
        if (Find(name) is { } clip)
            new ClipView(clip, Object, _bound).Show(time);
    }

    /// <summary>From its next start on, what a clip does to the object of this name it does to another one.</summary>
    public void Bind(string name, SceneObject target) => (_bound ??= [])[name] = target;

    /// <summary>Completes when no clip runs any more.</summary>
    public Task WaitForEnd() => Delay.Until(() => !IsPlaying, EndToken);

    protected override void OnEnabled()
    {
        if (Automatic && !IsPlaying)
            Play();
    }

    protected override void OnDisabled() => Stop();

    private bool Start(Clip? clip, string name)
    {
        var schedule = ClipSchedules.Find(name, Object);
        Stop();
        if (clip != null)
            Current = clip;
        var view = clip != null && IsActive ? new ClipView(clip, Object, _bound) : null;
        if (view != null || schedule != null)
            _run = new ClipRun(Object, clip, schedule, view) { Ended = Ended.Raise, CueIsDue = Cue.Raise, InRealTime = _inRealTime };
        else if (clip == null)
            Log.Warning($"{this} knows no clip '{name}'.");
        return IsPlaying;
    }
}
