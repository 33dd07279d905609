/*
 * Checks the loaded master tables against each other and against the fixed lists in
 * MasterReferences and MasterRules. Run makes one instance and takes the lists one after the
 * other; each check reads its records from the content and adds a message to content.Faults, so
 * one bad record does not hide the next. The lists name columns as text, which Column turns into a
 * table and a field, and Values gathers the numbers of such a column for lookups.
 */
using System.Reflection;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>What no single row can show: that ids are unique, records named elsewhere exist, and the game's fixed rules hold.</summary>
internal sealed class MasterChecks(MasterContent content)
{
    /// <summary>
    /// Filled by Values on first use and kept for one run, so records must not change meanwhile.
    /// Callers get the set itself and may only read it.
    /// </summary>
    private readonly Dictionary<string, HashSet<int>> _values = [];

    /// <summary>
    /// The checks do not build on each other's results; their order only decides the order in which
    /// faults are added.
    /// </summary>
    public static void Run(MasterContent content)
    {
        var checks = new MasterChecks(content);
        foreach (var table in MasterTableList.All)
            checks.CheckIds(table);
        foreach (var reference in MasterReferences.All)
            checks.CheckReference(reference);
        foreach (var (table, kind, id) in MasterReferences.Rewards)
            checks.CheckRewards(Table(table), kind, id);
        foreach (var (column, ids) in MasterRules.FixedIds)
            checks.CheckFixedIds(column, ids);
        foreach (var column in MasterRules.WithoutGaps)
            checks.CheckGaps(column);
        foreach (var (columns, length) in MasterRules.ListLengths)
            checks.CheckLengths(columns, length);
        foreach (var (column, letters) in MasterRules.TextLengths)
            checks.CheckText(column, letters);
        foreach (var table in MasterRules.OfEveryCharacter)
            checks.CheckCharacters(table);
        checks.CheckMissions();
    }

    private void CheckIds(MasterTableInfo table)
    {
        // Keeps the first row of each id: when three rows share one, the second and the third both
        // point to the first.
        var seen = new Dictionary<int, CsvRow>();
        foreach (var record in content.Records(table))
        {
            // The id is the first column, whatever its name. It must hold an int, or the cast
            // throws.
            var id = (int)table.Columns[0].GetValue(record.Value)!;
            if (!seen.TryAdd(id, record.Row))
                Fault(record, table.Columns[0], $"{seen[id].Place} has the same");
        }
    }

    private void CheckReference(Reference reference)
    {
        var (table, column) = Column(reference.From);
        var known = Values(reference.To);
        foreach (var record in content.Records(table))
        {
            foreach (var id in Ints(column.GetValue(record.Value)))
            {
                // In an optional column holding 0 and 5, the 0 is passed over and the 5 is looked
                // up. Elsewhere 0 needs a record like any other number.
                if (!known.Contains(id) && !(reference.Optional && id == 0))
                    Fault(record, column, Missing(reference.To, id));
            }
        }
    }

    private void CheckRewards(MasterTableInfo table, string kind, string id)
    {
        var (kinds, ids) = (Field(table, kind), Field(table, id));
        foreach (var record in content.Records(table))
        {
            // Kind and id belong together by position. Zip ends with the shorter list; for
            // LoginBonusMaster, CheckLengths compares the lengths.
            foreach (var (category, thing) in Ints(kinds.GetValue(record.Value)).Zip(Ints(ids.GetValue(record.Value))))
            {
                // An unknown kind leaves no table to search, so the id is then not looked up.
                if (MasterReferences.TableOf(category) is not { } target)
                    Fault(record, kinds, $"{category} is no kind of reward");
                else if (!Values(target).Contains(thing))
                    Fault(record, ids, Missing(target, thing));
            }
        }
    }

    private void CheckFixedIds(string column, int[] ids)
    {
        // No row can be blamed for a missing record, so one message on the column lists all the
        // missing numbers.
        var missing = ids.Except(Values(column)).ToArray();
        if (missing.Length > 0)
            content.Faults.Add($"{column}: error : the game asks for {string.Join(", ", missing)} by number");
    }

    private void CheckGaps(string column)
    {
        var values = Values(column);
        // As many different values as the range is long fill it exactly, or leave a hole in it.
        // With 1, 2 and 4 the range is 1 to 3, and 3 is missing. An empty table passes.
        var missing = Enumerable.Range(1, values.Count).Except(values).ToArray();
        if (missing.Length > 0)
            content.Faults.Add($"{column}: error : must run from 1 without a gap, but {missing[0]} is missing");
    }

    private void CheckLengths(string[] columns, int? length)
    {
        foreach (var name in columns)
        {
            var (table, column) = Column(name);
            var first = Column(columns[0]).Column;
            foreach (var record in content.Records(table))
            {
                // Without a fixed length the first column sets it, record by record, so the group
                // must lie in one table. Three entries there and two in the next column give a
                // fault on the latter.
                var expected = length ?? Length(first, record);
                if (Length(column, record) != expected)
                    Fault(record, column, $"has {Length(column, record)} entries instead of {expected}");
            }
        }

        // A null list counts as 0 entries, and so does a value that is no array.
        static int Length(FieldInfo column, MasterRecord record) => (column.GetValue(record.Value) as Array)?.Length ?? 0;
    }

    private void CheckText(string name, int letters)
    {
        var (table, column) = Column(name);
        foreach (var record in content.Records(table))
        {
            // Each line counts on its own, and only the longest is reported. Null becomes one
            // empty line, so Max has something to work on.
            var longest = ((string?)column.GetValue(record.Value) ?? "").Split('\n').Max(line => line.Length);
            if (longest > letters)
                Fault(record, column, $"is {longest} letters long, and there is room for {letters}");
        }
    }

    /// <summary>Without a row there a character has nothing to say, and nothing else would tell.</summary>
    private void CheckCharacters(string table)
    {
        // Works on CSV rows and their headings, not on master records; the fault lands on the
        // character's row.
        var known = content.Rows(table).Select(static row => row.Int("chara_id")).ToHashSet();
        foreach (var row in content.Rows("characters").Where(row => !known.Contains(row.Int("id"))))
            content.Faults.Add(row.Fault("id", $"there is no {row.Int("id")} in {table}.csv").Message);
    }

    private void CheckMissions()
    {
        var (table, kind) = Column("MissionMaster.judge_type");
        foreach (var record in content.Records(table))
            if (MasterRules.UncountedMissions.Contains((int)kind.GetValue(record.Value)!))
                Fault(record, kind, "nothing counts such missions: nobody could clear it");
    }

    private HashSet<int> Values(string name)
    {
        if (!_values.TryGetValue(name, out var values))
        {
            var (table, column) = Column(name);
            values = [.. content.Records(table).SelectMany(record => Ints(column.GetValue(record.Value)))];
            _values.Add(name, values);
        }
        return values;
    }

    /// <summary>Names the files in which people write such records.</summary>
    private string Missing(string name, int value)
    {
        var table = Column(name).Table;
        // Records of one table may come from several files, each named once. A table without
        // records gives its own name instead.
        var files = content.Records(table).Select(record => Path.GetFileName(record.Row.File)).Distinct().DefaultIfEmpty(table.Name);
        return $"there is no {value} in {string.Join(", ", files)}";
    }

    private void Fault(MasterRecord record, FieldInfo column, string fault) => content.Faults.Add(record.Fault(column.Name, fault).Message);

    /// <summary>
    /// Lets single numbers and lists go through the same checks. Null or another type gives no
    /// numbers.
    /// </summary>
    private static IEnumerable<int> Ints(object? value) => value switch
    {
        int number => [number],
        int[] numbers => numbers,
        _ => [],
    };

    /// <summary>"Table.column", or "Table" for its id.</summary>
    private static (MasterTableInfo Table, FieldInfo Column) Column(string name)
    {
        var table = Table(name.Split('.')[0]);
        return (table, name.Split('.') is [_, var column] ? Field(table, column) : table.Columns[0]);
    }

    /// <summary>
    /// A wrong name in the lists ends the run with an exception, while wrong content only adds a
    /// fault.
    /// </summary>
    private static MasterTableInfo Table(string name) =>
        MasterTableList.Find(name) ?? throw new ArgumentException($"There is no master table {name}.");

    private static FieldInfo Field(MasterTableInfo table, string name) =>
        table.Columns.FirstOrDefault(column => column.Name == name)
        ?? throw new ArgumentException($"{table.Name} has no column {name}.");
}
