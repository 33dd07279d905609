/*
 * Checks that purchases and upgrades take exactly their price. The methods that return wares read
 * the tables and the account and yield a Ware for each thing on offer: a name, a price and the
 * action that buys it. The test gathers them and hands them to Try, which stocks the account with
 * the price, buys, and throws so that Arrange drops the changes. Each ware thus starts from the
 * same account, whatever was tried before it. A new kind of price joins the test through another
 * such method in kinds.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using CostType = Orvel.Masters.gachabuttonmaster_cost_type_DEF;

namespace Orvel.Server.Tests;

/// <summary>Whatever rises, opens or is bought costs exactly what its screen says.</summary>
public sealed class PriceTests
{
    /// <summary>Whoever holds the price gets it and has nothing left; whoever lacks a single piece of anything does not.</summary>
    [Fact]
    public async Task Everything_costs_its_price_and_is_not_to_be_had_for_less()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        Ware[][] kinds = [];
        // Has to come before the wares are gathered: Boards, Stars and Limits run over the
        // characters that the account holds, and PartWith expects to find the one that a shop line
        // sells.
        server.Arrange(player, static account => account.Grant(account.Strangers()));
        // The spreads run the queries here, while the account is at hand. What stays afterwards
        // are finished wares, whose Buy is given the account of a later Arrange.
        server.Arrange(player, account => kinds =
        [
            [.. Grades(account)], [.. Boards(account)], [.. Stars(account)], [.. Limits(account)], [.. Relics(account)], [.. Lessons(account)],
            [.. Goods(account)], [.. EventGoods(account)], [.. Cards(account)], [.. Boxes(account)], [.. Meals(account)],
        ]);
        // A kind without wares would pass the next check unseen.
        Assert.All(kinds, Assert.NotEmpty);
        Assert.All(kinds.SelectMany(static x => x), ware =>
        {
            Assert.Equal("sold, and paid to the last piece", Try(ware));
            // One item at a time is a single piece short while the others are there in full, so a
            // cost that the rules forget to check shows up.
            Assert.All(ware.Price, x => Assert.Equal("refused", Try(ware, missing: x.Item)));
        });

        // Tells how the purchase ended. With missing left at 0 nothing is short, as long as no
        // price names an item 0; otherwise that item gets one piece less, for example 2 instead of
        // 3. A refusal with another code is not caught and fails the test.
        string Try(Ware ware, int missing = 0)
        {
            try
            {
                server.Arrange(player, account =>
                {
                    // ToArray takes a copy, because Pay changes the items that the loop would be
                    // running over. Emptied first, the account then holds the price and nothing
                    // more.
                    foreach (var item in account.Items.ToArray())
                        account.Pay(item.item_master_id, item.count);
                    foreach (var (item, count) in ware.Price)
                        account.Store(item, item == missing ? count - 1 : count);
                    ware.Buy(account);
                    // Thrown even after a good purchase, since an exception is what makes Arrange
                    // drop the changes. Its message carries the outcome out.
                    throw new UndoneException(ware.Price.All(x => account.Held(x.Item) == 0) ? "sold, and paid to the last piece" : "sold for something else");
                });
                // Reached only if Arrange swallowed the exception. It matches neither expected
                // text, so the test would fail.
                return "kept";
            }
            catch (UndoneException sale) { return sale.Message; }
            catch (Refusal refusal) when (refusal.Code == AppErrorCode_DEF.INSUFFICIENT_COUNT) { return "refused"; }
        }
    }

    /// <summary>
    /// Ranks run from 1 to one below the limit: with a limit of 5, ranks 1 to 4 lead to grades 2 to
    /// 5. A rank for which the tables have no cost stops the test at Value.
    /// </summary>
    private static IEnumerable<Ware> Grades(Account account) =>
        from master in account.Masters.Table<_SD_EquipmentMaster>().ToArray()
        from rank in Enumerable.Range(1, Masters.Limits.EquipmentRank - 1)
        let cost = account.Masters.GetEquipmentRankUpCost(master, rank)!.Value
        select new Ware($"{master.ID}, grade {rank + 1}", [(KnownItem.Coin, cost.Coins), (cost.ItemId, cost.ItemCount)], x =>
        {
            // Planted under ID 1 at the rank to be raised; the request below names the same ID.
            x.Equipments.Set(new PlayerEquipment(1, master.ID, [], rank, 0));
            EquipmentGrowth.PowerUp(x, new(1));
        });

    /// <summary>All pieces at once.</summary>
    private static IEnumerable<Ware> Boards(Account account) =>
        from friend in account.Characters
        let pieces = account.Masters.GetSkillBoardPieces(account.MasterOf(friend)!.skill_board_id)[1..]
        let stones = pieces.SelectMany(static x => x.necessary_item_id!.Zip(x.necessary_num!)).GroupBy(static x => x.First, static x => x.Second)
        select new Ware($"the board of {friend.character_master_id}", [(KnownItem.Coin, pieces.Sum(static x => x.necessary_coin)), .. stones.Select(static x => (x.Key, x.Sum()))], x =>
        {
            // Price and request both leave out the first piece. Stones are summed by item, so 2
            // and 3 of the same stone make one entry of 5, from which Try can take a single piece.
            x.Characters.Set(friend with { awaken_level = Masters.Limits.Rarity });
            SkillBoards.Open(x, new(friend.id, [.. pieces.Select(static piece => piece.piece_id)]));
        });

    /// <summary>
    /// Range takes a start and a count: from star 2 with a limit of 5 it gives 2, 3 and 4, which
    /// buy stars 3 to 5. A friend at the limit adds no ware.
    /// </summary>
    private static IEnumerable<Ware> Stars(Account account) =>
        from friend in account.Characters
        from stars in Enumerable.Range(friend.awaken_level, Masters.Limits.Rarity - friend.awaken_level)
        select new Ware($"star {stars + 1} of {friend.character_master_id}", [(account.MasterOf(friend)!.awaken_item_id, account.Masters.GetAwakenCost(stars))], x =>
        {
            x.Characters.Set(friend with { awaken_level = stars });
            CharacterGrowth.PowerUp(x, new("awaking", friend.id));
        });

    /// <summary>
    /// Step 0 is left out, because a limit is bought from the step before it.
    /// </summary>
    private static IEnumerable<Ware> Limits(Account account) =>
        from friend in account.Characters
        from limit in account.Masters.GetCharaLimitLevelMasters(account.MasterOf(friend)!.chara_limit_level_group_id).ToArray()
        where limit.limit_step > 0
        let cost = account.Masters.GetCharaLimitLevelOpenItems(limit.id).ToArray()
        select new Ware($"level {limit.limit_level} for {friend.character_master_id}", [.. cost.Select(static x => (x.cost_item_master_id, x.required_count))], x =>
        {
            x.Characters.Set(friend with { limit_level_step = limit.limit_step - 1 });
            CharacterGrowth.OpenLimit(x, new(friend.id));
        });

    /// <summary>Up to the last level. Less would bring less.</summary>
    private static IEnumerable<Ware> Relics(Account account) =>
        from relic in account.Masters.Table<_SD_CrystalMaster>().ToArray()
        let cost = account.Masters.GetCrystalLevelCost(relic.exp_table_id, account.Masters.GetCrystalMaxLevel(relic.exp_table_id))
        select new Ware(relic.name, [(relic.cost_item_master_id, cost)], x => Crystals.PowerUp(x, new(relic.ID, cost)));

    /// <summary>
    /// The bottles are the whole price: three are held, three are used, and nothing else may be
    /// asked.
    /// </summary>
    private static IEnumerable<Ware> Lessons(Account account) =>
        from bottle in account.Masters.Table<_SD_ItemMaster>().Where(static x => x.item_type == itemmaster_item_type_DEF.EXP)
        select new Ware(bottle.name, [(bottle.ID, 3)], x => CharacterGrowth.PowerUp(x, new("level-up", x.Characters.First().id, null, [new(bottle.ID, 3)])));

    /// <summary>
    /// Items whose stock is not 1 are bought two at a time, so that a price of 50 has to come to
    /// 100. Anything else is bought once.
    /// </summary>
    private static IEnumerable<Ware> Goods(Account account) =>
        from line in account.Masters.Table<_SD_ExchangeShopMaster>().ToArray()
        where MasterTables.IsExchangeOpen(line, account.Now, static _ => true)
        let count = line.sale_item_type == RewardCategory.ITEM && line.stock_num != 1 ? 2 : 1
        select new Ware($"line {line.ID}", [(line.pay_item_id, count * line.pey_cost)], x =>
        {
            PartWith(x, line.sale_item_type, line.sale_item_id);
            Exchange.Trade(x, new ExchangeItemsRequest([line.ID], [count]));
        });

    private static IEnumerable<Ware> EventGoods(Account account) =>
        from line in account.Masters.Table<_SD_EventShopMaster>().ToArray()
        where MasterTables.IsEventShopOpen(account.Masters.Require<_SD_EventShopGroupMaster>(line.event_shop_group_id), account.Now)
        select new Ware($"event line {line.ID}", [(line.payment_item_id, line.payment_item_num)], x =>
        {
            PartWith(x, line.item_category, line.item_id);
            Exchange.Trade(x, new ExchangeEventItemsRequest([line.ID], [1]));
        });

    /// <summary>Nobody can buy a friend whom he has.</summary>
    private static void PartWith(Account account, int category, int id)
    {
        // The account has to hold the character already, or there is nothing for FindCharacter to
        // find.
        if (category == RewardCategory.CHAR)
            account.Characters.Remove(account.FindCharacter(id)!.id);
    }

    /// <summary>Orbs of all kinds pay together. Where tickets do, too, they cost one a card.</summary>
    private static IEnumerable<Ware> Cards(Account account)
    {
        foreach (var button in account.Masters.Table<_SD_GachaButtonMaster>().ToArray())
        {
            var gacha = account.Masters.Require<_SD_GachaCoreMaster>(button.gacha_master_id);
            if (!account.Now.IsWithin(gacha.start_date, gacha.end_date))
                continue;
            // A NORMAL_GACHA button passes this condition and the next, and so gives two wares,
            // one for orbs and one for tickets.
            if (button.cost_type != CostType.TICKET_ONLY)
                yield return new Ware($"button {button.ID}", button.cost_type == CostType.PAID_ORB_ONLY ? [(KnownItem.PaidOrb, button.cost)] : Orbs(button.cost), x => Gacha.Roll(x, new(button.ID, 1, false, null)));
            // A roll_count of 10 costs 10 of the first ticket that the gacha lists.
            if (button.cost_type is CostType.TICKET_ONLY or CostType.NORMAL_GACHA)
                yield return new Ware($"button {button.ID} with tickets", [(gacha.ticket_id![0], button.roll_count)], x => Gacha.Roll(x, new(button.ID, 1, true, null)));
        }
    }

    /// <summary>
    /// Five draws in one request: a box at 10 a draw has to cost 50.
    /// </summary>
    private static IEnumerable<Ware> Boxes(Account account) =>
        from box in account.Masters.Table<_SD_EventBoxGachaMaster>().ToArray()
        where MasterTables.IsEventNotClosed(account.Masters.Require<_SD_EventMaster>(box.event_master_id), account.Now)
        select new Ware(box.name, [(box.cost_item_id, 5 * box.cost)], x => BoxGacha.Roll(x, new(box.ID, 1, 5)));

    private static IEnumerable<Ware> Meals(Account account) =>
    [
        new("stamina for orbs", Orbs(account.Content.Stamina.OrbRecoveryCost), static x => Stamina.Recover(x, new("charge"))),
        .. from meal in account.Masters.Table<_SD_ItemMaster>().Where(x => x.item_type == itemmaster_item_type_DEF.STAMINA_R && account.CanUse(x.ID))
           select new Ware(meal.name, [(meal.ID, 2)], x => Stamina.Recover(x, new("item", meal.ID, 2))),
    ];

    /// <summary>
    /// Spreads a price over three kinds of orbs: 300 becomes 1, 298 and 1. As one piece less of any
    /// kind has to stop the purchase, this shows that they are added up. The count must be at least
    /// 3, or the middle kind would get nothing.
    /// </summary>
    private static (int, int)[] Orbs(int count) => [(KnownItem.Orbs[0], 1), (KnownItem.Orbs[1], count - 2), (KnownItem.Orbs[2], 1)];

    /// <summary>
    /// Buy first brings the account into the state that the purchase needs, if any, and then makes
    /// it. An item should stand in Price once, because missing lowers every entry that names it.
    /// </summary>
    private sealed record Ware(string Name, (int Item, int Count)[] Price, Action<Account> Buy)
    {
        /// <summary>
        /// Lets a failure of Assert.All name the ware instead of printing all members of the
        /// record.
        /// </summary>
        public override string ToString() => Name;
    }

    /// <summary>Takes the purchase back.</summary>
    private sealed class UndoneException(string outcome) : Exception(outcome);
}
