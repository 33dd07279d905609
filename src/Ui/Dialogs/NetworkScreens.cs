using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What requests show, in whatever scene they are made.</summary>
public sealed class NetworkScreens : INetworkScreens
{
    private const string ErrorWindowPath = "Menus/Dialogs/Dialog_CommonNetworkError_InGame";

    public IDisposable ShowConnecting() => new LoadingConnectingScope();

    public Task<INetworkErrorWindow> OpenErrorWindow()
    {
        var window = Prefab.Load(ErrorWindowPath).Make<InGame_CommonNetworkErrorWindowManager>(FadeManager.Instance.GetErrorDialogSetPlace());
        return Task.FromResult<INetworkErrorWindow>(window);
    }

    public void Tell(string sentence) => Notice.Show(sentence);

    public void LeaveRoom() => RoomNetwork.Client.Disconnect();
}
