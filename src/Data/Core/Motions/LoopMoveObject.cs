using System.Numerics;

namespace Orvel.Game;

/// <summary>Comes to its place and goes away from it again.</summary>
public class LoopMoveObject : Looper
{
    /// <summary>How far away the object is where a round begins and ends.</summary>
    protected Vector2 MovePower = new(0, 1);

    private Vector2 _place;

    protected override void OnFirstFrame() => _place = Object.Position;

    protected override void Show(float time, float wholeTime) =>
        Object.Position = _place + MovePower * EaseCalc.SinCurve(time, wholeTime, 0, 1);
}
