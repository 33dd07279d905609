/*
 * Looks each frame for the first touch that has just begun, copies the model effect to that place
 * and has the copy destroyed when its particles end. The return after it limits this to one effect
 * a frame, even when several fingers land together.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Sparkles where the player touches the screen, except where he builds or reads.</summary>
public sealed class TapEffect : Component
{
    private SceneObject tapEffectGO = null!;

    protected override void OnFrame()
    {
        if (FadeManager.IsNoUseTapScene(Scenes.Active))
            return;
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase != TouchPhase.Began)
                continue;
            var effect = tapEffectGO.Copy(Object);
            effect.Position = Object.FromScreen(touch.Position);
            effect.IsOn = true;
            effect.Get<Particles>()!.Ended.Add(effect.Destroy);
            return;
        }
    }
}
