namespace Orvel.Game;

/// <summary>What requests need of the screens.</summary>
public interface INetworkScreens
{
    /// <summary>Shows the connecting overlay until the answer is disposed; it stays while any scope is open.</summary>
    IDisposable ShowConnecting();

    Task<INetworkErrorWindow> OpenErrorWindow();

    /// <summary>Tells the player something in passing.</summary>
    void Tell(string sentence);

    /// <summary>Ends a running session with other players: no error dialog may stand over one.</summary>
    void LeaveRoom();
}
