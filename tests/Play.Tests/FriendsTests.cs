/*
 * Runs the game headless again and again on one player's data folder, at home or with "--server"
 * against a FriendsServer, and compares the account that the title prints. _player keeps its
 * folder through a test, so each call of Play goes on from what the last one left. The servers use
 * the friend's folder, or the player's own where he himself lets friends in.
 */
namespace Orvel.Play.Tests;

/// <summary>A player who has played alone joins a friend's server and comes home again.</summary>
[Collection(nameof(FriendsTests))]
public sealed class FriendsTests : IDisposable
{
    /// <summary>The title tells who has an account.</summary>
    private const string WhoAmI = "tap skip\nwait Button_start\ntext player\nquit";

    private const string OpenAccount = "without tutorial\ntap skip\ntap Button_agree\ntap Button_start\nwait Menu_LoginBonus 30\nquit";

    private readonly PlayedProgram _friend = new(), _player = new();

    public void Dispose()
    {
        _friend.Dispose();
        _player.Dispose();
    }

    [Fact]
    public void Every_server_keeps_an_account_of_its_own()
    {
        Play(OpenAccount);
        var alone = Play(WhoAmI);
        string joined, way;
        // The block ends this server before the next step, which asks for the same address when
        // nobody serves there any longer.
        using (var server = new FriendsServer(_friend.Folder))
        {
            Play(OpenAccount, "--server", way = server.Way);
            joined = Play(WhoAmI, "--server", way);
            Assert.Matches(@"^ID : \d{9}$", joined.Trim());
        }
        Assert.Contains(joined.Trim(), Play("tap skip\nwait ひらいている人に 60\ntext player\nquit", "--server", way)); // He may have to tell his friend.
        Assert.Equal(alone, Play(WhoAmI));
        Assert.NotEqual(alone, joined);
        // Another server process on the same data: the account has to be found again although the
        // program that opened it has gone.
        using var elsewhere = new FriendsServer(_friend.Folder);
        Assert.Equal(joined, Play(WhoAmI, "--server", elsewhere.Way));
    }

    [Fact]
    public void Data_are_deleted_on_one_server_only()
    {
        using var server = new FriendsServer(_friend.Folder);
        Play(OpenAccount);
        Play(OpenAccount, "--server", server.Way);
        // Played without "--server", this deletes the data on the friend's server, yet the title
        // must still show nine digits, those of the account at home. Only the last step looks at
        // the friend's server, where the ID is empty and the terms are asked for again.
        Assert.Matches(@"^ID : \d{9}$", Play("""
            tap skip
            wait Button_start
            tap Button_menu
            tap Button_delete
            tap Server_1
            tap 消す
            sleep 1
            wait Button_start
            text player
            quit
            """).Trim());
        Assert.Equal("ID :", Play("tap skip\nwait Button_agree\ntext player\nquit", "--server", server.Way).Trim());
    }

    [Fact]
    public void Who_lets_friends_in_plays_on_with_the_own_account()
    {
        Play(OpenAccount);
        var alone = Play(WhoAmI);
        var data = Path.Combine(_player.Folder, "data");
        using var server = new FriendsServer(data);
        Assert.Equal(alone, Play(WhoAmI));
        // A second server on data that are in use has to refuse with this message.
        Assert.Contains("another one runs already", PlayedProgram.Run("--data", data, "--serve", "127.0.0.1:0").Said);
    }

    /// <summary>The own server takes the data over, and the call that has failed is repeated there.</summary>
    [Fact]
    public async Task Who_ends_that_server_while_he_plays_goes_on_at_home()
    {
        // The picture serves as a signal between the processes: once the file exists, the player
        // is at home and the server may go.
        var isHome = Path.Combine(_player.Folder, "home.png");
        Task<string> playing;
        using (new FriendsServer(Path.Combine(_player.Folder, "data")))
        {
            playing = Task.Run(() => Play($"""
                {File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "scripts", "to-home.script"))}
                shot {isHome}
                until もう一度 600
                tap 70 670
                sleep 1
                tap 540 1830
                sleep 1
                again
                tap もう一度
                gone もう一度
                tap 540 1830
                tap プレゼント
                wait Menu_PresentBox
                quit
                """));
            // It also stops when the script has ended early, which would otherwise leave the loop
            // waiting for a picture that never comes. Leaving the block then ends the server,
            // while the script waits for the retry button.
            while (!File.Exists(isHome) && !playing.IsCompleted)
                await Task.Delay(10);
        }
        // Brings up a failure of the script, which the loop above only notices as an end.
        await playing;
    }

    private string Play(string steps, params string[] options)
    {
        var (code, said) = _player.Play(steps, ["--headless", .. options]);
        // What the program has said becomes the message of the failure, so a broken script can be
        // read from the test result.
        Assert.True(code == 0, said);
        return said;
    }
}
