/*
 * Rewards are stored as JSON presents in the account's transaction until the player accepts them
 * or their time runs out. Send writes them, List and Accept both work on what Waiting lets
 * through, and RemoveExpired goes through all of them to delete the old ones. A present with even
 * one item that the player cannot receive stays stored but hidden.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The present box holds rewards that nobody was there to see.</summary>
static class Presents
{
    private const int SecondsToLive = 30 * 86400;

    /// <summary>Titles come by themselves: they are received in a dialog of their own.</summary>
    public static void Send(Account account, string title, IEnumerable<Item> items)
    {
        var now = account.Now.UnixSeconds;
        // The key is only true or false, so this makes at most two presents: one of titles, one of
        // everything else. Without items nothing is sent.
        foreach (var content in items.GroupBy(item => item.category_id == RewardCategory.PLAYER_TITLE))
        {
            var present = new PlayerPresent(account.Transaction.NextId(), title, now, now + SecondsToLive, false, [.. content]);
            account.Transaction.Presents.Add(present.id, account.Id, MessageJson.Write(present));
        }
    }

    public static GetPresentResult List(Account account, GetPresentRequest _) => new([.. Waiting(account)]);

    /// <summary>Gives what waits; anything else is passed over.</summary>
    public static AcceptPresentResult Accept(Account account, AcceptPresentRequest request)
    {
        var accepted = new ValueList<PlayerPresent>();
        // The filter runs while the loop does, so CanReceive judges each present after the earlier
        // ones have been granted. A list made beforehand would judge them all by the old state.
        foreach (var present in Waiting(account).Where(present => request.pp_ids.Contains(present.id)))
        {
            account.Transaction.Presents.Remove(present.id);
            accepted.Add(present with { received = true, items = account.Grant(present.items) });
        }
        return new AcceptPresentResult(accepted);
    }

    public static void RemoveExpired(Account account)
    {
        foreach (var present in All(account).Where(present => IsExpired(account, present)))
            account.Transaction.Presents.Remove(present.id);
    }

    private static IEnumerable<PlayerPresent> Waiting(Account account) =>
        All(account).Where(present => !IsExpired(account, present) && present.items.All(account.CanReceive));

    /// <summary>The newest first.</summary>
    private static IEnumerable<PlayerPresent> All(Account account) =>
        account.Transaction.Presents.Of(account.Id).Select(json => MessageJson.Read<PlayerPresent>(json)!);

    /// <summary>
    /// A present can still be accepted in the very second of its expire_time.
    /// </summary>
    private static bool IsExpired(Account account, PlayerPresent present) => present.expire_time < account.Now.UnixSeconds;
}
