/*
 * Checks that a block given back to the pool is handed out again with nothing left of its former
 * use. The test describes a fresh block, changes much of its state, returns it and compares the
 * descriptions.
 */
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

public sealed class BlockPoolTests : BattleTest
{
    [Fact]
    public void A_used_block_comes_again_like_new()
    {
        Begin();
        var pool = new BlockPool();
        pool.SetMode(BlockPool.Mode.Pool);
        var original = Blocks.SpawnSetDatas_ForLoad.GetChoicedListOneByNum(0)!;
        var (block, other) = (pool.Get(original), pool.Get(original));
        var untouched = Describe(block);
        block.SetNextBlockView();
        block.SetAdhesiveBlock(3);
        block.SetFreeze(2);
        block.SetMassUp(9);
        block.SetDropDamage(1, 500);
        block.Picture.Color = new Color(0.5f, 0.5f, 0.5f, 0.5f);
        block.Body.FreezesX = block.Body.FreezesAngle = true;
        block.Object.Angle = 77;
        block.Object.Depth = -0.5f;
        block.OnCollisionEnter2DEx(other.Object, null, default);

        pool.Return(block);
        Assert.False(block.Object.IsOn);
        Assert.Same(block, pool.Get(original));
        Assert.Equal(untouched, Describe(block));
        // The reused block is out again, so the pool must not give it to a second user.
        Assert.NotSame(block, pool.Get(original));
    }

    /// <summary>
    /// Takes the count of the hit list, since a kept reference to the list would change along with
    /// the block.
    /// </summary>
    private static object Describe(OrvelObject x) =>
        (x.Object.IsOn, x.Object.Angle, x.Object.Depth, x.Object.Layer, x.Collider.IsOn, x.Body.Mass, x.Body.IsLive, x.Body.FreezesX, x.Body.FreezesAngle,
            (x.Picture.SortingLayer, x.Picture.Order, x.Picture.Color, x.Looks), (x.isDisturbDropDamage(), x.isNextBlock, x.isHitGround, x.IsAdhesive, x.isFreeze, x.HitObjectList.Count));
}
