using Orvel.Masters;
using Orvel.Messages;
using Orvel.Rooms;
using Orvel.Server.Players;
using Orvel.Server.Security;
using Orvel.Server.Wire;

namespace Orvel.Server.Rules;

/// <summary>
/// Brings together players who look for the same co-op battle. A ticket lives as long as somebody asks for it. The computer takes
/// the seats that stay empty, so a search always ends.
/// </summary>
sealed class CoopTickets(TimeProvider time, Presence presence, RoomHall hall)
{
    private const string Waiting = "WAIT", Found = "OK", Gone = "FAIL";

    private static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(10), LongestSearch = TimeSpan.FromSeconds(10), GroupsKept = TimeSpan.FromMinutes(5);

    private readonly Lock _lock = new();
    private readonly List<CoopTicket> _tickets = [];

    public RequestCoopBattleMatchingResult Request(Account account, RequestCoopBattleMatchingRequest request)
    {
        QuestStart.Check(account, account.Masters.Require<_SD_QuestMaster>(request.quest_master_id), together: true);
        long[] members = [account.Id, .. (request.guest_player_ids ?? []).Distinct().Where(x => x != account.Id)];
        if (members.Length > CoopGroup.Seats)
            throw Refusal.Malformed("There are not so many seats.");
        if (members.Length > 1 && !hall.AreTogether(request.room_id ?? "", members))
            throw Refusal.NotOpen("These players do not wait together.");
        var ticket = new CoopTicket(Secret.Create(), request.quest_master_id, members, request.room_id != null, time.GetTimestamp());
        account.Transaction.WhenKept += () => Add(ticket);
        return new RequestCoopBattleMatchingResult(ticket.Id);
    }

    public CheckCoopBattleMatchingStatusResult Check(Account account, CheckCoopBattleMatchingStatusRequest request)
    {
        lock (_lock)
        {
            ForgetOld();
            if (_tickets.Find(x => x.Id == request.ticket_id && x.Members.Contains(account.Id)) is not { } ticket || ticket.Group is { LogId: not 0 })
                return new CheckCoopBattleMatchingStatusResult(Gone); // the others may have set off without him
            ticket.AskedAt = time.GetTimestamp();
            if (ticket.Group == null)
                Join(ticket);
            return ticket.Group is { } group
                ? new CheckCoopBattleMatchingStatusResult(Found, group.Session, "", 0, [.. group.Members])
                : new CheckCoopBattleMatchingStatusResult(Waiting);
        }
    }

    /// <summary>The group that a ticket has led to, or that fills a waiting room and needs no ticket.</summary>
    /// <exception cref="Refusal">The players do not belong together.</exception>
    public CoopGroup Group(Transaction transaction, string ticketId, string? room, long[] players)
    {
        lock (_lock)
        {
            if (_tickets.Find(x => x.Id == ticketId) is { Group: { } group } && players.All(group.Members.Contains))
                return group;
        }
        if (room == null || !hall.AreTogether(room, players))
            throw Refusal.NotOpen("These players have not come together.");
        var ticket = new CoopTicket(ticketId, 0, players, isFromRoom: true, time.GetTimestamp()) { Group = new CoopGroup(room, players, fromRoom: players) };
        transaction.WhenKept += () => Add(ticket);
        return ticket.Group;
    }

    /// <summary>It ends an earlier search of the same player.</summary>
    private void Add(CoopTicket ticket)
    {
        lock (_lock)
        {
            ForgetOld();
            _tickets.RemoveAll(x => x.Group == null && x.Members[0] == ticket.Members[0]);
            _tickets.Add(ticket);
        }
    }

    /// <summary>Whoever has waited longest chooses first, and nobody waits for friends who do not fit in.</summary>
    private void Join(CoopTicket ticket)
    {
        var together = new List<CoopTicket> { ticket };
        foreach (var other in _tickets)
            if (other.Group == null && other.Quest == ticket.Quest && Count(together) + other.Members.Length <= CoopGroup.Seats
                && !together.Exists(x => x.Members.Intersect(other.Members).Any()))
                together.Add(other);
        if (Count(together) < CoopGroup.Seats && Since(ticket.BegunAt) < LongestSearch && presence.IsAnybodyBeside(ticket.Members))
            return;
        var group = new CoopGroup(
            Secret.Create(), [.. together.SelectMany(static x => x.Members)], fromRoom: [.. together.Where(static x => x.IsFromRoom).SelectMany(static x => x.Members)]);
        foreach (var member in together)
            member.Group = group;

        static int Count(List<CoopTicket> tickets) => tickets.Sum(static x => x.Members.Length);
    }

    private void ForgetOld() => _tickets.RemoveAll(x => Since(x.AskedAt) > (x.Group == null ? LongestSilence : GroupsKept));

    private TimeSpan Since(long timestamp) => time.GetElapsedTime(timestamp);
}
