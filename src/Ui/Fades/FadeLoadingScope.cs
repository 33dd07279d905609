namespace Orvel.Game;

/// <summary>Shows a loading view for as long as it lives.</summary>
public sealed class FadeLoadingScope : IDisposable
{
    public FadeLoadingScope(FadeManager.LoadingType loadingType) => FadeManager.Instance.StartLoading(loadingType);

    public void Dispose() => FadeManager.Instance.EndLoading();
}
