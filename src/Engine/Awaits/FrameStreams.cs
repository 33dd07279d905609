using R3;

namespace Orvel.Engine;

/// <summary>
/// Lets reactive streams tick with the game: watched values and timers tell of themselves in the phase of awaits,
/// at most once a frame.
/// </summary>
public static class FrameStreams
{
    private static readonly Frames FrameSource = new();
    private static readonly FrameTimers Timers = new();

    /// <summary>Makes this the source of frames and time for all streams; errors reach the error handler.</summary>
    public static void Use()
    {
        ObservableSystem.DefaultFrameProvider = FrameSource;
        ObservableSystem.DefaultTimeProvider = Timers;
        ObservableSystem.RegisterUnhandledExceptionHandler(static error => Errors.Report("a stream", error));
    }

    /// <summary>Ends a subscription with an object.</summary>
    public static T EndWith<T>(this T subscription, SceneObject owner) where T : IDisposable
    {
        owner.EndToken.Register(subscription.Dispose);
        return subscription;
    }

    /// <inheritdoc cref="EndWith{T}(T, SceneObject)"/>
    public static T EndWith<T>(this T subscription, Component owner) where T : IDisposable => subscription.EndWith(owner.Object);

    internal static void Tick()
    {
        Timers.Tick();
        FrameSource.Tick();
    }

    internal static void Reset()
    {
        FrameSource.Clear();
        Timers.Clear();
    }

    private sealed class Frames : FrameProvider
    {
        private readonly List<IFrameRunnerWorkItem> _items = [];

        public override long GetFrameCount() => Clock.Frame;

        public override void Register(IFrameRunnerWorkItem callback) => _items.Add(callback);

        public void Clear() => _items.Clear();

        public void Tick()
        {
            var kept = 0;
            var count = _items.Count;
            for (var i = 0; i < _items.Count; i++)
            {
                var item = _items[i];
                if (i < count && !GoesOn(item))
                    continue;
                _items[kept++] = item;
            }
            _items.RemoveRange(kept, _items.Count - kept);
        }

        private static bool GoesOn(IFrameRunnerWorkItem item)
        {
            try { return item.MoveNext(Clock.Frame); }
            catch (Exception error)
            {
                Errors.Report("a stream", error);
                return false;
            }
        }
    }
}
