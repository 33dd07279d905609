namespace Orvel.OutGame;

public sealed partial class SortFilterControl_Material : SortFilterControl<SortFilterControl_Material.SortFilterData, ItemIcon.ItemIconData, Dialog_Material_SortFilter>;
