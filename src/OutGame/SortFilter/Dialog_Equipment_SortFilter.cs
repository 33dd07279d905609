using Orvel.Game;

namespace Orvel.OutGame;

public sealed class Dialog_Equipment_SortFilter : Dialog_SortFilterBase<SortFilterControl_Equipment.SortFilterData, ItemIcon.ItemIconData>;
