/*
 * Checks what the command line makes of its words, in two ways: whole runs of the program, judged
 * by exit code and printed text, and CommandLine.Read alone, judged by the address it yields.
 */
using Orvel.OutGame;

namespace Orvel.Play.Tests;

[Collection(nameof(CommandLineTests))]
public class CommandLineTests
{
    /// <summary>
    /// Code 2 stands for words that cannot be understood or combined, 1 for a start that fails
    /// although the words are fine, such as a script that does not exist.
    /// </summary>
    [Theory]
    [InlineData(0, "--data DIR", "--help")]
    [InlineData(2, "'--bogus' is not understood", "--bogus")]
    [InlineData(2, "Behind --server should stand an address", "--server")]
    [InlineData(2, "'a b' is no address", "--server", "a b")]
    [InlineData(2, "'0.0.0.0' is no address with a port", "--serve", "0.0.0.0")]
    [InlineData(2, "Behind --data should stand a folder", "--data", "")]
    [InlineData(2, "only a script can play", "--headless")]
    [InlineData(2, "--serve only lets friends in", "--serve", "127.0.0.1:0", "--script", "x")]
    [InlineData(1, "203.0.113.1 is no address of this machine", "--data", "{data}", "--serve", "203.0.113.1:8080")]
    [InlineData(1, "nowhere.script", "--data", "{data}", "--script", "nowhere.script")]
    public void Whatever_is_asked_gets_a_clear_answer(int code, string answer, params string[] words)
    {
        using var folder = new PlayedProgram();
        // The cases are constants and cannot know the temporary folder, so "{data}" is replaced by
        // its path here.
        var (answeredCode, said) = PlayedProgram.Run([.. words.Select(x => x.Replace("{data}", folder.Folder))]);
        Assert.Contains(answer, said);
        Assert.Equal(code, answeredCode);
    }

    /// <param name="told">What the game calls the server, for friends to type it again; none where the address is not understood.</param>
    [Theory]
    [InlineData("192.168.1.5:8080", "192.168.1.5:8080")]
    [InlineData("192.168.1.5:8080/", "192.168.1.5:8080")]
    [InlineData("friend.local:443", "friend.local:443")]
    [InlineData("[::1]:8080", "[::1]:8080")]
    [InlineData("[::443]", null)]
    [InlineData("192.168.1.5", null)]
    [InlineData("friend.local:", null)]
    [InlineData("friend.local:65536", null)]
    [InlineData("8080", null)]
    public void An_address_names_its_port(string text, string? told)
    {
        // Both options must read an address alike, so each case goes through --server and --serve.
        Assert.Equal(told, NameOf(x => x.Server, "--server"));
        Assert.Equal(told, NameOf(x => x.Serve, "--serve"));

        string? NameOf(Func<CommandLine, Uri?> address, string option)
        {
            // Only a refused command line becomes null; any other exception still fails the test.
            try { return Dialog_SelectServer.NameOf(address(CommandLine.Read([option, text]))!); }
            catch (CommandLineException) { return null; }
        }
    }
}
