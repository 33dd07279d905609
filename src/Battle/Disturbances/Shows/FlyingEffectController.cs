using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Shows something that comes flying and then stays over the field. The enemies' turn waits until it is there.</summary>
public abstract class FlyingEffectController : DisturbEffectControllerBase
{
    protected const float FlightTime = 1.5f;

    private bool _isFlying;

    /// <summary>The clip only shows how it comes; it is not there yet.</summary>
    public override void EnemyDisturb_BlackBGEnd()
    {
        if (!_isFlying)
            base.EnemyDisturb_BlackBGEnd();
    }

    /// <param name="place">Beside the camera, with which it moves from now on.</param>
    /// <param name="tilt">Degrees by which it leans into the way.</param>
    private protected void Fly(Vector2 place, float wait, float tilt)
    {
        _isFlying = true;
        Start(FlyTo(place, wait, tilt));
    }

    private protected virtual void Arrive() => TellOver();

    private IEnumerator FlyTo(Vector2 place, float wait, float tilt)
    {
        yield return Wait.Seconds(wait);
        var from = Object.Position;
        for (var time = 0f; time < FlightTime; time += Clock.FrameTime)
        {
            var turn = time / FlightTime * MathF.PI;
            Object.Position = Vector2.Lerp(from, place, (1 - MathF.Cos(turn)) / 2);
            Object.Angle = MathF.Sin(turn) * (place.X > from.X ? -tilt : tilt);
            yield return null;
        }
        (Object.Position, Object.Angle) = (place, 0);
        Arrive();
    }
}
