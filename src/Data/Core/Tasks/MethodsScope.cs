namespace Orvel.Game;

/// <summary>Calls one method when it is made and another when it is disposed, once.</summary>
public sealed class MethodsScope : IDisposable
{
    private Action? _close;

    public MethodsScope(Action? open, Action? close)
    {
        open?.Invoke();
        _close = close;
    }

    public void Dispose()
    {
        var close = _close;
        _close = null;
        close?.Invoke();
    }
}
