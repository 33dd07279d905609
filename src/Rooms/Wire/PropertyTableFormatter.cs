/*
 * Stores a PropertyTable as a MessagePack map from text keys to values encoded by TypedValue, so
 * the order of the keys and the types of the values survive the round trip.
 */
using MessagePack;
using MessagePack.Formatters;

namespace Orvel.Rooms;

public sealed class PropertyTableFormatter : IMessagePackFormatter<PropertyTable?>
{
    public void Serialize(ref MessagePackWriter writer, PropertyTable? value, MessagePackSerializerOptions options)
    {
        // A null table is written as an empty map, so it comes back as an empty table.
        writer.WriteMapHeader(value?.Count ?? 0);
        foreach (var (key, entry) in value ?? [])
        {
            writer.Write(key);
            TypedValue.Write(ref writer, entry);
        }
    }

    public PropertyTable Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        var table = new PropertyTable();
        for (var left = reader.ReadMapHeader(); left > 0; left--)
            table[reader.ReadString()!] = TypedValue.Read(ref reader);
        return table;
    }
}
