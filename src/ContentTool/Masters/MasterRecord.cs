namespace Orvel.ContentTool;

/// <summary>A record of a master table and the row that it was made of.</summary>
internal sealed record MasterRecord(CsvRow Row, object Value)
{
    /// <summary>A fault of one of its fields, told under the heading below which people wrote it.</summary>
    public ContentException Fault(string field, string fault)
    {
        var name = $"{Value.GetType().Name["_SD_".Length..]}.{field}";
        string?[] headings = [MasterColumns.Headings.GetValueOrDefault(name), field, field.Replace("_master_id", ""), field.Replace("_id", ""), field.ToLowerInvariant()];
        return Row.Fault(headings.FirstOrDefault(Row.Columns.Contains) ?? name, fault);
    }
}
