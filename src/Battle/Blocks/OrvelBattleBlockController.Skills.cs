/*
 * Brings in blocks outside the usual turn: a changed held block, one dropped by an enemy's aim, a
 * comet and ground made by a skill. Comet and ground arrive ready-made and pass through
 * PutIntoPlay, which registers them and marks them as ignored; the others are chosen here and
 * taken from the pool. Changes run through BlockChangeStart. _madeGround and _madeGroundThisTurn
 * remember the latest ground, and NextGenerate clears the flag each turn.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Blocks that skills and disturbances bring into play.</summary>
public partial class OrvelBattleBlockController
{
    private const float RoomAboveGround = 0.05f;

    private OrvelObject? _madeGround;
    private bool _madeGroundThisTurn;

    /// <summary>A skill has fixed the attribute of the blocks: the held one changes in the player's hand.</summary>
    public IEnumerator ActiveSkillBlockChangeBlockGenerateWait()
    {
        // Needs a held block and an active attribute lock; neither is checked.
        var before = GeneOrvelObject!;
        // With no held block, SetFallStatus returns at once, so the old one can't be dropped
        // during the change.
        GeneOrvelObject = MovableOrvelObject = null;
        // Only leaves the list here, before HangUp counts it for the new block's index. The old
        // block is still shown, and the change effect returns it to the pool.
        SpawnorvelObjects.Remove(before);
        var after = HangUp(ChooseLocked(Statuses.GetFieldStatus_BlockChange_ActiveSkill()!, turnOffset: 0) with { TableKind = before.spawnKindNum });
        after.Object.WorldPosition = after.Object.WorldPosition with { X = before.Object.WorldPosition.X };
        BlockChangeStart(before, after, isByEnemy: false);
        yield return battleMain.Start(SpawnedBlockWait(ChangeTime, null));
        // The effect may outlast the fixed wait, so the new block is handed over only when nothing
        // holds the turn any more.
        while (isSpawnedBlockAction)
            yield return null;
        PutInHand(after);
    }

    /// <summary>A block falls from where an enemy has aimed at the structure.</summary>
    public void LockOnBlockGenelate(DisturbLockOnBlockSpawner spawnerObj)
    {
        var status = spawnerObj.Manage_fieldStatus;
        var block = Take(ChooseLocked(status, turnOffset: 0));
        block.Object.WorldPosition = spawnerObj.GetSpawnPos();
        block.SetDropDamage(status.FallDamageRateType, status.FallDamage);
        block.Object.Layer = ObjectLayer.Named("FallObject");
        SetGenerateObjectInit(block);
        SetNewOrvelObjectId(block);
        block.Object.IsOn = false;
        BlockSpawnEffectStart(block.Object.WorldPosition);
        // SetFallStatus drops whatever GeneOrvelObject names, so this block must be put there
        // before DropLockOnBlock gets to it.
        GeneOrvelObject = LastSpawnOrvelObject = block;
        MovableOrvelObject = null;
        battleMain.Start(DropLockOnBlock(block));
    }

    /// <summary>A heavy block that counts for nothing; a disturbance has made it.</summary>
    public void CometBlockGenelate(OrvelObject geneobj, float massupparam, int falldamageratetype, int falldamagevalue)
    {
        // PutIntoPlay writes a spawnTypeNum of 0, and FindOriginal knows a comet in the log by
        // just that together with this type. It also stops the body, so the body is made live only
        // afterwards.
        PutIntoPlay(geneobj, BLOCK_SPAWNTYPE_ActiveSkillChange);
        geneobj.SetMassUp(massupparam);
        geneobj.SetDropDamage(falldamageratetype, falldamagevalue);
        geneobj.Object.Layer = ObjectLayer.Named("FallObject");
        geneobj.Body.IsLive = true;
        geneobj.isFall = true;
        battleMain.isWarningFallBlock = false;
        battleMain.Multi_ShareFallPosStart();
        BlowAway(geneobj);
    }

    /// <summary>The skill that makes ground replaces what it has made in the same turn.</summary>
    public void Skill_MakeGroundRemoveOld()
    {
        // Ground from an earlier turn stays in the structure and is only forgotten here.
        if (_madeGroundThisTurn && _madeGround is { } old)
            RemoveBlock(old, 0);
        _madeGround = null;
    }

    public void Skill_MakeGroundGenelate(OrvelObject geneobj)
    {
        PutIntoPlay(geneobj, BLOCK_SPAWNTYPE_ActiveSkillMakeGround);
        geneobj.SetRock();
        (geneobj.isHitGround, geneobj.isFall, geneobj.isSetted) = (true, false, true);
        // Hidden until the change effect reaches its moment and switches it on, though it already
        // counts as settled.
        geneobj.Object.IsOn = false;
        (_madeGround, _madeGroundThisTurn) = (geneobj, true);
        LiftHeldAbove(geneobj);
        BlockChangeStart(null, geneobj, isByEnemy: false);
    }

    /// <summary>The held block can still be turned over what has grown below it.</summary>
    private void LiftHeldAbove(OrvelObject ground)
    {
        if (GeneOrvelObject is not { } held)
            return;
        var size = held.Collider.Bounds.Size;
        // Half the longer side clears the block at a quarter turn: ground up to 10 and a block of
        // 2 by 4 give 10 + 2 + 0.05 = 12.05. The pivot is only ever raised, so one at 15 stays
        // there.
        var lowest = GetBlockMaxYPos(ground).Y + MathF.Max(size.X, size.Y) / 2 + RoomAboveGround;
        PivotHeight = MathF.Max(PivotHeight, lowest);
        held.Object.WorldPosition = held.Object.WorldPosition with { Y = PivotHeight };
    }

    public void Skill_ChangeAdhesiveBlock()
    {
        // The held block is its own replacement, so nothing goes back to the pool; the effect
        // plays and SetBlockChangeEnd runs on the same block.
        if (GeneOrvelObject is { } held)
            BlockChangeStart(null, held, isByEnemy: false);
    }

    private void PutIntoPlay(OrvelObject block, int type)
    {
        block.Object.Depth = NextDepth;
        SetNewOrvelObjectId(block);
        block.isIgnoreOrvelBlock = true;
        block.SetBattle(battleMain);
        (block.spawnCount, block.spawnKindNum, block.spawnType, block.spawnTypeNum) = (battleMain.TurnCount, 0, type, 0);
        SetGenerateObjectInit(block);
        block.Stop();
    }

    private IEnumerator DropLockOnBlock(OrvelObject block)
    {
        yield return battleMain.Start(SpawnedBlockWait(AppearTime, block));
        SetFallStatus(block.Object.WorldPosition);
        // SetFallStatus has just set this. Cleared again, it makes MakeWay do nothing, so this
        // extra block doesn't call for a new one.
        IsGeneReady = false;
    }
}
