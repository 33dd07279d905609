/*
 * Turns the text of a data file into a filled record: its single top line names the type, a record
 * of that type is made, and the rest of that line and then the lines directly below fill its
 * members.
 */
namespace Orvel.Engine;

/// <summary>Reads a file of plain data: "data" and the name of its type, below it the fields.</summary>
internal static class DataReader
{
    public static object Read(string _, string file, string text)
    {
        var lines = SourceReader.Read(file, text);
        // The count is tested first, so an empty file fails here too and lines[0] is only read
        // when it exists.
        if (lines.Count != 1 || lines[0].First.Text != "data")
            throw new NotationException(file, 1, 1, "A file of data begins with 'data' and the name of its type; its fields stand indented below.");
        var words = new Cursor(lines[0], 1);
        var word = words.Expect(TokenKind.Word, "the name of a type");
        var type = TypeNames.FindRecord(word.Text)
            ?? throw words.Line.Fail(word, $"There is no data type '{word.Text}' that files can fill.{Nearest.Advice(word.Text, TypeNames.AllRecords())}");
        var record = Records.Make(type);
        var values = new ValueReader(new References(null));
        values.FillMembers(record, words);
        foreach (var line in lines[0].Below)
            values.FillMembers(record, new Cursor(line));
        return record;
    }
}
