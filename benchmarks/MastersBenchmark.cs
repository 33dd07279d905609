/*
 * Times how long it takes to turn all encoded master tables into loaded ones. The files are
 * encoded beforehand, from the packed content where it exists and otherwise from made-up rows.
 * LoadAll runs twice on the same bytes, so the second time shows the cost without what happens
 * only once, such as compiling the code.
 */
using System.Text;
using System.Text.Json.Nodes;
using Orvel.Masters;

namespace Orvel.Benchmarks;

/// <summary>What a login spends on the master tables: from the files as downloaded to lookups that answer.</summary>
internal sealed class MastersBenchmark : IBenchmark
{
    private const int RowsATable = 300;

    public string Name => "masters";

    public IEnumerable<Measurement> Run()
    {
        var files = MasterTableList.All.ToDictionary(table => table.Name, table => MasterTableFile.Encode(ReadOrMake(table)));

        yield return Measurement.Time("decode, load and index all, first time", 300, () => LoadAll(files));
        yield return Measurement.Time("decode, load and index all, again", 300, () => LoadAll(files));
    }

    private static void LoadAll(Dictionary<string, byte[]> files)
    {
        // Fresh tables each time, so the second run finds nothing loaded.
        var tables = new MasterTables();
        // Load is called from several threads at once, one table each, and has to bear that.
        Parallel.ForEach(files, file => tables.Load(file.Key, Encoding.UTF8.GetString(MasterTableFile.Decode(file.Value))));
    }

    private static byte[] ReadOrMake(MasterTableInfo table)
    {
        var packed = Path.Combine("artifacts", "content", "masters", table.Name + ".json");
        return File.Exists(packed) ? File.ReadAllBytes(packed) : Encoding.UTF8.GetBytes(MakeRows(table).ToJsonString());
    }

    private static JsonArray MakeRows(MasterTableInfo table) =>
        new([.. Enumerable.Range(1, RowsATable).Select(id => MakeRow(table.RecordType, id))]);

    private static JsonNode MakeRow(Type record, int id) =>
        new JsonObject(record.GetFields().Select(column => KeyValuePair.Create(column.Name, MakeValue(column.FieldType, id))));

    /// <summary>
    /// Row 7 gets 7 in a number column and [7, 7] in an array of numbers. Other types are filled
    /// field by field, so a type that contained itself would never end.
    /// </summary>
    private static JsonNode? MakeValue(Type type, int id) =>
        type == typeof(string) ? $"そらのまち {id}"
        : type.IsArray ? new JsonArray(MakeValue(type.GetElementType()!, id), MakeValue(type.GetElementType()!, id))
        : type.IsPrimitive ? id
        : MakeRow(type, id);
}
