using Orvel.Game;

namespace Orvel.OutGame;

public sealed class Dialog_CharaSoul_SortFilter : Dialog_SortFilterBase<SortFilterControl_CharaSoul.SortFilterData, ItemIcon.ItemIconData>;
