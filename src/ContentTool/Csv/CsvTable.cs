using System.Text;

namespace Orvel.ContentTool;

/// <summary>A table that people write: a line of column names, then a line a row.</summary>
public sealed class CsvTable
{
    private CsvTable(string file, IReadOnlyList<string> columns, IReadOnlyList<CsvRow> rows)
    {
        File = file;
        Columns = columns;
        Rows = rows;
    }

    public string File { get; }

    public string Name => Path.GetFileNameWithoutExtension(File);

    public IReadOnlyList<string> Columns { get; }

    public IReadOnlyList<CsvRow> Rows { get; }

    public static CsvTable Read(string file) => Parse(file, System.IO.File.ReadAllText(file));

    public static CsvTable Parse(string file, string text)
    {
        var lines = Lines(file, text).ToArray();
        if (lines.Length == 0)
            throw new ContentException(file, 1, "the line with the names of the columns is missing");
        var columns = lines[0].Cells;
        if (columns.GroupBy(column => column).FirstOrDefault(same => same.Count() > 1) is { } twice)
            throw new ContentException(file, 1, $"the column {twice.Key} stands here twice");

        var rows = new List<CsvRow>(lines.Length - 1);
        foreach (var (number, cells) in lines.Skip(1))
        {
            if (cells.Length != columns.Length)
                throw new ContentException(file, number, $"{cells.Length} cells for {columns.Length} columns");
            try
            {
                rows.AddRange(YearlyRows.Of(columns, cells).Select(row => new CsvRow(file, number, columns, row)));
            }
            catch (FormatException fault)
            {
                throw new ContentException(file, number, fault.Message);
            }
        }
        return new CsvTable(file, columns, rows);
    }

    private static IEnumerable<(int Number, string[] Cells)> Lines(string file, string text)
    {
        var cells = new List<string>();
        var cell = new StringBuilder();
        var quoted = false;
        var (line, first) = (1, 1);
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i];
            if (letter == '\n')
                line++;

            if (quoted)
            {
                if (letter != '"')
                    cell.Append(letter);
                else if (i + 1 < text.Length && text[i + 1] == '"')
                    cell.Append(text[i++]);
                else
                    quoted = false;
            }
            else if (letter == '"')
                quoted = true;
            else if (letter is ',' or '\n')
            {
                cells.Add(cell.ToString());
                cell.Clear();
                if (letter == ',')
                    continue;
                yield return (first, cells.ToArray());
                cells.Clear();
                first = line;
            }
            else if (letter != '\r')
                cell.Append(letter);
        }
        if (quoted)
            throw new ContentException(file, first, "a quotation mark is never closed");
        if (cells.Count == 0 && cell.Length == 0)
            yield break;
        cells.Add(cell.ToString());
        yield return (first, cells.ToArray());
    }
}
