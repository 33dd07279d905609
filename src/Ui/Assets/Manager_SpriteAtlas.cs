using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Keeps the sprite atlases that screens have asked for, and the sprites that were taken out of them.</summary>
public class Manager_SpriteAtlas : PersistentSingleton<Manager_SpriteAtlas>
{
    private const string PREFIX = "[Manager_SpriteAtlas] ";

    private readonly AssetPool<SpriteAtlas, SpriteAtlasHandler> _atlases = new(PREFIX, static (path, errorAction) => new(path) { ErrorAction = errorAction });

    /// <summary>By name alone: no two atlases have a sprite of the same name. Also holds names that led to nothing.</summary>
    private readonly Dictionary<string, Sprite?> _sprites = [];

    public bool IsLoading => _atlases.IsLoading;

    /// <summary>A handle to be asked every frame whether the atlas has come.</summary>
    public SpriteAtlasHandler GetSpriteAtlas(string path, Action<LoadStatus>? errorLoadAssetBundles = null) => _atlases.Get(path, errorLoadAssetBundles);

    public Task<SpriteAtlas?> GetSpriteAtlasAsync(string atlasPath, CancellationToken token = default) => _atlases.GetAsync(atlasPath, token);

    /// <summary>Ends when the sprite can be drawn: the pixels of one that nobody has shown for a while must be read anew.</summary>
    public async Task<Sprite?> GetSpriteAsync(string spriteAtlasPath, string spriteName, CancellationToken token = default)
    {
        var sprite = _sprites.TryGetValue(spriteName, out var known) ? known : GetSprite(await GetSpriteAtlasAsync(spriteAtlasPath, token), spriteName);
        if (sprite is { Image: null })
            using (OutsideWork.Begin())
                await ((Task)sprite.Page.Load()).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        return sprite;
    }

    public Sprite? GetSprite(SpriteAtlas? spriteAtlas, string spriteName)
    {
        if (_sprites.TryGetValue(spriteName, out var known))
            return known;
        if (spriteAtlas?.Find(spriteName) is not { } sprite)
            return null;
        _atlases.Handlers.FirstOrDefault(x => x.SpriteAtlas == spriteAtlas)?.LoadSpriteFilePathList.Add(spriteName);
        return _sprites[spriteName] = sprite;
    }

    /// <summary>The same, but a sprite that is missing is reported, once.</summary>
    public Sprite? GetSprite(SpriteAtlas? spriteAtlas, string fileName, Action? errorAction)
    {
        if (_sprites.TryGetValue(fileName, out var known))
            return known;
        if (spriteAtlas == null)
        {
            Log.Error($"{PREFIX}SpriteAtlasが存在しません。SpriteAtlasの読み込みで失敗していないか確認してください\n 読み込もうとしたファイル名 => {fileName}");
            return null;
        }
        var sprite = _sprites[fileName] = spriteAtlas.Find(fileName);
        if (sprite == null)
        {
            Log.Error($"{PREFIX}Spriteの読み込みに失敗しました。\nFileName => {fileName}");
            errorAction?.Invoke();
        }
        return sprite;
    }

    public bool IsPool_SpriteAtlas(string path) => _atlases.Find(path) != null;

    public bool IsPool_Sprite(string fileName) => _sprites.ContainsKey(fileName);

    public void AddCashSpriteAtlas(string path, SpriteAtlas? atlas) =>
        Log.Debug(_atlases.Add(path, atlas) ? $"{PREFIX}SpriteAtlasをキャッシュに追加しました\nPath => {path}" : $"{PREFIX}SpriteAtlasをキャッシュに追加できませんでした\nPath => {path}");

    public void AddCashSprite(string fileName, Sprite? sprite) =>
        Log.Debug(sprite != null && _sprites.TryAdd(fileName, sprite) ? $"{PREFIX}Spriteをキャッシュに追加しました\nFile => {fileName}" : $"{PREFIX}Spriteをキャッシュに追加できませんでした\nFile => {fileName}");

    public void AllRelease()
    {
        _atlases.Clear();
        _sprites.Clear();
    }

    /// <summary>Forgets one atlas and the sprites that were taken out of it.</summary>
    public void SpecifiedRelease(string path)
    {
        foreach (var sprite in _atlases.Find(path)?.LoadSpriteFilePathList ?? [])
            _sprites.Remove(sprite);
        _atlases.Remove(path);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance == this)
            AssetBundleManager.Instance.Delegate_AssetAllRelease += AllRelease;
    }

    protected override void OnFrame() => _atlases.Step();

    protected override void OnDestroyed()
    {
        AssetBundleManager.Instance.Delegate_AssetAllRelease -= AllRelease;
        base.OnDestroyed();
    }
}
