using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Where all blocks of a battle come from. Where drops are tried out by the hundred, used ones come again.</summary>
public sealed class BlockPool
{
    private IBlockPool _core = new BlockGeneratorCore();

    /// <summary>Blocks for the field are made below what they fall on.</summary>
    public SceneObject? Ground { get; set; }

    public enum Mode
    {
        Generator = 0,
        Pool = 1,
    }

    /// <summary>Blocks that are out already end when they come back.</summary>
    public void SetMode(Mode mode) => _core = mode == Mode.Pool ? new BlockPoolCore() : new BlockGeneratorCore();

    public T Get<T>(T original, SceneObject? parent = null) where T : OrvelObjectBase => _core.Get(original, parent);

    /// <summary>A block for the field.</summary>
    public T Get<T>(T original, Vector2 position) where T : OrvelObjectBase
    {
        var block = Get(original, Ground);
        block.Object.WorldPosition = position;
        block.Object.Jump();
        return block;
    }

    public void Return(OrvelObjectBase block, float after = 0) => _core.Return(block, after);
}
