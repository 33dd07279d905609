namespace Orvel.Engine;

/// <summary>A pitch that sways: so often a second, by so many semitones, after a delay.</summary>
internal readonly record struct Vibrato(float Rate, float Depth, float Delay)
{
    public float At(float time) => Depth == 0 ? 0 : Depth * MathF.Sin(MathF.Tau * Rate * time) * Math.Clamp((time - Delay) * 4, 0, 1);
}
