/*
 * Ties the common sort and filter dialog to the common item record and icons.
 */
using Orvel.Game;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.DIALOG_COMMONITEM_SORTFILER)]
public sealed class Dialog_CommonItem_SortFilter : Dialog_SortFilterBase<SortFilterControl_CommonItem.SortFilterData, ItemIcon.ItemIconData>;
