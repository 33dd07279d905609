using MessagePack;
using Orvel.Game;
using static Orvel.Game.DefineEtc;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

public partial class SortFilterControl_FormationEquipment
{
    /// <summary>The order and filter of the equipment for a party.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : Sort_And_FilterDataBase<SortFilterData, ItemIconData>, ISortChoice
    {
        private static readonly SortKey<ItemIconData>[] AllKeys =
        [
            new(DefineTexts.GetSortLabelName_Rarity(), By(static x => x.itemRarity)),
            new(DefineTexts.GetSortLabelName_EquipRank(), By(static x => x.itemlevel)),
            new(DefineTexts.GetSortLabelName_GetTime(), By(static x => x.gettedDate)),
            new(DefineTexts.GetSortLabelName_HP(), By(static x => x.hp)),
            new(DefineTexts.GetSortLabelName_ATK(), By(static x => x.atk)),
            new(DefineTexts.GetSortLabelName_TA(), By(static x => x.ta)),
        ];

        /// <summary>What the icons tell while their list is sorted by each of the keys.</summary>
        private static readonly EquipStatusViewMode[] Views =
            [EquipStatusViewMode.Rank, EquipStatusViewMode.Rank, EquipStatusViewMode.Rank, EquipStatusViewMode.HP, EquipStatusViewMode.ATK, EquipStatusViewMode.TA];

        public int sortType { get; set; }

        public bool isUp { get; set; }

        public int weaponTypeFlags { get; set; }

        public int armorTypeFlags { get; set; }

        public int accessoryTypeFlags { get; set; }

        /// <summary>To raise ranks: pieces that have the highest come last.</summary>
        public static Comparison<ItemIconData> HighestRankLast { get; } = static (x, y) => x.IsLevelMax.CompareTo(y.IsLevelMax);

        protected internal override int[] Filters
        {
            get => [weaponTypeFlags, armorTypeFlags, accessoryTypeFlags];
            set => (weaponTypeFlags, armorTypeFlags, accessoryTypeFlags) = (value[0], value[1], value[2]);
        }

        protected internal override int[] AllFilters => [126, 14, 1];

        protected override string FileName => DefineLocalData.CONST_SORTFILTER_FORMATION_EQUIPMENT;

        protected override SortKey<ItemIconData>[] Keys => AllKeys;

        protected override Comparison<ItemIconData>[] Ties =>
        [
            ItemIconData.GetEquipCategoryAndTypeComparison(isUp: true),
            ItemIconData.GetMasterIDComparison(isUp: true),
            ItemIconData.GetUserIDComparison(isUp: true),
        ];

        public EquipStatusViewMode GetViewMode() => Views[sortType];

        /// <summary>Whether anything of this category may be missing; of all without one.</summary>
        public bool IsFilter(EQUIP_CATEGORY category) =>
            category is >= EQUIP_CATEGORY.WEAPONS and <= EQUIP_CATEGORY.ACCESSORIES ? Filters[(int)category - 1] != 0 : IsFilter();

        /// <summary>As soon as one kind is chosen, all others are gone, those of other categories too.</summary>
        public override bool IsShown(ItemIconData item) => !IsFilter() || item.equipCategory switch
        {
            EQUIP_CATEGORY.WEAPONS => Has(weaponTypeFlags, item.equipType),
            EQUIP_CATEGORY.ARMORS => Has(armorTypeFlags, item.equipType),
            EQUIP_CATEGORY.ACCESSORIES => accessoryTypeFlags != 0,
            _ => true,
        };
    }
}
