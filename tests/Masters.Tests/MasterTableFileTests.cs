/*
 * Checks that a table file decodes to its JSON, survives a round trip and is refused when damaged;
 * the fixed file would reveal a format change that Encode and Decode share.
 */
using System.Text;

namespace Orvel.Masters.Tests;

public class MasterTableFileTests
{
    /// <summary>Made with openssl and Python's zlib.</summary>
    private const string Known = "n/s2osWfjyQ80fJiYcIe8rdAKvDnGdKssoaEGEmbeMQ=";

    [Fact]
    public void A_file_made_elsewhere_opens()
    {
        // Line breaks and blanks inside the Base64 text must not disturb the decoding.
        var file = Encoding.ASCII.GetBytes(Known.Insert(20, "\r\n "));

        Assert.Equal("""[{"ID":1,"name":"コイン"}]""", Encoding.UTF8.GetString(MasterTableFile.Decode(file)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100_000)]
    public void A_table_comes_out_as_it_went_in(int length)
    {
        var json = Encoding.UTF8.GetBytes(string.Concat(Enumerable.Range(0, length)));

        Assert.Equal(json, MasterTableFile.Decode(MasterTableFile.Encode(json)));
    }

    /// <summary>
    /// The last two are well-formed Base64, so they have to be refused after that step.
    /// </summary>
    [Theory]
    [InlineData("not Base64 at all!")]
    [InlineData("QUJD")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAA==")]
    public void A_damaged_file_is_told_from_a_good_one(string file) =>
        Assert.Throws<InvalidDataException>(() => MasterTableFile.Decode(Encoding.ASCII.GetBytes(file)));
}
