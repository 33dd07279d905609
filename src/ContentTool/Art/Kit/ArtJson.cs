using System.Text.Json;
using System.Text.Json.Serialization;

namespace Orvel.ContentTool;

/// <summary>Reads the JSON files of the art folder strictly: a word that nobody knows is a fault, told with its line.</summary>
public static class ArtJson
{
    private static readonly JsonSerializerOptions Strict = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        ReadCommentHandling = JsonCommentHandling.Skip,
        RespectNullableAnnotations = true,
    };

    /// <summary>Reads a text that begins at a line of a file.</summary>
    public static T Parse<T>(string file, string json, int line = 1)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json, Strict)!;
        }
        catch (JsonException error)
        {
            throw new ContentException(file, line + (int)(error.LineNumber ?? 0), Fault(error));
        }
    }

    public static T Parse<T>(string json)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json, Strict)!;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException(Fault(error), error);
        }
    }

    /// <summary>The line on which a part of a text begins.</summary>
    public static int LineOf(string text, string part) => 1 + text.AsSpan(0, Math.Max(0, text.IndexOf(part, StringComparison.Ordinal))).Count('\n');

    private static string Fault(JsonException error) => $"{error.Path}: {error.Message.Split(" Path: ")[0]}";
}
