using System.Collections;
using System.Diagnostics.CodeAnalysis;
using MessagePack;

namespace Orvel.Rooms;

/// <summary>
/// What a room or a player tells the others: values by key, in the order in which they were written. A value is a boolean, an
/// integer of 32 or 64 bits, a 32-bit float, a text or bytes, and keeps its type: who asks for another one finds nothing.
/// </summary>
[MessagePackFormatter(typeof(PropertyTableFormatter))]
public sealed class PropertyTable : IEnumerable<KeyValuePair<string, object>>
{
    private readonly OrderedDictionary<string, object> _values = [];

    public int Count => _values.Count;

    public IEnumerable<string> Keys => _values.Keys;

    /// <exception cref="KeyNotFoundException">Nothing has been written under the key.</exception>
    public object this[string key]
    {
        get => _values[key];
        set => _values[key] = TypedValue.Check(value);
    }

    public void Add(string key, object value) => this[key] = value;

    public bool ContainsKey(string key) => _values.ContainsKey(key);

    public bool Remove(string key) => _values.Remove(key);

    public void Clear() => _values.Clear();

    /// <summary>The value of a key if it has this type, else the fallback.</summary>
    [return: NotNullIfNotNull(nameof(fallback))]
    public T? Get<T>(string key, T? fallback = default) => _values.TryGetValue(key, out var value) && value is T typed ? typed : fallback;

    public void Merge(PropertyTable changes)
    {
        foreach (var (key, value) in changes)
            _values[key] = value;
    }

    public PropertyTable Copy()
    {
        var copy = new PropertyTable();
        copy.Merge(this);
        return copy;
    }

    public IEnumerator<KeyValuePair<string, object>> GetEnumerator() => _values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
