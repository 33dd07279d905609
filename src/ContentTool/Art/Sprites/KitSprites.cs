namespace Orvel.ContentTool;

/// <summary>Makes every drawing a sprite of its own name, and every part of characters and enemies.</summary>
public sealed class KitSprites(ArtKit kit, SpriteCatalogue catalogue)
{
    /// <summary>Drawings of these folders are only parts of figures.</summary>
    private static readonly string[] PartFolders = ["characters/", "enemies"];

    public void Add()
    {
        foreach (var drawing in kit.Drawings.Where(drawing => !PartFolders.Any(drawing.Folder.StartsWith)).OrderBy(drawing => drawing.Name))
        {
            using var bench = new Workbench(kit);
            catalogue.Add(drawing.Folder, SpriteRecipe.Of(bench.Drawing(drawing.Name)) with { Fingerprint = bench.Fingerprint });
        }
        AddFigures(kit.Cast, AddCharacter);
        AddFigures(kit.Enemies, AddEnemy);
    }

    /// <summary>What a figure lacks is told with the place of its entry.</summary>
    private static void AddFigures<T>(ArtTable<T> figures, Action<int> add)
    {
        foreach (var name in figures.Names)
        {
            try
            {
                add(int.TryParse(name, out var code) ? code : throw new InvalidDataException("Its name has to be a number."));
            }
            catch (InvalidDataException fault)
            {
                throw new ContentException(figures[name].File, figures[name].Line, $"{name}: {fault.Message}");
            }
        }
    }

    /// <summary>Characters come in two sizes: as they fight, and twice as large for stories and their own screen.</summary>
    private void AddCharacter(int id)
    {
        using var bench = new Workbench(kit);
        var parts = new CharacterArtist(bench, bench.Character(id)).Parts().ToArray();
        AddParts($"figures/{id}", $"{id}", parts, 1, bench.Fingerprint);
        AddParts($"figures/{id}@2", $"{id}@2", parts, 2, bench.Fingerprint);
    }

    private void AddEnemy(int code)
    {
        using var bench = new Workbench(kit);
        var parts = new EnemyArtist(bench, code).Parts().ToArray();
        AddParts($"figures/{code}", $"{code}", parts, 1, bench.Fingerprint);
    }

    /// <summary>All parts of a figure share one space: with their origins on one point they fit together.</summary>
    private void AddParts(string group, string figure, IEnumerable<(string Name, Artwork Work)> parts, float scale, string fingerprint)
    {
        foreach (var (name, work) in parts)
        {
            catalogue.Add(group, new SpriteRecipe(work, work.Window)
            {
                Name = $"{figure}/{name}",
                Group = group,
                Scale = scale,
                Fingerprint = $"{fingerprint}/{figure}/{name}",
            });
        }
    }
}
