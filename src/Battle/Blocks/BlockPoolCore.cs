/*
 * Lends out blocks and takes them back, with one stack of free copies for each original. Get
 * renews a free copy or has the generator make one, and Return switches a block off and puts it on
 * the stack of the original it was copied from.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Keeps the blocks that come back, switched off, and hands them out again as if they were new.</summary>
public sealed class BlockPoolCore : IBlockPool
{
    private readonly BlockGeneratorCore _generator = new();
    private readonly Dictionary<OrvelObjectBase, Stack<OrvelObjectBase>> _free = [];
    private readonly Dictionary<OrvelObjectBase, OrvelObjectBase> _originals = [];

    public T Get<T>(T original, SceneObject? parent) where T : OrvelObjectBase
    {
        if (!_free.TryGetValue(original, out var free))
            _free[original] = free = [];
        if (free.TryPop(out var used))
            return Renew((T)used, original, parent);
        var block = _generator.Get(original, parent);
        _originals[block] = original;
        return block;
    }

    public void Return(OrvelObjectBase block, float after)
    {
        // A block that this pool didn't make has no stack and goes to the generator to be
        // destroyed. A delayed return comes back here with 0, and a block already on its stack
        // isn't pushed twice, or two callers would get it.
        if (!_originals.TryGetValue(block, out var original))
            _generator.Return(block, after);
        else if (after > 0)
            Delay.Call(() => Return(block, 0), after, scaled: true, block.Object);
        else if (!_free[original].Contains(block))
        {
            block.StopRoutines();
            block.Object.IsOn = false;
            _free[original].Push(block);
        }
    }

    /// <summary>
    /// Takes place and collider settings from the original before the block is switched on and
    /// initialized.
    /// </summary>
    private static T Renew<T>(T block, T original, SceneObject? parent) where T : OrvelObjectBase
    {
        block.Object.SetParent(parent);
        (block.Object.Position, block.Object.Angle, block.Object.Depth) = (original.Object.Position, original.Object.Angle, original.Object.Depth);
        (block.Collider.IsOn, block.Collider.IsArea) = (original.Collider.IsOn, original.Collider.IsArea);
        block.Object.IsOn = true;
        block.Initialize();
        block.Stop();
        return block;
    }
}
