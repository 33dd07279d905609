/*
 * Turns its object from the angle it had at the first frame, by the share of the round that Looper
 * hands to Show.
 */
namespace Orvel.Game;

/// <summary>Turns without end.</summary>
public class LoopRotationObject : Looper
{
    /// <summary>Turns in one round, counter-clockwise.</summary>
    protected float MovePower = 1;

    private float _angle;

    protected override void OnFirstFrame() => _angle = Object.Angle;

    /// <summary>
    /// A MovePower of 0.5 ends a round at 180 degrees and starts the next at 0; whole numbers join
    /// without a jump.
    /// </summary>
    protected override void Show(float time, float wholeTime) =>
        Object.Angle = _angle + EaseCalc.Linear(time, wholeTime, 360, 0) * MovePower;
}
