namespace RoomTasker;

/// <summary>Ends a wait with the next value that comes after its beginning.</summary>
internal sealed class NextValue<T>
{
    private TaskCompletionSource<T>? _waiting;

    public Task<T> Wait() => (_waiting ??= new()).Task;

    public void Set(T value)
    {
        var waiting = _waiting;
        _waiting = null;
        waiting?.SetResult(value);
    }
}
