/*
 * Checks that a call whose answer went missing can be sent again, or the game started anew,
 * without changing what the player ends up with. Each test starts its own server and joins its own
 * players, so only the constants are shared. A repeat uses the same path, body and time as the
 * first call, and its answers are compared as raw text before they are read.
 */
using Orvel.Messages;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

/// <summary>An answer that is lost must cost the player nothing, and gain nothing.</summary>
public class RepeatedCallTests
{
    private const int Orb = 10010020;
    private const int TenDraws = 102;
    private const int FirstQuest = 11000010;

    [Fact]
    public async Task A_draw_whose_answer_was_lost_is_paid_once_and_shows_the_same_cards()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // Enough for three draws at 3000 each, so a repeated payment would show in the count
        // instead of failing for want of orbs.
        server.Arrange(player, account => account.Store(Orb, 9000));
        var before = (await player.State()).CountOf(Orb);
        var body = MessageJson.Write(new RollGachaRequest(TenDraws, 1, false, null));
        // Taken once, so that all three sendings are the same call.
        var time = server.Clock.GetUtcNow().ToUnixTimeSeconds();

        using (var line = await RawConnection.Open(server.Address))
        {
            await line.Send(player.Call("/rollGacha", body, time));
            // The line may close only after the draw shows in the state, or the server might never
            // have heard the call. The loop gives up after 1000 pauses of 10 ms, about ten
            // seconds.
            for (var tries = 0; (await player.State()).player_gachas!.Count == 0; tries++)
            {
                Assert.True(tries < 1000, "The server has not heard the call.");
                await Task.Delay(10);
            }
        }
        var first = await player.Answer(player.Call("/rollGacha", body, time));
        var second = await player.Answer(player.Call("/rollGacha", body, time));

        Assert.Equal(first, second);
        Assert.Equal(10, MessageJson.Read<RollGachaResult>(first)!.character_ids.Count);
        Assert.Equal(before - 3000, (await player.State()).CountOf(Orb));
    }

    /// <summary>He closes the game instead of asking again.</summary>
    [Fact]
    public async Task Who_starts_anew_after_a_lost_answer_is_told_the_news_that_it_held()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        using var guest = await server.Join();
        await guest.Send(Endpoints.UseInviteCodeApi, new((await player.State()).player_invite!.invite_code));
        server.Clock.Pass(TimeSpan.FromDays(1));

        var bonuses = (await player.Login()).bonus;
        Assert.NotEmpty(bonuses);
        // Two logins in a row repeat the bonus; after the Home call below, the next login brings
        // none.
        Assert.Equal(bonuses, (await player.Login()).bonus);
        var invitation = (await player.Send(Endpoints.HomeApi, new())).invite;
        Assert.Equal(1, invitation!.receive_invite_player_count);
        Assert.Empty((await player.Login()).bonus);
        // A login between two Home calls does not use up the invitation, but a State call does.
        Assert.Equal(invitation, (await player.Send(Endpoints.HomeApi, new())).invite);
        await player.State();
        await player.Login();
        Assert.Null((await player.Send(Endpoints.HomeApi, new())).invite);
    }

    [Fact]
    public async Task A_battle_counts_that_ends_after_a_restart_of_the_server()
    {
        await using var server = await TestServer.Start();
        using var before = await server.Join();
        var log = (await before.Prepare(FirstQuest)).quest_log_id;
        await server.Restart();

        // The address is read after the restart, while the quest log id comes from before it and
        // must still be known.
        using var after = before.At(server.Address);
        await after.Send(Endpoints.PostProcessQuestApi, new(log, 1, null, true, [], new InGameLog(use_skills: [])));
        Assert.Equal(1, (await after.State()).quest_statuses!.Single(x => x.quest_id == FirstQuest).total_count);
    }

    [Fact]
    public async Task A_login_or_a_move_sent_again_gives_the_same_key()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var password = (await player.Send(Endpoints.ResetRestorePasswordApi, new())).password;
        var uid = (await player.State()).player!.uid;
        using var device = new TestPlayer(server.Address, server.Clock);
        await device.Enter();
        var time = server.Clock.GetUtcNow().ToUnixTimeSeconds();
        var move = MessageJson.Write(new RestoreAccountRequest(uid, password));

        var first = await device.Answer(device.Call("/restoreAccount", move, time));
        var second = await device.Answer(device.Call("/restoreAccount", move, time));

        Assert.Equal(first, second);
        // The key has to be set before the login, which then reaches the old player's account.
        device.AuthKey = MessageJson.Read<RestoreResult>(first)!.uuid;
        Assert.Equal(player.Id, (await device.Login()).player.id);
    }
}
