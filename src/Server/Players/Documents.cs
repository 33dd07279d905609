using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Orvel.Server.Players;

/// <summary>
/// The stored documents of one account. A document is read when it is first asked for, and written back when its text has
/// changed, so no rule has to tell what it touches.
/// </summary>
sealed class Documents(long account, Dictionary<string, byte[]> stored)
{
    private readonly Dictionary<string, (object Content, JsonTypeInfo Type)> _open = [];

    /// <summary>For a new account.</summary>
    public void Begin<T>(Section<T> section) where T : class, new() => _open[section.Name] = (new T(), section.Type);

    public T Open<T>(Section<T> section) where T : class, new()
    {
        if (!_open.TryGetValue(section.Name, out var document))
            _open[section.Name] = document = (JsonSerializer.Deserialize(Stored(section.Name), section.Type)!, section.Type);
        return (T)document.Content;
    }

    /// <summary>The document as it would be stored now.</summary>
    public byte[] Text<T>(Section<T> section) where T : class, new() =>
        _open.ContainsKey(section.Name) ? JsonSerializer.SerializeToUtf8Bytes(Open(section), section.Type) : Stored(section.Name);

    public IEnumerable<(string Section, byte[] Json)> Changed()
    {
        foreach (var (section, document) in _open)
        {
            var json = JsonSerializer.SerializeToUtf8Bytes(document.Content, document.Type);
            if (!json.AsSpan().SequenceEqual(stored.GetValueOrDefault(section)))
                yield return (section, json);
        }
    }

    /// <summary>An index that the disk has changed hides documents, and an empty one would take the place of what the player has.</summary>
    private byte[] Stored(string section) => stored.GetValueOrDefault(section)
        ?? throw new InvalidDataException($"The index hides the document '{section}' of player {account}. It is built anew when the server starts again.");
}
