using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Makes every block anew and ends it when it comes back.</summary>
public sealed class BlockGeneratorCore : IBlockPool
{
    public T Get<T>(T original, SceneObject? parent) where T : OrvelObjectBase
    {
        var block = original.Copy(parent);
        block.Object.Name = original.Object.Name;
        return block;
    }

    public void Return(OrvelObjectBase block, float after)
    {
        if (after > 0)
            block.Object.Destroy(after);
        else
            block.Object.Destroy();
    }
}
