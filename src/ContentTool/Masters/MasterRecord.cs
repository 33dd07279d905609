namespace Orvel.ContentTool;

/// <summary>A record of a master table and the row that it was made of.</summary>
internal sealed record MasterRecord(CsvRow Row, object Value);
