namespace Orvel.Engine;

/// <summary>A playback as the mixer hears it. The main thread says what is wanted; the mixer glides there.</summary>
internal sealed class Channel(Task<SoundTape> tape, SoundCategory category, float delay, float fadeIn)
{
    private volatile float _volume, _step = 1, _fadeSeconds = fadeIn;
    private volatile bool _isEnding;
    private float _fade = fadeIn > 0 ? 0 : 1;
    private float? _gain;
    private int _delay = (int)(delay * Sound.Rate);
    private double _position;

    public float Volume { set => _volume = value; }

    /// <summary>How fast the samples are read, 1 for the pitch that they were made at.</summary>
    public float Step { set => _step = value; }

    public void FadeOut(float seconds)
    {
        _fadeSeconds = seconds;
        _isEnding = true;
    }

    /// <summary>Adds the next samples. False once the sound is over.</summary>
    public bool AddTo(Span<float> sum)
    {
        var goesOn = !tape.IsFaulted && (tape.IsCompletedSuccessfully ? Play(tape.Result, sum) : !_isEnding);
        if (!goesOn && tape.IsCompletedSuccessfully)
            tape.Result.Stop();
        return goesOn;
    }

    private bool Play(SoundTape samples, Span<float> sum)
    {
        var waited = Math.Min(_delay, sum.Length / 2);
        _delay -= waited;
        sum = sum[(waited * 2)..];
        if (sum.IsEmpty)
            return !_isEnding;
        var wanted = category.IsPaused ? 0 : _volume * category.Volume;
        _gain ??= wanted * _fade;
        if (category.IsPaused && _gain == 0)
            return !_isEnding;
        Fade(sum.Length / 2);
        var (gain, next) = (_gain.Value, wanted * _fade);
        _gain = next;
        return samples.AddTo(sum, ref _position, _step, gain, (next - gain) / (sum.Length / 2)) && !(_isEnding && _fade == 0);
    }

    private void Fade(int frames)
    {
        var change = _fadeSeconds > 0 ? frames / (_fadeSeconds * Sound.Rate) : 1;
        _fade = Math.Clamp(_fade + (_isEnding ? -change : change), 0, 1);
    }
}
