namespace Orvel.ContentTool;

/// <summary>A column that names records of another table, by their id or by the column given after a dot.</summary>
/// <param name="Optional">0 stands for none.</param>
internal sealed record Reference(string From, string To, bool Optional);
