/*
 * Puts blocks into the structure, lets the held one fall and takes objects out again.
 * SpawnorvelObjects is the shared list behind all of it: SetGenerateObjectInit adds to it and
 * TakeOut removes from it, while settling, height queries and locking read it. A drop goes through
 * SetFallStatus, which frees the body, restarts the settling check and then lets the field
 * statuses act on the block. GeneOrvelObject must be set before that call, or nothing is dropped.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Placing, dropping and taking away.</summary>
public partial class OrvelBattleBlockController
{
    /// <summary>Room above and below a block that turns, as a share of its longer side.</summary>
    private const float TurningRoom = 0.5f * 1.5f;

    /// <summary>
    /// The index is the count before the block is added, so the first block gets 0 and the third
    /// gets 2. TakeOut does not renumber those that remain.
    /// </summary>
    public void SetGenerateObjectInit(OrvelObject block)
    {
        OrvelBattleUtility.SetInitRigitBody(block);
        block.spawnTableIndex = SpawnorvelObjects.Count;
        // The extra quarter turn is only for the first object on the stage, so the count must be
        // read before the block is added.
        if (SpawnorvelObjects.Count == 0 && battleMain.InGameTutorialManagerObj.isTutorialStep_Battle2())
            block.Object.Angle += 90;
        SpawnorvelObjects.Add(block);
    }

    /// <summary>
    /// Expects the block to hang at GetFallPosY() already, as HangUp leaves it, because the offset
    /// is added to its position while PivotHeight is worked out anew. A block of 2 by 4 with a
    /// spawnOffsetY of 1 rises by 1 + 4 * 0.75 = 4.
    /// </summary>
    public void SetGenerateObjectInitFall(OrvelObject block)
    {
        var size = block.Collider.Bounds.Size;
        var offset = block.spawnOffsetY + MathF.Max(size.X, size.Y) * TurningRoom;
        PivotHeight = GetFallPosY() + offset;
        block.Object.Position += new Vector2(0, offset);
        SetGenerateObjectInit(block);
        SetNewOrvelObjectId(block);
    }

    /// <summary>
    /// Ids rise by one with each call. RefleshGenerateOne moves _nextId past the ids it restores,
    /// so that new ones don't collide with them.
    /// </summary>
    public void SetNewOrvelObjectId(OrvelObjectBase block) => block.SetId(_nextId++);

    /// <summary>Lets go of the held block at a point.</summary>
    public void SetFallStatus(Vector2 v)
    {
        if (GeneOrvelObject is not { } block)
            return;
        battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_BLOCKDROP);
        LetFall(block, v);
        battleMain.playerActionController.AddTensionAttackGauge(block);
        battleMain.BeginnerSupportManagerObj.ResetByTurn();
        // Clears the counters of the last fall; with _stillCount still at its limit, CheckMove
        // would report rest at once.
        StartSettling();
        // Allows MakeWay to clear IsGene later and so call for the next block.
        IsGeneReady = true;
        battleMain.isFieldResetTurn = battleMain.isBlockFallTurn = battleMain.isWarningFallBlock = false;
        battleMain.trickPlayControllerObj.StartRoll(block);
        battleMain.Multi_ShareFallPosStart();
        PrepareField(block);
        battleMain.uiController.SetEnableMenuButton(false);
    }

    public void SetFieldStatusResetByBlockFall() => Statuses.SetEnableBumperCollision(true);

    /// <summary>Makes the whole structure live, so that it can settle anew.</summary>
    public void SetupOrvelObjectsForRigidMove()
    {
        foreach (var placed in SpawnorvelObjects)
            placed.SetLive(exceptSetted: GeneOrvelObject);
        SetFieldStatusResetByBlockFall();
    }

    /// <summary>Takes an object out of the structure; answers its former place, or -1.</summary>
    /// <param name="delayTime">Seconds until the object ends; a negative one leaves it.</param>
    public int RemoveBlock(OrvelObjectBase block, float delayTime)
    {
        var place = TakeOut(block, delayTime);
        // Only objects that were really in the structure are noted, so a second removal adds no
        // second id.
        if (place >= 0)
            RemovedBlockIdList.Add(block.id);
        return place;
    }

    /// <summary>
    /// Unlike RemoveBlock, leaves no id in RemovedBlockIdList.
    /// </summary>
    public int RemoveBlockByField(OrvelObjectBase block, float delayTime) => TakeOut(block, delayTime);

    public void DeleteSpawnObjectAll()
    {
        // Runs over a copy, because TakeOut shortens the list.
        foreach (var placed in SpawnorvelObjects.ToArray())
            TakeOut(placed, 0);
        if (GeneOrvelObject is { } held)
            BlockPool.Return(held);
        GeneOrvelObject = null;
    }

    public void SetClearEffectView(bool on)
    {
        IsClearEffectViewMode = on;
        SetVisibleBlockAll(!on);
    }

    public void SetVisibleBlockAll(bool visible)
    {
        var layer = ObjectLayer.Named(visible ? OrvelObjectBase.INGAMEBLOCK_LAYER_VISIBLE : OrvelObjectBase.INGAMEBLOCK_LAYER_UNVISIBLE);
        foreach (var placed in SpawnorvelObjects)
            OrvelBattleMain.SetLayerRecursively(placed.Object, layer);
    }

    /// <summary>Locks all blocks that have settled, one after the other.</summary>
    public void RockBlockAll(bool isSettled)
    {
        Lock(static _ => true);
        if (!isSettled)
            _lockAllEffect?.Invoke();
    }

    /// <summary>
    /// Attribute 0 stands for all blocks, and only then does isSettled matter: the effect for
    /// locking everything plays when it is false.
    /// </summary>
    public void RockBlockAttribute(int attribute, bool isSettled)
    {
        if (attribute == 0)
            RockBlockAll(isSettled);
        else
            Lock(x => x.attribute == attribute);
    }

    /// <summary>What enemies have dropped on the structure flies off.</summary>
    public void BlowOffDisturbances()
    {
        const float TimeOfFlight = 2.5f;
        var foot = battleMain.baseGroundManager.Object.WorldPosition;
        foreach (var dropped in SpawnorvelObjects.OfType<DisturbOrvelObject>().ToArray())
        {
            dropped.SetResetFieldExplosion(foot, dropped.Object.WorldPosition);
            // The object leaves the list at once, so it no longer counts for heights or settling,
            // but goes back to the pool only after its flight.
            RemoveBlock(dropped, TimeOfFlight);
        }
    }

    public void RockBlockAllForResultOrvelView(bool isSettled) => RockBlockAll(isSettled);

    /// <summary>
    /// The count rises only for blocks that get locked, so their delays run 0, 1, 2 without gaps,
    /// whatever lies between them. Blocks already locked, not settled or not meant lose their
    /// adhesive effect instead; ignored ones are left alone.
    /// </summary>
    private void Lock(Func<OrvelObject, bool> isMeant)
    {
        var count = 0;
        foreach (var block in Blocks)
        {
            if (block.isIgnoreOrvelBlock)
                continue;
            if (block is { isRock: false, isSetted: true } && isMeant(block))
                block.SetRockWithDelay(count++);
            else
                block.SetActiveAdhesivedConnectEffect(false);
        }
    }

    /// <summary>
    /// An object that isn't in the list gives -1 and is not returned to the pool either. With a
    /// negative delay it leaves the list but stays in the scene, and the caller has to deal with
    /// it.
    /// </summary>
    private int TakeOut(OrvelObjectBase block, float delayTime)
    {
        var place = SpawnorvelObjects.IndexOf(block);
        if (place < 0)
            return -1;
        SpawnorvelObjects.RemoveAt(place);
        // A block that is gone must not answer for the last one in CheckWarningFallBlock or
        // GetLastSpawnOrvelObjectPosition.
        if (LastSpawnOrvelObject == block)
            LastSpawnOrvelObject = null;
        if (delayTime >= 0)
            BlockPool.Return(block, delayTime);
        return place;
    }

    /// <summary>
    /// Ends the player's control: the movable block and the guide are cleared, but GeneOrvelObject
    /// still names the falling block.
    /// </summary>
    private void LetFall(OrvelObject block, Vector2 from)
    {
        block.Object.WorldPosition = from;
        block.Object.Depth = NextDepth;
        OrvelObjectNum++;
        block.Body.IsLive = true;
        block.isFall = true;
        MovableOrvelObject?.Stop();
        MovableOrvelObject = ForGuideOrvelObject = null;
    }

    /// <summary>What lies over the field acts on the falling block, or makes way for it.</summary>
    private void PrepareField(OrvelObject block)
    {
        Statuses.SetFallCountEnd();
        SetFieldStatusResetByBlockFall();
        BlowAway(block);
        // The fog lifts with the drop only in its last turn; in earlier turns it stays over the
        // field.
        if (Statuses.CheckFieldStatus(FieldStatusManager.FieldStatus.FIELDSTATUS_FOG) && Statuses.IsLastTurn(FieldStatusManager.FieldStatus.FIELDSTATUS_FOG))
            Statuses.FogViewOnOFF(false, null);
    }

    private void BlowAway(OrvelObject block)
    {
        if (Statuses.CheckFieldStatus(FieldStatusManager.FieldStatus.FIELDSTATUS_CROSS_WIND))
            block.DisturbForcePower = Statuses.GetCrossWind_ForcePower();
    }
}
