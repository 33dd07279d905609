namespace Orvel.Masters.Tests;

/// <summary>Master tables that hold just the given records and keep what they report.</summary>
internal sealed class TestTables : MasterTables
{
    public TestTables(params object[] records) => Put(records);

    public List<string> Misses { get; } = [];

    protected override void ReportMiss(string message) => Misses.Add(message);

    protected override void LogError(string message)
    {
    }
}
