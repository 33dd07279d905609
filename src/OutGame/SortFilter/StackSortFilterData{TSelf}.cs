/*
 * Offers two sort keys for items that are held in numbers, and settles what they leave level by
 * master ID.
 */
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>The order of whatever the player has a number of.</summary>
public abstract class StackSortFilterData<TSelf> : Sort_And_FilterDataBase<TSelf, ItemIconData>
    where TSelf : StackSortFilterData<TSelf>, ISortChoice, new()
{
    /// <summary>
    /// The first key calls every pair level, so its order comes from Ties alone.
    /// </summary>
    private static readonly SortKey<ItemIconData>[] AllKeys =
    [
        new("種類順", static (_, _) => 0),
        new("所持数", By(static x => x.itemnum)),
    ];

    protected override SortKey<ItemIconData>[] Keys => AllKeys;

    protected override Comparison<ItemIconData>[] Ties => [ItemIconData.GetMasterIDComparison(isUp: true)];
}
