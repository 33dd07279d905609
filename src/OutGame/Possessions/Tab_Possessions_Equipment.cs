/*
 * Makes one icon for each owned piece of equipment that has master data, and leaves sorting and
 * showing to the base page.
 */
using Orvel.Game;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>All weapons, armours and accessories.</summary>
public sealed class Tab_Possessions_Equipment : PossessionsPage<SortFilterControl_Equipment.SortFilterData, Dialog_Equipment_SortFilter>
{
    protected override ItemIconData[] Owned =>
    [
        .. from piece in PlayerDataStore.DataStore.Equipments.Values
           where piece.MasterData != null
           select EquipDataCalculator.MakeEquipData(piece),
    ];
}
