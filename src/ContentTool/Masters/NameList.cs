/*
 * Maps the names of one kind of record to their numbers, so that a cell can hold a name where the
 * game wants an id. One of the Of methods fills a list, numbering by position or by a column, and
 * afterwards it is only read. A failed Find throws a fault at the asking cell, with advice drawn
 * from the known names.
 */
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Records that other tables call by their name.</summary>
/// <param name="kind">What a record is, for the text of an error.</param>
internal sealed class NameList(string kind)
{
    private readonly Dictionary<string, int> _ids = [];

    public static NameList Of(string kind, params string[] names)
    {
        var list = new NameList(kind);
        // The position gives the id, counted from 1: the third name becomes 3.
        for (var i = 0; i < names.Length; i++)
            list._ids.Add(names[i], i + 1);
        return list;
    }

    public static NameList Of(string kind, IEnumerable<CsvRow> rows, string id = "id", string name = "name")
    {
        var list = new NameList(kind);
        var numbers = new HashSet<int>();
        foreach (var row in rows)
        {
            // Numbers are checked apart, since the dictionary is keyed by name and would let two
            // names share an id.
            if (!numbers.Add(row.Int(id)))
                throw row.Fault(id, $"another {kind} has the number {row.Int(id)}");
            if (!list._ids.TryAdd(row.Text(name), row.Int(id)))
                throw row.Fault(name, $"another {kind} is called {row.Text(name)}");
        }
        return list;
    }

    public IEnumerable<KeyValuePair<string, int>> All => _ids;

    public bool TryFind(string name, out int id) => _ids.TryGetValue(name, out id);

    public int Find(CsvRow row, string column) => Find(row, column, row.Text(column));

    public int Find(CsvRow row, string column, string name) =>
        TryFind(name, out var id) ? id : throw row.Fault(column, $"no {kind} is called '{name}'.{Nearest.Advice(name, _ids.Keys)}");

    public int[] FindAll(CsvRow row, string column) =>
        Array.ConvertAll(row.Words(column), name => Find(row, column, name));
}
