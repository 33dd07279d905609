using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The master tables while they are made: what people wrote, and the records made of it so far.</summary>
internal sealed class MasterContent(CsvFolder source)
{
    private readonly Dictionary<Type, List<MasterRecord>> _records =
        MasterTableList.All.ToDictionary(table => table.RecordType, _ => new List<MasterRecord>());

    public Names Names { get; } = new(source);

    public List<string> Faults { get; } = [];

    public IReadOnlyList<CsvRow> Rows(string table) => source.Rows(table);

    public RowIndex Index(string table, string key) => new(table, source.Rows(table), key);

    /// <summary>Makes records of each row; a faulty row is noted and the others still count.</summary>
    public void ForEach(string table, Action<CsvRow> make) => ForEach(source.Rows(table), make);

    public void ForEach(IEnumerable<CsvRow> rows, Action<CsvRow> make)
    {
        foreach (var row in rows)
        {
            try
            {
                make(row);
            }
            catch (ContentException fault)
            {
                Faults.Add(fault.Message);
            }
            catch (Exception fault) // such as a division by a cell that is 0
            {
                Faults.Add(new ContentException(row.File, row.Line, fault.Message).Message);
            }
        }
    }

    /// <param name="row">The row that the record comes from; errors found later point there.</param>
    public void Add(CsvRow row, object record) => _records[record.GetType()].Add(new MasterRecord(row, record));

    public IReadOnlyList<MasterRecord> Records(MasterTableInfo table) => _records[table.RecordType];

    public IEnumerable<T> Records<T>() => _records[typeof(T)].Select(record => (T)record.Value);

    /// <summary>The record of a table that the game reads only the first of.</summary>
    public T First<T>() => Records<T>().FirstOrDefault()
        ?? throw new ContentException(typeof(T).Name["_SD_".Length..], 1, "needs a row");
}
