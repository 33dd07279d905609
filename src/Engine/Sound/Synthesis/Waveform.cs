namespace Orvel.Engine;

/// <summary>
/// One cycle of a periodic sound. It is made once per octave, each time with only those harmonics that stay
/// below half the sample rate, so that high notes never fold back into low, false ones.
/// </summary>
internal sealed class Waveform
{
    private const int IndexBits = 11, Size = 1 << IndexBits, FractionBits = 32 - IndexBits;
    private const int LowestOctaveHarmonics = 512, Octaves = 10;
    private const float LoudnessOfHarmonics = 1.4f;

    private static readonly float[] SineTable = [.. Enumerable.Range(0, Size).Select(static i => MathF.Sin(MathF.Tau * i / Size))];

    public static readonly Waveform Sine = new(static number => number == 1 ? 1 : 0);
    public static readonly Waveform Triangle = new(static number => number % 2 == 0 ? 0 : (number % 4 == 1 ? 0.8f : -0.8f) / (number * number));
    public static readonly Waveform Saw = new(static number => 0.6f / number);

    private readonly Func<int, float> _strengthOfHarmonic;
    private readonly float[]?[] _octaves = new float[Octaves][];

    private Waveform(Func<int, float> strengthOfHarmonic) => _strengthOfHarmonic = strengthOfHarmonic;

    /// <summary>A waveform with the given strengths of its first harmonics.</summary>
    public static Waveform FromHarmonics(float[] strengths)
    {
        var scale = LoudnessOfHarmonics / strengths.Sum();
        return new Waveform(number => number <= strengths.Length ? strengths[number - 1] * scale : 0);
    }

    /// <summary>May be called from several threads; two that need the same octave at once both make it.</summary>
    public float[] CycleFor(float frequency)
    {
        var harmonicsThatFit = (int)(Sound.Rate * 0.5f / frequency);
        var octave = 0;
        while (octave < Octaves - 1 && LowestOctaveHarmonics >> octave > harmonicsThatFit)
            octave++;
        return _octaves[octave] ??= MakeCycle(LowestOctaveHarmonics >> octave);
    }

    /// <summary>Reads a cycle at a phase that runs through all 32 bits once a cycle.</summary>
    public static float Read(float[] cycle, uint phase)
    {
        var index = (int)(phase >> FractionBits);
        var fraction = (int)(phase & ((1u << FractionBits) - 1)) * (1f / (1u << FractionBits));
        return cycle[index] + (cycle[index + 1] - cycle[index]) * fraction;
    }

    /// <summary>The first value stands once more at the end.</summary>
    private float[] MakeCycle(int harmonics)
    {
        var (cycle, sine) = (new float[Size + 1], SineTable);
        for (var harmonic = 1; harmonic <= harmonics; harmonic++)
        {
            var strength = _strengthOfHarmonic(harmonic);
            for (var i = 0; i <= Size && strength != 0; i++)
                cycle[i] += strength * sine[i * harmonic & (Size - 1)];
        }
        return cycle;
    }
}
