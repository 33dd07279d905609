/*
 * Overwrites a field in records that already exist, so it has to run after the rules that make
 * them. Each row names a table, a column and an id; one that is not found is a fault of that row.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>pictures.csv gives records the numbers of their banners and icons; what comes round every year keeps its own.</summary>
internal static class PictureNumbers
{
    public static void Fill(MasterContent content) => content.ForEach("pictures", row =>
    {
        var table = MasterTableList.Find(row.Text("table"))
            ?? throw row.Fault("table", $"there is no master table {row.Text("table")}");
        var column = table.Columns.FirstOrDefault(field => field.Name == row.Text("column"))
            ?? throw row.Fault("column", $"{table.Name} has no column {row.Text("column")}");
        var id = row.Int("id");
        var record = content.Records(table).FirstOrDefault(record => id.Equals(table.Columns[0].GetValue(record.Value)))
            ?? throw row.Fault("id", $"{table.Name} has no record {id}");
        // Records of this table made from the same line share the picture: naming one level of an
        // ability sets all five.
        foreach (var same in content.Records(table).Where(other => other.Row.IsSameLine(record.Row)))
            column.SetValue(same.Value, row.Int("number"));
    });
}
