/*
 * Builds content folders that differ from the shipped content in a few places, mostly out of
 * symbolic links. Make comes first: it links what stays the same, and writes a new text archive
 * and a new sprite index. Update and ExchangeFirstEnemy then change such a folder, and count on
 * its pages and masters being links that can be taken away without touching the shipped files.
 */
using Orvel.Engine;

namespace Orvel.Play.Tests;

/// <summary>Content that differs from the shipped one: another text, and new drawings of one enemy, one friend and one land.</summary>
internal static class NewerContent
{
    public const string Enemy = "101", Friend = "10600400";

    private const string Land = "land_3";

    private static readonly string Shipped = Folders.Content;

    public static string Make(string folder)
    {
        var newer = Directory.CreateDirectory(folder).FullName;
        // Art and texts are left out because they are built below as real directories.
        foreach (var shipped in Directory.GetDirectories(Shipped).Select(Path.GetFileName).Except(["art", "texts"]))
            Directory.CreateSymbolicLink(Path.Combine(newer, shipped!), Path.Combine(Shipped, shipped!));
        var texts = TextArchive.Open(Path.Combine(Shipped, "texts", TextArchive.FileName));
        texts.Add("Fresh.prefab", "Fresh.prefab", "prefab  size 10 10");
        Directory.CreateDirectory(Path.Combine(newer, "texts"));
        texts.Write(Path.Combine(newer, "texts", TextArchive.FileName));
        DrawAnew(Path.Combine(newer, "art"));
        return newer;
    }

    /// <summary>Builds the content of a later release there: prefabs that no game of this one can read, and no pages.</summary>
    public static void Update(string folder)
    {
        var texts = TextArchive.Open(Path.Combine(folder, "texts", TextArchive.FileName));
        texts.Add("Menus/Match/Menu_FriendMatchRoom.prefab", "Menu_FriendMatchRoom.prefab", "prefab OfTheNextRelease");
        texts.Write(Path.Combine(folder, "texts", TextArchive.FileName));
        // Removes only the link, not the shipped pages behind it. A real directory with files in
        // it would make this call throw.
        Directory.Delete(Path.Combine(folder, "pages"));
        Directory.CreateDirectory(Path.Combine(folder, "pages"));
    }

    /// <summary>Sends another one into the first battle of all, of whom the shipped content has no figure.</summary>
    public static void ExchangeFirstEnemy(string folder)
    {
        const string table = "EnemyMaster.json";
        var masters = Path.Combine(folder, "masters");
        Directory.Delete(masters);
        Directory.CreateDirectory(masters);
        // Links file by file, so that a single table can be exchanged.
        foreach (var file in Directory.GetFiles(Path.Combine(Shipped, "masters")))
            File.CreateSymbolicLink(Path.Combine(masters, Path.GetFileName(file)), file);
        // The link has to go first, for writing through it would change the shipped table.
        File.Delete(Path.Combine(masters, table));
        // Matches the exact text, spacing and comma included; if the table were formatted
        // otherwise, nothing would be replaced.
        File.WriteAllText(Path.Combine(masters, table), File.ReadAllText(Path.Combine(Shipped, "masters", table)).Replace("\"gra_id\":100010,", "\"gra_id\":999990,"));
    }

    /// <summary>Pages are called by what they hold: another name is another drawing.</summary>
    private static void DrawAnew(string art)
    {
        var shipped = Path.Combine(Shipped, "art");
        // The index names the pages, so it is not linked but written anew at the end.
        foreach (var file in Directory.GetFiles(shipped, "*", SearchOption.AllDirectories).Where(static x => Path.GetFileName(x) != SpriteIndex.FileName))
        {
            var copy = Path.Combine(art, NewName(Path.GetRelativePath(shipped, file)));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.CreateSymbolicLink(copy, file);
        }
        var store = SpriteStore.Open(shipped);
        // One new page for each old one, so that sprites which shared a page still do.
        var pages = store.Sprites.Select(static x => x.Page).Distinct().ToDictionary(static x => x, x => new SpritePage(Path.Combine(art, NewName(Path.GetRelativePath(shipped, x.Path)))));
        var sprites = store.Sprites.ToDictionary(static x => x, x => new Sprite
        {
            Name = x.Name, Page = pages[x.Page], Source = x.Source, Scale = x.Scale, Size = x.Size, Margin = x.Margin, Corners = x.Corners, Origin = x.Origin,
        });
        // Atlases are rebuilt from the new sprites, looked up by the old ones, or they would still
        // lead to the old pages.
        SpriteIndex.Write(art, sprites.Values, [.. store.Atlases.Select(x => new SpriteAtlas(x.Name, [.. x.Sprites.Select(sprite => sprites[sprite])]))]);
    }

    /// <summary>
    /// A 9 after the hyphen makes the name a new one: "land_3-ab" would become "land_3-9ab". Pages
    /// of anything else keep their names.
    /// </summary>
    private static string NewName(string page) => page.Replace($"{Enemy}-", $"{Enemy}-9").Replace($"{Friend}-", $"{Friend}-9").Replace($"{Land}-", $"{Land}-9");
}
