namespace Orvel.Engine;

/// <summary>A named set of sprites, as the game asks for it. Atlases may share sprites and pages.</summary>
public sealed class SpriteAtlas
{
    private readonly Dictionary<string, Sprite> _sprites;

    public SpriteAtlas(string name, IEnumerable<Sprite> sprites)
    {
        Name = name;
        _sprites = sprites.ToDictionary(sprite => sprite.Name);
    }

    public string Name { get; }

    public IReadOnlyCollection<Sprite> Sprites => _sprites.Values;

    public Sprite? Find(string name) => SpriteStore.FindIn(_sprites, name);

    /// <summary>Completes when all pages of the atlas can be drawn.</summary>
    public Task Load() => Task.WhenAll(_sprites.Values.Select(sprite => sprite.Page).Distinct().Select(page => page.Load()));
}
