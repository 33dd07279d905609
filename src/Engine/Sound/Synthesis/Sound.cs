using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>What all that sounds is counted in.</summary>
internal static class Sound
{
    public const int Rate = 44100;

    /// <summary>Frames that are computed at a time. Envelopes, sweeps and vibratos take a step per block.</summary>
    public const int Block = 64;

    public const float BlockSeconds = (float)Block / Rate;

    /// <summary>From this size on, peaks are bent.</summary>
    private const float Knee = 0.7f;

    private const float Ceiling = 0.97f;

    public static float FromDecibels(float decibels) => MathF.Pow(10, decibels / 20);

    /// <summary>Adds a block to another one, many samples at a time.</summary>
    public static void Add(Span<float> target, ReadOnlySpan<float> source, float gain)
    {
        var sums = MemoryMarshal.Cast<float, Vector<float>>(target);
        var parts = MemoryMarshal.Cast<float, Vector<float>>(source);
        for (var i = 0; i < sums.Length; i++)
            sums[i] += parts[i] * gain;
    }

    /// <summary>Leaves quiet sound alone and bends loud peaks, which never reach 1.</summary>
    public static float Soften(float sample)
    {
        var size = MathF.Abs(sample);
        return size <= Knee ? sample : MathF.CopySign(Knee + (Ceiling - Knee) * MathF.Tanh((size - Knee) / (1 - Knee)), sample);
    }
}
