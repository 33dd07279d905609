namespace Orvel.Engine;

/// <summary>How loud people find a sound.</summary>
internal static class Loudness
{
    private const int Window = Sound.Rate / 10 * 2;
    private const float Smoothing = 0.03f, ShareOfLow = 0.5f;

    /// <summary>Loudness of the loudest tenth of a second in LUFS, nearly: the ear hears low sound less, so half of it is left out.</summary>
    public static float OfLoudestMoment(float[] samples)
    {
        float sum = 0, loudest = 1e-9f;
        Span<float> low = stackalloc float[2];
        var squares = new float[samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            low[i % 2] += Smoothing * (samples[i] - low[i % 2]);
            var heard = samples[i] - ShareOfLow * low[i % 2];
            squares[i] = heard * heard;
            sum += squares[i] - (i >= Window ? squares[i - Window] : 0);
            loudest = MathF.Max(loudest, sum / Window * 2);
        }
        return 10 * MathF.Log10(loudest);
    }
}
