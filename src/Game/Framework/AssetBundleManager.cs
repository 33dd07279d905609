/*
 * Loads content by path through Resources and reports to callbacks or through a task. LoadPrefab
 * goes through LoadAsset, and LoadAssetd_atReSources through LoadAsset_ToTask. Failures arrive as
 * AssetLoadFailed with the error's message.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The one way to the shipped content. Answers come in a later frame.</summary>
public sealed class AssetBundleManager
{
    public static readonly AssetBundleManager Instance = new();

    public Action? Delegate_AssetAllRelease { get; set; }

    public void LoadAsset<T>(string path, Action<string, T> loaded, Action<string, AssetBundleLoadError, string, LudriaStatus>? failed = null) where T : class =>
        Resources.Load<T>(path, asset => loaded(path, asset), error => failed?.Invoke(path, AssetBundleLoadError.AssetLoadFailed, error.Message, default));

    /// <summary>
    /// Null means failure or cancellation, but only a failure calls failed. Cancelling ends the
    /// wait and not the load itself.
    /// </summary>
    public async Task<T?> LoadAsset_ToTask<T>(string path, Action<string, AssetBundleLoadError, string, LudriaStatus>? failed = null, CancellationToken token = default) where T : class
    {
        try
        {
            return await Resources.Load<T>(path).WaitAsync(token);
        }
        catch (ResourceException error)
        {
            failed?.Invoke(path, AssetBundleLoadError.AssetLoadFailed, error.Message, default);
        }
        catch (OperationCanceledException)
        {
        }
        return null;
    }

    /// <summary>
    /// Calls loaded after a failure too, with null, whereas LoadAsset calls it only on success.
    /// </summary>
    public async Task LoadAssetd_atReSources<T>(string path, Action<string, T?> loaded) where T : class =>
        loaded(path, await LoadAsset_ToTask<T>(path));

    public void LoadPrefab(string path, Action<string, Prefab> loaded, Action<string, AssetBundleLoadError, string, LudriaStatus>? failed = null) =>
        LoadAsset(path, loaded, failed);
}
