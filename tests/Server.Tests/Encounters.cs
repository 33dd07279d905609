using Orvel.Messages;

namespace Orvel.Server.Tests;

/// <summary>Brings players into one battle or match, as their games do.</summary>
internal static class Encounters
{
    public const int Whale = 15000010;

    /// <summary>A new player who has asked for his data, as the game does as soon as it is logged in.</summary>
    public static async Task<TestPlayer> Enter(this TestServer server)
    {
        var player = await server.Join();
        await player.State();
        return player;
    }

    /// <summary>Lets two search for a co-op battle until they have found each other.</summary>
    /// <returns>The ticket of the first.</returns>
    public static async Task<string> FindTogether(this TestServer server, TestPlayer first, TestPlayer second)
    {
        var (ticket, other) = (await first.SearchCoop(), await second.SearchCoop());
        while ((await first.CheckCoop(ticket)).status != "OK" | (await second.CheckCoop(other)).status != "OK")
            server.Clock.Pass(TimeSpan.FromSeconds(6));
        return ticket;
    }

    public static async Task<string> SearchCoop(this TestPlayer player) =>
        (await player.Send(Endpoints.RequestCoopBattleMatchingApi, new(Whale))).ticket_id;

    public static Task<CheckCoopBattleMatchingStatusResult> CheckCoop(this TestPlayer player, string ticket) =>
        player.Send(Endpoints.CheckCoopBattleMatchingStatusApi, new(ticket));

    /// <returns>The number of the battle.</returns>
    public static async Task<long> PrepareCoop(this TestPlayer player, string ticket, params TestPlayer[] members) =>
        (await player.Send(Endpoints.PrepareCoopBattleApi, new(Whale, ticket, [.. members.Select(static x => new PrepareCoopBattleRequestPlayerFormations(x.Id, 1))]))).coop_battle_log_id;

    public static Task<RequestRankMatchResult> SearchMatch(this TestPlayer player) => player.Send(Endpoints.RequestRankMatchApi, new());

    /// <returns>The number of the match.</returns>
    public static async Task<long> PrepareMatch(this TestPlayer player, RequestRankMatchResult ticket, TestPlayer opponent) =>
        (await player.Send(Endpoints.PrepareRankMatchApi, new(ticket.ticket_id, opponent.Id, 1, 1, false))).rank_match_log_id;

    /// <summary>Two look for an opponent at the same time.</summary>
    /// <inheritdoc cref="PrepareMatch"/>
    public static async Task<long> BeginMatch(this TestPlayer player, TestPlayer opponent)
    {
        var (ticket, _) = (await player.SearchMatch(), await opponent.SearchMatch());
        return await player.PrepareMatch(ticket, opponent);
    }
}
