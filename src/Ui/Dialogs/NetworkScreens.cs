/*
 * Gives requests their connecting view, error window and notices, and a way out of the room; it
 * keeps no state itself.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What requests show, in whatever scene they are made.</summary>
public sealed class NetworkScreens : INetworkScreens
{
    private const string ErrorWindowPath = "Menus/Dialogs/Dialog_CommonNetworkError_InGame";

    public IDisposable ShowConnecting() => new LoadingConnectingScope();

    /// <summary>
    /// Errors that come while a window still waits share it and its one answer; an answered window
    /// that is still closing is not used again.
    /// </summary>
    public INetworkErrorWindow OpenErrorWindow() => InGame_CommonNetworkErrorWindowManager.Unanswered
        ?? Prefab.Load(ErrorWindowPath).Make<InGame_CommonNetworkErrorWindowManager>(FadeManager.Instance.GetErrorDialogSetPlace());

    public void Tell(string sentence) => Notice.Show(sentence);

    public void LeaveRoom() => RoomNetwork.Client.Disconnect();
}
