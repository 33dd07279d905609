using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Holds effects that fill a part of the picture. Each begins whenever it is switched on.</summary>
public abstract class EffectPlacer : Component, IForShow
{
    private protected static void Light(SceneObject? effect)
    {
        if (effect == null)
            return;
        effect.IsOn = false;
        effect.IsOn = true;
    }
}
