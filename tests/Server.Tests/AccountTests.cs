namespace Orvel.Server.Tests;

public class AccountTests
{
    [Fact]
    public async Task A_new_account_begins_with_its_party()
    {
        await using var server = await TestServer.Start();
        using var player = await TestPlayer.Join(server);
        var state = await player.State();
        Assert.Equal(6, state.characters!.Count);
    }
}
