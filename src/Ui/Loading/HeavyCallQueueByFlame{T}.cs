using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Spreads heavy work over the frames: who wants to do some asks each frame whether it is his turn.</summary>
/// <param name="flameInterval">Frames from one to the next.</param>
public sealed class HeavyCallQueueByFlame<T>(int capacity = 8, int flameInterval = 1)
    where T : Component, IHeavyContent<T>
{
    private readonly List<(T Target, long Order)> _waiting = new(capacity);
    private long _nextFrame;

    /// <summary>Lets one through, in the order of the queue. One that doesn't wait yet joins at its end.</summary>
    public bool IsNextRenderTarget(T target)
    {
        if (Clock.Frame < _nextFrame)
            return false;
        _waiting.RemoveAll(static x => !x.Target.IsAlive());
        var place = _waiting.FindIndex(x => x.Target == target);
        if (place < 0 && _waiting.Count > 0)
            _waiting.Add((target, Clock.Frame + flameInterval));
        else if (place <= 0)
        {
            _nextFrame = Clock.Frame + flameInterval;
            TryRemoveRenderTarget(target);
            return true;
        }
        return false;
    }

    /// <summary>Lines up behind all that come before or at the same time; with another order than before, anew.</summary>
    public void TryInsertRenderTarget(T target, int? order = null)
    {
        long wanted = order ?? target.Order;
        if (_waiting.Contains((target, wanted)))
            return;
        TryRemoveRenderTarget(target);
        _waiting.Insert(_waiting.FindLastIndex(x => x.Order <= wanted) + 1, (target, wanted));
    }

    public void TryRemoveRenderTarget(T target) => _waiting.RemoveAll(x => x.Target == target);

    /// <summary>Only these wait from now on, as far as they want to.</summary>
    public void AllInsertClear(IEnumerable<T?> targets) => Refill(targets.OfType<T>().Where(static x => x.IsWaitTarget));

    /// <summary>Asks all for their order anew.</summary>
    public void ListReflash() => Refill(_waiting.Select(static x => x.Target));

    private void Refill(IEnumerable<T> targets)
    {
        T[] lineUp = [.. targets];
        _waiting.Clear();
        foreach (var target in lineUp)
            TryInsertRenderTarget(target);
    }
}
