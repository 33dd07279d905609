/*
 * Holds the sort type and direction chosen for common items and supplies what the base class
 * needs: the file name, and the keys and ties from StackSortKeys, which are shared rather than
 * built for each record.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_CommonItem
{
    /// <summary>The order of the common items.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : Sort_And_FilterDataBase<SortFilterData, ItemIcon.ItemIconData>, ISortChoice
    {
        public int sortType { get; set; }

        public bool isUp { get; set; } = true;

        protected override string FileName => "SortFilter_CommonItem";

        protected override SortKey<ItemIcon.ItemIconData>[] Keys => StackSortKeys.Keys;

        protected override Comparison<ItemIcon.ItemIconData>[] Ties => StackSortKeys.Ties;
    }
}
