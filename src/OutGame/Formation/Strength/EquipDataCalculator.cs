/*
 * Makes equipment records from a master id and a rank, and adds the sub slot abilities for pieces
 * of a player or a battle party. The MakeEquipData methods lead to Calculate_Param, where
 * MakeItemDataBase finds the master and fills the base data and SetLevel adds rank and strength.
 * The overloads that take a server message then call SetEquipEffectData with the master they got
 * back. GetRankStatus can also be asked alone, to learn the strength at another rank without
 * changing a record.
 */
using System.Diagnostics.CodeAnalysis;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Makes the records of equipment, with what a piece adds to its bearer at each rank.</summary>
public static partial class EquipDataCalculator
{
    private const int SubSlots = DefineEtc.CONST_EQUIP_SUBSLOT_MAX;

    /// <summary>One of the player's pieces.</summary>
    [return: NotNullIfNotNull(nameof(equipment))]
    public static ItemIconData? MakeEquipData(PlayerEquipment? equipment)
    {
        if (equipment == null)
            return null;
        // The master comes back too, because SetEquipEffectData needs its number of sub slots.
        var data = Calculate_Param(equipment.equipment_master_id, equipment.custom_rank, out var master);
        (data.userItemID, data.gettedDate) = (equipment.id, equipment.acquired_at);
        SetEquipEffectData(data, equipment, master);
        return data;
    }

    /// <summary>A piece that goes into battle.</summary>
    [return: NotNullIfNotNull(nameof(equipment))]
    public static ItemIconData? MakeEquipData(FormEquipment? equipment)
    {
        if (equipment == null)
            return null;
        // The message fills no userItemID here, so the record cannot be matched to an owned piece
        // by id.
        var data = Calculate_Param(equipment.equipment_master_id, equipment.custom_rank, out var master);
        SetEquipEffectData(data, equipment, master);
        return data;
    }

    public static ItemIconData MakeEquipData_DefaultParam(int masterId) => Calculate_Param(masterId, DefineEtc.CONST_EQUIP_RANK_MIN);

    public static ItemIconData MakeEquipData_MaxParam(int masterId) => Calculate_Param(masterId, DefineEtc.CONST_EQUIP_RANK_MAX);

    /// <summary>
    /// Fills no sub slots from a server message; only the MakeEquipData overloads for messages do
    /// that.
    /// </summary>
    public static ItemIconData Calculate_Param(int masterId, int level) => Calculate_Param(masterId, level, out _);

    public static ItemIconData Calculate_Param(int masterId, int level, out _SD_EquipmentMaster master)
    {
        MakeItemDataBase(masterId, out var data, out master);
        SetLevel(data, master, level);
        return data;
    }

    public static void MakeItemDataBase(int masterId, out ItemIconData data, out _SD_EquipmentMaster master)
    {
        master = FindMaster(masterId);
        data = new();
        data.SetItemData(master);
    }

    public static void SetLevel(ItemIconData data, _SD_EquipmentMaster master, int level)
    {
        (data.itemlevel, data.itemRarity) = (ClampRank(level), master.rarity);
        (data.hp, data.atk, data.ta) = GetRankStatus(master, data.itemlevel);
    }

    /// <summary>
    /// Looks the master up by the record's masterID and leaves the record's own rank and values
    /// alone.
    /// </summary>
    public static Status GetRankStatus(ItemIconData data, int rank) => GetRankStatus(FindMaster(data.masterID), rank);

    /// <summary>
    /// Rank 1 reads index 0. SetLevel passes a rank that is already corrected, so a wrong one is
    /// reported once and not twice.
    /// </summary>
    public static Status GetRankStatus(_SD_EquipmentMaster master, int rank) => MasterValues.StatusAt(
        ClampRank(rank) - 1, master.hp_value, master.attack_power_value, master.trick_attack_value, master.equipment_name);

    public static void SetEquipEffectData(ItemIconData data, PlayerEquipment? equipment, _SD_EquipmentMaster master) =>
        SetEquipEffectData(data, equipment?.slots?.Select(slot => slot.sub_slot_ability_id), master);

    public static void SetEquipEffectData(ItemIconData data, FormEquipment? equipment, _SD_EquipmentMaster master) =>
        SetEquipEffectData(data, equipment?.sub_slot_ability_ids, master);

    private static void SetEquipEffectData(ItemIconData data, IEnumerable<int>? abilities, _SD_EquipmentMaster master)
    {
        // The array has its full length even when equipment or abilities are missing; places
        // without an ability stay 0.
        data.itemEffectIDs = new int[SubSlots];
        // Takes no more abilities than the master allows or the array holds. With subslot_num 2,
        // the ids 5, 6 and 7 leave 5 and 6 in the first two places.
        foreach (var (slot, ability) in (abilities ?? []).Take(Math.Min(master.subslot_num, SubSlots)).Index())
            data.itemEffectIDs[slot] = ability;
    }

    private static int ClampRank(int rank)
    {
        // A rank out of range is reported and replaced by the nearest valid one, so a record is
        // still made.
        if (MathfOrvel.TryClamp(rank, DefineEtc.CONST_EQUIP_RANK_MIN, DefineEtc.CONST_EQUIP_RANK_MAX, out var existing))
            Log.Error($"request rank is {rank}");
        return existing;
    }

    /// <summary>
    /// Throws for an unknown id. While the owned list is built, OwnedRecords catches this and
    /// leaves out only that piece.
    /// </summary>
    private static _SD_EquipmentMaster FindMaster(int masterId) =>
        MasterDataStore.Instance.GetEquipmentData(masterId) ?? throw new ArgumentException($"マスターIDが不正です。\nMasterID is {masterId}");
}
