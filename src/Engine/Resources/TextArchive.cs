using System.Text;

namespace Orvel.Engine;

/// <summary>
/// All prefabs, clips and data records in one file. A key is the path below their folder with its extension; one text may
/// have several keys. Opening reads the file once; a text is decoded when something asks for it.
/// </summary>
public sealed class TextArchive
{
    public const string FileName = "texts.archive";

    private readonly Dictionary<string, Entry> _entries = new(StringComparer.Ordinal);

    public IEnumerable<string> Keys => _entries.Keys;

    public static TextArchive Open(string path)
    {
        var archive = new TextArchive();
        var bytes = File.ReadAllBytes(path);
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var (key, file) = (reader.ReadString(), reader.ReadString());
            archive._entries[key] = new Entry(file, bytes.AsMemory(reader.ReadInt32(), reader.ReadInt32()));
        }
        return archive;
    }

    /// <summary>Names the file for messages: the one that a person has written.</summary>
    public void Add(string key, string file, string text) => Add(key, file, Encoding.UTF8.GetBytes(text));

    public void Add(string key, string file, ReadOnlyMemory<byte> text) => _entries[key] = new Entry(file, text);

    /// <summary>Lets another key lead to the same text.</summary>
    public void AddName(string name, string key) => _entries[name] = _entries[key];

    public bool Has(string key) => _entries.ContainsKey(key);

    /// <summary>The text of a key and the file it was written in; none where there is no such key.</summary>
    public (string File, string Text)? Find(string key) =>
        _entries.TryGetValue(key, out var entry) ? (entry.File, Encoding.UTF8.GetString(entry.Text.Span)) : null;

    /// <param name="sources">Files below this folder are named as they lie there: equal texts make an equal archive, wherever it is packed.</param>
    public void Write(string path, string? sources = null)
    {
        var names = _entries.ToDictionary(static x => x.Key, x => sources == null ? x.Value.File : Folders.NameIn(sources, x.Value.File));
        using var head = new MemoryStream();
        using var writer = new BinaryWriter(head, Encoding.UTF8);
        var entries = _entries.OrderBy(static x => x.Key, StringComparer.Ordinal).ToList();
        var texts = entries.Select(static x => x.Value.Text).Distinct().ToList();
        var headLength = sizeof(int) + _entries.Sum(x => Measure(x.Key) + Measure(names[x.Key]) + 2 * sizeof(int));
        var offsets = new Dictionary<ReadOnlyMemory<byte>, int>();
        var offset = headLength;
        foreach (var text in texts)
        {
            offsets[text] = offset;
            offset += text.Length;
        }
        writer.Write(_entries.Count);
        foreach (var (key, entry) in entries)
        {
            writer.Write(key);
            writer.Write(names[key]);
            writer.Write(offsets[entry.Text]);
            writer.Write(entry.Text.Length);
        }
        using var file = File.Create(path);
        head.WriteTo(file);
        foreach (var text in texts)
            file.Write(text.Span);
    }

    /// <summary>Length of a text as <see cref="BinaryWriter"/> writes it, its own length in front.</summary>
    private static int Measure(string text)
    {
        var bytes = Encoding.UTF8.GetByteCount(text);
        return bytes + (bytes < 0x80 ? 1 : bytes < 0x4000 ? 2 : 3);
    }

    private readonly record struct Entry(string File, ReadOnlyMemory<byte> Text);
}
