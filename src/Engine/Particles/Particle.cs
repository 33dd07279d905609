using System.Numerics;

namespace Orvel.Engine;

/// <summary>One of many small pictures that fly off and fade. Lengths are pixels of the drawings, y up.</summary>
internal struct Particle
{
    public Vector2 Position, Velocity;
    public float Age, Life;
    public float Angle, Spin;
    public float Scale;
    public Sprite Sprite;
    public Color Color;
}
