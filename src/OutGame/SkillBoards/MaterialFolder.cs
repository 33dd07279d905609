/*
 * Adds up the price of several pieces and compares it with what the player holds. The constructor
 * fills one table in which coins are an entry like any item; the properties then split coins from
 * materials. The needs stay fixed after construction, but the player's stock is read anew at each
 * question.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Items and coins that something costs, each added up.</summary>
public sealed class MaterialFolder
{
    private readonly OrderedDictionary<int, int> _needed = [];

    public MaterialFolder(IEnumerable<_SD_SkillBoardMaster> pieces)
    {
        foreach (var piece in pieces)
        {
            Add(DefineMasterID.ITEM_COIN, piece.necessary_coin);
            // Items and counts are paired by index. A missing list counts as empty, and Zip stops
            // at the shorter one.
            foreach (var (item, count) in (piece.necessary_item_id ?? []).Zip(piece.necessary_num ?? []))
                Add(item, count);
        }
    }

    public int Coins => _needed.GetValueOrDefault(DefineMasterID.ITEM_COIN);

    /// <summary>Without the coins.</summary>
    public (int Item, int Count)[] Materials => [.. _needed.Where(static x => x.Key != DefineMasterID.ITEM_COIN).Select(static x => (x.Key, x.Value))];

    public bool HasCoins => Has(DefineMasterID.ITEM_COIN, Coins);

    /// <summary>
    /// True as well when no materials are needed.
    /// </summary>
    public bool HasMaterials => Array.TrueForAll(Materials, static x => Has(x.Item, x.Count));

    /// <summary>The player can pay for all of it.</summary>
    public bool IsCovered => HasCoins && HasMaterials;

    private static bool Has(int item, int count) => PlayerDataStore.DataStore.CountOf(item) >= count;

    private void Add(int item, int count)
    {
        // Without this check an item that costs nothing would still get an entry, and so a row in
        // the requirements.
        if (count > 0)
            _needed[item] = _needed.GetValueOrDefault(item) + count;
    }
}
