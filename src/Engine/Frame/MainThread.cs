using System.Collections.Concurrent;

namespace Orvel.Engine;

/// <summary>
/// All game logic runs on one thread. Work from elsewhere is posted here and runs in the first phase of the next frame;
/// what follows an await comes back in the phase of awaits.
/// </summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Posted = new();
    private static readonly FrameContext Context = new();
    private static int _thread;

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _thread;

    /// <summary>Whether something waits for the next frame.</summary>
    internal static bool HasPosted => !Posted.IsEmpty || Context.HasPosted;

    /// <summary>May be called from any thread, finalisers included.</summary>
    public static void Post(Action action) => Posted.Enqueue(action);

    /// <summary>Makes the calling thread the main one, so that awaits come back to it.</summary>
    public static void Enter()
    {
        _thread = Environment.CurrentManagedThreadId;
        if (SynchronizationContext.Current != Context)
            SynchronizationContext.SetSynchronizationContext(Context);
    }

    /// <summary>Runs what was posted before this call; what these actions post waits for the next frame.</summary>
    internal static void RunPosted() => Run(Posted);

    internal static void RunContinuations() => Context.Run();

    internal static void Reset()
    {
        Posted.Clear();
        Context.Clear();
    }

    private static void Run(ConcurrentQueue<Action> queue)
    {
        for (var left = queue.Count; left > 0 && queue.TryDequeue(out var action); left--)
            Errors.Guard(action);
    }

    private sealed class FrameContext : SynchronizationContext
    {
        private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _queue = new();

        public bool HasPosted => !_queue.IsEmpty;

        public override void Post(SendOrPostCallback d, object? state) => _queue.Enqueue((d, state));

        public override void Send(SendOrPostCallback d, object? state)
        {
            if (IsCurrent)
            {
                d(state);
                return;
            }
            using var done = new ManualResetEventSlim();
            Exception? failure = null;
            Post(_ =>
            {
                try { d(state); }
                catch (Exception error) { failure = error; }
                finally { done.Set(); }
            }, null);
            done.Wait();
            if (failure != null)
                throw new InvalidOperationException("Work sent to the main thread failed.", failure);
        }

        public override SynchronizationContext CreateCopy() => this;

        public void Run()
        {
            for (var left = _queue.Count; left > 0 && _queue.TryDequeue(out var item); left--)
            {
                try { item.Call(item.State); }
                catch (Exception error) { Errors.Report("an await", error); }
            }
        }

        public void Clear() => _queue.Clear();
    }
}
