/*
 * Checks what players receive from draws, missions, shops, invitations, events, ranks, presents
 * and secret words, and that limits and single rewards hold. Each test starts its own server, so
 * nothing carries over between them. Arrange changes an account directly to reach a situation
 * quickly; Send then makes the call as a client would, and State reads the result back. A refused
 * call arrives as RefusedException, whereas rules called directly inside Arrange throw Refusal.
 */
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
            // The new player already has this character, so the grant turns into 15 souls, kept up
            // to a total of 350. Each spare soul becomes two pieces: with 336 held, 14 fit and the
            // one left over gives 2; with 350 held, none fit and 15 give 30.
            account.Store(Girl, held);
            shown = account.Grant(RewardCategory.CHAR, Girl, 1).Single();
        });

        var state = await player.State();
        Assert.Equal(new Item(RewardCategory.CHAR, Girl, 1, null, souls, pieces), shown);
        Assert.Equal((held + souls, pieces), (state.CountOf(Girl), state.CountOf(KnownItem.SoulPiece)));
        // The second copy must not add another entry for the character.
        Assert.Single(state.characters!, character => character.character_master_id == Girl);
    }

    [Fact]
    public async Task Souls_that_nobody_needs_become_pieces()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        Item? shown = null;
        // Of 360 souls 350 are kept, and the 10 spare ones give 10 pieces: one each, not two as
        // for a character drawn again. The item shown still names the full 360.
        server.Arrange(player, account => shown = account.Grant(RewardCategory.CHAR_SOUL, Girl, 360).Single());

        var state = await player.State();
        Assert.Equal(new Item(RewardCategory.CHAR_SOUL, Girl, 360, null, null, 10), shown);
        Assert.Equal((350, 10), (state.CountOf(Girl), state.CountOf(KnownItem.SoulPiece)));
    }

    [Theory]
    [InlineData(417, RewardCategory.CHAR)]
    [InlineData(416, RewardCategory.EQUIPMENT)]
    [InlineData(418, RewardCategory.CHAR_SOUL)]
    [InlineData(407, RewardCategory.PLAYER_TITLE)]
    public async Task Missions_give_all_kinds_of_things(int mission, int category)
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // Marks the mission as ready to be claimed, so that no battle has to be played for it.
        server.Arrange(player, account => account.Missions.Set(account.Missions.Find(mission)! with { progress_state = 1 }));
        var before = await player.State();

        var item = (await player.Send(Endpoints.GetMissionRewardApi, new([mission]))).items!.Single();
        Assert.Equal(category, item.category_id);
        var after = await player.State();
        // One sum serves all four categories: a character, a piece of equipment or a title
        // lengthens its list, while souls raise the count held under their id.
        Assert.True(after.characters!.Count + after.equipments!.Count + after.player_titles!.Count + after.CountOf(item.master_id)
            > before.characters!.Count + before.equipments!.Count + before.player_titles!.Count + before.CountOf(item.master_id));
    }

    [Fact]
    public async Task A_club_has_missions_for_its_members_only()
    {
        const int ForStraight = 311, ForSwaying = 312;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        await player.Send(Endpoints.UpdateClubApi, new(2));
        var log = (await player.Prepare(11000010)).quest_log_id;
        await player.Send(Endpoints.PostProcessQuestApi, new(log, 1, null, true, [], new InGameLog(trick_balance_count: 15, max_height: 900, use_skills: [])));

        // Both missions are asked for in one call. The one that gives nothing is left out of the
        // received ids, and the call as a whole is not refused.
        Assert.Equal([ForSwaying], (await player.Send(Endpoints.GetMissionRewardApi, new([ForStraight, ForSwaying]))).received_ids!);
    }

    [Fact]
    public async Task Missions_ask_for_a_quick_battle_and_for_a_certain_friend()
    {
        const int Quick = 428, Drummer = 430, Godoram = 10200300;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // One second over the limit: 121 seconds fail and 120 pass. The empty answer also shows
        // that the friend's mission is not fulfilled from the start.
        await Play(seconds: 121);
        Assert.Empty((await player.Send(Endpoints.GetMissionRewardApi, new([Quick, Drummer]))).received_ids!);

        await Play(seconds: 120);
        server.Arrange(player, account => account.Grant(RewardCategory.CHAR, Godoram, 1));
        await player.Send(Endpoints.HomeApi, new());

        Assert.Equal([Quick, Drummer], (await player.Send(Endpoints.GetMissionRewardApi, new([Quick, Drummer]))).received_ids!);

        async Task Play(int seconds)
        {
            var log = (await player.Prepare(11000010)).quest_log_id;
            // The battle time is sent in ten-thousandths of a second, so 120 seconds become
            // 1,200,000.
            await player.Send(Endpoints.PostProcessQuestApi, new(log, seconds * 10000, null, true, [], new InGameLog(use_skills: [])));
        }
    }

    [Fact]
    public async Task Nobody_pays_for_a_title_twice()
    {
        const int Title = 3001008;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(KnownItem.Coin, 100_000));
        // Two of a title in one purchase are refused, and the refusal leaves the single purchase
        // below possible.
        await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.ExchangeItemsApi, new([Title], [2])));
        await player.Send(Endpoints.ExchangeItemsApi, new([Title], [1]));
        // Forgets the purchase in the shop's own record, so that the refusal below has to come
        // from the title already being owned and not from the line being sold out.
        server.Arrange(player, account => account.Shops.player_exchange_status.Remove(Title));

        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.ExchangeItemsApi, new([Title], [1])))).Code);
    }

    /// <summary>A new player has six weapons.</summary>
    [Fact]
    public async Task Nobody_buys_so_much_equipment_that_no_quest_starts()
    {
        const int Sword = 3001101, Hammer = 3001102, FirstQuest = 11000010;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(KnownItem.Coin, 1_000_000));
        var before = await player.State();
        // With the six weapons of the start this would make 901, one more than the shop allows.
        // The unchanged state below shows that neither line was delivered or paid for.
        await AssertRefused(500, 395);
        Assert.Equal(before, await player.State());

        // Brings the total to exactly 900, the most that buying can reach. A quest still starts
        // then, but not even two more pieces can be bought.
        await Buy(500, 394);

        await player.Prepare(FirstQuest);
        await AssertRefused(1, 1);
        // Found equipment may pass the shop's limit. At 949 pieces a quest still starts; the one
        // found next makes 950, and Prepare is refused.
        await Find(49);
        await player.Prepare(FirstQuest);
        await Find(1);
        Assert.Equal(AppErrorCode_DEF.EQUIPMENT_UPPER_LIMIT, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(FirstQuest))).Code);

        Task Find(int swords)
        {
            // Grants copies of a weapon the player already owns, without going through the shop
            // and its limit.
            server.Arrange(player, account => account.Grant(RewardCategory.EQUIPMENT, account.Equipments.First().equipment_master_id, swords));
            return player.State();
        }

        Task Buy(int swords, int hammers) => player.Send(Endpoints.ExchangeItemsApi, new([Sword, Hammer], [swords, hammers]));

        async Task AssertRefused(int swords, int hammers) =>
            Assert.Equal(AppErrorCode_DEF.EQUIPMENT_UPPER_LIMIT, (await Assert.ThrowsAsync<RefusedException>(() => Buy(swords, hammers))).Code);
    }

    [Fact]
    public async Task Better_equipment_is_sold_once_its_seller_has_joined()
    {
        const int Sword = 3001112, Yunori = 10100500;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(KnownItem.Coin, 100_000));
        // The coins are already there, so the missing character is all that differs between this
        // refusal and the purchase that succeeds below.
        await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.ExchangeItemsApi, new([Sword], [1])));

        server.Arrange(player, account => account.Grant(RewardCategory.CHAR, Yunori, 1));

        await player.Send(Endpoints.ExchangeItemsApi, new([Sword], [1]));
    }

    [Fact]
    public async Task An_invitation_rewards_both_sides_once()
    {
        await using var server = await TestServer.Start();
        using var host = await server.Join("レオル");
        using var guest = await server.Join();
        var code = (await host.State()).player_invite!.invite_code;

        // Small letters and spaces around the code do not matter. Status 1 comes with the host's
        // name, while the host who looks up his own code gets status 4.
        var found = await guest.Send(Endpoints.SearchInviteCodeApi, new($" {code.ToLowerInvariant()} "));
        Assert.Equal((1, "レオル"), (found.status, found.player_name));
        Assert.Equal(4, (await host.Send(Endpoints.SearchInviteCodeApi, new(code))).status);
        var gift = (await guest.Send(Endpoints.UseInviteCodeApi, new(code))).items!;
        await Assert.ThrowsAsync<RefusedException>(() => guest.Send(Endpoints.UseInviteCodeApi, new(code)));

        // The host hears of the guest in one Home call, and the next one no longer mentions it.
        // The gift itself waits as a present until it is accepted.
        Assert.Equal(gift, (await host.Send(Endpoints.HomeApi, new())).invite!.items);
        Assert.Null((await host.Send(Endpoints.HomeApi, new())).invite);
        var present = (await host.Send(Endpoints.GetPresentApi, new())).present_list!.Single();
        // The same id twice and an unknown one in a single call: the present is handed out once,
        // the unknown id is passed over, and nothing is refused.
        var accepted = await host.Send(Endpoints.AcceptPresentApi, new([present.id, present.id, 12345]));
        Assert.Equal(gift, accepted.present_list!.Single().items);
        Assert.Equal(2, (await host.State()).CountOf(gift[0].master_id));
    }

    [Fact]
    public async Task No_shop_sells_more_than_it_says()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            // The account is stocked first, so that a purchase can fail only because of the line's
            // own limit.
            account.StoreEverything();
            // Takes the lines that have a limited stock and are open at the account's present
            // time, leaving characters out. The callback answers yes to whatever condition a line
            // asks about, so such lines are tried as well.
            foreach (var line in account.Masters.Table<_SD_ExchangeShopMaster>().Where(x => x is { stock_num: > 0, sale_item_type: not RewardCategory.CHAR } && MasterTables.IsExchangeOpen(x, account.Now, static _ => true)))
                SellOut(line.stock_num, count => Exchange.Trade(account, new ExchangeItemsRequest([line.ID], [count])));
            foreach (var line in account.Masters.Table<_SD_EventShopMaster>().Where(x => x is { limit_num: > 0, item_category: not RewardCategory.CHAR } && MasterTables.IsEventShopOpen(account.Masters.Require<_SD_EventShopGroupMaster>(x.event_shop_group_id), account.Now)))
                SellOut(line.limit_num, count => Exchange.Trade(account, new ExchangeEventItemsRequest([line.ID], [count])));
        });

        static void SellOut(int stock, Action<int> buy)
        {
            // Buys the whole stock at once, then one more. With a stock of 5, the purchase of five
            // must pass and the sixth piece must be refused with LIMIT_OVER.
            buy(stock);
            Assert.Equal(AppErrorCode_DEF.LIMIT_OVER, Assert.Throws<Refusal>(() => buy(1)).Code);
        }
    }

    [Fact]
    public async Task Each_reward_of_an_event_comes_once_and_not_a_point_earlier()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            foreach (var reward in account.Masters.Table<_SD_EventCumulativeRewardMaster>().Rows)
            {
                var points = account.Masters.GetEventMaster(reward.event_id)!.event_point_id;
                // Empties the points first, because rewards of one event draw on the same point
                // id, and what is left from an earlier round would let the early claim succeed.
                account.Pay(points, account.Held(points));
                account.Store(points, reward.required_point - 1);
                var early = Get();
                account.Store(points, 1);
                // The tuple is evaluated from left to right, so the order of the claims is fixed.
                // For a reward at 100 points, 99 give nothing, 100 give it once, and asking again
                // gives nothing.
                Assert.Equal((0, 1, 0), (early, Get(), Get()));

                int Get() => EventRewards.Get(account, new([reward.ID])).items!.Count;
            }
        });
    }

    /// <summary>He has read the host's name before, and is not thrown back to the title.</summary>
    [Fact]
    public async Task Who_accepts_the_invitation_of_a_deleted_account_learns_that_it_is_over()
    {
        await using var server = await TestServer.Start();
        using var host = await server.Join();
        using var guest = await server.Join();
        // The code has to be read before the account is deleted, while the host can still ask for
        // his state.
        var code = (await host.State()).player_invite!.invite_code;
        await host.Send(Endpoints.ResetAccountApi, new(host.AuthKey));

        var refusal = await Assert.ThrowsAsync<RefusedException>(() => guest.Send(Endpoints.UseInviteCodeApi, new(code)));

        Assert.Equal(AppErrorCode_DEF.OUT_OF_ACTIVE_TERM, refusal.Code);
    }

    [Fact]
    public async Task A_host_is_thanked_for_as_many_guests_as_the_campaign_allows()
    {
        await using var server = await TestServer.Start();
        var most = server.Masters.Table<_SD_InviteEventMaster>().Rows[0].invite_max_count;
        using var host = await server.Join();
        var code = (await host.State()).player_invite!.invite_code;

        // The loop includes the limit itself, so one guest more than allowed comes: with a limit
        // of 10 there are 11. Every guest is rewarded, even the last, but the host's count and his
        // presents stop at the limit.
        for (var number = 0; number <= most; number++)
        {
            using var guest = await server.Join();
            Assert.NotEmpty((await guest.Send(Endpoints.UseInviteCodeApi, new(code))).items!);
        }

        Assert.Equal(most, (await host.Send(Endpoints.HomeApi, new())).invite!.receive_invite_player_count);
        var presents = (await host.Send(Endpoints.GetPresentApi, new())).present_list!;
        Assert.Equal(most, presents.Count);
        await host.Send(Endpoints.AcceptPresentApi, new([presents[0].id]));
        // Accepting one present leaves the others waiting, in the same order. Merely listing them
        // takes none away.
        Assert.Equal(presents[1..], (await host.Send(Endpoints.GetPresentApi, new())).present_list!);
    }

    [Fact]
    public async Task Who_falls_from_a_rank_and_reaches_it_again_is_not_rewarded_again()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        Reach();
        var presents = (await player.Send(Endpoints.GetPresentApi, new())).present_list!;
        // Sets the points back below the rank and wins again, which stands for the fall and the
        // second climb. The further win after it must bring nothing either.
        Reach();
        server.Arrange(player, static account => RankPoints.Move(account, isWinner: true));
        // Without this, two empty lists would be equal and the test would pass though no reward
        // had ever come.
        Assert.NotEmpty(presents);
        Assert.Equal(presents, (await player.Send(Endpoints.GetPresentApi, new())).present_list!);

        void Reach() => server.Arrange(player, static account =>
        {
            // A win from 1499 points is enough to enter a new rank.
            account.RankPoints = 1499;
            RankPoints.Move(account, isWinner: true);
        });
    }

    [Fact]
    public async Task A_new_rank_sends_its_title_by_itself()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account =>
        {
            account.RankPoints = 1499;
            RankPoints.Move(account, isWinner: true);
        });

        var presents = (await player.Send(Endpoints.GetPresentApi, new())).present_list!;

        // Exactly one present may hold a title, and it holds nothing else. The other rewards of
        // the rank come in a separate present under the same heading, which the last line looks
        // for.
        var title = presents.Single(present => present.items.Any(item => item.category_id == RewardCategory.PLAYER_TITLE));
        Assert.Single(title.items);
        Assert.Contains(presents, present => present != title && present.title == title.title);
    }

    [Fact]
    public async Task A_present_that_waits_too_long_is_gone()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => Presents.Send(account, "招待のお礼", [new Item(1, 1000, 5)]));

        server.Clock.Pass(TimeSpan.FromDays(29));
        Assert.Single((await player.Send(Endpoints.GetPresentApi, new())).present_list!);
        // Makes 31 days in all. The present is still there after 29, so it expires somewhere
        // between the two.
        server.Clock.Pass(TimeSpan.FromDays(2));
        Assert.Empty((await player.Send(Endpoints.GetPresentApi, new())).present_list!);
    }

    [Fact]
    public async Task A_secret_word_counts_in_any_width_and_once()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();

        // A wrong word gives 3 and does not use up the chance, for the right one still counts
        // afterwards.
        Assert.Equal(3, (await Try("そこまで")).result);
        // A wide space in front and a narrow one behind are ignored. The same word without them
        // then gives 4, so both spellings count as one word already used.
        var right = await Try("　てっぺんまで ");
        Assert.Equal((1, 100), (right.result, right.items![0].count));
        Assert.Equal(4, (await Try("てっぺんまで")).result);

        Task<SecretWordResult> Try(string word) => player.Send(Endpoints.SecretWordApi, new(word));
    }
}
