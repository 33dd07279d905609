/*
 * Ties each SignalR connection to one guest of the rooms. Connecting turns the session header into
 * an account, builds a guest around an outbox and enters it into the hall; later messages reach
 * the hall in that guest's name, and a disconnect reports the loss. The guest lives in the
 * connection's items, because SignalR creates a new hub object for each call.
 */
using Microsoft.AspNetCore.SignalR;
using Orvel.Rooms;

namespace Orvel.Server.Rooms;

/// <summary>The line between a player's game and the rooms. Only who is logged in gets one.</summary>
sealed class RoomHub(RoomHall hall, Task<GameHost> host, IHubContext<RoomHub> lines) : Hub
{
    private Guest Guest => (Guest)Context.Items[nameof(Guest)]!;

    public override async Task OnConnectedAsync()
    {
        var headers = Context.GetHttpContext()!.Request.Headers;
        var server = await host;
        PlayerIdentity player;
        try
        {
            var account = server.Sessions.Account(headers[RoomWire.SessionHeader].ToString());
            player = server.Players.Transact(x => x.Open(account).Identity);
        }
        catch (Refusal)
        {
            Context.Abort();
            return;
        }
        var line = lines.Clients.Client(Context.ConnectionId);
        var outbox = new Outbox(messages => line.SendAsync(RoomWire.Tell, messages));
        var guest = new Guest($"{player.Id} {headers[RoomWire.ClientHeader]}", outbox.Add, Context.Abort, player);
        Context.Items[nameof(Guest)] = guest;
        Context.ConnectionAborted.Register(outbox.Close);
        server.Watch(outbox.Run());
        hall.Enter(guest);
    }

    public void Tell(RoomMessage[] messages)
    {
        foreach (var message in messages)
            hall.Receive(Guest, message);
    }

    public override Task OnDisconnectedAsync(Exception? exception)
    {
        // A connection whose session was refused has no guest, and the hall was never told of it,
        // so there is nothing to lose.
        if (Context.Items.ContainsKey(nameof(Guest)))
            hall.Lose(Guest);
        return Task.CompletedTask;
    }
}
