/*
 * Tests the follow endpoints against a running test server, through players who join it as
 * clients. Small helpers turn the answers into keys, tuples and codes, so that one assert compares
 * a whole relation. The steps within a test build on one another: who follows whom after one
 * request decides what the next check must see, so their order matters.
 */
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Server.Tests;

public sealed class FollowTests
{
    [Fact]
    public async Task Each_side_knows_who_follows_whom_until_one_of_them_is_gone()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        using var other = await server.Join("なぎ");
        var (own, theirs) = (await Key(player), await Key(other));

        await player.Send(Endpoints.AddFollowApi, new(theirs, 0));
        // Following somebody twice is accepted and must still leave a single entry in the list
        // below.
        await player.Send(Endpoints.AddFollowApi, new(theirs, 0));
        Assert.Equal([("なぎ", true, false)], await List(player));
        Assert.Equal((false, true), Relation((await other.Send(Endpoints.GetOtherPlayerApi, new(own))).support!));
        await other.Send(Endpoints.AddFollowApi, new(own, 0));
        Assert.Equal([("なぎ", true, true)], await List(player));
        await player.Send(Endpoints.RemoveFollowApi, new(theirs));
        // The other one still follows the player here, yet the list is empty: it holds those he
        // follows, not those who follow him.
        Assert.Empty(await List(player));
        Assert.Equal([("トルニ", true, false)], await List(other));

        await player.Send(Endpoints.ResetAccountApi, new(player.AuthKey));
        Assert.Empty(await List(other));
    }

    /// <summary>What can happen to an honest player does not throw him back to the title.</summary>
    [Fact]
    public async Task A_player_follows_fifty_others_at_most_and_the_gone_make_room()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        using var first = await server.Join();
        using var second = await server.Join();
        server.Arrange(player, static account =>
        {
            // Ids 1 to 49 fill all but one of the fifty places.
            for (byte id = 1; id < 50; id++)
            {
                account.Transaction.Accounts.Add(id, [id], $"key{id}", $"code{id}");
                account.Diary.Followed.Add(id);
            }
        });

        string[] keys = [await Key(first), await Key(second)];
        // Both requests run at once for the one free place. Either may win, so the codes are
        // sorted before they are compared.
        var codes = await Task.WhenAll(keys.Select(Follow));
        Assert.Equal([0, AppErrorCode_DEF.LIMIT_OVER], codes.Order());
        server.Arrange(player, static account => account.Transaction.Accounts.Delete(1));
        // Deleting account 1 frees one place. One of the two keys is followed already and the
        // other takes that place; repeating the first key is accepted although the list is full
        // again.
        Assert.Equal(0, await Follow(keys[0]) + await Follow(keys[1]) + await Follow(keys[0]));
        // With fifty followed, a deleted account and the player himself still get codes of their
        // own instead of LIMIT_OVER.
        Assert.Equal(AppErrorCode_DEF.OUT_OF_ACTIVE_TERM, await Follow("key1"));
        Assert.Equal(AppErrorCode_DEF.INVALID_REQUEST, await Follow(await Key(player)));

        async Task<int> Follow(string key)
        {
            try
            {
                await player.Send(Endpoints.AddFollowApi, new(key, 0));
                return 0;
            }
            catch (RefusedException refusal)
            {
                return refusal.Code;
            }
        }
    }

    private static async Task<string> Key(TestPlayer player) => (await player.State()).player!.player_key;

    private static async Task<(string, bool, bool)[]> List(TestPlayer player) =>
        [.. (await player.Send(Endpoints.GetFollowApi, new(0, 50))).list!.Select(static x => (x.name, x.is_follow, x.is_follower))];

    private static (bool, bool) Relation(Supporter player) => (player.is_follow, player.is_follower);
}
