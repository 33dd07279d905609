using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Orvel.Server.Players;
using Orvel.Server.Rooms;
using Orvel.Server.Wire;

namespace Orvel.Server;

/// <summary>The game's server. It runs until it is disposed of, and keeps everything it has answered even if it is killed.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication _web;
    private readonly GameHost _host;

    private GameServer(WebApplication web, GameHost host)
    {
        _web = web;
        _host = host;
        Address = new Uri(web.Services.GetRequiredService<IServer>().Features.GetRequiredFeature<IServerAddressesFeature>().Addresses.First());
    }

    /// <summary>Where the server listens, with the port it has got.</summary>
    public Uri Address { get; }

    internal PlayerStore Players => _host.Players;

    public static async Task<GameServer> StartAsync(ServerSettings settings)
    {
        var opening = Task.Run(() => new GameHost(settings));
        var web = CreateWeb(settings, opening);
        try
        {
            RoomService.AddTo(web);
            web.Run(async context => await (await opening).Front.Answer(context));
            await web.StartAsync();
            var host = await opening;
            _ = Task.Run(host.LoadWorld);
            return new GameServer(web, host);
        }
        catch
        {
            await web.DisposeAsync();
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

    private static WebApplication CreateWeb(ServerSettings settings, Task<GameHost> host)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(EndPoint(settings.Address));
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = HttpFront.LargestBody;
        });
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        RoomService.AddTo(builder.Services, settings.Time, host);
        return builder.Build();
    }
}
