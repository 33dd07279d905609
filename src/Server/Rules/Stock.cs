/*
 * Reads and changes the item counts of an account. Store writes the count, and Pay calls it with a
 * negative amount after checking that enough is held. PayOrbs checks the sum over the kinds of
 * orbs, then lets PayFrom spread the price among them.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The items that a player holds, and paying with them.</summary>
static class Stock
{
    public static int Held(this Account account, int itemId) => account.Items.Find(itemId)?.count ?? 0;

    /// <summary>A stock that is full takes no more.</summary>
    public static void Store(this Account account, int itemId, long count)
    {
        var item = account.Items.Find(itemId) ?? new PlayerItem(itemId, itemId, 0);
        // Added as a long, so a full stock is capped instead of wrapping. There is no lower limit
        // here, which is why Pay checks first.
        account.Items.Set(item with { count = (int)Math.Min(item.count + count, int.MaxValue) });
    }

    public static void Pay(this Account account, int itemId, long count)
    {
        var held = account.Held(itemId);
        if (held < count)
            throw Refusal.TooFew($"{count} of item {itemId} are needed, {held} are there.");
        if (count > 0)
            account.Store(itemId, -count);
    }

    public static void PayOrbs(this Account account, long count)
    {
        // PayFrom takes what it finds and reports no shortage, so the total must be checked before
        // it.
        if (KnownItem.Orbs.Sum(orb => (long)account.Held(orb)) < count)
            throw Refusal.TooFew($"{count} orbs are needed.");
        account.PayFrom(KnownItem.Orbs, count);
    }

    /// <summary>Takes the pieces from the first item that has any, then from the next.</summary>
    public static void PayFrom(this Account account, IEnumerable<int> items, long count)
    {
        foreach (var item in items)
        {
            // A price of 30 with 20 and 50 held takes 20 from the first item and 10 from the
            // second.
            var part = Math.Min(account.Held(item), count);
            account.Pay(item, part);
            count -= part;
        }
    }

    public static bool CanUse(this Account account, int itemId) =>
        account.Masters.Table<_SD_ItemMaster>().Find(itemId) is { } item && MasterTables.IsItemUsable(item, account.Now);
}
