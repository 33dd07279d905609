using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Orvel.Masters;

/// <summary>
/// Master tables as text: a JSON array with one object a record and the column names as keys.
/// Columns at their default are left out.
/// </summary>
public static class MasterTableJson
{
    private static readonly MasterTableJsonContext Tolerant = new(Options());

    private static readonly MasterTableJsonContext Strict = new(new JsonSerializerOptions(Options())
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        AllowDuplicateProperties = false,
        RespectNullableAnnotations = true,
    });

    /// <summary>Reads a downloaded table: unknown columns are passed over, missing ones keep their default.</summary>
    public static T[] Read<T>(ReadOnlySpan<byte> json) => Read<T>(json, Tolerant);

    /// <summary>Reads a table that people write: every column must exist and every value must fit it.</summary>
    /// <exception cref="MasterTableException">Names the table, the row and the column.</exception>
    public static T[] ReadStrict<T>(ReadOnlySpan<byte> json, string table)
    {
        try
        {
            return Read<T>(json, Strict);
        }
        catch (JsonException exception)
        {
            throw MasterTableException.From(exception, table);
        }
    }

    public static byte[] Write<T>(T[] rows) => JsonSerializer.SerializeToUtf8Bytes(rows, TypeInfo<T>(Tolerant));

    private static T[] Read<T>(ReadOnlySpan<byte> json, MasterTableJsonContext context)
    {
        ReadOnlySpan<byte> byteOrderMark = [0xEF, 0xBB, 0xBF];
        if (json.StartsWith(byteOrderMark))
            json = json[byteOrderMark.Length..];
        return JsonSerializer.Deserialize(json, TypeInfo<T>(context))
            ?? throw new JsonException("The table is null instead of an array of records.");
    }

    private static JsonTypeInfo<T[]> TypeInfo<T>(MasterTableJsonContext context) =>
        (JsonTypeInfo<T[]>?)context.GetTypeInfo(typeof(T[]))
        ?? throw new ArgumentException($"{typeof(T).Name} is not the record of a master table.");

    private static JsonSerializerOptions Options() => new()
    {
        IncludeFields = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };
}
