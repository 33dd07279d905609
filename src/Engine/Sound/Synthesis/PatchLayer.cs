namespace Orvel.Engine;

/// <summary>One oscillator with all that shapes it.</summary>
internal sealed record PatchLayer
{
    /// <summary>What plays by itself and is given no length sounds this long.</summary>
    private const float ShortNote = 0.1f;

    public ToneSource Source { get; init; }
    public Waveform Waveform { get; init; } = Waveform.Sine;
    public float Gain { get; init; } = 1;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; init; }

    /// <summary>A fixed pitch, whatever note is played.</summary>
    public float? Note { get; init; }

    /// <summary>Semitones above the note.</summary>
    public float Tune { get; init; }

    public float Start { get; init; }

    /// <summary>A fixed length, however long the note is held.</summary>
    public float? Length { get; init; }

    public Envelope Envelope { get; init; } = new(0.003f, 0.1f, 1, 0.05f);
    public Sweep Slide { get; init; }
    public Vibrato Vibrato { get; init; }
    public Tremolo Tremolo { get; init; }
    public float PulseWidth { get; init; } = 0.5f;
    public Modulator Modulator { get; init; }
    public ToneFilter Filter { get; init; }

    /// <summary>In Hz; it follows the pitch half-way.</summary>
    public Sweep Cutoff { get; init; }

    public float Resonance { get; init; }
    public float Drive { get; init; }
    public float RingSeconds { get; init; } = 2;

    /// <summary>When the layer has died away in a patch that plays by itself.</summary>
    public float End => Start + Envelope.End(Length ?? ShortNote);

    /// <summary>The note that a patch plays by itself.</summary>
    public Tone Play(int seed) => new(this, Pitch.Middle, ShortNote, 1, seed);

    /// <summary>The same in less time and at the same pitch.</summary>
    public PatchLayer Faster(float speed) => this with
    {
        Start = Start / speed,
        Length = (Length ?? ShortNote) / speed,
        Envelope = Envelope with { Decay = Envelope.Decay / speed, Release = Envelope.Release / speed },
        Slide = Slide with { Seconds = Slide.Seconds / speed },
        Cutoff = Cutoff with { Seconds = Cutoff.Seconds / speed },
        Modulator = Modulator with { Seconds = Modulator.Seconds / speed },
        RingSeconds = RingSeconds / speed,
    };

    /// <summary>The layer with a setting such as vol=-3.</summary>
    public PatchLayer With(string setting)
    {
        var (name, value) = SoundRow.ToSetting(setting);
        if (name == "note")
            return this with { Note = Pitch.Parse(value) };
        var values = SoundRow.ToNumbers(value.Split('/'));
        var sweep = new Sweep(values[0], Value(1, values[0]), Value(2));
        return name switch
        {
            "vol" => this with { Gain = Gain * Sound.FromDecibels(values[0]) },
            "pan" => this with { Pan = values[0] / 100 },
            "tune" => this with { Tune = Tune + values[0] },
            "at" => this with { Start = Start + values[0] },
            "for" => this with { Length = values[0] },
            "env" => this with { Envelope = new Envelope(values[0], Value(1), Value(2), Value(3)) },
            "slide" => this with { Slide = new Sweep(0, values[0], Value(1)) },
            "vibrato" => this with { Vibrato = new Vibrato(values[0], Value(1), Value(2)) },
            "tremolo" => this with { Tremolo = new Tremolo(values[0], Value(1)) },
            "width" => this with { PulseWidth = values[0] / 100 },
            "fm" => this with { Modulator = new Modulator(values[0], Value(1), Value(2, 1), Value(3)) },
            "low" => this with { Filter = ToneFilter.Low, Cutoff = sweep },
            "band" => this with { Filter = ToneFilter.Band, Cutoff = sweep },
            "high" => this with { Filter = ToneFilter.High, Cutoff = sweep },
            "res" => this with { Resonance = values[0] / 100 },
            "drive" => this with { Drive = values[0] },
            "ring" => this with { RingSeconds = values[0] },
            _ => throw new FormatException($"No setting is called '{name}'."),
        };

        float Value(int index, float missing = 0) => index < values.Length ? values[index] : missing;
    }
}
