/*
 * Opens a SignalR connection to a game server and presents it to the client as an IRoomLine. Open
 * sets up the connection and returns at once, while Line.Run connects in the background and then
 * lets the outbox send. Incoming messages go into the RoomInbox, and so does the cause when the
 * line ends, whether it was ever up or not.
 */
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.AspNetCore.SignalR.Protocol;
using Microsoft.Extensions.DependencyInjection;
using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>The rooms of a game server.</summary>
/// <param name="address">Of the server.</param>
/// <param name="sessionToken">Of the player who is logged in there.</param>
public sealed class HubServer(Uri address, string sessionToken) : IRoomServer
{
    /// <summary>A game that runs fast or slowly changes nothing on the server.</summary>
    public TimeProvider Time => TimeProvider.System;

    public bool KeepsPaceOfWall => true;

    public IRoomLine Open(string clientKey, RoomInbox inbox)
    {
        var builder = new HubConnectionBuilder().WithUrl(new Uri(address, RoomWire.Path), options =>
        {
            options.Transports = HttpTransportType.WebSockets;
            // SignalR allows this only when WebSockets are the sole transport, so it depends on
            // the line before.
            options.SkipNegotiation = true;
            options.WebSocketConfiguration = static socket => socket.RemoteCertificateValidationCallback = static (_, certificate, _, _) => Peer.IsMet(certificate);
            options.Headers[RoomWire.SessionHeader] = sessionToken;
            options.Headers[RoomWire.ClientHeader] = clientKey;
        });
        builder.Services.AddSingleton<IHubProtocol, RoomProtocol>();
        var connection = builder.Build();
        connection.KeepAliveInterval = RoomWire.KeepAlive;
        // With nothing heard from the server for this long, SignalR takes the connection for lost
        // and raises Closed.
        connection.ServerTimeout = RoomWire.LongestSilence;
        return new Line(connection, inbox);
    }

    private sealed class Line : IRoomLine
    {
        private readonly HubConnection _connection;
        private readonly RoomInbox _inbox;
        private readonly Outbox _outbox;

        public Line(HubConnection connection, RoomInbox inbox)
        {
            (_connection, _inbox) = (connection, inbox);
            _outbox = new Outbox(messages => connection.SendAsync(RoomWire.Tell, messages));
            // Registered before the connection starts, so that no early message is missed. A batch
            // is added one by one in its order.
            connection.On<RoomMessage[]>(RoomWire.Tell, messages => Array.ForEach(messages, inbox.Add));
            Task.Run(Run).Forget(this);
        }

        public void Send(RoomMessage message) => _outbox.Add(message);

        public void Close() => _outbox.Close();

        /// <summary>
        /// Lives as long as the line: it connects, sends until the outbox ends, then reports and
        /// cleans up.
        /// </summary>
        private async Task Run()
        {
            var cause = DisconnectCause.NotReached;
            // A connection that drops must also end the outbox, on whose Run this method waits.
            _connection.Closed += _ =>
            {
                Close();
                return Task.CompletedTask;
            };
            try
            {
                await _connection.StartAsync();
                // From here on the server has been reached, so a later failure is a lost line; one
                // in StartAsync is still reported as NotReached.
                cause = DisconnectCause.LineLost;
                await _outbox.Run();
            }
            catch (Exception error)
            {
                Log.Info($"The line to the rooms has ended: {error.Message}");
            }
            // Reached after an error as well as after an orderly close, so the client hears of the
            // end either way.
            _inbox.End(cause);
            await _connection.DisposeAsync();
        }
    }
}
