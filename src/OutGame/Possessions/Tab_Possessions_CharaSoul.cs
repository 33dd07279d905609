/*
 * Supplies the page with held items of the type CHARASOUL; the base classes sort and show them.
 */
using Orvel.Masters;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>Souls of characters.</summary>
public sealed class Tab_Possessions_CharaSoul : PossessionsPage<SortFilterControl_CharaSoul.SortFilterData, Dialog_CharaSoul_SortFilter>
{
    protected override ItemIconData[] Owned => ItemsOf(itemmaster_item_type_DEF.CHARASOUL);
}
