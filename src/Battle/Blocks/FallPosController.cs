using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The place from which blocks fall; it rises with the structure.</summary>
public sealed class FallPosController : Component
{
    /// <summary>New blocks hang over this point.</summary>
    public SceneObject FallPosPoint { get; set; } = null!;

    /// <summary>Shown where a block appears, and where one lands.</summary>
    public SceneObject? BlockSpawnEffectParticle { get; set; }
    public SceneObject? BlockLandEffectParticle { get; set; }

    public void ShowSpawn(Vector2 place) => Play(BlockSpawnEffectParticle, place);

    public void ShowLanding(Vector2 place) => Play(BlockLandEffectParticle, place);

    private static void Play(SceneObject? effect, Vector2 place)
    {
        if (effect == null)
            return;
        effect.WorldPosition = place;
        effect.IsOn = false;
        effect.IsOn = true;
    }
}
