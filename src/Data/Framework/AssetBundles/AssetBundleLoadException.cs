namespace Orvel.Game;

/// <summary>A bundle could not be had.</summary>
public sealed class AssetBundleLoadException(string bundleName, AssetBundleLoadError error, string reason, Exception? inner = null)
    : Exception($"{bundleName}: {reason}", inner)
{
    public AssetBundleLoadError Error { get; } = error;
}
