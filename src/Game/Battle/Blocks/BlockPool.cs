/*
 * Copies blocks from an original and, while IsReusing is on, keeps returned ones in a stack for
 * each original. Get looks into that stack before it has Make copy a new block. Make notes which
 * original a copy came from, and Return needs that note to find the right stack; without it the
 * block is destroyed.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Hands out blocks and takes them back. A solo battle makes each one anew; where drops are tried out by the hundred, used
/// ones come again.
/// </summary>
public sealed class BlockPool
{
    private readonly Dictionary<OrvelObjectBase, Stack<OrvelObjectBase>> _free = [];
    private readonly Dictionary<OrvelObjectBase, OrvelObjectBase> _originals = [];

    /// <summary>Blocks that come back are handed out again.</summary>
    public bool IsReusing { get; init; }

    public T Get<T>(T original, SceneObject? parent = null) where T : OrvelObjectBase
    {
        if (!_free.TryGetValue(original, out var free) || !free.TryPop(out var block))
            return Make(original, parent);
        // A used block still hangs where its last use left it; a new one gets its parent in Make.
        block.Object.SetParent(parent);
        block.Initialize();
        return (T)block;
    }

    public T Get<T>(T original, Vector2 position) where T : OrvelObjectBase
    {
        var block = Get(original);
        block.Object.WorldPosition = position;
        block.Object.Jump();
        return block;
    }

    /// <summary>
    /// With a delay, a reusable block comes through here a second time with none, and only then
    /// goes onto the stack. One that already lies there is passed over, or two calls of Get would
    /// hand out the same block.
    /// </summary>
    public void Return(OrvelObjectBase block, float after = 0)
    {
        if (!IsReusing || !_originals.TryGetValue(block, out var original))
            End(block.Object, after);
        else if (after > 0)
            Delay.Call(() => Return(block), after, scaled: true, block.Object);
        else if (!_free[original].Contains(block))
        {
            block.StopRoutines();
            block.Object.IsOn = false;
            _free[original].Push(block);
        }
    }

    private static void End(SceneObject block, float after)
    {
        if (after > 0)
            block.Destroy(after);
        else
            block.Destroy();
    }

    private T Make<T>(T original, SceneObject? parent) where T : OrvelObjectBase
    {
        var block = original.Copy(parent);
        block.Object.Name = original.Object.Name;
        if (IsReusing)
        {
            _originals[block] = original;
            // Return reads the stack without asking whether there is one, so it is made here;
            // TryAdd keeps one that earlier copies already use.
            _free.TryAdd(original, []);
        }
        return block;
    }
}
