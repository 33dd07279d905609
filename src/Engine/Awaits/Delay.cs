/*
 * Keeps a list of waits, each a condition with a task that ends once the condition holds. The
 * public methods note the frame or time to compare with and hand the condition to Add. Resume
 * drives it all: it tests the waits, removes the ended ones and then ticks the streams. The list
 * has no lock, so waits must be added on the thread that calls Resume.
 */
namespace Orvel.Engine;

/// <summary>
/// Waits for tasks. They end in the phase of awaits, on the main thread; a cancelled one ends at the very point of its cancelling.
/// </summary>
public static class Delay
{
    private static readonly List<Pending> Waiting = [];

    /// <summary>The next frame; never this one.</summary>
    public static Task NextFrame(CancellationToken token = default)
    {
        var frame = Clock.Frame;
        return Add(() => Clock.Frame > frame, token);
    }

    public static Task Frames(int count, CancellationToken token = default)
    {
        // Three frames asked for in frame 10 end in frame 13. A count of 0 can end within the
        // current frame, if Resume is still to come.
        var frame = Clock.Frame + count;
        return Add(() => Clock.Frame >= frame, token);
    }

    /// <summary>Tested once a frame.</summary>
    public static Task Until(Func<bool> condition, CancellationToken token = default) => Add(condition, token);

    public static Task Seconds(double seconds, CancellationToken token = default)
    {
        var end = Clock.Time + seconds;
        // The tolerance absorbs rounding: a Clock.Time of 0.9999999999999999 ends a one-second
        // wait begun at 0, instead of costing another frame.
        return Add(() => Clock.Time >= end - 1e-6, token);
    }

    public static Task RealSeconds(double seconds, CancellationToken token = default)
    {
        var end = Clock.RealTime + seconds;
        return Add(() => Clock.RealTime >= end - 1e-6, token);
    }

    /// <summary>Calls later, unless the owner has ended by then or the answer is disposed.</summary>
    public static IDisposable Call(Action action, double seconds, bool scaled = false, SceneObject? owner = null)
    {
        var call = new Later(action);
        CallAfter(scaled ? Seconds(seconds, owner?.EndToken ?? default) : RealSeconds(seconds, owner?.EndToken ?? default), call).Forget("a delayed call");
        return call;
    }

    internal static void Resume()
    {
        MainThread.RunContinuations();
        // Completing a wait may run the code behind it right here, and that may add waits. The
        // count taken beforehand leaves those for the next Resume.
        for (int i = 0, count = Waiting.Count; i < count; i++)
            Waiting[i].Test();
        Waiting.RemoveAll(static x => x.Task.IsCompleted);
        FrameStreams.Tick();
    }

    /// <summary>
    /// Completes nothing: the dropped tasks stay pending unless their token is cancelled.
    /// </summary>
    internal static void Reset() => Waiting.Clear();

    private static Task Add(Func<bool> condition, CancellationToken token)
    {
        if (token.IsCancellationRequested)
            return Task.FromCanceled(token);
        var pending = new Pending(condition, token);
        Waiting.Add(pending);
        return pending.Task;
    }

    private static async Task CallAfter(Task delay, Later call)
    {
        try { await delay; }
        catch (OperationCanceledException) { return; }
        call.Run();
    }

    private sealed class Later(Action action) : IDisposable
    {
        private Action? _action = action;

        public void Run() => Errors.Guard(_action);

        /// <summary>
        /// Drops only the action; the wait stays in the list until its time comes.
        /// </summary>
        public void Dispose() => _action = null;
    }

    private sealed class Pending
    {
        private readonly TaskCompletionSource _source = new();
        private readonly Func<bool> _condition;
        private readonly CancellationTokenRegistration _cancelling;

        public Pending(Func<bool> condition, CancellationToken token)
        {
            _condition = condition;
            if (token.CanBeCanceled)
                _cancelling = token.Register(() => _source.TrySetCanceled(token));
        }

        public Task Task => _source.Task;

        public void Test()
        {
            if (Task.IsCompleted)
                return;
            try
            {
                if (!_condition())
                    return;
            }
            catch (Exception error)
            {
                _cancelling.Dispose();
                _source.TrySetException(error);
                return;
            }
            // Comes before the result, which may run the awaiting code at once. Without it a
            // long-lived token would hold on to finished waits.
            _cancelling.Dispose();
            _source.TrySetResult();
        }
    }
}
