using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Keeps the screen awake until all such scopes have ended.</summary>
public sealed class NeverSleepScope : IDisposable
{
    private static int _open;
    private bool _isDisposed;

    public NeverSleepScope()
    {
        if (_open++ == 0)
            Device.KeepScreenAwake(true);
    }

    public void Dispose()
    {
        if (_isDisposed)
            return;
        _isDisposed = true;
        if (--_open == 0)
            Device.KeepScreenAwake(false);
    }
}
