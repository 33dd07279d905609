namespace Orvel.Game;

/// <summary>A row of several icons.</summary>
public abstract class ItemListScrollItemBase : ScrollViewItemBase
{
    /// <summary>The records that the row shows.</summary>
    protected ArraySegment<ItemIcon.ItemIconData> mydatas;

    public abstract int ItemIconCount { get; }
}
