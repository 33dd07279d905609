using System.Collections.Concurrent;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;
using Orvel.Server.Wire;

namespace Orvel.Server.Tests;

public sealed class VersusTests
{
    private static readonly ValueList<InGameLog> Figures = 
    [
        new InGameLog(max_height: 30, max_combo: 3, max_trick: 300, total_damage: 900, max_block: 9, use_skills: []),
        new InGameLog(max_height: 20, max_combo: 2, max_trick: 200, total_damage: 800, max_block: 8, use_skills: []),
    ];

    [Fact]
    public async Task Two_who_look_for_an_opponent_meet_and_their_points_move_once()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        server.Arrange(first, account => account.RankPoints = 80);
        server.Clock.Pass(TimeSpan.FromMinutes(4)); // with their parties, of which the server hears nothing

        var (ticket1, ticket2) = (await first.SearchMatch(), await second.SearchMatch());
        Assert.False(ticket1.npc || ticket2.npc);
        var (found1, found2) = (await Check(first, ticket1), await Check(second, ticket2));
        Assert.Equal(("OK", found1.session_id), (found2.status, found2.session_id));

        var log = await first.PrepareMatch(ticket1, second);
        var match = await Log(first, log);
        Assert.Equal(match, await Log(second, log));
        Assert.All(match.formation1!.characters.Concat(match.formation2!.characters), static x => Assert.Equal(100, x!.level)); // as the screen before has shown them
        await Assert.ThrowsAsync<RefusedException>(async () => await Log(await server.Enter(), log));

        await first.Send(Endpoints.PostProcessRankMatchApi, new(log, 1, 1, 60000, Figures));
        await second.Send(Endpoints.PostProcessRankMatchApi, new(log, 2, 3, 60001, Figures));
        var result = (await Log(second, log)).rank_match_log!;
        Assert.Equal((1, 80, 30, 0, 0), (result.winner, result.ranking_point_before1, result.ranking_point1, result.ranking_point_before2, result.ranking_point2));
        Assert.Equal((30, 3, 300, 900, 9), (result.max_height1, result.max_trick_combo1, result.max_trick_point1, result.damage1, result.block_count1));
        Assert.Equal((20, 2, 200, 800, 8), (result.max_height2, result.max_trick_combo2, result.max_trick_point2, result.damage2, result.block_count2));
        Assert.Equal((110, 0), ((await first.State()).player_rank_match!.point, (await second.State()).player_rank_match!.point));
        Assert.Equal(
            (new PlayerStatistics(altitude: 30, total_block: 9, total_trick_point: 300, rank_total_play: 1, rank_total_victory: 1, rank_win_streak: 1, rank_max_win_streak: 1), new PlayerStatistics(altitude: 20, total_block: 8, total_trick_point: 200, rank_total_play: 1)),
            ((await first.State()).player_statistics, (await second.State()).player_statistics));
        var presents = (await first.Send(Endpoints.GetPresentApi, new())).present_list!;
        Assert.Single(presents);
        Assert.All([await first.State(), await second.State()], static state => Assert.Equal(1, state.player_missions!.Find(x => x.mission_master_id == 416)!.progress_count));
    }

    [Fact]
    public async Task Whoever_has_more_points_has_a_better_place()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        server.Arrange(first, static account => account.RankPoints = 3000);
        server.Arrange(second, static account => account.RankPoints = 2999);
        using var third = await server.Enter();

        Assert.Equal((1, 2, 0), (await Place(first), await Place(second), await Place(third)));
        server.Arrange(second, static account => account.RankPoints = 30);
        Assert.InRange(await Place(second), 3, 26);

        async Task<int> Place(TestPlayer player) =>
            (await third.Send(Endpoints.GetOtherPlayerApi, new((await player.State()).player!.player_key))).player!.rankmatch_rank;
    }

    [Fact]
    public async Task Who_stays_alone_plays_the_computer()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Enter();
        Assert.True((await player.SearchMatch()).npc);

        using var other = await server.Enter();
        var ticket = await player.SearchMatch();
        Assert.Equal(("WAIT", false), Outcome(await Check(player, ticket)));
        server.Clock.Pass(TimeSpan.FromSeconds(9));
        Assert.Equal(("WAIT", false), Outcome(await Check(player, ticket)));
        server.Clock.Pass(TimeSpan.FromSeconds(9));
        Assert.Equal(("WAIT", true), Outcome(await Check(player, ticket)));
        Assert.Equal(("FAIL", false), Outcome(await Check(other, ticket)));

        var log = (await player.Send(Endpoints.PrepareRankMatchApi, new(ticket.ticket_id, 0, 1, 0, true))).rank_match_log_id;
        var match = await Log(player, log);
        Assert.Equal(6, match.formation2!.characters.OfType<FormCharacter>().Count());
        Assert.NotEqual("", match.npc_player!.player_name);
        await player.Send(Endpoints.PostProcessRankMatchApi, new(log, 1, 1, 1, Figures));
        Assert.Equal(30, (await player.State()).player_rank_match!.point);

        static (string, bool) Outcome(CheckRankMatchStatusResult result) => (result.status, result.changed_npc);
    }

    /// <summary>Also when the one whom he means has deleted his account since.</summary>
    [Fact]
    public async Task Whoever_runs_the_server_reads_who_was_reported_and_why()
    {
        const int BadName = 3;
        var lines = new ConcurrentQueue<string>();
        await using var server = await TestServer.Start(lines.Enqueue);
        using var first = await server.Enter();
        using var second = await server.Enter();
        var log = await first.BeginMatch(second);

        await first.Send(Endpoints.ReportRankMatchApi, new(log, BadName));
        await second.Send(Endpoints.ResetAccountApi, new(second.AuthKey));
        await first.Send(Endpoints.ReportRankMatchApi, new(log, BadName));

        Assert.Equal(
            [$"トルニ ({second.Id}) was reported by トルニ ({first.Id}): いやな名前を、使っていた", $"{second.Id} was reported by トルニ ({first.Id}): いやな名前を、使っていた"],
            lines.Where(static line => line.Contains("reported")));
    }

    /// <summary>The winner's report may come late, for his line can fail him.</summary>
    [Fact]
    public async Task Who_is_beaten_and_deletes_his_account_takes_no_victory_with_him()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        var log = await first.BeginMatch(second);
        await second.Send(Endpoints.ResetAccountApi, new(second.AuthKey));

        await first.Send(Endpoints.PostProcessRankMatchApi, new(log, 1, 1, 60000, Figures));
        await first.Send(Endpoints.PostProcessFriendMatchApi, new(second.Id));

        Assert.Equal(30, (await first.State()).player_rank_match!.point);
        server.Arrange(first, account => Assert.Contains(second.Id, account.Diary.FriendMatches.Keys));
    }

    /// <summary>The game can go on without him then, and does not throw the other one back to the title.</summary>
    [Fact]
    public async Task Who_is_found_and_deletes_his_account_is_no_opponent()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        var (ticket, _) = (await first.SearchMatch(), await second.SearchMatch());
        await second.Send(Endpoints.ResetAccountApi, new(second.AuthKey));

        var refusal = await Assert.ThrowsAsync<RefusedException>(() => first.PrepareMatch(ticket, second));

        Assert.Equal(AppErrorCode_DEF.OUT_OF_ACTIVE_TERM, refusal.Code);
    }

    [Fact]
    public async Task Who_searches_anew_does_not_meet_himself()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Enter();
        using var other = await server.Enter();
        await player.SearchMatch();
        Assert.Equal("WAIT", (await Check(player, await player.SearchMatch())).status);
    }

    /// <summary>Whoever has gone away without a word would let him wait in their room.</summary>
    [Fact]
    public async Task Who_looks_for_an_opponent_meets_somebody_who_still_does()
    {
        await using var server = await TestServer.Start();
        using var gone = await server.Enter();
        using var patient = await server.Enter();
        using var late = await server.Enter();
        await gone.SearchMatch();
        server.Clock.Pass(TimeSpan.FromSeconds(12));
        var ticket = await patient.SearchMatch();
        for (var time = 0; time < 2; time++)
        {
            server.Clock.Pass(TimeSpan.FromSeconds(6));
            Assert.Equal("WAIT", (await Check(patient, ticket)).status);
        }

        var other = await late.SearchMatch();

        Assert.Equal(("OK", "OK"), ((await Check(patient, ticket)).status, (await Check(late, other)).status));
    }

    /// <summary>He would not come into the room where the other one waits.</summary>
    [Fact]
    public async Task Whose_search_could_not_be_kept_is_nobodys_opponent()
    {
        await using var server = await TestServer.Start();
        using var first = await server.Enter();
        using var second = await server.Enter();
        var presence = new Presence(server.Clock);
        presence.Hear(first.Id);
        presence.Hear(second.Id);
        var tickets = new RankTickets(server.Clock, presence);
        var (ticket, status) = ("", "");
        server.Arrange(first, account => ticket = tickets.Request(account, new()).ticket_id);
        Assert.Throws<IOException>(() => server.Arrange(second, account =>
        {
            tickets.Request(account, new());
            throw new IOException("The disk is full.");
        }));
        server.Arrange(first, account => status = tickets.Check(account, new(ticket)).status);
        Assert.Equal("WAIT", status);
    }

    /// <summary>Either player may report; the two reports of one match count once.</summary>
    [Fact]
    public async Task A_friend_match_counts_once_for_both()
    {
        await using var server = await TestServer.Start();
        using var host = await server.Enter();
        using var guest = await server.Enter();
        await host.Send(Endpoints.PostProcessFriendMatchApi, new(guest.Id));
        var counted = CountedAt(host, guest);
        server.Clock.Pass(TimeSpan.FromSeconds(5));
        await guest.Send(Endpoints.PostProcessFriendMatchApi, new(host.Id));
        Assert.Equal((counted, counted), (CountedAt(host, guest), CountedAt(guest, host)));
        server.Clock.Pass(TimeSpan.FromSeconds(30));
        await guest.Send(Endpoints.PostProcessFriendMatchApi, new(host.Id));
        Assert.True(CountedAt(host, guest) > counted);

        long CountedAt(TestPlayer player, TestPlayer other)
        {
            var time = 0L;
            server.Arrange(player, account => time = account.Diary.FriendMatches[other.Id]);
            return time;
        }
    }

    private static Task<CheckRankMatchStatusResult> Check(TestPlayer player, RequestRankMatchResult ticket) =>
        player.Send(Endpoints.CheckRankMatchStatusApi, new(ticket.ticket_id));

    private static Task<GetRankMatchLogResult> Log(TestPlayer player, long log) =>
        player.Send(Endpoints.GetRankMatchLogApi, new(log));
}
