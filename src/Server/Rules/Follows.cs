/*
 * Keeps the followed players in each account's own diary, so following changes only the side that
 * does it. Add and Remove first turn a player key into an account id. Describe reads both diaries,
 * and two entries that point at each other make a friendship.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Players remember each other. Nobody is asked; two who follow each other are friends.</summary>
static class Follows
{
    /// <summary>Who is followed already stays so.</summary>
    public static void Add(Account account, AddFollowRequest request)
    {
        var (accounts, followed) = (account.Transaction.Accounts, account.Diary.Followed);
        if (accounts.FindByPlayerKey(request.player_key) is not { } other)
            throw Refusal.NotOpen("The player has deleted his account.");
        if (other == account.Id)
            throw Refusal.Malformed("Nobody follows himself.");
        // Ids that have become free are dropped before the count, so they take up no place under
        // the limit.
        followed.RemoveWhere(accounts.IsFree);
        // At the limit, following someone again still passes and changes nothing.
        if (followed.Count >= Limits.Follows && !followed.Contains(other))
            throw Refusal.LimitReached($"A player follows {Limits.Follows} others at most.");
        followed.Add(other);
    }

    /// <summary>Who is not followed stays so.</summary>
    public static void Remove(Account account, RemoveFollowRequest request)
    {
        // An unknown key is ignored here, whereas Add refuses it.
        if (account.Transaction.Accounts.FindByPlayerKey(request.player_key) is { } other)
            account.Diary.Followed.Remove(other);
    }

    /// <summary>
    /// Free accounts are filtered out before paging, so start counts only entries that can be
    /// shown, and just the accounts of the requested page are opened.
    /// </summary>
    public static GetFollowResult List(Account account, GetFollowRequest request) => new(
    [
        .. account.Diary.Followed.Where(x => !account.Transaction.Accounts.IsFree(x)).Skip(request.start).Take(request.count)
            .Select(x => Describe(account, account.Transaction.Open(x))),
    ]);

    /// <summary>Another player as this one sees him. Nobody lends a character.</summary>
    public static Supporter Describe(Account account, Account other) => new(
        other.Id, other.Player.player_key, character_master_id: 0, null, null, null, null, other.Player.name, other.Player.comment,
        other.Player.player_badge_master_id, level: 0, star: 0, other.Player.rank, account.Transaction.Accounts.LastLogin(other.Id),
        is_follow: account.Diary.Followed.Contains(other.Id), is_follower: other.Diary.Followed.Contains(account.Id));
}
