namespace Orvel.Engine;

/// <summary>All packed sprites. Pages are read when something on them is drawn or loaded.</summary>
public sealed class SpriteStore
{
    private readonly Dictionary<string, Sprite> _sprites;
    private readonly Dictionary<string, SpriteAtlas> _atlases;

    public SpriteStore(IEnumerable<Sprite> sprites, IEnumerable<SpriteAtlas> atlases)
    {
        _sprites = sprites.ToDictionary(sprite => sprite.Name);
        _atlases = atlases.ToDictionary(atlas => atlas.Name);
    }

    public IReadOnlyCollection<Sprite> Sprites => _sprites.Values;

    public IReadOnlyCollection<SpriteAtlas> Atlases => _atlases.Values;

    /// <summary>Opens the folder that the content tool has packed.</summary>
    public static SpriteStore Open(string folder) => SpriteIndex.Read(folder, static file => file, static file => Task.FromResult(file));

    /// <summary>The same where files may lie elsewhere, and pages perhaps nowhere yet.</summary>
    public static SpriteStore Open(string folder, Func<string, string> pathOf, Func<string, Task<string>> find) => SpriteIndex.Read(folder, pathOf, find);

    /// <summary>A sprite by its name, in whatever atlas it lies; none when there is no such sprite.</summary>
    public Sprite? Find(string name) => FindIn(_sprites, name);

    /// <summary>An atlas by its path. Folders before its name and an extension behind it don't matter.</summary>
    public SpriteAtlas? FindAtlas(string path) => FindByEnd(WithoutExtension(path));

    /// <summary>A single picture by its path: a folder, as the path ends, and the picture's name.</summary>
    public Sprite? FindPicture(string path)
    {
        var key = WithoutExtension(path);
        var name = key.LastIndexOf('/');
        return name < 0 ? Find(key) : FindByEnd(key[..name])?.Find(key[(name + 1)..]);
    }

    internal static Sprite? FindIn(Dictionary<string, Sprite> sprites, string name) =>
        Resources.Variant is not "" and var variant && sprites.TryGetValue(name + variant, out var found) ? found : sprites.GetValueOrDefault(name);

    private SpriteAtlas? FindByEnd(string path)
    {
        if (_atlases.TryGetValue(path, out var atlas))
            return atlas;
        var slash = path.IndexOf('/');
        return slash < 0 ? null : FindByEnd(path[(slash + 1)..]);
    }

    private static string WithoutExtension(string path) => Path.ChangeExtension(path, null);
}
