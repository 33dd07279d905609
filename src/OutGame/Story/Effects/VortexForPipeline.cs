using System.Numerics;

namespace Orvel.OutGame;

/// <summary>Draws the picture into a whirl, most between its centre and its edge.</summary>
public sealed class VortexForPipeline : BendingEffect
{
    public Vector2 Radius { get; set; } = new(0.6f, 0.4f);

    /// <summary>In degrees.</summary>
    public float Angle { get; set; } = 50;

    public Vector2 Center { get; set; } = new(0.5f, 0.5f);

    protected override Vector2 SourceOf(Vector2 place) =>
        Turn(place, Center, Radius, distance => float.DegreesToRadians(Angle) * Strength * MathF.Sin(distance * MathF.PI));
}
