/*
 * Gathers motions and skeletons into one archive, checks them, and writes the archive only if they
 * have no faults. Pack first sets Resources.Sprites, which the writers of characters and enemies
 * draw on, and then Resources.SkeletonTexts, which the checks read through. Collect takes the
 * files as they are and adds skeletons generated from the recipes, with their other names pointing
 * to the same text. Faults found by the checks are returned as a list, while a bad recipe stops
 * the run with a ContentException.
 */
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>
/// Packs the motions and skeletons of content/skeletons, and a skeleton for each character and enemy of content/art.
/// A figure answers to its name there and to the path that the game asks for; enemies also to the number of their looks.
/// </summary>
public static class SkeletonPacker
{
    /// <summary>
    /// Only a plan from which CharacterSkeletons writes the real skeletons, so Collect keeps it out
    /// of the archive.
    /// </summary>
    private const string CharacterPlan = "characters/character.skeleton";

    /// <summary>Whom prefabs call "hero": the boy, and with this ending the girl, for who has chosen her.</summary>
    private static readonly Dictionary<string, string> HeroEndings = new() { ["10100100"] = "", ["10100200"] = "_girl" };

    /// <summary>Answers the faults, each with file and line.</summary>
    /// <param name="packed">The folder with all packed content; the sprites lie there already.</param>
    public static IReadOnlyList<string> Pack(string content, string packed)
    {
        Resources.Sprites = SpriteStore.Open(Path.Combine(packed, "art"));
        Resources.SkeletonTexts = Collect(content);
        var unreadable = Resources.FindFaults(Resources.SkeletonTexts);
        // FindStrangers loads all skeletons and motions, so it runs only once they are known to be
        // readable.
        IReadOnlyList<string> faults = unreadable.Count > 0 ? [.. unreadable] : [.. FindStrangers()];
        // Leaves before anything is written, so an archive packed earlier stays as it was.
        if (faults.Count > 0)
            return faults;
        var target = Path.Combine(packed, "skeletons");
        Directory.CreateDirectory(target);
        Resources.SkeletonTexts.Write(Path.Combine(target, TextArchive.FileName), content);
        return faults;
    }

    private static TextArchive Collect(string content)
    {
        var archive = new TextArchive();
        var folder = Path.Combine(content, "skeletons");
        // Sorted ordinally, so the order of entries depends neither on the file system nor on the
        // culture.
        foreach (var file in Directory.EnumerateFiles(folder, "*.*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            if (Folders.NameIn(folder, file) is var key and not CharacterPlan)
                AddFile(archive, key, file, File.ReadAllText(file));
        AddCharacters(archive, Path.Combine(folder, CharacterPlan), Path.Combine(content, "art"));
        AddEnemies(archive, Path.Combine(content, "art"), new CsvFolder(Path.Combine(content, "masters")));
        return archive;
    }

    /// <summary>
    /// A motion file can hold several motions, and each becomes a name for the whole file in the
    /// same folder: "hop" inside "enemies/moves.motion" is found as "enemies/hop.motion". A key
    /// without a slash gives an empty folder, as LastIndexOf then answers -1.
    /// </summary>
    private static void AddFile(TextArchive archive, string key, string file, string text)
    {
        archive.Add(key, file, text);
        if (Path.GetExtension(file) == ".motion")
            foreach (var name in ClipReader.ReadNames(file, text))
                archive.AddName($"{key[..(key.LastIndexOf('/') + 1)]}{name}.motion", key);
    }

    private static void AddCharacters(TextArchive archive, string plan, string art)
    {
        var figure = Path.Combine(art, "figure.json");
        var writer = new CharacterSkeletons(File.ReadAllText(plan), ArtJson.Parse<FigurePlan>(figure, File.ReadAllText(figure)), Resources.Sprites);
        var cast = new ArtTable<CharacterRecipe>("cast.json", Path.Combine(art, "cast.json"));
        foreach (var id in cast.Names)
        {
            Add(archive, id, plan, cast[id], who => writer.Write(id, who), PathOf("mini_Chara", "mini_Chara", id));
            Add(archive, $"{id}@2", plan, cast[id], who => writer.Write($"{id}@2", who), PathOf("big_Chara", "big_Chara", id));
            if (!HeroEndings.TryGetValue(id, out var ending))
                continue;
            archive.AddName($"hero{ending}.skeleton", $"{id}.skeleton");
            archive.AddName($"hero@2{ending}.skeleton", $"{id}@2.skeleton");
        }
    }

    private static void AddEnemies(TextArchive archive, string art, CsvFolder tables)
    {
        var writer = new EnemySkeletons(Resources.Sprites);
        var enemies = new ArtTable<EnemyRecipe>("enemies.json", Path.Combine(art, "enemies.json"));
        var looks = tables.Rows("enemies").ToDictionary(static row => row.Text("code"), static row => row.Text("gra_id"));
        foreach (var code in enemies.Names)
        {
            var (entry, look) = (enemies[code], looks.GetValueOrDefault(code));
            // An enemy must stand in both places; the fault points to its entry in enemies.json,
            // as the table has no row to point to.
            if (look == null)
                throw new ContentException(entry.File, entry.Line, $"enemies.csv has no enemy {code}");
            // Nothing here tells whether an enemy is asked for as zako or as boss, so it answers
            // to both paths.
            Add(archive, code, entry.File, entry, who => writer.Write(code, who), look, PathOf("Enemy", "mini_zako", look), PathOf("Enemy", "mini_boss", look));
        }
    }

    /// <summary>
    /// Ids are filled up to nine digits: 10100100 gives "mini_Chara_010100100". Longer ones stay as
    /// they are.
    /// </summary>
    private static string PathOf(string folder, string kind, string id) =>
        $"Skeleton/{folder}/{kind}_{id.PadLeft(9, '0')}/{kind}_{id.PadLeft(9, '0')}_SkeletonData";

    private static void Add<T>(TextArchive archive, string name, string file, ArtTable<T>.Entry entry, Func<T, string> write, params string[] otherNames)
    {
        // The writers know nothing of files, so their faults get the file and line of the recipe
        // here.
        try { archive.Add($"{name}.skeleton", file, write(entry.Value)); }
        catch (InvalidDataException fault) { throw new ContentException(entry.File, entry.Line, fault.Message); }
        foreach (var other in otherNames)
            archive.AddName($"{other}.skeleton", $"{name}.skeleton");
    }

    /// <summary>Names in motions that no figure knows: figures leave out what they lack, so only the build can tell.</summary>
    private static IEnumerable<string> FindStrangers()
    {
        // One set for all figures: a target passes if any figure has it, even one that never plays
        // the motion.
        var known = Resources.Names(typeof(Skeleton)).SelectMany(static name => Skeleton.Load(name).PartNames).ToHashSet();
        return
            from motion in Resources.MotionNames
            from track in Resources.FindMotion(motion)!.Tracks
            where !known.Contains(track.Target)
            select track.Line.Fail(track.Line.First, $"No figure has a '{track.Target}'.{Nearest.Advice(track.Target, known)}").Message;
    }
}
