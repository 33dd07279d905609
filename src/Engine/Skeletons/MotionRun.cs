namespace Orvel.Engine;

/// <summary>A motion on its way, or waiting for those before it.</summary>
public sealed class MotionRun
{
    /// <summary>Times are sums of many small steps.</summary>
    private const float Tolerance = 1e-4f;

    private readonly Figure _figure;
    private float _time;
    private int _cues, _events;

    internal MotionRun(Figure figure, SkeletonMotion motion, bool loops)
    {
        (_figure, Motion, Loops) = (figure, motion, loops);
        End = Length;
    }

    /// <summary>At every end, rounds of a loop included. Whoever listens may rewind this motion or start another one.</summary>
    public event Action<MotionRun>? Ended;

    public string Name => Motion.Name;

    /// <summary>In seconds, at speed 1.</summary>
    public float Length => Motion.Clip.Length;

    public bool Loops { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Where further rounds of a loop begin.</summary>
    public float Start { get; set; }

    /// <summary>Where the motion ends, if not at its own end.</summary>
    public float End { get; set; }

    /// <summary>Seconds from the motion's beginning; in a loop within the round. Setting it jumps there, also out of the end.</summary>
    public float Time
    {
        get => _time;
        set
        {
            if (value < _time)
                _figure.StartMixing();
            _time = Math.Clamp(value, 0, End);
            _cues = Motion.Clip.Cues.Count(x => x.Time < _time);
            _events = Motion.Clip.Events.Count(x => x.Time < _time);
            IsOver = false;
            _figure.Refresh();
        }
    }

    /// <summary>Stands at its end.</summary>
    public bool IsOver { get; private set; }

    internal SkeletonMotion Motion { get; }

    /// <summary>Moves on to the end at most. True when it is reached; the time that is left then stays in <paramref name="time"/>.</summary>
    internal bool Advance(ref float time)
    {
        if (IsOver)
            return false;
        _time += time * Speed;
        var left = _time - End;
        IsOver = left >= -Tolerance;
        if (IsOver)
            _time = End;
        TellEvents();
        time = IsOver && Speed > 0 ? MathF.Max(0, left / Speed) : 0;
        return IsOver;
    }

    internal void BeginRound()
    {
        _time = Start;
        _cues = _events = 0;
        IsOver = false;
    }

    internal void TellEnd()
    {
        try
        {
            Ended?.Invoke(this);
            _figure.Ended.Raise(this);
        }
        catch (Exception error) { Errors.Report($"{_figure}, at the end of '{Name}'", error); }
    }

    private void TellEvents()
    {
        var (cues, events) = (Motion.Clip.Cues, Motion.Clip.Events);
        while (_events < events.Count && events[_events].Time <= _time + Tolerance)
            EventCaller.Call(_figure.Object, events[_events++]);
        try
        {
            while (_cues < cues.Count && cues[_cues].Time <= _time + Tolerance)
                _figure.Cue.Raise(cues[_cues++].Method);
        }
        catch (Exception error) { Errors.Report($"{_figure}, at a cue of '{Name}'", error); }
    }
}
