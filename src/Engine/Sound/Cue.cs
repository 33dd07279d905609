namespace Orvel.Engine;

/// <summary>One sound of a cue sheet.</summary>
public sealed class Cue
{
    private readonly CueSound _sound;

    internal Cue(string name, SoundCategory category, CueSound sound) => (Name, Category, _sound) = (name, category, sound);

    public string Name { get; }

    public SoundCategory Category { get; }

    /// <summary>In seconds; -1 for what goes on for ever.</summary>
    public float Length => _sound.Length;

    /// <summary>Bytes of finished sound that are kept for the next time.</summary>
    public long Size => _sound.Size;

    /// <summary>How much faster than written it is played now.</summary>
    internal float Speed => _sound.CanHurry ? Category.Speed : 1;

    internal Task<SoundTape> Begin(float speed) => _sound.Begin(speed);
}
