using System.Globalization;
using System.Reflection;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>A row of a <see cref="CsvTable"/>. Whatever does not fit is an error that names file, line and column.</summary>
public sealed class CsvRow
{
    /// <summary>Code lists may share codes through a common base.</summary>
    private const BindingFlags CodeFields = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    private readonly string[] _cells;

    internal CsvRow(string file, int line, IReadOnlyList<string> columns, string[] cells)
    {
        File = file;
        Line = line;
        Columns = columns;
        _cells = cells;
    }

    public string File { get; }

    public int Line { get; }

    public IReadOnlyList<string> Columns { get; }

    /// <summary>File and line, for the text of a fault in another row.</summary>
    public string Place => $"{Path.GetFileName(File)}({Line})";

    /// <summary>Whether both come from one line, which stands for a row a year.</summary>
    public bool IsSameLine(CsvRow other) => Line == other.Line && File == other.File;

    /// <summary>A text; the two letters \n stand for a line break.</summary>
    public string Text(string column) => Cell(column).Replace("\\n", "\n");

    /// <summary>A whole number; an empty cell is 0. A day like 2037-12-31 stands for the second at which it begins in Japan.</summary>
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
        text.Length == 0 ? 0
        : DateTime.TryParseExact(text, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            ? (int)new DateTimeOffset(day, TimeSpan.FromHours(9)).ToUnixTimeSeconds()
        : Parse<int>(column, text, "a whole number or a day like 2037-12-31");

    public int Share(string column, string text) =>
        text.EndsWith('%') && decimal.TryParse(text[..^1], CultureInfo.InvariantCulture, out var percent)
            ? (int)(percent * 100)
            : throw Fault(column, $"'{text}' is not a share like 2.5%");

    /// <summary>A number that a code list has a word for.</summary>
    public int Code(string column, Type codes) => Code(column, Cell(column), codes);

    public int Code(string column, string text, Type codes) =>
        text.Length == 0 ? 0
        : codes.GetField(text, CodeFields) is { IsLiteral: true } code ? (int)code.GetRawConstantValue()!
        : throw Fault(column, $"there is no '{text}'.{Nearest.Advice(text, codes.GetFields(CodeFields).Select(field => field.Name))}");

    public ContentException Fault(string column, string fault) => new(File, Line, $"{column}: {fault}");

    private string Cell(string column)
    {
        for (var i = 0; i < _cells.Length; i++)
        {
            if (Columns[i] == column)
                return _cells[i];
        }
        throw new ContentException(File, 1, $"the column {column} is missing");
    }

    private T Parse<T>(string column, string text, string expected) where T : IParsable<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw Fault(column, $"'{text}' is not {expected}");
}
