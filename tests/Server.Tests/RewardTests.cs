using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class RewardTests
{
    private const int Girl = 10100400;

    /// <summary>Two stars at first, so a copy brings 15 souls; from there to five stars it takes 350.</summary>
    [Theory]
    [InlineData(0, 15, 0)]
    [InlineData(335, 15, 0)]
    [InlineData(336, 14, 2)]
    [InlineData(349, 1, 28)]
    [InlineData(350, 0, 30)]
    public async Task A_character_drawn_again_becomes_souls_and_spare_souls_become_pieces(int held, int souls, int pieces)
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        Item? shown = null;
        server.Arrange(player, account =>
        {
            account.Store(Girl, held);
            shown = account.Grant(RewardCategory.CHAR, Girl, 1).Single();
        });

        var state = await player.State();
        Assert.Equal(new Item(RewardCategory.CHAR, Girl, 1, null, souls, pieces), shown);
        Assert.Equal((held + souls, pieces), (state.CountOf(Girl), state.CountOf(KnownItem.SoulPiece)));
        Assert.Single(state.characters!, character => character.character_master_id == Girl);
    }

    [Fact]
    public async Task Souls_that_nobody_needs_become_pieces()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        Item? shown = null;
        server.Arrange(player, account => shown = account.Grant(RewardCategory.CHAR_SOUL, Girl, 360).Single());

        var state = await player.State();
        Assert.Equal(new Item(RewardCategory.CHAR_SOUL, Girl, 360, null, null, 10), shown);
        Assert.Equal((350, 10), (state.CountOf(Girl), state.CountOf(KnownItem.SoulPiece)));
    }

    [Fact]
    public async Task An_invitation_rewards_both_sides_once()
    {
        await using var server = await TestServer.Start();
        using var host = await server.Join("レオル");
        using var guest = await server.Join();
        var code = (await host.State()).player_invite!.invite_code;

        var found = await guest.Send(Endpoints.SearchInviteCodeApi, new($" {code.ToLowerInvariant()} "));
        Assert.Equal((1, "レオル"), (found.status, found.player_name));
        Assert.Equal(4, (await host.Send(Endpoints.SearchInviteCodeApi, new(code))).status);
        var gift = (await guest.Send(Endpoints.UseInviteCodeApi, new(code))).items!;
        await Assert.ThrowsAsync<RefusedException>(() => guest.Send(Endpoints.UseInviteCodeApi, new(code)));

        Assert.Equal(gift, (await host.Send(Endpoints.HomeApi, new())).invite!.items);
        Assert.Null((await host.Send(Endpoints.HomeApi, new())).invite);
        var present = (await host.Send(Endpoints.GetPresentApi, new())).present_list!.Single();
        var accepted = await host.Send(Endpoints.AcceptPresentApi, new([present.id, present.id, 12345]));
        Assert.Equal(gift, accepted.present_list!.Single().items);
        Assert.Equal(2, (await host.State()).CountOf(gift[0].master_id));
    }

    [Fact]
    public async Task A_present_that_waits_too_long_is_gone()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => Presents.Send(account, "招待のお礼", [new Item(1, 1000, 5)]));

        server.Clock.Pass(TimeSpan.FromDays(29));
        Assert.Single((await player.Send(Endpoints.GetPresentApi, new())).present_list!);
        server.Clock.Pass(TimeSpan.FromDays(2));
        Assert.Empty((await player.Send(Endpoints.GetPresentApi, new())).present_list!);
    }

    [Fact]
    public async Task A_secret_word_counts_in_any_width_and_once()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();

        Assert.Equal(3, (await Try("そこまで")).result);
        var right = await Try("　てっぺんまで ");
        Assert.Equal((1, 100), (right.result, right.items!.Single().count));
        Assert.Equal(4, (await Try("てっぺんまで")).result);

        Task<SecretWordResult> Try(string word) => player.Send(Endpoints.SecretWordApi, new(word));
    }
}
