using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Loads assets once and hands them to everybody. Those that are asked for by handle come one after another, and are tried
/// again when they fail; those that are awaited come at once or not at all.
/// </summary>
internal sealed class AssetPool<T, THandler>(string prefix, Func<string, Action<LoadStatus>?, THandler> make)
    where T : class
    where THandler : AssetHandler<T>
{
    private const int CONST_RETRY_MAX = 3;

    private readonly Dictionary<string, THandler> _handlers = [];
    private readonly Queue<THandler> _queue = new();
    private THandler? _loading;

    public IEnumerable<THandler> Handlers => _handlers.Values;

    public bool IsLoading => _loading != null && _queue.Count > 0;

    /// <summary>The handler of a path, unless its asset could not be had.</summary>
    public THandler? Find(string path) => _handlers.GetValueOrDefault(path) is { Status: not LoadStatus.Error } found ? found : null;

    public THandler Get(string path, Action<LoadStatus>? errorAction)
    {
        if (Find(path) is { } pooled)
            return pooled;
        var handler = Renew(path, errorAction);
        handler.Status = LoadStatus.Loading;
        _queue.Enqueue(handler);
        return handler;
    }

    public async Task<T?> GetAsync(string path, CancellationToken token)
    {
        if (_handlers.TryGetValue(path, out var handler) && handler.IsNeedWait)
            await Delay.Until(() => !handler.IsNeedWait);
        if (Find(path) is { } pooled)
            return pooled.Asset;
        handler = Renew(path, null);
        await Load(handler, static (_, _, _, _) => { }, token);
        if (handler.Asset == null)
            handler.Status = LoadStatus.Error;
        return handler.Asset;
    }

    /// <summary>Takes in an asset that is there already; false where there is one.</summary>
    public bool Add(string path, T? asset)
    {
        if (asset == null || Find(path) != null)
            return false;
        var handler = _handlers[path] = make(path, null);
        (handler.Asset, handler.Status) = (asset, LoadStatus.Done);
        return true;
    }

    public void Remove(string path) => _handlers.Remove(path);

    /// <summary>Forgets everything. What is still loading goes to those who wait for it, and no further.</summary>
    public void Clear() => _handlers.Clear();

    /// <summary>Once a frame.</summary>
    public void Step()
    {
        if (_loading == null && _queue.TryDequeue(out _loading))
            LoadQueued(_loading).Forget(prefix);
    }

    private THandler Renew(string path, Action<LoadStatus>? errorAction) =>
        _handlers.TryGetValue(path, out var failed) ? failed : _handlers[path] = make(path, errorAction);

    private async Task LoadQueued(THandler handler)
    {
        var failure = $"{prefix}読み込み失敗しました。\npath => {handler.Path}";
        while (true)
        {
            await Load(handler, (name, _, message, _) => failure = $"{prefix}読み込みに失敗しました \nerrorMsg => {message}\npath => {name}", default);
            if (handler.Asset != null || handler.Retry > CONST_RETRY_MAX)
                break;
            handler.Retry++;
        }
        _loading = null;
        if (handler.Asset != null)
            return;
        Log.Error(failure);
        handler.Status = LoadStatus.Error;
        handler.ErrorAction?.Invoke(LoadStatus.Error);
    }

    private static async Task Load(THandler handler, Action<string, AssetBundleLoadError, string, LudriaStatus> failed, CancellationToken token)
    {
        handler.Status = LoadStatus.Loading;
        handler.Asset = await AssetBundleManager.Instance.LoadAsset_ToTask<T>(handler.Path, failed, token);
        if (handler.Asset != null)
            handler.Status = LoadStatus.Done;
    }
}
