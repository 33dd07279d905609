/*
 * Sums material costs per item ID, so that several growth steps can be priced as one. Add and
 * Subtract both go through Change, and the questions about kinds and ownership are answered from
 * the current totals whenever they are asked.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What several growth steps cost together, and whether the player has it. Coins are an item like any other.</summary>
public sealed class MaterialFolder
{
    private readonly Dictionary<int, int> m_materials = [];

    public int NeedCoin => m_materials.GetValueOrDefault(DefineMasterID.ITEM_COIN);

    /// <summary>How many different items there are.</summary>
    public int MaterialKind => m_materials.Count;

    public int MaterialKindNotCoin => GetNotCoinMaterials().Count();

    public void Add(BuildUpMaterial material) => Change(material.itemID, material.count);

    public void Subtract(BuildUpMaterial material) => Change(material.itemID, -material.count);

    public void Clear() => m_materials.Clear();

    /// <summary>
    /// An empty folder counts as covered, since All is true where there is nothing to check.
    /// </summary>
    public bool ContainAllMaterial() => GetMaterials().All(static x => x.IsOwned);

    public bool ContainMaterialNotCoin() => GetNotCoinMaterials().All(static x => x.IsOwned);

    public bool ContainMaterialOnlyCoin() => new BuildUpMaterial(DefineMasterID.ITEM_COIN, NeedCoin).IsOwned;

    /// <summary>
    /// Sorted by item ID, because a dictionary promises no order.
    /// </summary>
    public IEnumerable<BuildUpMaterial> GetMaterials() => m_materials.OrderBy(static x => x.Key).Select(static x => new BuildUpMaterial(x.Key, x.Value));

    public IEnumerable<BuildUpMaterial> GetNotCoinMaterials() => GetMaterials().Where(static x => x.itemID != DefineMasterID.ITEM_COIN);

    /// <summary>
    /// A total of 0 drops its entry, which keeps MaterialKind right: 5 added and 5 subtracted leave
    /// no kind behind.
    /// </summary>
    private void Change(int item, int count)
    {
        var sum = m_materials.GetValueOrDefault(item) + count;
        if (sum == 0)
            m_materials.Remove(item);
        else
            m_materials[item] = sum;
    }
}
