namespace Orvel.OutGame;

public sealed partial class SortFilterControl_CommonItem : SortFilterControl<SortFilterControl_CommonItem.SortFilterData, ItemIcon.ItemIconData, Dialog_CommonItem_SortFilter>;
