namespace Orvel.ContentTool;

/// <summary>All tables below a folder. A table is known by its name alone, so that files can move between folders.</summary>
public sealed class CsvFolder
{
    private readonly string _folder;
    private readonly Dictionary<string, CsvTable> _tables = [];

    public CsvFolder(string folder)
    {
        _folder = folder;
        foreach (var file in Directory.EnumerateFiles(folder, "*.csv", SearchOption.AllDirectories).Order())
        {
            var table = CsvTable.Read(file);
            if (!_tables.TryAdd(table.Name, table))
                throw new ContentException(file, 1, $"there is another {table.Name}, {_tables[table.Name].File}");
        }
    }

    public IEnumerable<CsvTable> Tables => _tables.Values;

    public IReadOnlyList<CsvRow> Rows(string table) => _tables.TryGetValue(table, out var found)
        ? found.Rows
        : throw new ContentException(_folder, 1, $"the table {table}.csv is missing");
}
