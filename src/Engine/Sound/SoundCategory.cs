namespace Orvel.Engine;

/// <summary>Sounds of one kind, which get louder, quieter or silent together.</summary>
public sealed class SoundCategory
{
    private static readonly Dictionary<string, SoundCategory> Categories = [];

    private volatile float _volume = 1;
    private volatile bool _isPaused;
    private double _pausedAt, _pausedTime;

    private SoundCategory(string name) => Name = name;

    public string Name { get; }

    public float Volume
    {
        get => _volume;
        set => _volume = value;
    }

    /// <summary>A pause holds all that sounds where it is.</summary>
    public bool IsPaused
    {
        get => _isPaused;
        set
        {
            if (_isPaused == value)
                return;
            if (value)
                _pausedAt = Clock.RealTime;
            else
                _pausedTime += Clock.RealTime - _pausedAt;
            _isPaused = value;
        }
    }

    /// <summary>How fast effects are played that begin from now on. They keep their pitch.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds of game time without the pauses.</summary>
    internal double Time => (_isPaused ? _pausedAt : Clock.RealTime) - _pausedTime;

    /// <summary>The category of a name; cue sheets say which one a cue belongs to.</summary>
    public static SoundCategory Named(string name)
    {
        lock (Categories)
            return Categories.TryGetValue(name, out var known) ? known : Categories[name] = new SoundCategory(name);
    }

    internal static void Reset()
    {
        lock (Categories)
            foreach (var category in Categories.Values)
            {
                (category._volume, category._isPaused, category.Speed) = (1, false, 1);
                (category._pausedAt, category._pausedTime) = (0, 0);
            }
    }
}
