/*
 * Raises equipment by one rank at a time for coins and an item, or trades it in for equipment
 * material. Both paths find the piece among the player's own through Require and its fixed data
 * through Master. A new rank can open sub slots, which OpenSlots fills with abilities that
 * DrawAbility takes from the master or a lottery.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Ranks, sub slots and the sale of equipment.</summary>
static class EquipmentGrowth
{
    public static void PowerUp(Account account, PowerUpEquipmentRequest request)
    {
        var equipment = Require(account, request.equipment_id);
        var master = Master(account, equipment);
        var cost = account.Masters.GetEquipmentRankUpCost(master, equipment.custom_rank)
            ?? throw Refusal.LimitReached("The equipment has the highest rank.");
        account.Pay(KnownItem.Coin, cost.Coins);
        account.Pay(cost.ItemId, cost.ItemCount);
        var rank = equipment.custom_rank + 1;
        account.Equipments.Set(equipment with { custom_rank = rank, slots = OpenSlots(account, equipment, master, rank) });
        Missions.Count(account, missionmaster_judge_type_DEF.LVUP_EQUIPMENT);
    }

    public static void Sell(Account account, SellEquipmentRequest request)
    {
        // Read once for the whole request, as the loop changes no formation.
        var worn = Formations.Worn(account);
        foreach (var id in request.equipment_ids)
        {
            var equipment = Require(account, id);
            if (worn.Contains(id))
                throw Refusal.Malformed($"Equipment {id} is worn.");
            // Taken away before the next id is looked up, so an id listed twice is refused the
            // second time.
            account.Equipments.Remove(id);
            account.Store(KnownItem.EquipmentMaterial, MasterTables.GetEquipmentSalePrice(Master(account, equipment), equipment.custom_rank));
        }
    }

    /// <summary>Slots open one after the other and keep what they have received.</summary>
    private static ValueList<PlayerEquipmentSlot> OpenSlots(Account account, PlayerEquipment equipment, _SD_EquipmentMaster master, int rank)
    {
        ValueList<PlayerEquipmentSlot> slots = [.. equipment.slots];
        // The number of open slots is also the index of the next one. With opening ranks 2, 4 and
        // 6, rank 4 and one slot held, slot 1 opens and the loop stops at slot 2.
        while (slots.Count < master.subslot_num && master.SubSlotOpenRank(slots.Count) <= rank)
            slots.Add(new PlayerEquipmentSlot(DrawAbility(account, master, slots.Count), slots.Count));
        return slots;
    }

    private static int DrawAbility(Account account, _SD_EquipmentMaster master, int slot)
    {
        // A positive ability set for the slot wins; a missing array, a short one or a 0 leads to
        // the lottery.
        if (master.subslot_ability_id?.ElementAtOrDefault(slot) is > 0 and var ability)
            return ability;
        var lottery = account.Content.SubSlotLotteries.First(lottery => lottery.ID == master.subslot_lottery_id[slot]);
        // The ratio at the same index is the weight of each ability.
        return Lot.Draw(account.Dice, lottery.subslot_ability_id, place => lottery.get_subslot_ratio[place]);
    }

    private static PlayerEquipment Require(Account account, long id) =>
        account.Equipments.Find(id) ?? throw Refusal.Malformed($"The player has no equipment {id}.");

    private static _SD_EquipmentMaster Master(Account account, PlayerEquipment equipment) =>
        account.Masters.Require<_SD_EquipmentMaster>(equipment.equipment_master_id);
}
