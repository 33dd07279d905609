namespace Orvel.OutGame;

public sealed partial class SortFilterControl_CharaSoul : SortFilterControl<SortFilterControl_CharaSoul.SortFilterData, ItemIcon.ItemIconData, Dialog_CharaSoul_SortFilter>;
