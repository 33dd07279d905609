/*
 * Registers the room hub with its services, maps it to its path, and lets the hall review its
 * rooms about ten times a second while the server runs. The AddTo for services must come before
 * the application is built, the one for the application after it.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Orvel.Rooms;

namespace Orvel.Server.Rooms;

/// <summary>Brings the rooms to the web server, and looks after them while it runs.</summary>
sealed class RoomService(RoomHall hall) : BackgroundService
{
    private static readonly TimeSpan ReviewInterval = TimeSpan.FromMilliseconds(100);

    public static void AddTo(IServiceCollection services, RoomHall hall, Task<GameHost> host)
    {
        // The hub receives exactly these instances. The host goes in as a task, which the hub
        // awaits when somebody connects.
        services.AddSingleton(hall).AddSingleton(host).AddHostedService<RoomService>();
        services.AddRoutingCore();
        services.AddSignalR(static options =>
        {
            options.MaximumReceiveMessageSize = RoomWire.LargestMessage;
            options.KeepAliveInterval = RoomWire.KeepAlive;
            options.ClientTimeoutInterval = RoomWire.LongestSilence;
        }).AddMessagePackProtocol(static options => options.SerializerOptions = RoomWire.Options);
    }

    public static void AddTo(WebApplication web)
    {
        web.UseRouting();
        #pragma warning disable ASP0014 // The server answers every other path itself, so the rooms must come before it.
        web.UseEndpoints(static paths => paths.MapHub<RoomHub>(RoomWire.Path));
        #pragma warning restore ASP0014
    }

    protected override async Task ExecuteAsync(CancellationToken stoppingToken)
    {
        // Ticks that fall due during a slow review merge into one, so reviews do not overlap.
        // Cancelling the token ends the wait with an exception, and the loop with it.
        using var timer = new PeriodicTimer(ReviewInterval);
        while (await timer.WaitForNextTickAsync(stoppingToken))
            hall.Review();
    }
}
