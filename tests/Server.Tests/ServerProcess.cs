using System.Diagnostics;

namespace Orvel.Server.Tests;

/// <summary>A server in a process of its own, which a test can kill at any moment.</summary>
internal sealed class ServerProcess : IDisposable
{
    private readonly Process _process;

    private ServerProcess(Process process, Uri address)
    {
        _process = process;
        Address = address;
    }

    public Uri Address { get; }

    public static async Task<ServerProcess> Start(string dataFolder)
    {
        string[] arguments = [typeof(ServerProcess).Assembly.Location, dataFolder, TestServer.ContentFolder];
        var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        var address = await process.StandardOutput.ReadLineAsync() ?? throw new InvalidOperationException("The server has not started.");
        return new ServerProcess(process, new Uri(address));
    }

    /// <summary>Asks the process to end, as a system does that shuts down.</summary>
    public bool EndsWhenAsked()
    {
        ProcessSignal.Send("TERM", _process.Id);
        return _process.WaitForExit(TimeSpan.FromSeconds(20));
    }

    public void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        _process.Dispose();
    }
}
