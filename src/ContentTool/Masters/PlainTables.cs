/*
 * Turns each source file named like a master table into records by reflection, without rules of
 * its own. Headings are resolved to fields first, then each row fills a new record, either cell by
 * cell or, under a joined heading, from rewards. Files with other names are passed over.
 */
using System.Reflection;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// Files that have the name of a master table are simply what the game reads: a column is a field of the record, one
/// that is left out keeps its default. A heading that joins fields with + takes rewards like "オーブ*50".
/// </summary>
internal static class PlainTables
{
    public static void Make(MasterContent content, CsvFolder source)
    {
        foreach (var file in source.Tables)
        {
            if (MasterTableList.Find(file.Name) is { } table)
                Make(content, file, table);
        }
    }

    private static void Make(MasterContent content, CsvTable file, MasterTableInfo table)
    {
        var columns = file.Columns.Select(heading => (heading, Fields(file, heading, table))).ToArray();
        content.ForEach(file.Rows, row =>
        {
            var record = Activator.CreateInstance(table.RecordType)!;
            foreach (var (heading, fields) in columns)
            {
                // A single field takes the cell as it is. With several, the first field's type
                // decides: int[] allows a list of rewards, anything else needs exactly one.
                if (fields is [var field])
                    field.SetValue(record, Value(row, heading, field, table));
                else
                    SetRewards(record, fields, fields[0].FieldType == typeof(int[])
                        ? Reward.ReadAll(row, heading, content.Names)
                        : [Reward.ReadOne(row, heading, content.Names)]);
            }
            content.Add(row, record);
        });
    }

    /// <summary>
    /// Keeps the order of the heading, on which SetRewards relies: the first name receives the
    /// category, the second the id, the third the count.
    /// </summary>
    private static FieldInfo[] Fields(CsvTable file, string heading, MasterTableInfo table) =>
        Array.ConvertAll(heading.Split('+'), name => table.Columns.FirstOrDefault(column => column.Name == name)
            ?? throw new ContentException(file.File, 1,
                $"{table.Name} has no column {name}.{Nearest.Advice(name, table.Columns.Select(column => column.Name))}"));

    private static object Value(CsvRow row, string column, FieldInfo field, MasterTableInfo table)
    {
        // Columns with listed codes are looked up before the field type counts, so their cells are
        // read as codes and not as plain numbers.
        if (MasterColumns.Codes.TryGetValue($"{table.Name}.{column}", out var codes))
            return row.Code(column, codes);
        return field.FieldType switch
        {
            var type when type == typeof(int) => row.Int(column),
            var type when type == typeof(string) => row.Text(column),
            var type when type == typeof(double) => row.Number(column),
            var type when type == typeof(float) => (float)row.Number(column),
            var type when type == typeof(int[]) => row.Ints(column),
            var type => throw row.Fault(column, $"a {type.Name} cannot be written in a table"),
        };
    }

    /// <summary>Spreads rewards over fields: category, id, count; lists take one entry a reward.</summary>
    private static void SetRewards(object record, FieldInfo[] fields, Reward[] rewards)
    {
        // Matched to the fields by position, so a heading can join three at most. Two rewards give
        // each list field two entries, and entry n of every list belongs to the same reward; a
        // single field takes values[0], which ReadOne guarantees.
        Func<Reward, int>[] parts = [reward => reward.Category, reward => reward.Id, reward => reward.Count];
        for (var i = 0; i < fields.Length; i++)
        {
            var values = rewards.Select(parts[i]).ToArray();
            fields[i].SetValue(record, fields[i].FieldType == typeof(int[]) ? values : values[0]);
        }
    }
}
