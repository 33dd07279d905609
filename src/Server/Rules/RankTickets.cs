using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Security;
using Orvel.Server.Wire;

namespace Orvel.Server.Rules;

/// <summary>
/// Brings together players who look for a rank match. A ticket lives as long as its player asks for it; whoever stays alone gets
/// the computer.
/// </summary>
sealed class RankTickets(TimeProvider time, Presence presence)
{
    private const string Waiting = "WAIT", Found = "OK", Gone = "FAIL";

    private static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(10), LongestSearch = TimeSpan.FromSeconds(15);

    private readonly Lock _lock = new();
    private readonly List<RankTicket> _tickets = [];

    public RequestRankMatchResult Request(Account account, ApiEmptyBody _)
    {
        var now = time.GetTimestamp();
        var ticket = new RankTicket(Secret.Create(), account.Id, now)
        {
            AskedAt = now,
            IsAgainstComputer = !presence.IsAnybodyBeside(account.Id),
        };
        account.Transaction.WhenKept += () => Add(ticket);
        return new RequestRankMatchResult(ticket.Id, ticket.IsAgainstComputer);
    }

    public CheckRankMatchStatusResult Check(Account account, CheckRankMatchStatusRequest request)
    {
        lock (_lock)
        {
            if (Find(account.Id, request.ticket_id) is not { } ticket)
                return new CheckRankMatchStatusResult(Gone);
            ticket.AskedAt = time.GetTimestamp();
            if (ticket.Session != null)
                return new CheckRankMatchStatusResult(Found, ticket.Session, "", 0);
            ticket.IsAgainstComputer |= Since(ticket.BegunAt) >= LongestSearch;
            return new CheckRankMatchStatusResult(Waiting, changed_npc: ticket.IsAgainstComputer);
        }
    }

    /// <summary>With whom the ticket has brought the player together; 0 for the computer.</summary>
    /// <exception cref="Refusal">It has not.</exception>
    public long Opponent(Account account, string ticketId)
    {
        lock (_lock)
        {
            return Find(account.Id, ticketId) is { } ticket && (ticket.IsAgainstComputer || ticket.Session != null)
                ? ticket.Opponent
                : throw Refusal.Malformed("The ticket has not led to a match.");
        }
    }

    /// <summary>It ends an earlier search of the same player, and may bring him together with somebody who waits.</summary>
    private void Add(RankTicket ticket)
    {
        lock (_lock)
        {
            _tickets.RemoveAll(x => x.Player == ticket.Player || Since(x.AskedAt) > LongestSilence && x.Session == null);
            if (!ticket.IsAgainstComputer && _tickets.Find(static x => x is { Session: null, IsAgainstComputer: false }) is { } other)
            {
                other.Session = ticket.Session = Secret.Create();
                (other.Opponent, ticket.Opponent) = (ticket.Player, other.Player);
            }
            _tickets.Add(ticket);
        }
    }

    private RankTicket? Find(long player, string id) => _tickets.Find(x => x.Id == id && x.Player == player);

    private TimeSpan Since(long timestamp) => time.GetElapsedTime(timestamp);
}
