using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The sets of blocks that battles draw from. Set 0 is the usual one.</summary>
public sealed class OrvelObjectSpawnSetList : Component
{
    public const int BLOCKSETDATALIST_BASEBLOCKLISTKEY = 0;

    /// <summary>A kind number is the set times this, plus the place in the set.</summary>
    public const int SPAWNTABLE_LISTKEYFACTOR = 1000;

    /// <summary>Kinds of this set stand for the same place of set 0.</summary>
    public const int SPAWNTABLE_LISTKEYBYBASE = 999;
    public const int SPAWNSETLISTLANGTH = 100;

    /// <summary>Share of a shuffled set that is drawn anew, so that some blocks come twice and others not at all.</summary>
    private const float BLOCKSETDATALIST_BLOCK_RECHOICEPER = 0.15f;

    private readonly Dictionary<int, Queue<int>> _shuffled = [];

    public List<BlockSet> SpawnSetList { get; } = [];

    public int SpawnSetListCount => SpawnSetList.Count;

    /// <summary>The block of a kind number.</summary>
    public OrvelObject? GetChoicedListOneByNum(int num)
    {
        var (set, place) = Math.DivRem(num, SPAWNTABLE_LISTKEYFACTOR);
        return SpawnSetList.ElementAtOrDefault(set)?.Blocks.ElementAtOrDefault(place);
    }

    public bool CheckUsableSetList(int key) => key < SpawnSetListCount && SpawnSetList[key].Blocks.Exists(static x => x != null);

    /// <summary>A hundred kinds of a set in drawing order; none where it has no blocks.</summary>
    public int[]? MakeSpawnSetListCache(int key, RandomSource random)
    {
        if (!CheckUsableSetList(key))
            return null;
        var cache = new int[SPAWNSETLISTLANGTH];
        for (var i = 0; i < cache.Length; i++)
            cache[i] = Draw(key, random);
        return cache;
    }

    public void ReleaseForMakeData() => _shuffled.Clear();

    private int Draw(int key, RandomSource random)
    {
        if (!_shuffled.TryGetValue(key, out var left) || left.Count == 0)
            _shuffled[key] = left = new Queue<int>(Shuffle(key, random));
        return left.Dequeue();
    }

    private int[] Shuffle(int key, RandomSource random)
    {
        var blocks = SpawnSetList[key].Blocks;
        var filled = Enumerable.Range(0, blocks.Count).Where(x => blocks[x] != null).Select(x => key * SPAWNTABLE_LISTKEYFACTOR + x).ToArray();
        if (blocks.Count < 2)
            return filled;
        var kinds = filled.ToArray();
        for (var i = (int)MathF.Ceiling(kinds.Length * BLOCKSETDATALIST_BLOCK_RECHOICEPER); i > 0; i--)
            kinds[random.Next(0, kinds.Length)] = filled[random.Next(0, filled.Length)];
        for (var i = 0; i < kinds.Length; i++)
        {
            var other = random.Next(0, kinds.Length);
            (kinds[i], kinds[other]) = (kinds[other], kinds[i]);
        }
        return kinds;
    }
}
