/*
 * Packs sprites, their pages and atlases into one binary file and builds a SpriteStore from it.
 * Three lists follow the format number: pages, sprites, atlases. Sprites name their page, and
 * atlases their sprites, by position in an earlier list, so the lists must be read in that order.
 * Nothing in the file marks its fields, so the writing and reading methods must change together.
 */
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// The file beside the pages that says which sprite lies where and which atlas holds it.
/// The content tool writes it, the <see cref="SpriteStore"/> reads it.
/// </summary>
public static class SpriteIndex
{
    public const string FileName = "sprites.index";

    /// <summary>
    /// Needs another number whenever the layout changes, as Read has no other way to notice an old
    /// file.
    /// </summary>
    private const int Format = 1;

    /// <summary>Writes the file, but leaves it alone where it would not change.</summary>
    public static void Write(string folder, IReadOnlyCollection<Sprite> sprites, IReadOnlyCollection<SpriteAtlas> atlases)
    {
        var bytes = new MemoryStream();
        // Disposing the writer flushes it and closes the stream; ToArray still works on a closed
        // MemoryStream.
        using (var writer = new BinaryWriter(bytes))
            Write(writer, folder, sprites, atlases);
        var path = Path.Combine(folder, FileName);
        if (!File.Exists(path) || !File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes.ToArray()))
            File.WriteAllBytes(path, bytes.ToArray());
    }

    private static void Write(BinaryWriter writer, string folder, IReadOnlyCollection<Sprite> sprites, IReadOnlyCollection<SpriteAtlas> atlases)
    {
        writer.Write(Format);

        // Pages are numbered by first appearance and told apart as objects, not by path. Sprites
        // on pages P, Q, P get 0, 1, 0. The loop below must write the paths in this same order.
        var pages = sprites.Select(sprite => sprite.Page).Distinct().Index().ToDictionary(entry => entry.Item, entry => entry.Index);
        writer.Write(pages.Count);
        foreach (var page in pages.Keys)
            writer.Write(Folders.NameIn(folder, page.Path));

        writer.Write(sprites.Count);
        foreach (var sprite in sprites)
        {
            writer.Write(pages[sprite.Page]);
            WriteSprite(writer, sprite);
        }

        // An atlas may hold only sprites from the given collection; for another one the lookup
        // below throws.
        var numbers = sprites.Index().ToDictionary(entry => entry.Item, entry => entry.Index);
        writer.Write(atlases.Count);
        foreach (var atlas in atlases)
        {
            writer.Write(atlas.Name);
            writer.Write(atlas.Sprites.Count);
            foreach (var sprite in atlas.Sprites)
                writer.Write(numbers[sprite]);
        }
    }

    /// <param name="pathOf">Where a file is read.</param>
    /// <param name="find">The same for pages, which may have to be brought first.</param>
    public static SpriteStore Read(string folder, Func<string, string> pathOf, Func<string, Task<string>> find)
    {
        // The index itself must be at hand now, while pages just keep find and call it when they
        // are loaded.
        var path = pathOf(Path.Combine(folder, FileName));
        using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(path)));
        if (reader.ReadInt32() != Format)
            throw new InvalidDataException($"{path} was packed for another version of the game. Build the content anew.");

        var pages = ReadAll(reader, () => new SpritePage(Path.Combine(folder, reader.ReadString()), find));
        // The page number is an argument, so it is read before ReadSprite reads the rest, just as
        // Write puts it first.
        var sprites = ReadAll(reader, () => ReadSprite(reader, pages[reader.ReadInt32()]));
        var atlases = ReadAll(reader, () => new SpriteAtlas(reader.ReadString(), ReadAll(reader, () => sprites[reader.ReadInt32()])));
        return new SpriteStore(sprites, atlases);
    }

    /// <summary>
    /// Reads a count and then that many items, at once and not lazily: a deferred read would take
    /// its bytes from the wrong place in the stream.
    /// </summary>
    private static T[] ReadAll<T>(BinaryReader reader, Func<T> read)
    {
        var items = new T[reader.ReadInt32()];
        for (int i = 0; i < items.Length; i++)
            items[i] = read();
        return items;
    }

    private static void WriteSprite(BinaryWriter writer, Sprite sprite)
    {
        writer.Write(sprite.Name);
        writer.Write(sprite.Source.Left);
        writer.Write(sprite.Source.Top);
        writer.Write(sprite.Source.Right);
        writer.Write(sprite.Source.Bottom);
        writer.Write(sprite.Scale);
        writer.Write(sprite.Size.Width);
        writer.Write(sprite.Size.Height);
        WriteEdges(writer, sprite.Margin);
        WriteEdges(writer, sprite.Corners);
        writer.Write(sprite.Origin.X);
        writer.Write(sprite.Origin.Y);
    }

    /// <summary>
    /// Initializers run in the order they are written here, so this order is part of the format.
    /// Sorting them would mix up the fields.
    /// </summary>
    private static Sprite ReadSprite(BinaryReader reader, SpritePage page) => new()
    {
        Page = page,
        Name = reader.ReadString(),
        Source = new SKRectI(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32()),
        Scale = reader.ReadSingle(),
        Size = new SKSize(reader.ReadSingle(), reader.ReadSingle()),
        Margin = ReadEdges(reader),
        Corners = ReadEdges(reader),
        Origin = new SKPoint(reader.ReadSingle(), reader.ReadSingle()),
    };

    private static void WriteEdges(BinaryWriter writer, Edges edges)
    {
        writer.Write(edges.Left);
        writer.Write(edges.Top);
        writer.Write(edges.Right);
        writer.Write(edges.Bottom);
    }

    private static Edges ReadEdges(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
}
