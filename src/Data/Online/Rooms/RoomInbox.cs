using System.Collections.Concurrent;
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>Keeps what comes over one line, on whatever thread, until the client reads it.</summary>
/// <param name="time">The clock by which the client follows the time of the rooms.</param>
/// <param name="wake">Told that there is something to read.</param>
public sealed class RoomInbox(TimeProvider time, Action wake)
{
    private readonly ConcurrentQueue<RoomMessage> _messages = new();

    internal HallClock HallClock { get; } = new(time);

    /// <summary>Set once, when the line has ended; what came before can still be read.</summary>
    internal DisconnectCause EndedBy { get; private set; }

    public void Add(RoomMessage message)
    {
        if (message is HallTime answer)
            HallClock.Set(answer);
        _messages.Enqueue(message);
        wake();
    }

    /// <summary>The first cause counts.</summary>
    public void End(DisconnectCause cause)
    {
        if (EndedBy == DisconnectCause.None)
            EndedBy = cause;
        wake();
    }

    internal RoomMessage? Take() => _messages.TryDequeue(out var message) ? message : null;
}
