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

    [Theory]
    [InlineData("", "t.csv(1)", "names of the columns")]
    [InlineData("a,a\n", "t.csv(1)", "twice")]
    [InlineData("a,b\n1,2\n3\n", "t.csv(3)", "1 cells for 2 columns")]
    [InlineData("a\n\"1\n", "t.csv(2)", "never closed")]
    public void A_table_that_does_not_fit_names_the_line(string text, string place, string fault)
    {
        var error = Assert.Throws<ContentException>(() => CsvTable.Parse("t.csv", text));

        Assert.StartsWith(place, error.Message);
        Assert.Contains(fault, error.Message);
    }
}
