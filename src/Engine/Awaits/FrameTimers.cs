/*
 * Timers wait in a list that is locked for every access, and run only when the outer Tick is
 * called: it compares their due times with Clock.RealTime and invokes those that are due.
 * Disposing a timer only sets a flag; the next outer Tick takes it off the list.
 */
namespace Orvel.Engine;

/// <summary>A time source whose timers run on unscaled game time and fire at most once a frame.</summary>
internal sealed class FrameTimers : TimeProvider
{
    private readonly List<Timer> _timers = [];

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => Clock.Wall.GetUtcNow();

    public override long GetTimestamp() => (long)(Clock.RealTime * TimeSpan.TicksPerSecond);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(callback, state);
        timer.Change(dueTime, period);
        lock (_timers)
            _timers.Add(timer);
        return timer;
    }

    public void Tick()
    {
        Timer[] timers;
        lock (_timers)
        {
            if (_timers.Count == 0)
                return;
            _timers.RemoveAll(static x => x.IsDisposed);
            // Callbacks run on this copy and outside the lock, so one may create timers or call
            // Clear without upsetting the loop. A timer created there gets its first turn in the
            // next Tick.
            timers = [.. _timers];
        }
        foreach (var timer in timers)
            timer.Tick();
    }

    public void Clear()
    {
        lock (_timers)
            _timers.Clear();
    }

    private sealed class Timer(TimerCallback callback, object? state) : ITimer
    {
        private double _due = double.PositiveInfinity;
        private double _period;

        public bool IsDisposed { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            _due = dueTime == Timeout.InfiniteTimeSpan ? double.PositiveInfinity : Clock.RealTime + dueTime.TotalSeconds;
            _period = period == Timeout.InfiniteTimeSpan ? 0 : period.TotalSeconds;
            return !IsDisposed;
        }

        public void Tick()
        {
            if (IsDisposed || Clock.RealTime < _due - 1e-6)
                return;
            // Set before the callback, so that a Change made inside it holds. Missed periods are
            // not made up for: due at 5 with a period of 1 but run at 8, the timer is next due at
            // 8, not 6.
            _due = _period > 0 ? Math.Max(_due + _period, Clock.RealTime) : double.PositiveInfinity;
            try { callback(state); }
            catch (Exception error) { Errors.Report("a timer", error); }
        }

        public void Dispose() => IsDisposed = true;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
