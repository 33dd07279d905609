using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What to do when a task or an object ends. A token that is cancelled by then leaves out the call, not the wait.</summary>
public static class TaskExpansion
{
    /// <summary>Calls after a success.</summary>
    public static async Task AddSafeEndCall(this Task task, Action? action, CancellationToken token = default)
    {
        await task;
        Call(action, token);
    }

    /// <inheritdoc cref="AddSafeEndCall(Task, Action?, CancellationToken)"/>
    public static async Task<T> AddSafeEndCall<T>(this Task<T> task, Action<T>? action, CancellationToken token = default)
    {
        var result = await task;
        Call(() => action?.Invoke(result), token);
        return result;
    }

    /// <summary>Calls after a success and after a failure, which then passes on; where the call fails too, both are told.</summary>
    public static async Task AddEndCall(this Task task, Action? action, CancellationToken token = default)
    {
        try
        {
            await task;
        }
        catch (Exception failure)
        {
            try { Call(action, token); }
            catch (Exception second) { throw new AggregateException(failure, second); }
            throw;
        }
        Call(action, token);
    }

    /// <inheritdoc cref="AddEndCall(Task, Action?, CancellationToken)"/>
    public static async Task<T> AddEndCall<T>(this Task<T> task, Action? action, CancellationToken token = default)
    {
        await AddEndCall((Task)task, action, token);
        return await task;
    }

    /// <summary>Disposes when the task ends, whatever its outcome.</summary>
    public static Task AddDisposeOnEnd(this Task task, IDisposable? disposable) =>
        disposable == null ? task : task.AddEndCall(disposable.Dispose);

    /// <inheritdoc cref="AddDisposeOnEnd(Task, IDisposable?)"/>
    public static Task<T> AddDisposeOnEnd<T>(this Task<T> task, IDisposable? disposable) =>
        disposable == null ? task : task.AddEndCall(disposable.Dispose);

    /// <summary>Calls when the object ends, or at once where it has ended already. Nothing happens without an object.</summary>
    public static void SceneObjectDestroyAction_Ascync(Component? obj, Action? action, CancellationToken token = default)
    {
        if (obj != null)
            SceneObjectDestroyAction_Async(obj.Object, action, token);
    }

    /// <summary>Calls when the object ends, or at once where it has ended already.</summary>
    public static void SceneObjectDestroyAction_Async(SceneObject obj, Action? action, CancellationToken token = default)
    {
        if (action == null || token.IsCancellationRequested)
            return;
        ArgumentNullException.ThrowIfNull(obj);
        obj.EndToken.Register(() => Call(action, token));
    }

    private static void Call(Action? action, CancellationToken token)
    {
        if (!token.IsCancellationRequested)
            action?.Invoke();
    }
}
