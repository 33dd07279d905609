using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Https;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Orvel.Rooms;
using Orvel.Server.Players;
using Orvel.Server.Rooms;
using Orvel.Server.Wire;

namespace Orvel.Server;

/// <summary>The game's server. It runs until it is disposed of, and keeps everything it has answered even if it is killed.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication _web;
    private readonly GameHost _host;

    private GameServer(WebApplication web, GameHost host, RoomHall hall)
    {
        (_web, _host, Hall) = (web, host, hall);
        var addresses = web.Services.GetRequiredService<IServer>().Features.GetRequiredFeature<IServerAddressesFeature>().Addresses;
        Address = new Uri(addresses.First(static x => x.StartsWith(Uri.UriSchemeHttp + ":")));
        Door = addresses.FirstOrDefault(static x => x.StartsWith(Uri.UriSchemeHttps)) is { } door ? new Uri(door) : null;
    }

    /// <summary>Where whoever runs the server plays. Only this machine reaches it.</summary>
    public Uri Address { get; }

    /// <summary>Where others join, with the port it has got; none when nobody is let in.</summary>
    public Uri? Door { get; }

    /// <summary>What had to be done to open the players' data; nothing as a rule.</summary>
    public Recovery? Recovery => _host.Recovery;

    internal PlayerStore Players => _host.Players;

    internal RoomHall Hall { get; }

    public static async Task<GameServer> StartAsync(ServerSettings settings)
    {
        var hall = new RoomHall(settings.Time);
        var opening = Task.Run(() => new GameHost(settings, hall));
        WebApplication? web = null;
        try
        {
            web = await Listen(settings, hall, opening);
            var host = await opening;
            if (settings.Door != null)
                await host.PrepareForFriends();
            host.LoadWorld();
            return new GameServer(web, host, hall);
        }
        catch
        {
            if (web != null)
                await web.DisposeAsync();
            await Task.WhenAny(opening);
            if (opening.IsCompletedSuccessfully)
                opening.Result.Dispose();
            throw;
        }
    }

    public async ValueTask DisposeAsync()
    {
        await _web.StopAsync();
        await _web.DisposeAsync();
        _host.Dispose();
    }

    /// <summary>The web host would take a name that it does not know for every address of the machine.</summary>
    private static IPEndPoint EndPoint(Uri address)
    {
        if (IPAddress.TryParse(address.DnsSafeHost, out var ip))
            return new IPEndPoint(ip, address.Port);
        return address.IsLoopback
            ? new IPEndPoint(IPAddress.Loopback, address.Port)
            : throw new IOException($"A server listens at an IP address, such as 0.0.0.0, not at {address.Host}.");
    }

    /// <summary>At the port where the server was before, or at a free one where another program has taken that.</summary>
    private static async Task<WebApplication> Listen(ServerSettings settings, RoomHall hall, Task<GameHost> host)
    {
        var web = CreateWeb(settings, hall, host);
        try
        {
            await web.StartAsync();
            return web;
        }
        catch (Exception error)
        {
            await web.DisposeAsync();
            if (settings.Door != null && error is SocketException { SocketErrorCode: SocketError.AddressNotAvailable })
                throw new IOException($"{settings.Door.Host} is no address of this machine.", error);
            if (settings.Port == 0 || error is not (IOException or SocketException))
                throw;
        }
        return await Listen(settings with { Port = 0 }, hall, host);
    }

    private static WebApplication CreateWeb(ServerSettings settings, RoomHall hall, Task<GameHost> host)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(IPAddress.Loopback, settings.Port);
            if (settings.Door != null)
                kestrel.Listen(EndPoint(settings.Door), door => door.UseHttps(new TlsHandshakeCallbackOptions
                {
                    OnConnection = async _ => new SslServerAuthenticationOptions { ServerCertificate = (await host).Certificate },
                }));
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = HttpFront.LargestBody;
        });
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        RoomService.AddTo(builder.Services, hall, host);
        var web = builder.Build();
        RoomService.AddTo(web);
        web.Run(async context => await (await host).Front.Answer(context));
        return web;
    }
}
