namespace Orvel.Play.Tests;

[Collection(nameof(CommandLineTests))]
public class CommandLineTests
{
    [Theory]
    [InlineData(0, "--data DIR", "--help")]
    [InlineData(2, "'--bogus' is not understood", "--bogus")]
    [InlineData(2, "Behind --server should stand an address", "--server")]
    [InlineData(2, "'a b' is no address", "--server", "a b")]
    [InlineData(2, "'8080' is no address", "--serve", "8080")]
    [InlineData(2, "Behind --data should stand a folder", "--data", "")]
    [InlineData(2, "only a script can play", "--headless")]
    [InlineData(2, "--serve only lets friends in", "--serve", "127.0.0.1:0", "--script", "x")]
    [InlineData(1, "203.0.113.1 is no address of this machine", "--data", "{data}", "--serve", "203.0.113.1:8080")]
    [InlineData(1, "nowhere.script", "--data", "{data}", "--script", "nowhere.script")]
    public void Whatever_is_asked_gets_a_clear_answer(int code, string answer, params string[] words)
    {
        using var folder = new PlayedProgram();
        var (answeredCode, said) = PlayedProgram.Run([.. words.Select(x => x.Replace("{data}", folder.Folder))]);
        Assert.Contains(answer, said);
        Assert.Equal(code, answeredCode);
    }
}
