using MessagePack;
using MessagePack.Formatters;

namespace Orvel.Rooms;

/// <summary>A row of values that keep their types, such as the arguments of a call.</summary>
public sealed class TypedValuesFormatter : IMessagePackFormatter<object[]?>
{
    public void Serialize(ref MessagePackWriter writer, object[]? value, MessagePackSerializerOptions options)
    {
        writer.WriteArrayHeader(value?.Length ?? 0);
        foreach (var entry in value ?? [])
            TypedValue.Write(ref writer, entry);
    }

    public object[] Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        var values = new object[reader.ReadArrayHeader()];
        for (var i = 0; i < values.Length; i++)
            values[i] = TypedValue.Read(ref reader);
        return values;
    }
}
