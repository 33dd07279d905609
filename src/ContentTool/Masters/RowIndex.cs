using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>The rows of a table by what stands in one of its columns.</summary>
internal sealed class RowIndex
{
    private readonly string _table;
    private readonly Dictionary<string, CsvRow> _rows = [];

    public RowIndex(string table, IEnumerable<CsvRow> rows, string key)
    {
        _table = table;
        foreach (var row in rows)
        {
            if (!_rows.TryAdd(row.Text(key), row))
                throw row.Fault(key, $"{_rows[row.Text(key)].Place} has the same");
        }
    }

    public bool Has(string key) => _rows.ContainsKey(key);

    /// <summary>The row that a cell elsewhere names.</summary>
    public CsvRow Find(CsvRow row, string column) => Find(row, column, row.Text(column));

    public CsvRow Find(CsvRow row, string column, string key) => _rows.TryGetValue(key, out var found)
        ? found
        : throw row.Fault(column, $"{_table}.csv has no '{key}'.{Nearest.Advice(key, _rows.Keys)}");
}
