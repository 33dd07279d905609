using System.Text.Json;

namespace Orvel.ContentTool;

/// <summary>The named entries of one JSON file, or of all in a folder.</summary>
public sealed class ArtTable<T>
{
    private readonly Dictionary<string, (string Text, T Value)> _entries = [];

    public ArtTable(params IEnumerable<string> files)
    {
        foreach (var file in files)
            Add(file);
    }

    public IReadOnlyCollection<string> Names => _entries.Keys;

    /// <summary>An entry and the text that it was read from.</summary>
    public (string Text, T Value) this[string name] => _entries.TryGetValue(name, out var entry)
        ? entry
        : throw new InvalidDataException($"there is no {name}");

    private void Add(string file)
    {
        var text = File.ReadAllText(file);
        foreach (var entry in ArtJson.Parse<Dictionary<string, JsonElement>>(file, text))
        {
            var json = entry.Value.GetRawText();
            var value = ArtJson.Parse<T>(file, json, ArtJson.LineOf(text, json));
            if (!_entries.TryAdd(entry.Key, (json, value)))
                throw new ContentException(file, ArtJson.LineOf(text, json), $"there is another {entry.Key}");
        }
    }
}
