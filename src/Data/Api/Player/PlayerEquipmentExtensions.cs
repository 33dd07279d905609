using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerEquipmentExtensions
{
    extension(PlayerEquipment equipment)
    {
        public _SD_EquipmentMaster? MasterData => MasterDataStore.Instance.GetEquipmentData(equipment.equipment_master_id);

        /// <summary>Whether the player can pay for the next rank of a piece.</summary>
        public static bool CanRankUp(PlayerEquipment piece, IReadOnlyDictionary<int, PlayerItem> items) =>
            !piece.IsLevelMax
            && piece.MasterData is { } master
            && MasterDataStore.Instance.GetEquipmentRankUpCost(master, piece.custom_rank) is { } cost
            && PlayerDataStore.DataStore.Money >= cost.Coins
            && items.Count(cost.ItemId, 0) >= cost.ItemCount;

        /// <summary>The player's pieces that can be raised now.</summary>
        public static HashSet<long> GetRankUpReadyIds()
        {
            var player = PlayerDataStore.DataStore;
            return [.. player.Equipments.Values.Where(piece => PlayerEquipment.CanRankUp(piece, player.Items)).Select(piece => piece.id)];
        }

        /// <summary>The piece as it goes into battle.</summary>
        public FormEquipment ToFormEquipment() => new(
            equipment.equipment_master_id, equipment.custom_rank, [.. equipment.slots.Select(slot => slot.sub_slot_ability_id)]);
    }
}
