/*
 * Plays battles for several players against a test server, from the search to the reward. The
 * usual path is SearchCoop for a ticket, CheckCoop until its status is OK, PrepareCoop for the
 * number of the battle log, a report through PostProcessCoopBattleApi, and then Log to read what a
 * player was given. Searches depend on server.Clock, which the tests move by hand. Friends in one
 * room can do without the search, and two tests call the rules for prizes and battles directly.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Rooms;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using Orvel.Server.Wire;
using static Orvel.Server.Tests.Encounters;

namespace Orvel.Server.Tests;

public sealed class CoopTests
{
    /// <summary>
    /// The kinds of player that a report names. Left marks a human who did not stay until the end.
    /// </summary>
    private const int Human = 1, Computer = 2, Left = 3;

    /// <summary>Two search and find each other; one of them leaves the battle, and the other's two reports pay once.</summary>
    [Fact]
    public async Task Who_searches_the_same_battle_fights_it_together_and_is_paid_once()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        var (ticket1, ticket2) = (await first.SearchCoop(), await second.SearchCoop());
        // The checks fall at 0 and 6 seconds and both must still wait; the one after the loop
        // falls at 12 seconds and finds the battle.
        foreach (var _ in Enumerable.Range(0, 2))
        {
            Assert.Equal(("WAIT", "WAIT"), ((await first.CheckCoop(ticket1)).status, (await second.CheckCoop(ticket2)).status));
            server.Clock.Pass(TimeSpan.FromSeconds(6));
        }
        var (found1, found2) = (await first.CheckCoop(ticket1), await second.CheckCoop(ticket2));
        Assert.Equal(("OK", found1.session_id), (found2.status, found2.session_id));
        Assert.Equal([first.Id, second.Id], found2.player_ids!);

        var log = await first.PrepareCoop(ticket1, first, second);
        // Whoever prepares second gets the number of the battle that exists already, not a battle
        // of his own.
        Assert.Equal(log, await second.PrepareCoop(ticket2, first, second));
        using var stranger = await server.Enter();
        // Only those who take part may read the log.
        await Assert.ThrowsAsync<RefusedException>(() => Log(stranger, log));
        var before = await Log(first, log);
        var others = before.other_member_formations!;
        // Two humans were found, so computer players take the other two of the four places. The
        // reader himself is not among the others.
        Assert.Equal([Human, Computer, Computer], others.Select(static x => x.multi_play_player!.player_type));
        Assert.All(others, static x => Assert.Equal(6, x.formation!.characters.OfType<FormCharacter>().Count()));

        // The figures are spread so that each prize has one clear winner: the first leads in total
        // damage with 900, the second in height with 30, and a computer player in the strongest
        // hit with 500 against 400.
        CoopBattleInGameLog[] figures =
        [
            Figures(first.Id, Human, new InGameLog(total_damage: 900, max_damage: 400, max_height: 20)),
            Figures(second.Id, Left, new InGameLog(total_damage: 800, max_height: 30)),
            Figures(others[1].multi_play_player!.player_id, Computer, new InGameLog(total_damage: 100, max_damage: 500)),
            Figures(others[2].multi_play_player!.player_id, Computer, new InGameLog()),
        ];
        // Taken before any report, to show later that the one who left the battle earns no coins,
        // neither from the other's report nor from his own.
        var bystander = Coins(await second.State());
        await first.Send(Endpoints.PostProcessCoopBattleApi, new(log, 60000, true, 1, [.. figures]));
        var paid = await first.State();
        // The time differs by one from the first report, so this is not the same message sent
        // again, and still it must not pay.
        await second.Send(Endpoints.PostProcessCoopBattleApi, new(log, 60001, true, 1, [.. figures]));

        var after = await Log(first, log);
        // The prizes stand in the order of the figures. The last player leads in nothing and gets
        // the prize 100 with the value 0.
        Assert.Equal([1, 5, 2, 100], after.coop_battle_prize_list!.Select(static x => x.coop_battle_prize_master_id % 1000));
        Assert.Equal([900, 30, 500, 0], after.coop_battle_prize_list!.Select(static x => x.prize_received_value));
        Assert.Equal((10, 30), (after.coop_battle_reward!.coop_battle_prize_rewards!.Single().count, after.coop_battle_reward.daily_additional_rewards!.Single().count));
        Assert.True(after.quest_log!.first_flg);
        Assert.True(Coins(paid) > before.quest_log!.current_coin);
        Assert.Equal((Coins(paid), bystander), (Coins(await first.State()), Coins(await second.State())));
        // One battle and one best player are counted, although two reports came in.
        Assert.Equal(new PlayerStatistics(altitude: 20, multi_total: 1, multi_total_mvp: 1), paid.player_statistics);
    }

    /// <summary>Nobody else is there: the search ends at once. The daily reward is given twice, a defeat brings nothing.</summary>
    [Fact]
    public async Task A_player_alone_fights_with_three_computer_players()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Enter();
        // Enough for four battles in a row, so that a lack of stamina does not end the test early.
        server.Arrange(player, static account => account.Stamina = account.Stamina with { stamina = 500 });
        int[] rewards = [.. await Play(true), .. await Play(false), .. await Play(true), .. await Play(true)];
        // The first win brings a daily reward, the defeat no reward at all, the next win the
        // second daily one. The last win is still rewarded, but its list of daily rewards is
        // empty, hence 0 and not -1.
        Assert.Equal([1, -1, 1, 0], rewards);

        async Task<int[]> Play(bool isWon)
        {
            var ticket = await player.SearchCoop();
            // The clock has not moved: the very first check already finds the battle.
            Assert.Equal([player.Id], (await player.CheckCoop(ticket)).player_ids!);
            var log = await player.PrepareCoop(ticket, player);
            await player.Send(Endpoints.PostProcessCoopBattleApi, new(log, 60000, isWon, 0, [Figures(player.Id, Human, new InGameLog(total_damage: 1))]));
            // A missing reward gives -1, which keeps it apart from a reward with an empty daily
            // list.
            return [(await Log(player, log)).coop_battle_reward?.daily_additional_rewards!.Count ?? -1];
        }
    }

    /// <summary>He comes back from a minimised window, and has to search anew.</summary>
    [Fact]
    public async Task Who_comes_too_late_is_not_led_into_a_battle_that_has_begun()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        var (ticket1, ticket2) = (await first.SearchCoop(), await second.SearchCoop());
        while ((await first.CheckCoop(ticket1)).status != "OK")
        {
            server.Clock.Pass(TimeSpan.FromSeconds(6));
            // The second player goes on asking, so that he is still searching when the first one
            // finds the battle. His answers do not matter here.
            await second.CheckCoop(ticket2);
        }
        // The first sets off with himself as the only member, which closes the battle to the
        // second though they searched together.
        await first.PrepareCoop(ticket1, first);
        Assert.Equal("FAIL", (await second.CheckCoop(ticket2)).status);
    }

    /// <summary>Only the first battle beside somebody is rewarded.</summary>
    [Fact]
    public async Task Who_wins_beside_somebody_new_is_rewarded_once()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        // The two calls run one after the other, from left to right: the first gives the reward
        // for one new companion, the second gives null.
        Assert.Equal((new FirstContact(1, 1, new Item(1, 10010020, 30)), null), (await Win(), await Win()));

        async Task<FirstContact?> Win()
        {
            var log = await first.PrepareCoop(await server.FindTogether(first, second), first, second);
            await ReportVictory(log, first, second);
            return (await Log(second, log)).coop_battle_reward!.first_contact;
        }
    }

    /// <summary>Whoever is new to three others is rewarded for each of them.</summary>
    [Fact]
    public async Task Of_five_who_search_four_fight_together()
    {
        await using var server = await TestServer.Start();
        var players = new List<TestPlayer>();
        var tickets = new List<string>();
        while (players.Count < 5)
        {
            players.Add(await server.Enter());
            tickets.Add(await players[^1].SearchCoop());
        }
        TestPlayer[] four = [.. players.Take(4)];
        // The fourth search fills the room, so the four are let in without any time passing. Zip
        // stops at the shorter list and leaves out the fifth ticket.
        foreach (var (player, ticket) in four.Zip(tickets))
            Assert.Equal(four.Select(static x => x.Id), (await player.CheckCoop(ticket)).player_ids!);
        // The fifth is not put into the full room; he waits for others.
        Assert.Equal("WAIT", (await players[4].CheckCoop(tickets[4])).status);

        var log = await four[0].PrepareCoop(tickets[0], four);
        await ReportVictory(log, four);
        // Three new companions give three times the 30 that one gives, which makes 90.
        Assert.Equal(new FirstContact(3, 3, new Item(1, 10010020, 90)), (await Log(four[3], log)).coop_battle_reward!.first_contact);
        // All four report the same damage. On a tie the first in the report is the best player,
        // and nobody else is counted as such.
        Assert.Equal([1, 0, 0, 0], (await Task.WhenAll(four.Select(static x => x.State()))).Select(static x => x.player_statistics!.multi_total_mvp));
        players.ForEach(static x => x.Dispose());
    }

    /// <summary>Only one of them reports it; the day of the other has not turned yet.</summary>
    [Fact]
    public async Task A_battle_that_lasts_into_the_morning_counts_for_the_new_day_of_all()
    {
        const int ThreeQuestsADay = 202;
        await using var server = await TestServer.Start();
        // The day of the game turns between this time and ten minutes later, so the battle is
        // prepared on one day and reported on the next.
        server.Clock.PassTo(DayOfWeek.Tuesday, 3, 55, 0);
        using var first = await server.Enter();
        using var second = await server.Enter();
        var log = await first.PrepareCoop(await server.FindTogether(first, second), first, second);
        server.Clock.Pass(TimeSpan.FromMinutes(10));

        await ReportVictory(log, first, second);

        // The second player has sent nothing since the day turned. If the win were added to his
        // old day, the turn would wipe it out and he would stand at 0.
        Assert.All([await first.State(), await second.State()], static state => Assert.Equal(1, state.player_missions!.Find(static x => x.mission_master_id == ThreeQuestsADay)!.progress_count));
    }

    [Fact]
    public async Task Who_searches_another_battle_comes_into_another_room()
    {
        const int WhaleInStorm = 15000020;
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        var (ticket, other) = (await first.SearchCoop(), (await second.Send(Endpoints.RequestCoopBattleMatchingApi, new(WhaleInStorm))).ticket_id);
        // After these two rounds 12 seconds have passed, the time after which two who search the
        // same battle find each other. Here each finds only himself.
        for (var time = 0; time < 2; time++)
        {
            server.Clock.Pass(TimeSpan.FromSeconds(6));
            await first.CheckCoop(ticket);
            await second.CheckCoop(other);
        }
        Assert.Equal([first.Id], (await first.CheckCoop(ticket)).player_ids!);
        Assert.Equal([second.Id], (await second.CheckCoop(other)).player_ids!);
    }

    /// <summary>The report may come late, for the line of whoever sends it can fail him.</summary>
    [Fact]
    public async Task Who_wins_and_deletes_his_account_takes_nobody_elses_reward_with_him()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        var log = await first.PrepareCoop(await server.FindTogether(first, second), first, second);
        // The account goes after the battle was prepared and before it is reported, so the report
        // below names a player who no longer exists.
        await second.Send(Endpoints.ResetAccountApi, new(second.AuthKey));

        await ReportVictory(log, first, second);

        Assert.NotEmpty((await Log(first, log)).coop_battle_reward!.coop_battle_prize_rewards!);
    }

    /// <summary>
    /// Friends who fill a room need no ticket: that they sit in it together is enough, and necessary. Those who search together come
    /// from a room as well.
    /// </summary>
    [Fact]
    public async Task Friends_in_one_room_need_no_search()
    {
        const string Room = "COOP_AB12C";
        await using var server = await TestServer.Start();
        using var host = await server.Enter();
        using var guest = await server.Enter();
        var clients = new[] { host, guest }.Select(x => (Player: x, Visitor: new Visitor(server.Clock))).ToArray();
        // The same call that succeeds below is refused here, because the two are not yet in the
        // room.
        await Assert.ThrowsAsync<RefusedException>(Start);
        foreach (var (player, visitor) in clients)
        {
            visitor.Client.Connect(new HubServer(server.Address, player.SessionToken));
            await Until(() => visitor.Client.State == ClientState.ConnectedToMaster);
            // The first of them creates the room and the second joins it, since both use the same
            // name.
            visitor.Client.JoinOrCreateRoom(Room, new RoomOptions());
            await Until(() => visitor.Client.CurrentRoom != null);
        }
        // No search came before this; "own" stands where a ticket would be, and the room alone
        // lets them start.
        var log = await Start();
        Assert.Equal(host.Id, (await Log(guest, log)).other_member_formations![0].multi_play_player!.player_id);
        var ticket = (await host.Send(Endpoints.RequestCoopBattleMatchingApi, new(Whale, [guest.Id], Room))).ticket_id;
        while ((await host.CheckCoop(ticket)).status != "OK")
            server.Clock.Pass(TimeSpan.FromSeconds(6));
        await guest.Send(Endpoints.PostProcessCoopBattleApi, new(await host.PrepareCoop(ticket, host, guest), 60000, false, 0, [Figures(guest.Id, Human, new InGameLog())]));
        // The battle from Start was never reported and does not count. The one that was searched
        // from the room does, even as a defeat.
        Assert.Equal(1, (await guest.State()).player_statistics!.multi_room_total);
        foreach (var (_, visitor) in clients)
            visitor.Client.Disconnect();

        async Task<long> Start() => (await host.Send(Endpoints.PrepareCoopBattleApi, new(Whale, "own", [new(host.Id, 1), new(guest.Id, 2)], Room))).coop_battle_log_id;

        async Task Until(Func<bool> isDone)
        {
            // The limit of 30 seconds is real time, for the server's clock stands still unless a
            // test moves it. The clients do nothing by themselves, so Frame moves each of them on
            // in every round.
            for (var begun = DateTime.UtcNow; !isDone(); await Task.Delay(1))
            {
                Assert.True(DateTime.UtcNow - begun < TimeSpan.FromSeconds(30));
                foreach (var (_, visitor) in clients)
                    visitor.Frame();
            }
        }
    }

    [Fact]
    public async Task Each_prize_goes_to_whoever_is_best_at_what_it_is_called()
    {
        await using var server = await TestServer.Start();
        var quest = server.Masters.GetQuestData(Whale)!;
        // In each round the middle one of three players has a single figure of 5. He must get the
        // prize named here, and the others the one for taking part, with the value 0. For skills
        // the uses are added up: 2 and 3 make 5.
        foreach (var (name, figures) in new (string, InGameLog)[]
        {
            ("力もち賞", new(total_damage: 5)), ("一撃賞", new(max_damage: 5)), ("トリック賞", new(trick_count: 5)), ("きらめき賞", new(max_trick: 5)),
            ("のっぽ賞", new(max_height: 5)), ("はたらき者賞", new(max_block: 5)), ("コンボ賞", new(max_combo: 5)), ("ひらめき賞", new(use_skills: [new(1, 2), new(2, 3)])),
        })
        {
            var prizes = CoopPrizes.Award(server.Masters, quest, [new(), figures, new()]);
            Assert.Equal([("よくがんばりました賞", 0), (name, 5), ("よくがんばりました賞", 0)], prizes.Select(static x => (x.Master.name, x.Value)));
        }
        // The first wins a prize for height and the second one for damage, but only the second
        // gets the reward of the best player. A prize alone does not bring it.
        var rewards = CoopPrizes.Award(server.Masters, quest, [new(max_height: 5), new(total_damage: 5), new()]).Select(static x => x.RewardTable);
        Assert.Equal([quest.multiplay_reward_id, quest.mvp_reward_id, quest.multiplay_reward_id], rewards);
    }

    [Fact]
    public async Task Who_cannot_pay_for_a_battle_neither_searches_it_nor_sets_off()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Enter();
        var ticket = await player.SearchCoop();
        await player.CheckCoop(ticket);
        // The stamina goes after the ticket was given, so PrepareCoop has to look at it again and
        // cannot rely on what the search saw.
        server.Arrange(player, static account => account.Stamina = account.Stamina with { stamina = 0 });

        Assert.All(
            [await Assert.ThrowsAsync<RefusedException>(() => player.PrepareCoop(ticket, player)), await Assert.ThrowsAsync<RefusedException>(player.SearchCoop)],
            static refusal => Assert.Equal(AppErrorCode_DEF.INSUFFICIENT_COUNT, refusal.Code));
    }

    /// <summary>Whoever prepares the battle cannot know it: a refusal would send him to the title, and his room would be gone.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(99)]
    public async Task Who_names_a_party_without_members_comes_with_his_first_characters(int formation)
    {
        await using var server = await TestServer.Start();
        using var host = await server.Enter();
        using var guest = await server.Enter();
        server.Arrange(host, static account => account.Formations.Set(account.Formations[3] with { party_name = "とっておき" }));
        // Party 2 exists but is empty, and nothing here sets up a party 99. Both cases must end
        // the same way.
        server.Arrange(guest, static account => account.Formations.Set(account.Formations[2] with { characters = [null, null, null, null, null, null] }));
        var ticket = await server.FindTogether(host, guest);
        // The host names the parties of both players. His own, number 3, must be taken as it is,
        // while the guest's is replaced.
        var log = (await host.Send(Endpoints.PrepareCoopBattleApi, new(Whale, ticket, [new(host.Id, 3), new(guest.Id, formation)]))).coop_battle_log_id;
        Assert.Equal("とっておき", (await Log(host, log)).formation!.party_name);
        Assert.Equal(6, (await Log(guest, log)).formation!.characters.OfType<FormCharacter>().Count());
    }

    /// <summary>A full disk takes its number back, and the next record of anybody gets it.</summary>
    [Fact]
    public async Task A_battle_that_could_not_be_kept_is_prepared_anew()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Enter();
        using var other = await server.Enter();
        // The tickets live outside the database and are shared by both calls of Prepare. What they
        // remember of the first call is not undone when the transaction fails.
        var tickets = new CoopTickets(server.Clock, new Presence(server.Clock), new RoomHall(server.Clock));
        var (ticket, log) = ("", 0L);
        server.Arrange(player, account => ticket = tickets.Request(account, new(Whale)).ticket_id);
        server.Arrange(player, account => tickets.Check(account, new(ticket)));
        // The exception leaves the transaction after the battle was written, so its record is
        // rolled back while the tickets have already seen it.
        Assert.Throws<IOException>(() => server.Arrange(player, account =>
        {
            Prepare(account);
            throw new IOException("The disk is full.");
        }));
        // This record can take the number that was given back. If the tickets still led to that
        // number, the player would be sent to a record of somebody else.
        await other.Prepare(11000010);
        server.Arrange(player, Prepare);
        // The player can read the battle under the new number, so it was written anew and belongs
        // to him.
        Assert.NotNull((await Log(player, log)).quest_log);

        void Prepare(Account account) => log = new CoopBattles(tickets).Prepare(account, new(Whale, ticket, [new(player.Id, 1)])).coop_battle_log_id;
    }

    /// <summary>The first one reports it for all.</summary>
    private static Task ReportVictory(long log, params TestPlayer[] players) => players[0].Send(Endpoints.PostProcessCoopBattleApi, new(
        log, 60000, true, 0, [.. players.Select(static x => Figures(x.Id, Human, new InGameLog(total_damage: 1)))]));

    /// <summary>
    /// The list of used skills is replaced with an empty one, so skills given in the log do not
    /// reach the report.
    /// </summary>
    private static CoopBattleInGameLog Figures(long player, int type, InGameLog log) => new(new(player, type), [], log with { use_skills = [] }, []);

    private static long Coins(GetPlayerResult state) => state.CountOf(1000);

    private static Task<GetCoopBattleLogResult> Log(TestPlayer player, long log) => player.Send(Endpoints.GetCoopBattleLogApi, new(log));
}
