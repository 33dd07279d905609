namespace Orvel.Engine;

/// <summary>A loudness that sways: so often a second, by a share of itself.</summary>
internal readonly record struct Tremolo(float Rate, float Depth)
{
    public float At(float time) => Depth == 0 ? 1 : 1 - Depth * (0.5f - 0.5f * MathF.Cos(MathF.Tau * Rate * time));
}
