/*
 * Feeds short tables as text to CsvTable.Parse and checks the cells, the line numbers and the
 * wording of its errors.
 */
namespace Orvel.ContentTool.Tests;

public class CsvTableTests
{
    [Fact]
    public void Cells_may_hold_commas_quotation_marks_and_line_breaks()
    {
        var table = CsvTable.Parse("t.csv", "id,text\r\n1,\"a, \"\"b\"\"\nc\"\n2,d\\ne");

        Assert.Equal(["a, \"b\"\nc", "d\ne"], table.Rows.Select(row => row.Text("text")));
        Assert.Equal([2, 4], table.Rows.Select(row => row.Line));
    }

    [Fact]
    public void A_row_without_years_comes_round_every_year()
    {
        // Row 7 becomes 13 rows, 2025 to 2037, with 100 added to its id for each year; the ~ lets
        // the 3 in "of" climb along. As 01-08 comes before 12-28, it falls in the next year, but
        // the last row stops at 2037-12-31.
        var rows = CsvTable.Parse("t.csv", "id,of,from,to\n7,3~,12-28,01-08\n8,3,2000-01-01,2037-12-31\n").Rows;

        Assert.Equal(Enumerable.Range(0, 13).Select(year => (7 + 100 * year, 3 + 100 * year)).Append((8, 3)), rows.Select(row => (row.Int("id"), row.Int("of"))));
        Assert.Equal(["2025-12-28 2026-01-08", "2026-12-28 2027-01-08"], rows.Take(2).Select(row => $"{row.Text("from")} {row.Text("to")}"));
        Assert.Equal("2037-12-31", rows[12].Text("to"));
    }

    [Theory]
    [InlineData("", "t.csv(1)", "names of the columns")]
    [InlineData("a,a\n", "t.csv(1)", "twice")]
    [InlineData("a,b\n1,2\n3\n", "t.csv(3)", "1 cells for 2 columns")]
    [InlineData("id,from\n7,13-28\n", "t.csv(2)", "from: not every year has a 13-28")]
    [InlineData("a\n\"1\n", "t.csv(2)", "never closed")]
    public void A_table_that_does_not_fit_names_the_line(string text, string place, string fault)
    {
        var error = Assert.Throws<ContentException>(() => CsvTable.Parse("t.csv", text));

        Assert.StartsWith(place, error.Message);
        Assert.Contains(fault, error.Message);
    }
}
