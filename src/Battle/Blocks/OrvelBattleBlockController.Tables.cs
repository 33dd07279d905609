/*
 * Draws the block kinds and random numbers of a battle in advance from one seeded source and later
 * only looks them up, so the same seed with the same block sets gives the same battle.
 * MakeSpawnObjectTable fills _tables, which the readers share, and must run first: before it the
 * lookups by key answer 0, and GetRandomSeedTable throws. The turn's block and the next one come
 * from the base table, indexed by the driver's turn count.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// What blocks come, and what chance will answer, is settled when the battle begins: a block for each of a hundred turns,
/// and a hundred numbers from which every later draw is read.
/// </summary>
public partial class OrvelBattleBlockController
{
    public const int SPAWNTABLETYPE_BASE = 0;
    public const int SPAWNTABLETYPE_ENEMY_ATTACKTYPE_BLOCK_CHANGE = 2;
    public const int SPAWNTABLETYPE_INGAMERANDOMSEED = 3;
    /// <summary>
    /// Set k is kept under 1000 + k, so set 3 is table 1003 and the keys below 1000 stay free for
    /// the fixed tables.
    /// </summary>
    public const int SPAWNTABLETYPE_BLOCKSETTYPECACHE_START = 1000;
    public const int SPAWNOBJECTTABLE_COUNT = 100;

    public const int INGAME_RANDOMSEED_TYPE_BASE_NORMALDAMAGEATTACKRAND = 20;
    public const int INGAME_RANDOMSEED_TYPE_BASE_FLOATMINEPOS = 40;
    public const int INGAME_RANDOMSEED_TYPE_BASE_ATTRACTIONPOS_SIGN = 41;
    public const int INGAME_RANDOMSEED_TYPE_BASE_ENEMYNORMALDAMAGEATTACKRAND = 70;
    public const int INGAME_RANDOMSEED_TYPE_BASE_NORMALDAMAGEATTACK_FORAPP_RAND = 80;
    public const int INGAME_RANDOMSEED_TYPE_BASE_SKILLTARGETRAND = 90;
    public const int INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKRAND = 110;
    public const int INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSTARGETCHOICERAND = 111;
    public const int INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKADD_TURNCOUNT = 1007;
    public const int INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKADD_CHARAMANAGENUM = 77;
    public const int INGAME_RANDOMSEED_TYPE_BASE_BADSTATUSCHECKADD_ETC = 33;
    public const int INGAME_RANDOMSEED_TYPE_BASE_CHANGEBLOCK_CHOICE = 150;
    public const int INGAME_RANDOMSEED_TYPE_BASE_FOCUSATTACKCHARA = 777;

    private readonly Dictionary<int, int[]> _tables = [];

    /// <summary>The blocks that the battle may hand out.</summary>
    public OrvelObjectSpawnSetList SpawnSetDatas_ForLoad { get; set; } = null!;

    /// <summary>Builds all tables; without a seed from the clock. Answers the seed.</summary>
    /// <param name="isTutorial">The first two blocks are the ones that the tutorial explains.</param>
    public int MakeSpawnObjectTable(bool isSeedSet, int seedValue, bool isTutorial)
    {
        // The chosen seed overwrites the parameter, so the caller gets back the value that was
        // really used and can build the same tables again.
        if (!isSeedSet)
            seedValue = (int)Clock.Wall.GetLocalNow().Ticks;
        var random = new RandomSource(seedValue);
        _tables.Clear();
        // All draws share one source, so their order is part of the result: an added or moved draw
        // changes everything after it for the same seed.
        for (var set = 0; set < SpawnSetDatas_ForLoad.SpawnSetListCount; set++)
            MakeSpawnSetListCache(set, random);
        // Copies the row of set 0 just drawn; the tutorial's change below touches this copy only.
        _tables[SPAWNTABLETYPE_BASE] = Repeat(GetBaseKind);
        if (isTutorial)
            _tables[SPAWNTABLETYPE_BASE][0] = _tables[SPAWNTABLETYPE_BASE][1] = InGameTutorialManager.TUTORIALSTEP_SPAWNBLOCKNUM_TURN1;
        // Draws set 0 a second time, which replaces table 1000. The enemy attack table copies this
        // new row, while the base table keeps the first.
        MakeSpawnSetListCache(OrvelObjectSpawnSetList.BLOCKSETDATALIST_BASEBLOCKLISTKEY, random);
        _tables[SPAWNTABLETYPE_ENEMY_ATTACKTYPE_BLOCK_CHANGE] = Repeat(GetBaseKind);
        _tables[SPAWNTABLETYPE_INGAMERANDOMSEED] = Repeat(_ => random.Next(0, int.MaxValue));
        // Not earlier, since the second draw of set 0 goes on with what its shuffled queue still
        // holds.
        SpawnSetDatas_ForLoad.ReleaseForMakeData();
        return seedValue;
    }

    public IReadOnlyList<int> GetRandomSeedTable() => _tables[SPAWNTABLETYPE_INGAMERANDOMSEED];

    public int GetChoiceListCount(int key) => _tables.GetValueOrDefault(key)?.Length ?? 0;

    /// <summary>0 where there is no such table.</summary>
    public int GetChoiceCasheByCount(int key, int choicecount) => _tables.TryGetValue(key, out var table) ? table[choicecount % table.Length] : 0;

    public int GetChoiceBlockSetCasheListCount(int k) => GetChoiceListCount(SPAWNTABLETYPE_BLOCKSETTYPECACHE_START + k);

    public int GetChoiceBlockSetCasheByCount(int k, int choicecount) => GetChoiceCasheByCount(SPAWNTABLETYPE_BLOCKSETTYPECACHE_START + k, choicecount);

    /// <summary>
    /// The lookup wraps round the hundred entries: turn 99 reads the last, turn 100 the first
    /// again, turn 250 entry 50.
    /// </summary>
    public int ChoiceSpawnKindNumByTable() => GetChoiceCasheByCount(SPAWNTABLETYPE_BASE, battleMain.TurnCount);

    public int ChoiceNextSpawnKindNumByTable() => GetChoiceCasheByCount(SPAWNTABLETYPE_BASE, battleMain.TurnCount + 1);

    private static int[] Repeat(Func<int, int> make) => [.. Enumerable.Range(0, SPAWNOBJECTTABLE_COUNT).Select(make)];

    /// <summary>
    /// Needs table 1000 to be drawn already; if set 0 has no blocks, each entry becomes 0.
    /// </summary>
    private int GetBaseKind(int i) => GetChoiceCasheByCount(SPAWNTABLETYPE_BLOCKSETTYPECACHE_START, i);

    private void MakeSpawnSetListCache(int set, RandomSource random)
    {
        // A set without blocks gives null and gets no table, so its count reads as 0.
        if (SpawnSetDatas_ForLoad.MakeSpawnSetListCache(set, random) is { } cache)
            _tables[SPAWNTABLETYPE_BLOCKSETTYPECACHE_START + set] = cache;
    }
}
