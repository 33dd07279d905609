using Orvel.Engine;

namespace Orvel.InGame;

public static class OrvelBattleUtility
{
    private const float Mass = 1.5f, LinearDamping = 2, AngularDamping = 15;
    private const float FadeInTime = 0.3f;

    public static readonly Surface Rough = new(Friction: 1), Icy = new(Friction: 0);

    /// <summary>A new block hangs still until it is dropped.</summary>
    public static void SetInitRigitBody(OrvelObjectBase block)
    {
        var body = block.Body;
        (body.IsLive, body.Mass, body.LinearDamping, body.AngularDamping) = (false, Mass, LinearDamping, AngularDamping);
        body.FreezesX = body.FreezesAngle = false;
    }

    /// <summary>Hides an object with all below it at once, or lets it fade in.</summary>
    public static void Hide(SceneObject x, bool isHidden)
    {
        Tween.StopAll(x);
        Tween.Fade(x, isHidden ? 0 : 1, isHidden ? 0 : FadeInTime);
    }
}
