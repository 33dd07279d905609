using Microsoft.Extensions.Hosting;

namespace Orvel.Server;

/// <summary>
/// The server is a guest in its process. The usual lifetime of a web host takes Ctrl+C and the request to end for itself,
/// and the game around it would go on running.
/// </summary>
sealed class GuestLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
