using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// One side's line to the other. Records arrive once and in their order, also when the connection breaks in between: what has not
/// been confirmed is sent again.
/// </summary>
public sealed class SyncChannel
{
    /// <summary>In seconds; what is not confirmed by then was lost, for the other side was not there yet.</summary>
    private const double LongestConfirmation = 1;

    private readonly List<byte[]> _unconfirmed = [];
    private readonly List<MatchRecord> _waiting = [];
    private readonly Queue<MatchRecord> _received = [];

    /// <summary>Serials count from 1; the first one that is not confirmed, and how many from there on are on their way.</summary>
    private int _firstSerial = 1, _sent;
    private int _lastReceived;

    /// <summary>Since when the first of them waits to be confirmed.</summary>
    private long _waitsSince;

    /// <summary>When the other side was heard last, on the wall.</summary>
    public long HeardAt { get; private set; } = Clock.Wall.GetTimestamp();

    public void Send(MatchRecord record) => _waiting.Add(record);

    public bool TryTake(out MatchRecord? record) => _received.TryDequeue(out record);

    /// <summary>The other side may have lost what was on its way.</summary>
    public void Repeat() => _sent = 0;

    /// <summary>What goes out in this frame: what has arrived here, and perhaps something new with its serial.</summary>
    public object[] Write()
    {
        if (_sent == _unconfirmed.Count && _waiting.Count > 0)
        {
            _unconfirmed.Add(MatchRecord.Write(_waiting));
            _waiting.Clear();
        }
        if (_sent > 0 && Clock.Wall.GetElapsedTime(_waitsSince).TotalSeconds > LongestConfirmation)
            Repeat();
        if (_sent == 0)
            _waitsSince = Clock.Wall.GetTimestamp();
        return _sent == _unconfirmed.Count ? [_lastReceived] : [_lastReceived, _firstSerial + _sent, _unconfirmed[_sent++]];
    }

    /// <summary>Takes what the other side has written.</summary>
    public void Read(object[] values)
    {
        HeardAt = Clock.Wall.GetTimestamp();
        if (values is not [int confirmed, ..])
            return;
        Confirm(confirmed);
        if (values is not [_, int serial, byte[] data] || serial != _lastReceived + 1)
            return;
        _lastReceived = serial;
        foreach (var record in MatchRecord.Read(data))
            _received.Enqueue(record);
    }

    private void Confirm(int serial)
    {
        var count = Math.Clamp(serial - _firstSerial + 1, 0, _sent);
        _unconfirmed.RemoveRange(0, count);
        _firstSerial += count;
        _sent -= count;
        if (count > 0)
            _waitsSince = Clock.Wall.GetTimestamp();
    }
}
