using System.Collections.ObjectModel;

namespace Orvel.Server.Players;

/// <summary>Records of one kind in the order in which they came. No key is ever there twice: the game could not read that.</summary>
sealed class Rows<TKey, TRow>(Func<TRow, TKey> keyOf) : KeyedCollection<TKey, TRow>
    where TKey : notnull
    where TRow : class
{
    public TRow? Find(TKey key) => TryGetValue(key, out var row) ? row : null;

    /// <summary>Adds the record, or puts it in the place of the one with the same key.</summary>
    public void Set(TRow row)
    {
        var key = keyOf(row);
        if (!Contains(key))
        {
            Add(row);
            return;
        }
        var place = 0;
        while (!keyOf(Items[place]).Equals(key))
            place++;
        SetItem(place, row);
    }

    protected override TKey GetKeyForItem(TRow row) => keyOf(row);
}
