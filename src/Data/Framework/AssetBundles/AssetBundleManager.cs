using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The one way to the content. Answers come in a later frame.</summary>
public sealed partial class AssetBundleManager
{
    public static readonly AssetBundleManager Instance = new();

    /// <summary>Lets go of what others keep of the content.</summary>
    public Action? Delegate_AssetAllRelease { get; set; }

    /// <summary>Calls one of the two.</summary>
    public void LoadAsset<T>(string path, Action<string, T> loaded, Action<string, AssetBundleLoadError, string, LudriaStatus>? failed = null) where T : class =>
        Resources.Load<T>(path, asset => loaded(path, asset), error => failed?.Invoke(path, KindOf(error), error.Message, default));

    /// <summary>None after a failure, and after a cancelled wait, which tells no failure.</summary>
    public async Task<T?> LoadAsset_ToTask<T>(string path, Action<string, AssetBundleLoadError, string, LudriaStatus>? failed = null, CancellationToken token = default) where T : class
    {
        try
        {
            return await Resources.Load<T>(path).WaitAsync(token);
        }
        catch (ResourceException error)
        {
            failed?.Invoke(path, KindOf(error), error.Message, default);
        }
        catch (OperationCanceledException)
        {
        }
        return null;
    }

    /// <summary>The same for what every player has from the first start on; calls with none where it is missing.</summary>
    public async Task LoadAssetd_atReSources<T>(string path, Action<string, T?> loaded) where T : class =>
        loaded(path, await LoadAsset_ToTask<T>(path));

    public void LoadPrefab(string path, Action<string, Prefab> loaded, Action<string, AssetBundleLoadError, string, LudriaStatus>? failed = null) =>
        LoadAsset(path, loaded, failed);

    public void LoadSprite(string path, Action<string, Sprite> loaded, Action<string, AssetBundleLoadError, string, LudriaStatus>? failed = null) =>
        LoadAsset(path, loaded, failed);

    public void UnloadAsset(string path) => Resources.Release(path);

    public void UnloadAssetAll()
    {
        Delegate_AssetAllRelease?.Invoke();
        Resources.ReleaseUnused();
    }

    private static AssetBundleLoadError KindOf(ResourceException error) => error.Fault switch
    {
        ResourceFault.Missing => AssetBundleLoadError.NotContained,
        ResourceFault.WrongType => AssetBundleLoadError.NullAssetFound,
        _ => AssetBundleLoadError.AssetLoadFailed,
    };
}
