/*
 * Gathers held items of the types MATERIAL_C, MATERIAL_E and EXP into one list for the base page
 * to sort and show.
 */
using Orvel.Masters;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>What characters and equipment grow with.</summary>
public sealed class Tab_Possessions_Material : PossessionsPage<SortFilterControl_Material.SortFilterData, Dialog_Material_SortFilter>
{
    protected override ItemIconData[] Owned => ItemsOf(itemmaster_item_type_DEF.MATERIAL_C, itemmaster_item_type_DEF.MATERIAL_E, itemmaster_item_type_DEF.EXP);
}
