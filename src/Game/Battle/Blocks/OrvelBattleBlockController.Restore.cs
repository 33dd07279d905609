/*
 * Rebuilds one logged object with each call. Disturbing objects are left to Statuses; for others
 * FindOriginal chooses what to copy, the pool supplies the block, and the logged state and id are
 * put on after the common setup. Where no original is found, nothing is made.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Makes the objects of a logged turn anew.</summary>
public partial class OrvelBattleBlockController
{
    public virtual void RefleshGenerateOne(OrvelObjectLogManager.OrvelObjectLogData orvelObjectLogData)
    {
        if (orvelObjectLogData.objecttype == OrvelObjectLogManager.ORVELOBJ_LOGDATA_OBJTYPE_DISTURBOBJ)
        {
            Statuses.RockSpawnByLog(orvelObjectLogData);
            return;
        }
        if (FindOriginal(orvelObjectLogData) is not { } original)
            return;
        var block = BlockPool.Get(original, orvelObjectLogData.position + battleMain.AddgeneOrvelObjectPosition);
        // The pool has set the place in the world, and the change of parent must not move it.
        if (battleMain.physicsSimulateController.physicsParentTrans is { } parent)
            block.Object.SetParent(parent, keepWorldPlace: true);
        block.Object.Layer = ObjectLayer.Named(OrvelObjectBase.INGAMEBLOCK_LAYER_VISIBLE);
        block.SetBattle(battleMain);
        SetGenerateObjectInit(block);
        orvelObjectLogData.ApplyTo(block, battleMain);
        block.SetId(orvelObjectLogData.id);
        // Ids given later must lie above the restored ones: with _nextId at 5, a block of id 9
        // raises it to 10, and one of id 3 leaves it.
        _nextId = Math.Max(_nextId, block.id + 1);
    }

    /// <summary>
    /// In the last case the number may carry the base key in front: if the quotient shows it, only
    /// the remainder is looked up, otherwise the whole number.
    /// </summary>
    protected virtual OrvelObject? FindOriginal(OrvelObjectLogManager.OrvelObjectLogData logged) => logged.spawnType switch
    {
        BLOCK_SPAWNTYPE_NORMAL => SpawnSetDatas_ForLoad.GetChoicedListOneByNum(logged.spawnKindNum),
        BLOCK_SPAWNTYPE_ActiveSkillMakeGround => Statuses.FieldStatusViewManagerObj?.SkillMakeGroundPrefab,
        _ => SpawnSetDatas_ForLoad.GetChoicedListOneByNum(logged.spawnTypeNum / OrvelObjectSpawnSetList.SPAWNTABLE_LISTKEYFACTOR == OrvelObjectSpawnSetList.SPAWNTABLE_LISTKEYBYBASE
            ? logged.spawnTypeNum % OrvelObjectSpawnSetList.SPAWNTABLE_LISTKEYFACTOR
            : logged.spawnTypeNum),
    };
}
