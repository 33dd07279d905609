/*
 * Takes points from nearer the middle, so that the picture swells there while its corners stay.
 */
using System.Numerics;

namespace Orvel.OutGame;

/// <summary>As through a drop of water.</summary>
public sealed class FishEyeForPipeline : BendingEffect
{
    private const float Bulge = 0.35f;

    public float StrengthX { get; set; } = 0.5f;

    public float StrengthY { get; set; } = 0.5f;

    protected override Vector2 SourceOf(Vector2 place)
    {
        var way = place * 2 - Vector2.One;
        var bend = new Vector2((1 - way.Y * way.Y) * StrengthX * way.X, (1 - way.X * way.X) * StrengthY * way.Y);
        // At full strength (0.75, 0.5) bends by 0.25 and is taken from x = 0.75 - 0.0875 = 0.6625.
        return place - bend * Bulge * Strength;
    }
}
