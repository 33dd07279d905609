using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text;

namespace Orvel.Messages;

/// <summary>
/// What client and server say to each other: records whose constructor parameters are the keys of the JSON object,
/// in the order in which they are written. A nullable key may be absent; every other one is always sent.
/// </summary>
public abstract record Message
{
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> Keys = new();

    /// <summary>The message as indented JSON, the form in which players' clients hand it to each other.</summary>
    public string ToJson() => MessageJson.Indented(this);

    public sealed override string ToString()
    {
        var text = new StringBuilder($"class {GetType().Name} {{\n");
        foreach (var key in Keys.GetOrAdd(GetType(), KeysOf))
            text.Append(CultureInfo.InvariantCulture, $"  {key.Name}: {key.GetValue(this)}\n");
        return text.Append("}\n").ToString();
    }

    /// <summary>A hash of values that is the same on every machine as long as they are numbers. Absent ones do not count.</summary>
    protected static int HashOf(params ReadOnlySpan<object?> values)
    {
        var hash = 41;
        foreach (var value in values)
        {
            if (value is not null)
                hash = unchecked(hash * 59 + value.GetHashCode());
        }
        return hash;
    }

    private static PropertyInfo[] KeysOf(Type message) =>
        [.. message.GetConstructors()[0].GetParameters().Select(key => message.GetProperty(key.Name!)!)];
}
