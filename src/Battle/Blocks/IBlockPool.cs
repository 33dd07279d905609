using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Hands out blocks like their originals, and takes them back.</summary>
public interface IBlockPool
{
    T Get<T>(T original, SceneObject? parent) where T : OrvelObjectBase;

    /// <param name="after">Scaled seconds until the block is gone.</param>
    void Return(OrvelObjectBase block, float after);
}
