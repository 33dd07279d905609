/*
 * Turns single values into MessagePack and back for PropertyTableFormatter and
 * TypedValuesFormatter, and holds the list of types that a room carries. Check, Write and Read
 * each spell out that list, so a new type has to go into all three.
 */
using System.Buffers;
using MessagePack;

namespace Orvel.Rooms;

/// <summary>Writes a value so that the reader gets the very type back: numbers always take their full width.</summary>
static class TypedValue
{
    public static object Check(object value) =>
        value is bool or int or long or float or string or byte[]
            ? value
            : throw new ArgumentException($"A room carries no {value?.GetType().Name ?? "null"}.", nameof(value));

    public static void Write(ref MessagePackWriter writer, object value)
    {
        switch (value)
        {
            case bool truth: writer.Write(truth); break;
            // WriteInt32 spends five bytes even on a 5; the shorter form that Write would choose
            // has another code, which Read rejects.
            case int number: writer.WriteInt32(number); break;
            case long number: writer.WriteInt64(number); break;
            case float number: writer.Write(number); break;
            case string text: writer.Write(text); break;
            case byte[] bytes: writer.Write(bytes); break;
            // Check throws here, as the types that it lets through have their own cases above.
            default: Check(value); break;
        }
    }

    public static object Read(ref MessagePackReader reader)
    {
        switch (reader.NextMessagePackType)
        {
            case MessagePackType.Boolean: return reader.ReadBoolean();
            case MessagePackType.String: return reader.ReadString()!;
            case MessagePackType.Binary: return reader.ReadBytes()!.Value.ToArray();
            case MessagePackType.Float when reader.NextCode == MessagePackCode.Float32: return reader.ReadSingle();
            case MessagePackType.Integer when reader.NextCode == MessagePackCode.Int32: return reader.ReadInt32();
            case MessagePackType.Integer when reader.NextCode == MessagePackCode.Int64: return reader.ReadInt64();
            // Nil and a 64-bit float end here too.
            default: throw new MessagePackSerializationException("A value has a type that no room carries.");
        }
    }
}
