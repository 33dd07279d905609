/*
 * Turns the recipes for sprites into page files, an index and a log. PackAll reads the catalogue,
 * packs it group by group, and fills a new PackLog by fingerprint; WriteIndex then joins names to
 * pixels through that log.
 */
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Packs content/art into pages of sprites that the engine's <see cref="SpriteStore"/> opens.</summary>
public static class ArtPacker
{
    /// <summary>Raise it when the same files are to give other pixels.</summary>
    private const int Version = 3;

    public static void Pack(string content, string target)
    {
        try
        {
            PackAll(content, target);
        }
        catch (AggregateException faults) when (faults.Flatten().InnerExceptions.OfType<ContentException>().FirstOrDefault() is { } fault)
        {
            // The parallel query wraps what its workers throw. The first ContentException is taken
            // out, so that the caller gets the fault itself; without one the filter fails and the
            // aggregate goes on.
            throw fault;
        }
    }

    private static void PackAll(string content, string target)
    {
        Directory.CreateDirectory(target);
        var catalogue = Read(content);
        var way = $"{Version}, {Lettering.Fonts}";
        var last = PackLog.Read(target, way);
        var packer = new GroupPacker(target, last);

        var log = new PackLog();
        // Recipes with the same fingerprint are packed once, yet every name still gets its sprite,
        // because WriteIndex looks the pixels up by fingerprint.
        var groups = catalogue.Recipes.DistinctBy(recipe => recipe.Fingerprint).GroupBy(recipe => recipe.Group);
        // Groups are packed on several threads at once, but the log is filled by this loop alone.
        foreach (var (fingerprint, pixels) in groups.AsParallel().SelectMany(group => packer.Pack(group.Key, [.. group])))
            log.Add(fingerprint, pixels);

        WriteIndex(target, catalogue, log);
        log.Write(target, way);
        // Deleting comes last, when the new index and log are written; whatever page the new log
        // does not name goes.
        foreach (var page in Directory.EnumerateFiles(target, "*.pixels", SearchOption.AllDirectories).ExceptBy(log.Pages, page => Folders.NameIn(target, page)))
            File.Delete(page);
    }

    private static SpriteCatalogue Read(string content)
    {
        var folder = Path.Combine(content, "art");
        var kit = new ArtKit(folder);
        var catalogue = new SpriteCatalogue();
        new KitSprites(kit, catalogue).Add();
        new NamedSprites(kit, new RuleValues(kit, new CsvFolder(Path.Combine(content, "masters"))), catalogue).Add(Path.Combine(folder, "sprites.json"));
        return catalogue;
    }

    private static void WriteIndex(string target, SpriteCatalogue catalogue, PackLog log)
    {
        var pages = log.Pages.ToDictionary(page => page, page => new SpritePage(Path.Combine(target, page)));
        var sprites = catalogue.Recipes.ToDictionary(recipe => recipe.Name, recipe =>
        {
            var pixels = log.Find(recipe.Fingerprint)!;
            return recipe.ToSprite(pages[pixels.Page], pixels);
        });
        // An atlas may name only sprites of the catalogue; another name fails in this lookup.
        var atlases = catalogue.Atlases.Select(atlas => new SpriteAtlas(atlas.Key, atlas.Value.Select(name => sprites[name])));
        SpriteIndex.Write(target, sprites.Values, [.. atlases]);
    }
}
