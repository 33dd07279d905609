using System.Numerics;

namespace Orvel.InGame;

/// <summary>A firework ball comes down and waits in the air.</summary>
public sealed class DisturbFireWallBallEffectController : FlyingEffectController
{
    private static readonly Vector2 INITIAL_OFFSETPOS = new(0, 10);

    /// <param name="wait">Seconds; of several balls each comes a little later.</param>
    public void Init(Vector2 place, float wait)
    {
        Object.Position = place + INITIAL_OFFSETPOS;
        Fly(place, wait, tilt: 0);
    }
}
