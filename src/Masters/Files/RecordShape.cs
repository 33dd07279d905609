using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Orvel.Masters;

/// <summary>The columns of a record class and their names as a file has them.</summary>
internal sealed class RecordShape
{
    private static readonly ConcurrentDictionary<Type, RecordShape> Known = new();

    private readonly byte[][] _names;

    private RecordShape(Type record)
    {
        Record = record;
        Columns = record.GetFields(BindingFlags.Public | BindingFlags.Instance);
        _names = Array.ConvertAll(Columns, column => Encoding.UTF8.GetBytes(column.Name));
    }

    public Type Record { get; }

    public FieldInfo[] Columns { get; }

    public static RecordShape Of(Type record) => Known.GetOrAdd(record, type => new RecordShape(type));

    /// <summary>The place of the column that a key names, or −1. Columns mostly come in their order, so the search starts at the next.</summary>
    public int IndexOf(in Utf8JsonReader name, int next)
    {
        for (var i = 0; i < _names.Length; i++)
        {
            var index = (next + i) % _names.Length;
            if (name.ValueTextEquals(_names[index]))
                return index;
        }

        return -1;
    }
}
