using System.Text.Json;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>The named entries of one JSON file, or of all in a folder.</summary>
public sealed class ArtTable<T>
{
    private readonly string _source;
    private readonly Dictionary<string, Entry> _entries = [];

    /// <param name="source">What people call the file or folder.</param>
    /// <param name="files">The files with the entries.</param>
    public ArtTable(string source, params IEnumerable<string> files)
    {
        _source = source;
        foreach (var file in files)
            Add(file);
    }

    public IReadOnlyCollection<string> Names => _entries.Keys;

    public Entry this[string name] => _entries.GetValueOrDefault(name)
        ?? throw new InvalidDataException($"There is no '{name}' in {_source}.{Nearest.Advice(name, _entries.Keys)}");

    private void Add(string file)
    {
        var text = File.ReadAllText(file);
        foreach (var (name, json) in ArtJson.Parse<Dictionary<string, JsonElement>>(file, text))
        {
            var raw = json.GetRawText();
            var line = ArtJson.LineOf(text, raw);
            if (!_entries.TryAdd(name, new Entry(file, line, raw, ArtJson.Parse<T>(file, raw, line))))
                throw new ContentException(file, line, $"There is another {name}.");
        }
    }

    /// <param name="Text">What the value was read from.</param>
    public sealed record Entry(string File, int Line, string Text, T Value);
}
