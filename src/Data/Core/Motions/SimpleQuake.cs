/*
 * Puts its object each frame at its position on creation plus an offset from two sines, one for
 * each axis, whose phases grow with frame time at speeds of their own.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lets its object tremble without end.</summary>
public class SimpleQuake : Component
{
    protected Vector2 m_quakeStepTime = new(160, 980);
    /// <summary>
    /// The greatest distance on each axis, as a sine stays between -1 and 1.
    /// </summary>
    protected Vector2 m_quakeStepRange = new(50, 40);
    protected bool m_mirrorX;

    private Vector2 _place, _time;

    /// <summary>How far the object is from its place.</summary>
    public static Vector2 GetQuakePosOffset(Vector2 time, Vector2 stepRange, bool isMirrorX) =>
        new Vector2(isMirrorX ? -MathF.Sin(time.X) : MathF.Sin(time.X), MathF.Sin(time.Y)) * stepRange;

    protected override void OnCreated() => _place = Object.Position;

    protected override void OnFrame()
    {
        // The phases are radians: at 160 a second, a frame of 0.01 seconds adds 1.6 to X.
        _time += m_quakeStepTime * Clock.FrameTime;
        Object.Position = _place + GetQuakePosOffset(_time, m_quakeStepRange, m_mirrorX);
    }
}
