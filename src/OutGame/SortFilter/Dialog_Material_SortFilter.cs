/*
 * Ties the common sort and filter dialog to the material record and item icons.
 */
using Orvel.Game;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.DIALOG_MATERIAL_SORTFILER)]
public sealed class Dialog_Material_SortFilter : Dialog_SortFilterBase<SortFilterControl_Material.SortFilterData, ItemIcon.ItemIconData>;
