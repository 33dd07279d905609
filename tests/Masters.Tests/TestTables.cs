using System.Text;

namespace Orvel.Masters.Tests;

/// <summary>Master tables that hold just the given records and keep what they report.</summary>
internal sealed class TestTables : MasterTables
{
    public TestTables(params object[] records) => Put(records);

    public List<string> Misses { get; } = [];

    public List<string> Errors { get; } = [];

    public void Put(params object[] records)
    {
        foreach (var table in MasterTableList.All)
        {
            var rows = records.Where(record => record.GetType() == table.RecordType).ToArray();
            if (rows.Length == 0)
                continue;
            var typed = Array.CreateInstance(table.RecordType, rows.Length);
            rows.CopyTo(typed, 0);
            Load(table.Name, Encoding.UTF8.GetString(table.Write(typed)));
        }
    }

    protected override void ReportMiss(string message) => Misses.Add(message);

    protected override void LogError(string message) => Errors.Add(message);
}
