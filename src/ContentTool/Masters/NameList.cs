namespace Orvel.ContentTool;

/// <summary>Records that other tables call by their name.</summary>
/// <param name="kind">What a record is, for the text of an error.</param>
internal sealed class NameList(string kind)
{
    private readonly Dictionary<string, int> _ids = [];

    public static NameList Of(string kind, params string[] names)
    {
        var list = new NameList(kind);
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
        TryFind(name, out var id) ? id : throw row.Fault(column, $"no {kind} is called '{name}'; {Hint(name)}");

    public int[] FindAll(CsvRow row, string column) =>
        Array.ConvertAll(row.Words(column), name => Find(row, column, name));

    private string Hint(string name) => _ids.Count <= 12
        ? $"there are {string.Join(", ", _ids.Keys)}"
        : $"the closest is '{_ids.Keys.MinBy(known => Distance(known, name))}'";

    /// <summary>How many letters have to be changed, added or left out to get from one word to the other.</summary>
    private static int Distance(string from, string to)
    {
        var row = Enumerable.Range(0, to.Length + 1).ToArray();
        for (var i = 1; i <= from.Length; i++)
        {
            var diagonal = row[0]++;
            for (var j = 1; j <= to.Length; j++)
            {
                var changed = diagonal + (from[i - 1] == to[j - 1] ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(changed, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[^1];
    }
}
