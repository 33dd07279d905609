/*
 * Chooses, makes and shows the block of each turn and the preview of the following one.
 * NextGenerate picks a SpawnChoice from the usual table, from a skill's attribute lock or from an
 * enemy's table; HangUp takes it from the pool and adds it to the structure, hidden. A coroutine
 * then shows it, either plainly or through a change effect that swaps two blocks. Both take
 * SpawnHolds while they run. The block becomes the player's only when PutInHand sets
 * GeneOrvelObject and MovableOrvelObject.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The turn's block, and the one that comes after it.</summary>
public partial class OrvelBattleBlockController
{
    private const float AppearTime = 1 / 6f, ChangeTime = 1.75f;

    /// <summary>Makes the turn's block. It shows itself a moment later, or when its change has been shown.</summary>
    public OrvelObject NextGenerate()
    {
        // HangUp names the last block again further down, but the held and movable ones stay empty
        // until PutInHand, so a call to SetFallStatus before then does nothing.
        LastSpawnOrvelObject = GeneOrvelObject = MovableOrvelObject = null;
        _madeGroundThisTurn = false;
        Statuses.Fog_SetPos();
        Statuses.DisturbHorizonLaser_ResetPos();
        Statuses.DisturbHorizonLaser_ViewPause(false);
        var attributeLock = Statuses.GetFieldStatus_BlockChange_ActiveSkill();
        if (attributeLock != null)
            CountAttributeLock(attributeLock);
        // The usual choice is made even when an enemy changes the block: it is the fallback, and
        // also the block seen before the change.
        var usual = attributeLock != null ? ChooseLocked(attributeLock, turnOffset: 0) : Choose(ChoiceSpawnKindNumByTable());
        var change = Statuses.GetFieldStatus_BlockChangeByEnemy();
        var block = HangUp(change != null ? ChoiceNextSpawnByOtherTable(0) ?? usual : usual);
        SetNextBlock(ChooseFollowing(attributeLock));
        BlockSpawnEffectStart(block.Object.WorldPosition);
        if (block.isAerialRock)
            battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_ORVELFIX);
        if (change != null)
            ChangeByEnemy(Take(usual), block, change);
        else
            battleMain.Start(SpawnedBlockWait(AppearTime, block));
        // Comes after the choices, which read the statuses as they stand at the start of the turn.
        Statuses.FieldStatusTurnUpdateForSpawnBlock();
        battleMain.PlayedVoicePriority = 0;
        return block;
    }

    /// <summary>The block that an enemy or the stage puts in the place of the turn's own. The block keeps its own where nothing is named.</summary>
    protected SpawnChoice? ChoiceNextSpawnByOtherTable(int turnOffset)
    {
        // A change from any other source gives null, and NextGenerate then keeps the usual choice.
        if (Statuses.GetFieldStatus_BlockChangeByEnemy() is not { SourceType: FieldStatusManager.FieldStatus.FIELD_SOURCETYPE_ENEMY or FieldStatusManager.FieldStatus.FIELD_SOURCETYPE_STAGEGIMMIC } status)
            return null;
        var set = (int)status.SettedEffectPower;
        var count = GetChoiceBlockSetCasheListCount(set);
        if (count == 0)
            return null;
        // The turn and the offset go into the last argument, so the draw is tied to the turn it is
        // for. The remainder fits the number to the set: 437 with 5 blocks gives place 2.
        var drawn = battleMain.RandamRangeForMultiInt(0, 1000, battleMain.TurnCount + INGAME_RANDOMSEED_TYPE_BASE_CHANGEBLOCK_CHOICE + turnOffset);
        return Choose(GetChoiceBlockSetCasheByCount(set, drawn % count), 0, Statuses.GetBlockSpawnTableTypeByFieldStatus(status));
    }

    /// <summary>The block is the player's now, and always to be seen.</summary>
    public void PutInHand(OrvelObject block)
    {
        block.Object.IsOn = true;
        battleMain.OrvelBattleTouchManagerObj.TapStatusReset();
        GeneOrvelObject = MovableOrvelObject = block;
        Statuses.StartFallCount();
    }

    /// <summary>Shows the block that comes next.</summary>
    public void SetNextBlock(OrvelObject original)
    {
        // Leaves the shown block as it is; nothing is returned or taken.
        if (battleMain.IsMatchOpponentOrvel)
            return;
        if (NextBlockObj is { } old)
            BlockPool.Return(old);
        var point = battleMain.NextBlockSpawnPointObj.GetSpawnPointObject();
        NextBlockObj = BlockPool.Get(original, point);
        NextBlockObj.SetNextBlockView();
    }

    /// <summary>
    /// Goes by the usual table alone, even while a skill has locked the attribute;
    /// SetNextBlockForBlockChangeAttribute is the one that follows the lock.
    /// </summary>
    public void ResetNextBlock() => SetNextBlock(Choose(ChoiceNextSpawnKindNumByTable()).Original);

    public void SetNextBlockForBlockChangeAttribute(FieldStatusManager.FieldStatus fieldStatus) =>
        SetNextBlock(ChooseLocked(fieldStatus, turnOffset: 1).Original);

    /// <summary>Hangs a new block up over the structure, still unseen.</summary>
    private OrvelObject HangUp(SpawnChoice choice)
    {
        // Has to be set before Take, which places the block at this height.
        // SetGenerateObjectInitFall raises both afterwards by the room the block needs to turn.
        PivotHeight = GetFallPosY();
        var block = Take(choice);
        LastSpawnOrvelObject = block;
        battleMain.trickPlayControllerObj.ResetTrickPoint_IN_NextGenerate();
        battleMain.isGoalTurn = battleMain.isGoalTurnForAttack = false;
        block.Object.Layer = ObjectLayer.Named("FallObject");
        if (Statuses.SearchFieldStatus_Reverse(FieldStatusManager.FieldStatus.FIELDSTATUS_AERIALROCK) is { } inAir)
            block.SetAerialRock((int)inAir.SettedEffectPower);
        // The copies are taken before the offset is added to PivotHeight, so they start lower than
        // the block itself.
        Preview(block, choice);
        SetGenerateObjectInitFall(block);
        block.Object.IsOn = false;
        return block;
    }

    /// <summary>
    /// The block from before is only for show: it comes straight from Take, never enters
    /// SpawnorvelObjects, and goes back to the pool in the middle of the effect. The wait gets no
    /// block to show, because the effect does that; it only holds the turn.
    /// </summary>
    private void ChangeByEnemy(OrvelObject before, OrvelObject after, FieldStatusManager.FieldStatus change)
    {
        after.SetDropDamage(change.FallDamageRateType, change.FallDamage);
        before.Object.WorldPosition = after.Object.WorldPosition;
        before.Object.IsOn = false;
        BlockChangeStart(before, after, isByEnemy: true);
        battleMain.Start(SpawnedBlockWait(ChangeTime, null));
    }

    /// <summary>Holds the turn until a new block has come into view.</summary>
    private IEnumerator SpawnedBlockWait(float seconds, OrvelObject? appearing)
    {
        // Released when the coroutine ends, whether or not the block is still there.
        using var hold = SpawnHolds.Take("a new block");
        yield return Wait.Seconds(seconds);
        // The block may have been taken away during the wait.
        if (appearing.IsAlive())
            appearing.Object.IsOn = true;
    }

    private void BlockSpawnEffectStart(Vector2 position)
    {
        FallPosControllerObj.ShowSpawn(ToEffectCamera(position));
        battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_BLOCKAPPEAR);
    }

    /// <summary>
    /// The effects have a camera of their own, so a point goes from the field to the screen and
    /// from there into that camera's space.
    /// </summary>
    private Vector2 ToEffectCamera(Vector2 position) => battleMain.effect3DCamera.FromScreen(battleMain.mainCamera.ToScreen(position));

    /// <summary>Swaps one block for another behind a puff; the turn waits for it.</summary>
    private void BlockChangeStart(OrvelObject? before, OrvelObject after, bool isByEnemy) =>
        battleMain.Start(ShowBlockChange(before, after, isByEnemy));

    private IEnumerator ShowBlockChange(OrvelObject? before, OrvelObject after, bool isByEnemy)
    {
        // Not a using: the coroutine ends as soon as the effect has started, while the hold must
        // last until Change disposes of it.
        var hold = SpawnHolds.Take("the change of a block");
        yield return Wait.Seconds(AppearTime);
        // Without a block from before, as for made ground, something simply appears, and the sound
        // differs accordingly.
        before?.Object.IsOn = true;
        battleMain.PlaySEMain(before != null ? DefineAudio.ASSETNAME_SE_BLOCKCHANGE : DefineAudio.ASSETNAME_SE_BLOCKAPPEAR);
        var kind = isByEnemy ? EnemyDisturbEffectManager.EnemyDisturb.Blockchange_Main : EnemyDisturbEffectManager.EnemyDisturb.Blockchange_Attribute_Main;
        battleMain.uimanager.EnemyDisturbEffectManager.Play(kind, isOneShot: true, isByEnemy ? battleMain.enemyActionController.EnemyBlackBGEnd : null)
            .At(DisturbMoment.BlockChange, Change)
            .Object.WorldPosition = after.Object.WorldPosition;

        void Change()
        {
            battleMain.inGameMainQuakeControllerObj.StartBlockChangeQuake();
            // Either block can have gone since the effect began, so each is checked by itself, and
            // the hold is released in both cases.
            if (before.IsAlive())
                BlockPool.Return(before);
            if (after.IsAlive())
            {
                after.Object.IsOn = true;
                after.SetBlockChangeEnd(battleMain);
            }
            hold.Dispose();
        }
    }

    /// <summary>
    /// The following block is locked only if the skill lasts beyond this turn: with EffectTurn 2 it
    /// still is, with 1 it comes from the usual table.
    /// </summary>
    private OrvelObject ChooseFollowing(FieldStatusManager.FieldStatus? attributeLock) =>
        attributeLock is { EffectTurn: >= 2 } ? ChooseLocked(attributeLock, turnOffset: 1).Original : Choose(ChoiceNextSpawnKindNumByTable()).Original;

    /// <summary>A skill has fixed the attribute of the blocks for some turns.</summary>
    private SpawnChoice ChooseLocked(FieldStatusManager.FieldStatus status, int turnOffset)
    {
        var original = Statuses.GetFieldStatusBlockChangeSpawnBlock(status, battleMain.TurnCount + turnOffset, out var kind, turnOffset);
        // Where the skill names no block for that turn, the usual table decides, and the choice
        // counts as a normal one.
        return original != null ? new SpawnChoice(original, 0, BLOCK_SPAWNTYPE_ActiveSkillChange, kind) : Choose(ChoiceSpawnKindNumByTable());
    }

    private SpawnChoice Choose(int kind) => Choose(kind, kind, BLOCK_SPAWNTYPE_NORMAL);

    private SpawnChoice Choose(int kind, int tableKind, int type)
    {
        var original = SpawnSetDatas_ForLoad.GetChoicedListOneByNum(kind) ?? throw new InvalidOperationException($"No set has the block {kind}.");
        // A normal choice carries its kind as the table kind and 0 at the end. One from another
        // table keeps its kind in the last place, since the table kind doesn't tell it.
        return new SpawnChoice(original, tableKind, type, type == BLOCK_SPAWNTYPE_NORMAL ? 0 : kind);
    }

    /// <summary>
    /// Gives a marked block above the middle of the ground at the current PivotHeight. It has no
    /// new id and is not in SpawnorvelObjects yet; the caller sees to that if the block is to
    /// count.
    /// </summary>
    private OrvelObject Take(SpawnChoice choice)
    {
        var block = BlockPool.Get(choice.Original, new Vector2(battleMain.baseGroundManager.Object.WorldPosition.X, PivotHeight));
        choice.Mark(block, battleMain.TurnCount);
        block.SetBattle(battleMain);
        return block;
    }

    private void CountAttributeLock(FieldStatusManager.FieldStatus status)
    {
        if (battleMain.IsMatchOpponentOrvel)
            return;
        // The current turn is already taken off: an EffectTurn of 3 shows 2, and at 1 the display
        // goes to 0 and the lock is hidden.
        battleMain.NextBlockSpawnPointObj.SetTurnNumber(status.EffectTurn - 1);
        if (status.EffectTurn == 1)
            battleMain.NextBlockSpawnPointObj.HideBlockAttributeLock();
    }

    /// <summary>The guide follows the block, and two copies show where it would land.</summary>
    private void Preview(OrvelObject block, SpawnChoice choice)
    {
        ForGuideOrvelObject = block;
        // The copies of the last block go back first. The new ones stay out of SpawnorvelObjects,
        // so heights and settling don't take them for real blocks.
        foreach (var old in (OrvelObject?[])[ForShadowOrvelObject, ForShadowOrvelObjectView])
            if (old.IsAlive())
                BlockPool.Return(old);
        ForShadowOrvelObject = Take(choice);
        ForShadowOrvelObject.SetShadow();
        ForShadowOrvelObjectView = Take(choice);
        ForShadowOrvelObjectView.SetShadowView();
    }
}
