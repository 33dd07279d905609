using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Measures real time, whatever the speed of the game, and leaves pauses out.</summary>
public sealed class InGameTimer
{
    private double _startTime, _pauseTime;

    public enum TimerState
    {
        None,
        Start,
        Pause,
    }

    public TimerState state { get; private set; }

    /// <summary>Seconds of all pauses that are over.</summary>
    public float pausedTotalTime { get; private set; }

    public float CurrentPausedDuration => state == TimerState.Pause ? (float)(Clock.RealTime - _pauseTime) : 0;

    public float ElapsedTime => state == TimerState.None ? 0 : (float)(Clock.RealTime - _startTime) - pausedTotalTime - CurrentPausedDuration;

    public void Start() => Start(Clock.RealTime);

    /// <summary>Goes on after a pause, else begins with that moment.</summary>
    public void Start(double startTime)
    {
        if (state == TimerState.Pause)
            Resume();
        else
            (_startTime, state) = (startTime, TimerState.Start);
    }

    public void Pause()
    {
        if (state == TimerState.Start)
            (_pauseTime, state) = (Clock.RealTime, TimerState.Pause);
    }

    public void Resume() => Resume(pausedTotalTime + CurrentPausedDuration);

    /// <param name="pausedTotalTimeOverride">What both sides of a match agree on.</param>
    public void Resume(float pausedTotalTimeOverride)
    {
        if (state == TimerState.Pause)
            (pausedTotalTime, state) = (pausedTotalTimeOverride, TimerState.Start);
    }

    public void UpdatePausedTotaltime(float total) => pausedTotalTime = total;

    public void Clear() => (state, pausedTotalTime) = (TimerState.None, 0);
}
