/*
 * Keeps the categories of materials that the player has hidden as bits of one number, and decides
 * from an item's master record whether the list shows it; loading, sorting and saving come from
 * the base classes.
 */
using MessagePack;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public partial class SortFilterControl_Material
{
    /// <summary>The order and filter of the materials.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : StackSortFilterData<SortFilterData>, ISortChoice
    {
        /// <summary>
        /// Bit positions, not masks: hiding Equipment alone makes categoryFlags 1 &lt;&lt; 1 = 2.
        /// </summary>
        private const int Character = 0, Equipment = 1, Exp = 2;

        public int sortType { get; set; }

        public bool isUp { get; set; } = true;

        /// <summary>Hidden categories.</summary>
        public int categoryFlags { get; set; }

        protected internal override int[] Filters { get => [categoryFlags]; set => categoryFlags = value[0]; }

        protected internal override int[] AllFilters => [7];

        protected internal override bool FiltersHide => true;

        protected override string FileName => DefineLocalData.CONST_SORTFILTER_MATERIAL;

        /// <summary>
        /// An item without a master record, or of another type, falls to the last arm and vanishes
        /// while a filter is on.
        /// </summary>
        public override bool IsShown(ItemIcon.ItemIconData item) => !IsFilter() || MasterDataStore.Instance.GetItemData(item.masterID)?.item_type switch
        {
            itemmaster_item_type_DEF.MATERIAL_C => !Has(categoryFlags, Character),
            itemmaster_item_type_DEF.MATERIAL_E => !Has(categoryFlags, Equipment),
            itemmaster_item_type_DEF.EXP => !Has(categoryFlags, Exp),
            _ => false,
        };
    }
}
