using Orvel.Game;

namespace Orvel.OutGame;

public sealed class Dialog_Material_SortFilter : Dialog_SortFilterBase<SortFilterControl_Material.SortFilterData, ItemIcon.ItemIconData>;
