using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Orvel.Server.Players;

/// <summary>
/// The stored documents of one account. A document is read when it is first asked for, and written back when its text has
/// changed, so no rule has to tell what it touches.
/// </summary>
sealed class Documents(Dictionary<string, byte[]> stored)
{
    private readonly Dictionary<string, (object Content, JsonTypeInfo Type)> _open = [];

    public T Open<T>(Section<T> section) where T : class, new()
    {
        if (_open.TryGetValue(section.Name, out var document))
            return (T)document.Content;
        var content = stored.TryGetValue(section.Name, out var json)
            ? JsonSerializer.Deserialize(json, section.Type)!
            : new T();
        _open[section.Name] = (content, section.Type);
        return content;
    }

    /// <summary>Whether an account that is not new has no such document yet.</summary>
    public bool Lacks(string section) => stored.Count > 0 && !stored.ContainsKey(section);

    /// <summary>The document as it would be stored now.</summary>
    public byte[] Text<T>(Section<T> section) where T : class, new()
    {
        if (!_open.ContainsKey(section.Name) && stored.TryGetValue(section.Name, out var json))
            return json;
        return JsonSerializer.SerializeToUtf8Bytes(Open(section), section.Type);
    }

    public IEnumerable<(string Section, byte[] Json)> Changed()
    {
        foreach (var (section, document) in _open)
        {
            var json = JsonSerializer.SerializeToUtf8Bytes(document.Content, document.Type);
            if (!json.AsSpan().SequenceEqual(stored.GetValueOrDefault(section)))
                yield return (section, json);
        }
    }
}
