using System.Threading.Channels;

namespace Orvel.Rooms;

/// <summary>Sends messages in their order, and those that come up meanwhile together, without keeping anybody waiting.</summary>
public sealed class Outbox(Func<RoomMessage[], Task> send)
{
    private const int EnoughBytes = RoomWire.LargestMessage / 4;

    private readonly Channel<RoomMessage> _waiting = Channel.CreateUnbounded<RoomMessage>(new UnboundedChannelOptions { SingleReader = true });

    public void Add(RoomMessage message) => _waiting.Writer.TryWrite(message);

    /// <summary>What has been added until now is still sent.</summary>
    public void Close() => _waiting.Writer.TryComplete();

    /// <summary>Runs until the box is closed and empty, or the line breaks.</summary>
    public async Task Run()
    {
        while (await _waiting.Reader.WaitToReadAsync().ConfigureAwait(false))
            await send(TakeBatch()).ConfigureAwait(false);
    }

    private RoomMessage[] TakeBatch()
    {
        var batch = new List<RoomMessage>();
        for (var bytes = 0; bytes < EnoughBytes && _waiting.Reader.TryRead(out var message); bytes += Bytes(message))
            batch.Add(message);
        return [.. batch];
    }

    /// <summary>Only ticks carry much.</summary>
    private static int Bytes(RoomMessage message) => message is ObjectTicked tick ? tick.Values.Sum(static x => x is byte[] bytes ? bytes.Length : 0) : 0;
}
