namespace Orvel.Engine;

/// <summary>An instrument's seat in a score.</summary>
internal sealed record Track(string Name, Patch Patch)
{
    /// <summary>The pitch that the notes are counted from.</summary>
    public int From { get; init; } = Pitch.Middle;

    public float Gain { get; init; } = 1;
    public float Pan { get; init; }
    public float Room { get; init; } = 0.15f;
    public float Echo { get; init; }

    /// <summary>How long notes are held, as a share of what is written.</summary>
    public float Length { get; init; } = 0.92f;

    /// <summary>Seconds between the notes of a chord.</summary>
    public float Strum { get; init; }

    /// <summary>The track with a setting such as pan=-20.</summary>
    public Track With(string setting)
    {
        var (name, value) = SoundRow.ToSetting(setting);
        return name switch
        {
            "from" => this with { From = Pitch.Parse(value) },
            "vol" => this with { Gain = Sound.FromDecibels(SoundRow.ToNumber(value)) },
            "pan" => this with { Pan = SoundRow.ToNumber(value) / 100 },
            "room" => this with { Room = SoundRow.ToNumber(value) / 100 },
            "echo" => this with { Echo = SoundRow.ToNumber(value) / 100 },
            "length" => this with { Length = SoundRow.ToNumber(value) / 100 },
            "strum" => this with { Strum = SoundRow.ToNumber(value) / 1000 },
            _ => throw new FormatException($"No setting of a track is called '{name}'."),
        };
    }
}
