namespace Orvel.Engine;

/// <summary>A part of a score that has a name: its chords, and what each track plays to them.</summary>
internal sealed class ScoreSection(string key)
{
    public const string Chords = "chords";

    private readonly Dictionary<string, List<ScoreBar>> _bars = [];

    /// <summary>Tracks that were taken over from another section, until this one writes its own notes for them.</summary>
    private readonly HashSet<string> _borrowed = [];

    public ScoreSection(ScoreSection model) : this(model.Key)
    {
        foreach (var (track, bars) in model._bars)
        {
            _bars[track] = bars;
            _borrowed.Add(track);
        }
    }

    public string Key { get; set; } = key;

    /// <summary>Adds a line of bars to what the track has played so far.</summary>
    public void Add(string track, IEnumerable<ScoreBar> bars) =>
        _bars[track] = _borrowed.Remove(track) || !_bars.TryGetValue(track, out var before) ? [.. bars] : [.. before, .. bars];

    public IReadOnlyList<ScoreBar> BarsOf(string track) => _bars.TryGetValue(track, out var bars) ? bars : [];
}
