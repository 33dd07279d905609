/*
 * Turns an array of records into the UTF-8 JSON that MasterTableReader reads. WriteValue chooses
 * the form by runtime type and calls itself through WriteList and WriteRecord for whatever is
 * nested. Column names and their order come from RecordShape, which the reader uses too, so its
 * search for the next column mostly hits at once.
 */
using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Orvel.Masters;

/// <summary>Writes the records of one table. Columns at their default are left out.</summary>
internal static class MasterTableWriter
{
    public static byte[] Write(Array rows)
    {
        using var text = new MemoryStream();
        // The writer buffers, so it must be disposed before the stream's bytes are taken.
        using (var json = new Utf8JsonWriter(text, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            WriteValue(json, rows);
        return text.ToArray();
    }

    private static void WriteValue(Utf8JsonWriter json, object value)
    {
        switch (value)
        {
            case int number:
                json.WriteNumberValue(number);
                break;
            case double number:
                json.WriteNumberValue(number);
                break;
            case float number:
                json.WriteNumberValue(number);
                break;
            // Must stand before IEnumerable, since a string is also a sequence of characters.
            case string text:
                json.WriteStringValue(text);
                break;
            case IEnumerable list:
                WriteList(json, list);
                break;
            default:
                WriteRecord(json, value);
                break;
        }
    }

    private static void WriteList(Utf8JsonWriter json, IEnumerable list)
    {
        json.WriteStartArray();
        foreach (var value in list)
            WriteValue(json, value);
        json.WriteEndArray();
    }

    private static void WriteRecord(Utf8JsonWriter json, object record)
    {
        json.WriteStartObject();
        foreach (var column in RecordShape.Of(record.GetType()).Columns)
        {
            // Each zero matches only its own boxed type, hence three of them. Empty strings and
            // lists are still written, and zeros inside a list stay, so [0,5] keeps its places.
            if (column.GetValue(record) is not (null or 0 or 0d or 0f) and var value)
            {
                json.WritePropertyName(column.Name);
                WriteValue(json, value);
            }
        }

        json.WriteEndObject();
    }
}
