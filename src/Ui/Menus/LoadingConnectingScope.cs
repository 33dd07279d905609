namespace Orvel.Game;

/// <summary>A request for the connecting overlay, for as long as it lives.</summary>
public sealed class LoadingConnectingScope : IDisposable
{
    private int _endings;

    public LoadingConnectingScope()
    {
        LoadingConnecting.ViewRequest();
        _endings = LoadingConnecting.Endings;
    }

    public void Dispose()
    {
        if (_endings == LoadingConnecting.Endings)
            LoadingConnecting.HideRequest();
        _endings = -1;
    }
}
