/*
 * Ties the common sort and filter dialog to the equipment record and item icons.
 */
using Orvel.Game;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.DIALOG_EQUIPITEM_SORTFILER)]
public sealed class Dialog_Equipment_SortFilter : Dialog_SortFilterBase<SortFilterControl_Equipment.SortFilterData, ItemIcon.ItemIconData>;
