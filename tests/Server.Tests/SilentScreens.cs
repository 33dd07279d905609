using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Server.Tests;

/// <summary>Shows no player anything. A request that fails fails the test, with what the game has logged about it.</summary>
internal sealed class SilentScreens : INetworkScreens, IDisposable
{
    private readonly List<string> _errors = [];

    public SilentScreens() => Log.Sink = (level, line) =>
    {
        if (level == LogLevel.Error)
            _errors.Add(line);
    };

    public IDisposable ShowConnecting() => this;

    public Task<INetworkErrorWindow> OpenErrorWindow() => throw new InvalidOperationException(string.Join("\n", _errors));

    public void LeaveRoom()
    {
    }

    public void UpdatePlayerSummary()
    {
    }

    public void Dispose()
    {
    }
}
