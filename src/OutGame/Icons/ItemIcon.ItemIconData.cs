using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

public partial class ItemIcon
{
    /// <summary>Whatever the screens show as an item: a piece of equipment, so many of an item, a title, a character, its souls.</summary>
    public sealed partial class ItemIconData
    {
        private const int HighestRank = 10;

        /// <summary>Names the piece among the player's equipment; 0 for what he does not own.</summary>
        public long userItemID { get; set; }

        /// <summary>In the master table of its kind; 0 for nothing.</summary>
        public int masterID { get; set; }

        public ItemIconType itemType { get; set; }

        public DefineEtc.EQUIP_CATEGORY equipCategory { get; set; }

        public int equipType { get; set; }

        /// <summary>None until it is read from the master.</summary>
        public string? itemName { get; set; }

        /// <summary>The picture, once loaded.</summary>
        public Sprite? itemTexture { get; set; }

        /// <summary>The frame of its rarity, once loaded.</summary>
        public Sprite? itemRarityFrameTexture { get; set; }

        /// <summary>The frame that a party's slot has, once loaded.</summary>
        public Sprite? itemRarityFrameTexture_R { get; set; }

        public int attribute { get; set; }

        /// <summary>1 to 5; 0 until it is read from the master.</summary>
        public int itemRarity { get; set; }

        /// <summary>The custom rank of a piece of equipment.</summary>
        public int itemlevel { get; set; }

        /// <summary>By sub slot; 0 where it is closed.</summary>
        public int[]? itemEffectIDs { get; set; }

        public int itemnum { get; set; }

        public int atk { get; set; }

        public int hp { get; set; }

        public int ta { get; set; }

        /// <summary>The number of the custom rank, once loaded.</summary>
        public Sprite? itemCustomRankTexture { get; set; }

        /// <summary><see cref="itemmaster_item_type_DEF"/></summary>
        public int type { get; set; }

        public EquipStatus equipStatus { get; set; }

        /// <summary>Stands before the quantity.</summary>
        public string itemNoAddSymbol { get; set; } = "";

        /// <summary>When the player got the piece.</summary>
        public long gettedDate { get; set; }

        public EquipStatusViewMode needViweMode { get; set; }

        public int[] OpenOnlySubSlotIds => [.. (itemEffectIDs ?? []).Where(static x => x != 0)];

        public bool IsLevelMax => itemlevel == HighestRank;

        /// <summary>What the piece brings when it is sold.</summary>
        public int CellCost => MasterDataStore.Instance.GetEquipmentData(masterID) is { } master ? MasterTables.GetEquipmentSalePrice(master, itemlevel) : 0;

        public static bool IsDataEquals(ItemIconData record, PlayerEquipment piece) =>
            record.itemType == ItemIconType.Equip && (record.userItemID, record.masterID, record.itemlevel) == (piece.id, piece.equipment_master_id, piece.custom_rank);

        public void SetItemData(_SD_ItemMaster master)
        {
            (masterID, itemName, itemRarity, type) = (master.ID, master.ShownName, master.rarity, master.item_type);
            itemType = master.item_type == itemmaster_item_type_DEF.CHARASOUL ? ItemIconType.CharacterSoul : ItemIconType.Stack;
        }

        /// <summary>A new piece of its lowest rank.</summary>
        public void SetItemData(_SD_EquipmentMaster master)
        {
            (masterID, itemName, itemRarity, itemType) = (master.ID, master.equipment_name, master.rarity, ItemIconType.Equip);
            (equipCategory, equipType, attribute, itemlevel) = ((DefineEtc.EQUIP_CATEGORY)master.equipment_category, master.equipment_type, master.attr, 1);
        }

        public void SetItemData(_SD_CharaMaster master) =>
            (masterID, itemName, itemRarity, itemType) = (master.ID, master.ShownName, master.awaken_num, ItemIconType.Character);

        public void SetItemData(_SD_PlayerBadgeMaster master) =>
            (masterID, itemName, itemRarity, itemType) = (master.ID, master.player_title_name, master.player_title_rarity, ItemIconType.PlayerBadge);

        /// <summary>A copy that shares the sprites; how its status is viewed stays open.</summary>
        public ItemIconData CreateClone()
        {
            var clone = (ItemIconData)MemberwiseClone();
            clone.itemEffectIDs = [.. itemEffectIDs ?? new int[3]];
            clone.needViweMode = EquipStatusViewMode.Freedom_Inspector;
            return clone;
        }

        public void ToFormat() =>
            (userItemID, masterID, itemName, itemTexture, itemRarity, itemEffectIDs) = (0, 0, "", null, 0, new int[3]);
    }
}
