namespace Orvel.Engine;

/// <summary>A value over time, through keys; constant before the first and behind the last.</summary>
public sealed class Curve
{
    /// <summary>From (0, 0) straight to (1, 1).</summary>
    public static readonly Curve Line = new(new Key(0, 0, Ease.Linear), new Key(1, 1, Ease.Linear));

    private readonly Key[] _keys;

    public Curve(params Key[] keys)
    {
        if (keys.Length == 0)
            throw new ArgumentException("A curve has at least one key.", nameof(keys));
        _keys = keys;
    }

    public IReadOnlyList<Key> Keys => _keys;

    /// <summary>Time of the last key.</summary>
    public float Length => _keys[^1].Time;

    public float At(float time)
    {
        if (time <= _keys[0].Time)
            return _keys[0].Value;
        var next = 1;
        while (next < _keys.Length && _keys[next].Time <= time)
            next++;
        if (next == _keys.Length)
            return _keys[^1].Value;
        var (from, to) = (_keys[next - 1], _keys[next]);
        return float.Lerp(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
    }

    /// <summary>A value at its time, and how it is reached.</summary>
    public readonly record struct Key(float Time, float Value, Ease Ease);
}
