using System.Text.Json;
using System.Text.RegularExpressions;

namespace Orvel.Masters;

/// <summary>A fault in the content of a master table and where it stands.</summary>
public sealed partial class MasterTableException : Exception
{
    public MasterTableException(string table, int? row, string? column, string fault, Exception? inner = null)
        : base(Describe(table, row, column, fault), inner)
    {
        Table = table;
        Row = row;
        Column = column;
    }

    public string Table { get; }

    /// <summary>The row, counted from 1.</summary>
    public int? Row { get; }

    public string? Column { get; }

    internal static MasterTableException From(JsonException exception, string table)
    {
        var place = PlaceInArray().Match(exception.Path ?? "");
        int? row = place.Success ? int.Parse(place.Groups["row"].Value) + 1 : null;
        var column = place.Groups["column"] is { Length: > 0 } group ? group.Value : null;
        var fault = exception.Message.Split(" Path: $")[0];
        return new MasterTableException(table, row, column, fault, exception);
    }

    private static string Describe(string table, int? row, string? column, string fault)
    {
        var place = table;
        if (row is not null)
            place += $", row {row}";
        if (column is not null)
            place += $", column {column}";
        return $"{place}: {fault}";
    }

    [GeneratedRegex(@"^\$\[(?<row>\d+)\](\.(?<column>\w+))?")]
    private static partial Regex PlaceInArray();
}
