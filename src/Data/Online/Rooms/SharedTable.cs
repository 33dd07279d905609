using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>
/// A table that others write too. What this client writes counts at once and is not undone by what others had written before the
/// hall heard of it; in the end the table is the same for everybody.
/// </summary>
internal sealed class SharedTable
{
    private readonly Dictionary<string, int> _underWay = [];

    public PropertyTable Values { get; } = [];

    public void Write(PropertyTable changes)
    {
        Values.Merge(changes);
        foreach (var key in changes.Keys)
            _underWay[key] = _underWay.GetValueOrDefault(key) + 1;
    }

    public void Receive(PropertyTable changes, bool areOwn)
    {
        foreach (var (key, value) in changes)
            if (areOwn)
                _underWay[key] = _underWay.GetValueOrDefault(key) - 1;
            else if (_underWay.GetValueOrDefault(key) <= 0)
                Values[key] = value;
    }

    /// <summary>Takes over what the hall has; nothing is under way any more.</summary>
    public void Replace(PropertyTable values)
    {
        _underWay.Clear();
        Values.Clear();
        Values.Merge(values);
    }
}
