using System.Globalization;

namespace Orvel.ContentTool;

/// <summary>A row of a <see cref="CsvTable"/>. Whatever does not fit is an error that names file, line and column.</summary>
public sealed class CsvRow
{
    private readonly CsvTable _table;
    private readonly string[] _cells;

    internal CsvRow(CsvTable table, int line, string[] cells)
    {
        _table = table;
        _cells = cells;
        Line = line;
    }

    public string File => _table.File;

    public int Line { get; }

    /// <summary>A text; the two letters \n stand for a line break.</summary>
    public string Text(string column) => Cell(column).Replace("\\n", "\n");

    /// <summary>A whole number; an empty cell is 0.</summary>
    public int Int(string column) => Int(column, Cell(column));

    /// <summary>A number; an empty cell is 0.</summary>
    public double Number(string column) => Cell(column) is { Length: > 0 } text
        ? Parse<double>(column, text, "a number")
        : 0;

    /// <summary>A share like 2.5%, in ten-thousandths.</summary>
    public int Share(string column) => Share(column, Cell(column));

    /// <summary>The words of a cell, separated by spaces.</summary>
    public string[] Words(string column) => Cell(column).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public int[] Ints(string column) => Array.ConvertAll(Words(column), word => Int(column, word));

    public int Int(string column, string text) =>
        text.Length == 0 ? 0 : Parse<int>(column, text, "a whole number");

    public int Share(string column, string text) =>
        text.EndsWith('%') && decimal.TryParse(text[..^1], CultureInfo.InvariantCulture, out var percent)
            ? (int)(percent * 100)
            : throw Fault(column, $"'{text}' is not a share like 2.5%");

    public ContentException Fault(string column, string fault) => new(File, Line, $"{column}: {fault}");

    private string Cell(string column)
    {
        for (var i = 0; i < _cells.Length; i++)
        {
            if (_table.Columns[i] == column)
                return _cells[i];
        }
        throw new ContentException(File, 1, $"the column {column} is missing");
    }

    private T Parse<T>(string column, string text, string expected) where T : IParsable<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw Fault(column, $"'{text}' is not {expected}");
}
