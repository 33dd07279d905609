using System.Buffers;
using System.Diagnostics.CodeAnalysis;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.SignalR;
using Microsoft.AspNetCore.SignalR.Protocol;
using Microsoft.Extensions.Options;
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>How the rooms speak. A server that never comes to the end of a message is not heard out: it would fill this machine's memory.</summary>
public sealed class RoomProtocol : IHubProtocol
{
    /// <summary>Whoever enters a room hears at once what everybody in it has said of himself.</summary>
    public const int LongestMessage = 16 * RoomWire.LargestMessage;

    private readonly MessagePackHubProtocol _words = new(Options.Create(new MessagePackHubProtocolOptions { SerializerOptions = RoomWire.Options }));

    public string Name => _words.Name;

    public int Version => _words.Version;

    public TransferFormat TransferFormat => _words.TransferFormat;

    public bool IsVersionSupported(int version) => _words.IsVersionSupported(version);

    /// <exception cref="InvalidDataException">The message is longer than any can be.</exception>
    public bool TryParseMessage(ref ReadOnlySequence<byte> input, IInvocationBinder binder, [NotNullWhen(true)] out HubMessage? message)
    {
        if (_words.TryParseMessage(ref input, binder, out message))
            return true;
        return input.Length <= LongestMessage ? false : throw new InvalidDataException($"A message of the rooms is longer than {LongestMessage} bytes.");
    }

    public void WriteMessage(HubMessage message, IBufferWriter<byte> output) => _words.WriteMessage(message, output);

    public ReadOnlyMemory<byte> GetMessageBytes(HubMessage message) => _words.GetMessageBytes(message);
}
