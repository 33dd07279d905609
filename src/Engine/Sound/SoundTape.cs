namespace Orvel.Engine;

/// <summary>
/// Samples on their way to the mixer, left and right in turn: a finished sound, or a loop of tape that one thread writes
/// while another reads behind it.
/// </summary>
internal sealed class SoundTape
{
    private const int LoopFrames = 1 << 15;

    private readonly float[] _samples;
    private readonly long _mask;
    private long _written, _read;
    private volatile bool _isFinished, _isStopped;

    private SoundTape(float[] samples, long mask) => (_samples, _mask) = (samples, mask);

    public long Size => _samples.Length * sizeof(float);

    /// <summary>Nobody listens any more.</summary>
    public bool IsStopped => _isStopped;

    public long FramesLeft => Volatile.Read(ref _written) - Volatile.Read(ref _read);

    public static SoundTape Of(float[] samples) => new(samples, long.MaxValue) { _written = samples.Length / 2, _isFinished = true };

    /// <summary>A loop that holds three quarters of a second.</summary>
    public static SoundTape Running() => new(new float[LoopFrames * 2], LoopFrames - 1);

    public void Write(ReadOnlySpan<float> samples)
    {
        samples.CopyTo(_samples.AsSpan((int)(_written & _mask) * 2));
        Volatile.Write(ref _written, _written + samples.Length / 2);
    }

    /// <summary>Nothing more will be written.</summary>
    public void Finish() => _isFinished = true;

    public void Stop() => _isStopped = true;

    /// <summary>Adds samples from a position on, which moves by so many frames for each. False at the end of the sound.</summary>
    public bool AddTo(Span<float> sum, ref double position, double step, float gain, float change)
    {
        var isFinished = _isFinished;
        var last = Volatile.Read(ref _written) - 1;
        for (var i = 0; i < sum.Length && position < last; i += 2)
        {
            var frame = (long)position;
            var (part, now, next) = ((float)(position - frame), (frame & _mask) * 2, ((frame + 1) & _mask) * 2);
            gain += change;
            sum[i] += gain * (_samples[now] + part * (_samples[next] - _samples[now]));
            sum[i + 1] += gain * (_samples[now + 1] + part * (_samples[next + 1] - _samples[now + 1]));
            position += step;
        }
        if (_mask != long.MaxValue)
            Volatile.Write(ref _read, (long)position);
        return !isFinished || position < last;
    }
}
