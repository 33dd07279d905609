namespace Orvel.Masters;

/// <summary>A fault in a master table and where it stands.</summary>
/// <param name="row">The row, counted from 1.</param>
public sealed class MasterTableException(string table, int? row, string? column, string fault, Exception? inner = null)
    : Exception(Describe(table, row, column, fault), inner)
{
    public string Table { get; } = table;

    public int? Row { get; } = row;

    public string? Column { get; } = column;

    private static string Describe(string table, int? row, string? column, string fault)
    {
        var place = table;
        if (row is not null)
            place += $", row {row}";
        if (column is not null)
            place += $", column {column}";
        return $"{place}: {fault}";
    }
}
