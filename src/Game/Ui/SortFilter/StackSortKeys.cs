/*
 * Offers two orders for stacked items, by kind and by number held, with the rising master id to
 * settle ties.
 */
using static Orvel.Game.ItemIcon;

namespace Orvel.OutGame;

/// <summary>Sorts whatever the player has a number of.</summary>
internal static class StackSortKeys
{
    /// <summary>
    /// The first key calls all pairs equal, which leaves that order to Ties alone.
    /// </summary>
    public static readonly SortKey<ItemIconData>[] Keys =
    [
        new("種類順", static (_, _) => 0),
        new("所持数", static (x, y) => x.itemnum.CompareTo(y.itemnum)),
    ];

    public static readonly Comparison<ItemIconData>[] Ties = [ItemIconData.GetMasterIDComparison(isUp: true)];
}
