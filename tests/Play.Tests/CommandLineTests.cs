namespace Orvel.Play.Tests;

public class CommandLineTests
{
    [Theory]
    [InlineData(0, "--data DIR", "--help")]
    [InlineData(2, "'--bogus' is not understood", "--bogus")]
    [InlineData(2, "Behind --server should stand an address", "--server")]
    [InlineData(2, "'a b' is no address", "--server", "a b")]
    [InlineData(2, "only a script can play", "--headless")]
    [InlineData(1, "nowhere.script", "--data", "{data}", "--script", "nowhere.script")]
    public void Whatever_is_asked_gets_a_clear_answer(int code, string answer, params string[] words)
    {
        using var folder = new PlayedProgram();
        var (answeredCode, said) = PlayedProgram.Run([.. words.Select(x => x.Replace("{data}", folder.Folder))]);
        Assert.Contains(answer, said);
        Assert.Equal(code, answeredCode);
    }

    [Fact]
    public void A_folder_of_data_belongs_to_one_program_and_a_server_serves_others()
    {
        using var host = new PlayedProgram();
        using var server = PlayedProgram.Start("--data", host.Folder, "--serve", "127.0.0.1:0");
        try
        {
            var address = server.StandardOutput.ReadLine()!.Split(' ').Single(x => x.StartsWith("http"));
            Assert.Contains("already running", PlayedProgram.Run("--data", host.Folder).Said);

            using var guest = new PlayedProgram();
            Assert.Equal((0, ""), guest.Play("wait warning\nquit", "--headless", "--server", address));
            Assert.False(Directory.Exists(Path.Combine(guest.Folder, "data", "server")));
        }
        finally
        {
            server.Kill();
        }
    }
}
