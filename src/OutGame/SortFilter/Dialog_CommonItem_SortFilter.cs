using Orvel.Game;

namespace Orvel.OutGame;

public sealed class Dialog_CommonItem_SortFilter : Dialog_SortFilterBase<SortFilterControl_CommonItem.SortFilterData, ItemIcon.ItemIconData>;
