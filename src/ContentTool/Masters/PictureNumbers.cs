using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>pictures.csv gives records the numbers of their banners and icons.</summary>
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
        column.SetValue(record.Value, row.Int("number"));
    });
}
