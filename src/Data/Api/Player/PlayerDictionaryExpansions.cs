using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerDictionaryExpansions
{
    /// <summary>How many of an item there are; the default for one that the player has never had.</summary>
    public static int Count(this IReadOnlyDictionary<int, PlayerItem> items, int itemMasterId, int defaultCount) =>
        items.TryGetValue(itemMasterId, out var item) ? item.count : defaultCount;

    /// <summary>A copy that the caller may change.</summary>
    public static OrderedDictionary<int, PlayerItemRec> ToRec(this IReadOnlyDictionary<int, PlayerItem> items) =>
        new(items.Select(item => KeyValuePair.Create(item.Key, new PlayerItemRec(item.Value.item_master_id, item.Value.count))));
}
