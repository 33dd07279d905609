/*
 * Ties the common sort and filter dialog to the soul record and item icons.
 */
using Orvel.Game;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.DIALOG_CHARASOUL_SORTFILER)]
public sealed class Dialog_CharaSoul_SortFilter : Dialog_SortFilterBase<SortFilterControl_CharaSoul.SortFilterData, ItemIcon.ItemIconData>;
