using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Keeps single pictures that lie in no atlas, for as long as its scene.</summary>
public class Manager_LoadSprite : SceneSingleton<Manager_LoadSprite>
{
    private const string PREFIX = "[Manager_Sprite] ";

    private readonly AssetPool<Sprite, SpriteHandler> _sprites = new(PREFIX, static (path, errorAction) => new(path) { ErrorAction = errorAction });

    public bool IsLoading => _sprites.IsLoading;

    /// <summary>A handle to be asked every frame whether the picture has come.</summary>
    public SpriteHandler GetSprite(string path, Action<LoadStatus>? errorLoadAssetBundles = null) => _sprites.Get(path, errorLoadAssetBundles);

    public Task<Sprite?> GetSpriteAsync(string spritePath, CancellationToken token = default) => _sprites.GetAsync(spritePath, token);

    public bool IsPool_Sprite(string path) => _sprites.Find(path) != null;

    public void AddCashSprite(string path, Sprite? sprite) =>
        Log.Debug(_sprites.Add(path, sprite) ? $"{PREFIX}Spriteをキャッシュに追加しました\nPath => {path}" : $"{PREFIX}Spriteをキャッシュに追加できませんでした\nPath => {path}");

    public void AllRelease() => _sprites.Clear();

    protected override void OnFrame() => _sprites.Step();
}
