/*
 * Holds how the equipment list is sorted and what it leaves out. The filters work in reverse to
 * those of characters: a set bit hides, so 0 shows everything. FiltersHide tells the dialog to
 * turn the bits round, so that its lit chips still mean "shown".
 */
using MessagePack;
using Orvel.Game;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

public partial class SortFilterControl_Equipment
{
    /// <summary>The order and filter of the equipment.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : Sort_And_FilterDataBase<SortFilterData, ItemIconData>, ISortChoice
    {
        private const int HighestRarity = 4;

        /// <summary>
        /// sortType is an index into this array, so moving an entry changes what a chosen number
        /// means.
        /// </summary>
        private static readonly SortKey<ItemIconData>[] AllKeys =
        [
            new("装備種", ItemIconData.GetEquipCategoryAndTypeComparison(isUp: true)),
            new(DefineTexts.GetSortLabelName_EquipRank(), By(static x => x.itemlevel)),
        ];

        public int sortType { get; set; }

        public bool isUp { get; set; } = true;

        /// <summary>Hidden categories.</summary>
        public int categoryFlags { get; set; }

        /// <summary>Hidden ranks: the first one, and all above it.</summary>
        public int rankFlags { get; set; }

        /// <summary>Hidden rarities.</summary>
        public int rarityFlags { get; set; }

        protected internal override int[] Filters
        {
            get => [categoryFlags, rankFlags, rarityFlags];
            set => (categoryFlags, rankFlags, rarityFlags) = (value[0], value[1], value[2]);
        }

        /// <summary>
        /// Bits 1 to 3 for categories, 0 and 1 for ranks, 1 to 4 for rarities. With rarity 1 hidden
        /// the flags are 2, and the dialog lights 30 &amp; ~2 = 28, the chips 2 to 4.
        /// </summary>
        protected internal override int[] AllFilters => [14, 3, 30];

        protected internal override bool FiltersHide => true;

        protected override string FileName => DefineLocalData.CONST_SORTFILTER_EQUIPMENT;

        protected override SortKey<ItemIconData>[] Keys => AllKeys;

        protected override Comparison<ItemIconData>[] Ties =>
            [ItemIconData.GetMasterIDComparison(isUp: true), ItemIconData.GetUserIDComparison(isUp: true)];

        /// <summary>
        /// One hidden trait is enough to hide a piece. Level 1 tests rank bit 0, level 2 and above
        /// bit 1; the clamp makes a rarity of 5 count as 4 and 0 as 1, so each piece falls under
        /// some chip.
        /// </summary>
        public override bool IsShown(ItemIconData item) => !IsFilter() || !(Has(categoryFlags, (int)item.equipCategory)
            || Has(rankFlags, item.itemlevel > 1 ? 1 : 0)
            || Has(rarityFlags, Math.Clamp(item.itemRarity, 1, HighestRarity)));
    }
}
