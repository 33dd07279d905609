namespace Orvel.Engine;

/// <summary>A clip on its way from start to end: it shows the clip, calls its events and tells its cues.</summary>
internal sealed class ClipRun : IAnimated
{
    /// <summary>Times are sums of many small steps.</summary>
    private const float Tolerance = 1e-4f;

    private readonly Clip? _clip;
    private readonly ClipSchedule? _schedule;
    private readonly ClipView? _view;
    private int _events, _cues, _sureEvents;

    /// <summary>Without a view nothing is seen, and only the events that rules hang on come.</summary>
    public ClipRun(SceneObject target, Clip? clip, ClipSchedule? schedule, ClipView? view)
    {
        (Target, _clip, _schedule, _view) = (target, clip, schedule, view);
        Length = view != null ? clip!.Length : schedule!.Length;
        if (schedule != null)
            SureEvents.Watch(this);
        _view?.Show(0);
        Animations.Add(this);
    }

    public SceneObject Target { get; }

    public float Length { get; }

    public bool IsOver { get; private set; }

    public float Time { get; private set; }

    /// <summary>Runs on although the time scale is 0.</summary>
    public bool InRealTime { get; set; }

    /// <summary>Below 0 the clip runs backwards, without events, and stays at its beginning.</summary>
    public float Speed { get; set; } = 1;

    public Action? Ended { get; init; }

    public Action<string>? CueIsDue { get; init; }

    /// <summary>A clip that rules wait for must end.</summary>
    private bool Loops => _view != null && _schedule == null && _clip!.Loops && Length > 0;

    public bool Advance(float scaledTime, float realTime)
    {
        if (IsOver)
            return false;
        Time += Speed * (InRealTime ? realTime : scaledTime);
        if (Speed < 0)
        {
            JumpTo(Time);
            return true;
        }
        while (Loops && Time >= Length - Tolerance && !IsOver)
        {
            Tell(Length);
            (_events, _cues) = (0, 0);
            Time = MathF.Max(0, Time - Length);
        }
        var isAtEnd = Time >= Length - Tolerance;
        if (isAtEnd)
            Time = Length;
        if (!IsOver)
            _view?.Show(Time);
        Tell(isAtEnd ? float.PositiveInfinity : Time);
        if (isAtEnd && !IsOver)
            End();
        return !IsOver;
    }

    /// <summary>Events that lie between are left out, unless rules hang on them.</summary>
    public void JumpTo(float time)
    {
        Time = Math.Clamp(time, 0, Length);
        _events = Passed(_clip?.Events, Time);
        _cues = Passed(_clip?.Cues, Time);
        _view?.Show(Time);
    }

    /// <summary>Ends before its time; what rules wait for comes nevertheless.</summary>
    public void CutShort()
    {
        if (IsOver)
            return;
        if (_schedule != null)
            for (; _sureEvents < _schedule.Events.Count; _sureEvents++)
                SureEvents.Add(Target, _schedule.Events[_sureEvents], _schedule.Component);
        End();
    }

    /// <summary>Ends without another word.</summary>
    public void Cancel() => IsOver = true;

    private void End()
    {
        IsOver = true;
        Ended?.Invoke();
    }

    private static int Passed(IReadOnlyList<ClipEvent>? events, float time) => events?.Count(x => x.Time < time) ?? 0;

    /// <summary>Calls all that is due up to a moment, in the order of time.</summary>
    private void Tell(float until)
    {
        while (!IsOver)
        {
            var sure = Next(_schedule?.Events, _sureEvents, until);
            var plain = _view == null ? null : Next(_clip!.Events, _events, until);
            var cue = _view == null ? null : Next(_clip!.Cues, _cues, until);
            if (cue != null && (sure == null || cue.Time < sure.Time) && (plain == null || cue.Time < plain.Time))
            {
                _cues++;
                CueIsDue?.Invoke(cue.Method);
                ClipPlayer.AnyCue.Raise(cue.Method);
            }
            else if (sure != null && (plain == null || sure.Time <= plain.Time))
            {
                _sureEvents++;
                EventCaller.CallSurely(Target, sure, _schedule!.Component);
            }
            else if (plain != null)
            {
                _events++;
                EventCaller.Call(Target, plain);
            }
            else
                return;
        }
    }

    private static ClipEvent? Next(IReadOnlyList<ClipEvent>? events, int at, float until) =>
        events != null && at < events.Count && events[at].Time <= until + Tolerance ? events[at] : null;
}
