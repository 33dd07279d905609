namespace Orvel.Game;

/// <summary>What requests need of the screens.</summary>
public interface INetworkScreens
{
    /// <summary>Shows the connecting overlay until the answer is disposed; it stays while any scope is open.</summary>
    IDisposable ShowConnecting();

    /// <summary>The window that is open already, if the player has not answered it yet: what fails together shares one.</summary>
    INetworkErrorWindow OpenErrorWindow();

    /// <summary>Tells the player something in passing.</summary>
    void Tell(string sentence);

    /// <summary>Ends a running session with other players: no error dialog may stand over one.</summary>
    void LeaveRoom();
}
