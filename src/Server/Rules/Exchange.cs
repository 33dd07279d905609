/*
 * Sells items for other items in two kinds of shop. Both public Trade methods pair ids with
 * quantities through Orders, turn each shop line into a Goods and leave checks, payment and grant
 * to the private Trade; then they raise the count taken, so an id repeated in one request meets
 * the raised count. Trade never looks at a reset date: Restock must have run before, as DayTurn
 * sees to when the day turns, and it refills a line by deleting its record.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The exchange shop and the shops of events: both trade an item that the player holds for something else.</summary>
static class Exchange
{
    private const int AWeek = 7;

    public static ExchangeItemsResult Trade(Account account, ExchangeItemsRequest request)
    {
        var items = new ValueList<Item>();
        foreach (var (id, quantity) in Orders(request.exchange_ids, request.quantities))
        {
            var line = account.Masters.Require<_SD_ExchangeShopMaster>(id);
            // The reset date is fixed at the first purchase and carried along by later ones, until
            // Restock removes the record.
            var taken = account.Shops.player_exchange_status.Find(id) ?? new PlayerExchangeStatus(account.Id, id, 0, NextRestock(account, line));
            var goods = new Goods(
                MasterTables.IsExchangeOpen(line, account.Now, friend => account.FindCharacter(friend) != null),
                taken.count, line.stock_num,
                line.pay_item_id, line.pey_cost,
                new Item(line.sale_item_type, line.sale_item_id, line.sale_cost));
            items.AddRange(Trade(account, goods, quantity));
            account.Shops.player_exchange_status.Set(taken with { count = taken.count + quantity });
        }
        return new ExchangeItemsResult(items);
    }

    public static ExchangeEventItemsResult Trade(Account account, ExchangeEventItemsRequest request)
    {
        var items = new ValueList<Item>();
        foreach (var (id, quantity) in Orders(request.event_ids, request.quantities))
        {
            var line = account.Masters.Require<_SD_EventShopMaster>(id);
            var taken = account.Shops.player_event_exchange_statuses.Find(id) ?? new PlayerEventExchangeStatus(id, 0);
            var goods = new Goods(
                MasterTables.IsEventShopOpen(account.Masters.Require<_SD_EventShopGroupMaster>(line.event_shop_group_id), account.Now),
                taken.count, line.limit_num,
                line.payment_item_id, line.payment_item_num,
                new Item(line.item_category, line.item_id, line.item_num));
            items.AddRange(Trade(account, goods, quantity));
            account.Shops.player_event_exchange_statuses.Set(taken with { count = taken.count + quantity });
        }
        return new ExchangeEventItemsResult(items);
    }

    /// <summary>Fills the lines up whose time has come, or lies further ahead than it can, because the clock was ahead.</summary>
    public static void Restock(Account account)
    {
        // Copied, because the loop removes entries from the collection it walks.
        foreach (var taken in account.Shops.player_exchange_status.ToArray())
        {
            var line = account.Masters.Table<_SD_ExchangeShopMaster>().Find((int)taken.exchange_shop_master_id);
            // A null reset date fails both comparisons, so a line that never restocks keeps its
            // count. For a line that the masters do not have, only the first test applies.
            if (taken.reset_date <= account.Now.UnixSeconds || line is not null && taken.reset_date > NextRestock(account, line))
                account.Shops.player_exchange_status.Remove(taken.exchange_shop_master_id);
        }
    }

    private static IEnumerable<(int Id, int Quantity)> Orders(IReadOnlyCollection<int> ids, IReadOnlyCollection<int> quantities)
    {
        // Checked for the whole request before any line is traded. Without the comparison of
        // counts, Zip would silently drop the surplus.
        if (ids.Count != quantities.Count || quantities.Any(quantity => quantity < 1))
            throw Refusal.Malformed("Each line needs a quantity of at least 1.");
        return ids.Zip(quantities);
    }

    private static IEnumerable<Item> Trade(Account account, Goods goods, int quantity)
    {
        if (!goods.IsOpen)
            throw Refusal.NotOpen("The shop does not sell this now.");
        // Widened to long so that a huge quantity cannot overflow and slip under the stock.
        if (goods.Stock > 0 && goods.Taken + (long)quantity > goods.Stock)
            throw Refusal.LimitReached("The shop has no more of this.");
        // Quantity is tested apart from Has, which only knows what is held before this purchase.
        if (goods.Sold.category_id is RewardCategory.CHAR or RewardCategory.PLAYER_TITLE && (quantity > 1 || Has(account, goods.Sold)))
            throw Refusal.LimitReached("Nobody has a character or a title twice.");
        var count = (long)goods.Sold.count * quantity;
        if (goods.Sold.category_id == RewardCategory.EQUIPMENT && count > RoomFor(account, goods.Sold.master_id))
            throw Refusal.NoRoom("The player would have too much equipment of one kind.");
        // Comes after the refusals above, so nothing is paid for goods that they rule out.
        account.Pay(goods.Payment, (long)goods.Price * quantity);
        return account.Grant(goods.Sold.category_id, goods.Sold.master_id, (int)Math.Min(count, int.MaxValue));
    }

    private static int RoomFor(Account account, int equipment) =>
        account.Masters.GetRoomForEquipment(equipment, account.Equipments.Select(static piece => piece.equipment_master_id));

    /// <summary>
    /// Asked for characters and titles only; any other category would be looked up as a title.
    /// </summary>
    private static bool Has(Account account, Item item) => item.category_id == RewardCategory.CHAR
        ? account.FindCharacter(item.master_id) is not null
        : account.Titles.Contains(item.master_id);

    /// <summary>
    /// Periods are counted from day 0, not from the purchase: with 3 days on day 20, 20 / 3 + 1 =
    /// 7, and 7 * 3 gives day 21. Seven days go by NextWeek instead.
    /// </summary>
    private static long? NextRestock(Account account, _SD_ExchangeShopMaster line) => line.stock_reset_days switch
    {
        <= 0 => null,
        AWeek => account.Now.NextWeek,
        var days => Moment.StartOfDay((account.Now.Day / days + 1) * days),
    };

    /// <param name="Stock">How often a player can take it, 0 for any number.</param>
    private sealed record Goods(bool IsOpen, int Taken, int Stock, int Payment, int Price, Item Sold);
}
