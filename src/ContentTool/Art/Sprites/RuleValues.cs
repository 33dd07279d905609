using System.Text.Json;
using System.Text.RegularExpressions;

namespace Orvel.ContentTool;

/// <summary>
/// The rows and lists that a rule counts for, and how their values get into its text:
/// {column}, or {column:5} for five digits.
/// </summary>
public sealed partial class RuleValues(ArtKit kit, CsvFolder tables)
{
    private delegate string? Values(string column);

    /// <summary>One way to fill the rule's text for every row or combination of list values, with the row of a table.</summary>
    public IEnumerable<(Func<string, string> Fill, CsvRow? Row)> Fillings(string? rows, JsonElement? each)
    {
        var groups = each switch
        {
            null => [],
            { ValueKind: JsonValueKind.Array } several => several.EnumerateArray().Select(Lists),
            { } one => [Lists(one)],
        };
        var lists = groups.Aggregate<IEnumerable<Values>, IEnumerable<Values>>([_ => null], Combine).ToArray();
        return (rows == null ? [new Source(static _ => null)] : Rows(rows)).SelectMany(
            _ => lists, static (source, list) => ((Func<string, string>)(text => Fill(text, column => source.Values(column) ?? list(column))), source.Row));
    }

    private static IEnumerable<Values> Combine(IEnumerable<Values> ones, IEnumerable<Values> others) =>
        from one in ones from other in others select (Values)(column => one(column) ?? other(column));

    private static string Fill(string text, Values values) => Placeholder().Replace(text, match =>
    {
        var (column, digits) = (match.Groups[1].Value, match.Groups[2].Value);
        var value = values(column) ?? throw new InvalidDataException($"Nothing gives a value for {match.Value}.");
        return JsonEncodedText.Encode(digits.Length > 0 ? value.PadLeft(int.Parse(digits), '0') : value).Value;
    });

    private IEnumerable<Source> Rows(string rows)
    {
        var words = rows.Split(' ');
        return words[0] switch
        {
            "cast" => kit.Cast.Names.Select(id => new Source(CastRow(id))),
            "icons" => kit.Icons[words[1]].Value.Keys.Select(id => new Source(column => column == "id" ? id : null)),
            var table => TableRows(table, words[1..]),
        };
    }

    private Values CastRow(string id) => column => column switch
    {
        "id" => id,
        "name" => kit.Cast[id].Value.Name,
        "attribute" => kit.Cast[id].Value.Attribute,
        _ => null,
    };

    private IEnumerable<Source> TableRows(string table, string[] conditions)
    {
        var columns = tables.Tables.FirstOrDefault(other => other.Name == table)?.Columns ?? [];
        return tables.Rows(table)
            .Where(row => conditions.All(condition => Holds(row, condition)))
            .Select(row => new Source(column => columns.Contains(column) ? row.Text(column) : null, row));
    }

    /// <summary>A condition is column=value, column=one|other, or a column that is not empty.</summary>
    private static bool Holds(CsvRow row, string condition)
    {
        var words = condition.Split('=');
        return words.Length == 1 ? row.Text(words[0]).Length > 0 : words[1].Split('|').Contains(row.Text(words[0]));
    }

    /// <summary>Lists that run side by side.</summary>
    private static IEnumerable<Values> Lists(JsonElement lists)
    {
        var columns = lists.EnumerateObject().ToDictionary(list => list.Name, list => list.Value);
        var length = columns.Values.First().GetArrayLength();
        if (columns.FirstOrDefault(column => column.Value.GetArrayLength() != length).Key is { } odd)
            throw new InvalidDataException($"The list {odd} is not as long as its neighbours.");
        return Enumerable.Range(0, length).Select(i => (Values)(column => columns.TryGetValue(column, out var list) ? list[i].ToString() : null));
    }

    [GeneratedRegex(@"\{(\w+)(?::(\d+))?\}")]
    private static partial Regex Placeholder();

    /// <param name="Row">None for what no table tells.</param>
    private sealed record Source(Values Values, CsvRow? Row = null);
}
