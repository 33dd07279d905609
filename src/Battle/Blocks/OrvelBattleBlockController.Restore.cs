/*
 * Rebuilds blocks and disturbances from log entries, finding the original by the way the object
 * was first chosen. RefleshGenerateOne restores into this battle's own structure and keeps the id
 * counter ahead, while MakeByLog fills another field from a given pool and leaves this
 * controller's list and counter alone. Both rely on FindOriginal for blocks and give up quietly
 * when it finds nothing.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Makes the objects of a logged turn anew.</summary>
public partial class OrvelBattleBlockController
{
    public void RefleshGenerateOne(OrvelObjectLogManager.OrvelObjectLogData orvelObjectLogData)
    {
        if (orvelObjectLogData.objecttype == OrvelObjectLogManager.ORVELOBJ_LOGDATA_OBJTYPE_DISTURBOBJ)
        {
            Statuses.RockSpawnByLog(orvelObjectLogData);
            return;
        }
        if (FindOriginal(orvelObjectLogData) is not { } original)
            return;
        var block = BlockPool.Get(original, orvelObjectLogData.position + battleMain.AddgeneOrvelObjectPosition);
        block.Object.Layer = ObjectLayer.Named(OrvelObjectBase.INGAMEBLOCK_LAYER_VISIBLE);
        block.SetBattle(battleMain);
        SetGenerateObjectInit(block);
        // Comes after the general set-up, which may turn the first block and sets its index, so
        // the logged state is applied last.
        orvelObjectLogData.ApplyTo(block, battleMain);
        block.SetId(orvelObjectLogData.id);
        // Restoring id 12 while the counter is at 5 moves it to 13; a lower id leaves it
        // unchanged.
        _nextId = Math.Max(_nextId, block.id + 1);
    }

    /// <summary>A block, or what a disturbance has left, for another field than this battle's.</summary>
    public OrvelObjectBase? MakeByLog(OrvelObjectLogManager.OrvelObjectLogData logged, SceneObject parent, BlockPool pool)
    {
        OrvelObjectBase? original = logged.objecttype == OrvelObjectLogManager.ORVELOBJ_LOGDATA_OBJTYPE_DISTURBOBJ
            ? Statuses.FieldStatusViewManagerObj.FindFalling(logged.spawnKindNum) : FindOriginal(logged);
        if (original == null)
            return null;
        var made = pool.Get(original, parent);
        made.SetId(logged.id);
        (made as DisturbOrvelObject)?.Land();
        if (made is OrvelObject block)
        {
            (block.spawnKindNum, block.spawnType, block.spawnTypeNum) = (logged.spawnKindNum, logged.spawnType, logged.spawnTypeNum);
            if (logged.isRock)
                block.SetRock();
        }
        return made;
    }

    /// <summary>The block that a skill or a disturbance had chosen. Kinds of the set that stands for the usual one are found there.</summary>
    protected OrvelObject? ChoiceNextSpawnByOtherTableUseSpawnType(int spawnTypeNum)
    {
        // The number is split into a set and a place by the list's key factor. For the base set
        // only the place is looked up; for others the whole number is the key.
        var (set, place) = Math.DivRem(spawnTypeNum, OrvelObjectSpawnSetList.SPAWNTABLE_LISTKEYFACTOR);
        return SpawnSetDatas_ForLoad.GetChoicedListOneByNum(set == OrvelObjectSpawnSetList.SPAWNTABLE_LISTKEYBYBASE ? place : spawnTypeNum);
    }

    /// <summary>
    /// The spawn type decides which number counts: spawnTypeNum for changed blocks, spawnKindNum
    /// for usual ones. Made ground needs neither.
    /// </summary>
    private OrvelObject? FindOriginal(OrvelObjectLogManager.OrvelObjectLogData logged) => logged.spawnType switch
    {
        BLOCK_SPAWNTYPE_ActiveSkillChange when logged.spawnTypeNum == 0 => Statuses.FieldStatusViewManagerObj.DisturbCometPrefab, // alone of them, it comes from no set
        BLOCK_SPAWNTYPE_ENEMYATTACK_CHANGE or BLOCK_SPAWNTYPE_ENEMYATTACK_BIG or BLOCK_SPAWNTYPE_ActiveSkillChange => ChoiceNextSpawnByOtherTableUseSpawnType(logged.spawnTypeNum),
        BLOCK_SPAWNTYPE_ActiveSkillMakeGround => Statuses.FieldStatusViewManagerObj?.SkillMakeGroundPrefab,
        _ => SpawnSetDatas_ForLoad.GetChoicedListOneByNum(logged.spawnKindNum),
    };
}
