using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>A cue sheet that is being put together.</summary>
internal sealed class SheetDraft(string name)
{
    public const string Extension = ".acb";

    private const int PlaceOfTheSystem = 5;

    /// <summary>Counted from the end of a zip: there it says where its list begins.</summary>
    private const int PlaceOfTheList = 6;

    private readonly StringBuilder _cues = new();
    private readonly Dictionary<string, string> _sources = [];

    public string FileName => name + Extension;

    private static ReadOnlySpan<byte> EntryOfTheList => "PK\u0001\u0002"u8;

    /// <param name="sound">As the reader of cue sheets understands it.</param>
    public SheetDraft Add(string cue, string category, string sound)
    {
        _cues.Append(cue).Append(' ').Append(category).Append(' ').Append(sound).Append('\n');
        return this;
    }

    /// <summary>Adds files that the sounds are made from.</summary>
    public SheetDraft With(params IEnumerable<string> files)
    {
        foreach (var file in files)
            _sources[Path.GetFileName(file)] = file;
        return this;
    }

    /// <summary>Writes the sheet and reads it as the game will.</summary>
    /// <exception cref="NotationException">One of its files cannot be understood.</exception>
    public void Write(string folder)
    {
        var target = Path.Combine(folder, FileName);
        using (var archive = ZipFile.Open(target, ZipArchiveMode.Create))
        {
            foreach (var (entry, file) in _sources)
                Add(archive, entry, File.ReadAllText(file));
            Add(archive, CueSheetReader.List, _cues.ToString());
        }
        ForgetSystem(target);
        try { CueSheet.Read(target); }
        catch (NotationException fault) when (_sources.TryGetValue(fault.File, out var file))
        {
            throw new NotationException(file, fault.Line, fault.Column, fault.Advice);
        }
    }

    /// <summary>Without the time of packing and a system's own marks, the same texts make the same file on every machine.</summary>
    private static void Add(ZipArchive archive, string name, string text)
    {
        var entry = archive.CreateEntry(name);
        entry.LastWriteTime = new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
        entry.ExternalAttributes = 0;
        using var writer = new StreamWriter(entry.Open());
        writer.Write(text);
    }

    /// <summary>The list at the end of a zip also says on which system each entry was made. Nothing reads that.</summary>
    private static void ForgetSystem(string file)
    {
        var bytes = File.ReadAllBytes(file);
        var rest = bytes.AsSpan(BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan()[^PlaceOfTheList..]));
        for (int at; (at = rest.IndexOf(EntryOfTheList)) >= 0; rest = rest[(at + EntryOfTheList.Length)..])
            rest[at + PlaceOfTheSystem] = 0;
        File.WriteAllBytes(file, bytes);
    }
}
