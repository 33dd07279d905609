using System.Globalization;
using System.Text.RegularExpressions;

namespace Orvel.ContentTool;

/// <summary>
/// What comes round every year is written once, with days like 12-28. It stands for a row a year, each with a number that is
/// a hundred higher; "2~" in another cell rises with it.
/// </summary>
internal static partial class YearlyRows
{
    private const int FirstYear = 2025, NumbersApart = 100;
    private const string DayFormat = "yyyy-MM-dd";

    /// <summary>The last day that a table can tell.</summary>
    private static readonly DateTime LastDay = new(2037, 12, 31);

    /// <summary>One row for each year, or the row itself.</summary>
    /// <exception cref="FormatException">A cell cannot come round; the text names its column.</exception>
    public static IEnumerable<string[]> Of(string[] columns, string[] cells) => Array.Exists(cells, static cell => IsDay().IsMatch(cell) || IsRising().IsMatch(cell))
        ? Enumerable.Range(0, LastDay.Year - FirstYear + 1).Select(year => OfYear(columns, cells, year))
        : [cells];

    private static string[] OfYear(string[] columns, string[] cells, int year)
    {
        var before = DateTime.MinValue;
        return [.. cells.Select((cell, place) =>
            IsDay().IsMatch(cell) ? Day(cell, columns[place])
            : IsRising().IsMatch(cell) ? Number(cell[..^1], columns[place])
            : place == 0 ? Number(cell, columns[place]) : cell)];

        string Number(string cell, string column) => int.TryParse(cell, CultureInfo.InvariantCulture, out var number)
            ? (number + year * NumbersApart).ToString(CultureInfo.InvariantCulture)
            : throw new FormatException($"{column}: '{cell}' is not a whole number");

        string Day(string cell, string column)
        {
            if (!DateTime.TryParseExact($"{FirstYear + year}-{cell}", DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day))
                throw new FormatException($"{column}: not every year has a {cell}");
            before = day > before ? day : day.AddYears(1);
            return (before < LastDay ? before : LastDay).ToString(DayFormat, CultureInfo.InvariantCulture);
        }
    }

    [GeneratedRegex(@"^\d\d-\d\d$")]
    private static partial Regex IsDay();

    [GeneratedRegex(@"^\d+~$")]
    private static partial Regex IsRising();
}
