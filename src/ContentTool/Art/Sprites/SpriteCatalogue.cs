using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>All sprites that are to be packed, and the atlases that hold them. A name stands for one picture, whoever asks.</summary>
public sealed class SpriteCatalogue
{
    private readonly Dictionary<string, SpriteRecipe> _recipes = [];
    private readonly Dictionary<string, HashSet<string>> _atlases = [];

    public IReadOnlyCollection<SpriteRecipe> Recipes => _recipes.Values;

    public IReadOnlyDictionary<string, HashSet<string>> Atlases => _atlases;

    public void Add(string atlas, SpriteRecipe recipe)
    {
        if (!_recipes.TryAdd(recipe.Name, recipe) && _recipes[recipe.Name].Fingerprint != recipe.Fingerprint)
            throw new InvalidDataException($"{recipe.Name} already stands for another picture.");
        Add(atlas, recipe.Name);
    }

    /// <summary>Puts the sprites of one atlas into another one too.</summary>
    public void Share(string atlas, string other)
    {
        foreach (var name in NamesIn(other))
            Add(atlas, name);
    }

    /// <summary>Puts the sprites of one atlas into another one as they look out of focus.</summary>
    public void Blur(string atlas, string other, int radius)
    {
        foreach (var name in NamesIn(other))
            Add(atlas, _recipes[name].Blur(radius));
    }

    private HashSet<string> NamesIn(string atlas) => _atlases.TryGetValue(atlas, out var names)
        ? names
        : throw new InvalidDataException($"There is no atlas {atlas} above this one.{Nearest.Advice(atlas, _atlases.Keys)}");

    private void Add(string atlas, string name)
    {
        if (!_atlases.TryGetValue(atlas, out var names))
            _atlases.Add(atlas, names = []);
        names.Add(name);
    }
}
