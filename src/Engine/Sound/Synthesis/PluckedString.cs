/*
 * Makes a plucked tone: the constructor fills a loop about one period long with noise, and each
 * Next reads one sample and writes it back duller for the next round.
 */
namespace Orvel.Engine;

/// <summary>A string that is plucked once: a short burst of noise runs round a loop and loses a little light each time.</summary>
internal sealed class PluckedString
{
    private const float Loudness = 1.6f;

    private readonly float[] _loop;
    private readonly float _loss, _fine;
    private int _position;
    private float _before, _fineInput, _fineOutput;

    public PluckedString(float frequency, float ringSeconds, uint random)
    {
        var period = Sound.Rate / frequency;
        var whole = (int)(period - 0.6f);
        // The averaging in Next delays by half a sample, the all-pass by about rest: a period of
        // 100.3 gives whole 99, rest 0.8 and _fine 0.11.
        var rest = period - 0.5f - whole;
        _fine = (1 - rest) / (1 + rest);
        // The losses of all rounds within ringSeconds multiply to 0.001.
        _loss = MathF.Pow(0.001f, period / Sound.Rate / ringSeconds);
        _loop = new float[whole];
        var smooth = 0f;
        foreach (ref var sample in _loop.AsSpan())
            sample = smooth += 0.5f * (Noise.Next(ref random) - smooth);
        // Averaging neighbours would not dampen a constant offset, so it is taken out first.
        var mean = _loop.Average();
        foreach (ref var sample in _loop.AsSpan())
            sample = (sample - mean) * Loudness;
    }

    public float Next()
    {
        var sample = _loop[_position];
        var duller = 0.5f * (sample + _before) * _loss;
        _before = sample;
        _fineOutput = _fine * (duller - _fineOutput) + _fineInput;
        _fineInput = duller;
        _loop[_position] = _fineOutput;
        if (++_position == _loop.Length)
            _position = 0;
        return sample;
    }
}
