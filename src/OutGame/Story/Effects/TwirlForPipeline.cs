using System.Numerics;

namespace Orvel.OutGame;

/// <summary>Stirs the middle of the picture, most at its centre.</summary>
public sealed class TwirlForPipeline : BendingEffect
{
    public Vector2 Radius { get; set; } = new(0.5f, 0.3f);

    /// <summary>In degrees.</summary>
    public float Angle { get; set; } = 50;

    public Vector2 Center { get; set; } = new(0.5f, 0.5f);

    protected override Vector2 SourceOf(Vector2 place) =>
        Turn(place, Center, Radius, distance => float.DegreesToRadians(Angle) * Strength * (1 - distance) * (1 - distance));
}
