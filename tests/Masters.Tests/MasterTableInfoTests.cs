/*
 * Checks how JSON rows become records and go back again. Reading skips unknown columns unless it
 * is strict; strict reading throws a MasterTableException that names table, row and column. The
 * round trip takes the tables in MasterTableList.All through Write and strict Read.
 */
using System.Text;

namespace Orvel.Masters.Tests;

public class MasterTableInfoTests
{
    [Fact]
    public void A_download_may_know_other_columns_than_the_game()
    {
        var rows = new MasterTableInfo<_SD_EnemyGroupMaster>().Read(
            "[{\"ID\":7,\"enemy_id\":[1,2],\"added_later\":{\"a\":1}}]"u8);

        var group = Assert.Single(rows);
        Assert.Equal(7, group.ID);
        Assert.Equal([1, 2], group.enemy_id);
        Assert.Null(group.bgm_id);
    }

    /// <summary>
    /// Absent columns pass even here, but an explicit null, a repeated key or a fraction in ID does
    /// not. Content that is no array has no row or column to name.
    /// </summary>
    [Theory]
    [InlineData("""[{"ID":1},{"ID":2,"enmy_id":[1]}]""", 2, "enmy_id")]
    [InlineData("""[{"ID":1,"enemy_id":[1,"two"]}]""", 1, "enemy_id")]
    [InlineData("""[{"ID":1.5}]""", 1, "ID")]
    [InlineData("""[{"ID":1,"bgm_id":null}]""", 1, "bgm_id")]
    [InlineData("""[{"ID":1,"ID":2}]""", 1, "ID")]
    [InlineData("""{"ID":1}""", null, null)]
    public void Faulty_content_is_refused_with_its_place(string json, int? row, string? column)
    {
        var fault = Assert.Throws<MasterTableException>(() =>
            MasterTableList.Find("EnemyGroupMaster")!.Read(Encoding.UTF8.GetBytes(json), strict: true));

        Assert.Equal(("EnemyGroupMaster", row, column), (fault.Table, fault.Row, fault.Column));
    }

    [Fact]
    public void What_is_written_reads_back_in_every_table()
    {
        foreach (var table in MasterTableList.All)
        {
            var row = SampleRecords.Fill(table.RecordType);
            // Made by reflection as an array of the record's own type, which is known only at run
            // time.
            var rows = Array.CreateInstance(table.RecordType, 1);
            rows.SetValue(row, 0);

            var read = table.Read(table.Write(rows), strict: true);

            Assert.Equivalent(row, Assert.Single(read.Cast<object>()), strict: true);
        }
    }
}
