namespace Orvel.Engine;

/// <summary>A cue that was started. It counts as playing for its length in game time, also where nobody hears it.</summary>
public sealed class CuePlayback
{
    /// <summary>What is stopped dies away within this time.</summary>
    private const float Release = 0.08f;

    private const float CentsInOctave = 1200;

    private readonly Cue _cue;
    private readonly Channel? _channel;
    private readonly double _begin;
    private double _end;

    internal CuePlayback(Cue cue, float volume, float pitch, float delay = 0, float fadeIn = 0)
    {
        var speed = cue.Speed;
        _cue = cue;
        _begin = cue.Category.Time + delay;
        _end = cue.Length > 0 ? _begin + cue.Length / speed : double.PositiveInfinity;
        _channel = Mixer.Current == null ? null : new Channel(cue.Begin(speed), cue.Category, delay, fadeIn);
        (Volume, Pitch) = (volume, pitch);
        if (_channel != null)
            Mixer.Current?.Add(_channel);
    }

    public bool IsPlaying => _cue.Category.Time < _end;

    /// <summary>Seconds since the cue began to sound.</summary>
    public float Time => (float)Math.Max(0, _cue.Category.Time - _begin);

    public float Volume
    {
        get;
        set
        {
            field = value;
            _channel?.Volume = value;
        }
    }

    /// <summary>In cents, hundredths of a semitone; a higher pitch shortens what is left.</summary>
    public float Pitch
    {
        get;
        set
        {
            if (IsPlaying)
                _end = _cue.Category.Time + (_end - _cue.Category.Time) * float.Exp2((field - value) / CentsInOctave);
            field = value;
            _channel?.Step = float.Exp2(value / CentsInOctave);
        }
    }

    public void Stop() => Stop(Release);

    public void StopAtOnce() => Stop(0);

    /// <summary>Fades out and then ends.</summary>
    public void Stop(float seconds)
    {
        _end = Math.Min(_end, _cue.Category.Time + seconds);
        _channel?.FadeOut(seconds);
    }
}
