namespace Orvel.OutGame;

public sealed partial class SortFilterControl_Equipment : SortFilterControl<SortFilterControl_Equipment.SortFilterData, ItemIcon.ItemIconData, Dialog_Equipment_SortFilter>;
