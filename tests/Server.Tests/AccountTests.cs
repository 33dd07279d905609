/*
 * Drives the account calls of a test server as a game client would: joining, changing the player's
 * data, moving an account to another device with a restore password, and deleting it. A test
 * starts its own TestServer, joins TestPlayers, sends requests through Endpoints and reads the
 * outcome back with State. A refusal comes as a RefusedException, whose Code tells one reason from
 * another. Where a rule depends on time, the test moves server.Clock instead of waiting.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class AccountTests
{
    [Fact]
    public async Task A_new_account_has_all_that_the_tutorial_needs()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join("  ながいながいなまえのトルニさん  ");
        var state = await player.State();

        // The spaces at both ends go first, then the 15 characters that remain are cut to 12, so
        // the name stops within トルニさん.
        Assert.Equal("ながいながいなまえのトル", state.player!.name);
        Assert.Equal(10, state.formations!.Count);
        Assert.All(state.formations, party => Assert.All(party.characters, place => Assert.NotNull(place?.player_chara_id)));
        Assert.Equal(1, state.player_missions!.Find(mission => mission.mission_master_id == 99)!.progress_state);
        // The key that the state shows must not be the one that opens the account.
        Assert.NotEqual(player.AuthKey, state.player.player_key);
        Assert.Contains(state.player_titles!, title => title.player_badge_master_id == state.player.player_badge_master_id);
        Assert.All(server.Players.Transact(static x => x.World.Content.NewAccount.Items), item => Assert.True(state.CountOf(item.Key) >= item.Value));
    }

    [Fact]
    public async Task A_player_presents_himself_only_with_what_he_owns()
    {
        const int Owned = 2, Strange = 3, Stamp = 10095030, StrangeStamp = 10095070;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account => account.Grant(RewardCategory.PLAYER_TITLE, Owned, 1));

        await player.Send(Endpoints.UpdatePlayerApi, new(player_name: "なぎ", comment: "やあ", title_id: Owned, gender: 2, stamp_formation: [Stamp, null]));
        var changed = (await player.State()).player!;
        // Nothing has granted this title or this stamp. The request is still answered, for Send
        // would throw on a refusal, and the state must stay as it was.
        await player.Send(Endpoints.UpdatePlayerApi, new(title_id: Strange, stamp_formation: [StrangeStamp]));

        Assert.Equal(("なぎ", "やあ", Owned, 2), (changed.name, changed.comment, changed.player_badge_master_id, changed.gender));
        Assert.Equal([Stamp, null], changed.stamp_formation!);
        Assert.Equal(changed, (await player.State()).player);
    }

    [Fact]
    public async Task Names_hold_nothing_that_turns_or_breaks_the_lines_of_others()
    {
        await using var server = await TestServer.Start();
        // The mark that turns the writing direction, the line break, the bell and the closing
        // space fall out; the three letters around them stay and close up.
        using var player = await server.Join("\u202Eなぎ\nさ\u0007 ");
        Assert.Equal("なぎさ", (await player.State()).player!.name);

        // Nothing of this name survives the same cleaning, so the old name has to stay instead of
        // an empty one.
        await player.Send(Endpoints.UpdatePlayerApi, new(player_name: "\u2028\u200B"));
        Assert.Equal("なぎさ", (await player.State()).player!.name);
    }

    [Fact]
    public async Task A_moved_account_opens_only_with_its_new_key()
    {
        await using var server = await TestServer.Start();
        using var old = await server.Join();
        var uid = (await old.State()).player!.uid;
        var password = (await old.Send(Endpoints.ResetRestorePasswordApi, new())).password;
        using var device = new TestPlayer(server.Address, server.Clock);
        await device.Enter();

        device.AuthKey = (await device.Send(Endpoints.RestoreAccountApi, new(uid, password))).uuid;
        // This has to come before the device logs in: it shows that the restore itself ends the
        // old session, and not the login after it.
        Assert.Equal(3, (await Assert.ThrowsAsync<RefusedException>(old.State)).Code);
        await device.Login();

        Assert.Equal(old.Id, device.Id);
        // A replaced key gets a code of its own, 32, where the key of a deleted account gets 2.
        Assert.Equal(32, (await Assert.ThrowsAsync<RefusedException>(old.Login)).Code);
    }

    [Fact]
    public async Task A_restore_password_can_be_guessed_five_times_in_ten_minutes()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var uid = (await player.State()).player!.uid;
        var password = (await player.Send(Endpoints.ResetRestorePasswordApi, new())).password;

        for (var guess = 0; guess < 5; guess++)
            await Refused("AAAAAAAAAAAA");
        // The sixth try has the right password and gets the same code 31 as the wrong ones, so the
        // answer does not tell that it was right.
        await Refused(password);
        server.Clock.Pass(TimeSpan.FromMinutes(10));
        Assert.Equal("トルニ", (await Ask(password)).name);

        async Task Refused(string text) => Assert.Equal(31, (await Assert.ThrowsAsync<RefusedException>(() => Ask(text))).Code);

        Task<RestoreAccountPlayerDataResponse> Ask(string text) =>
            player.Send(Endpoints.RestoreAccountPlayerDataApi, new(uid, text));
    }

    /// <summary>The game asks twice: whose account it is, and then for the account.</summary>
    [Fact]
    public async Task Who_remembers_his_password_at_the_fifth_try_has_his_account_back()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var uid = (await player.State()).player!.uid;
        var password = (await player.Send(Endpoints.ResetRestorePasswordApi, new())).password;
        for (var guess = 0; guess < 4; guess++)
            await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.RestoreAccountPlayerDataApi, new(uid, "AAAAAAAAAAAA")));

        // This is the fifth try. If a right password used up a try as the four wrong ones did, the
        // call after it would be the sixth and would be refused.
        await player.Send(Endpoints.RestoreAccountPlayerDataApi, new(uid, password));
        Assert.Equal("トルニ", (await player.Send(Endpoints.RestoreAccountApi, new(uid, password))).name);
    }

    [Fact]
    public async Task Many_passwords_tried_at_once_hold_up_nobody()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        using var crowd = new TestPlayer(server.Address, server.Clock);
        await crowd.Enter();

        var guesses = Enumerable.Range(0, 100).Select(uid => crowd.Send(Endpoints.RestoreAccountPlayerDataApi, new($"{uid}", "AAAAAAAAAAAA"))).ToArray();
        await Task.WhenAny(guesses);
        await player.State();

        // State was answered after the first guess and before more than 50 of the 100 were done.
        // Had it waited behind them, nearly the whole hundred would be complete here.
        Assert.InRange(guesses.Count(guess => guess.IsCompleted), 1, guesses.Length / 2);
    }

    [Fact]
    public async Task A_deleted_account_is_gone()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();

        await player.Send(Endpoints.ResetAccountApi, new(player.AuthKey));
        // Deleting once more is answered without a refusal, though the account is already gone.
        await player.Send(Endpoints.ResetAccountApi, new(player.AuthKey));

        Assert.Equal(3, (await Assert.ThrowsAsync<RefusedException>(player.State)).Code);
        Assert.Equal(2, (await Assert.ThrowsAsync<RefusedException>(player.Login)).Code);
    }
}
