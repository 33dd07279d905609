using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The ground that server and content stand on. It is ready as soon as a server answers.</summary>
public static class Ludria
{
    /// <summary>The server that was there at the start.</summary>
    public static Uri? Server { get; private set; }

    public static bool IsReady => Server != null;

    /// <param name="server">Ends when the server's address is known.</param>
    public static void EntryPoint(Task<Uri> server)
    {
        Server = null;
        Await(server).Forget(nameof(Ludria));
    }

    /// <summary>Whoever has started the server tells of its failure.</summary>
    private static async Task Await(Task<Uri> server)
    {
        using var waiting = OutsideWork.Begin();
        await Task.WhenAny(server);
        if (server.IsCompletedSuccessfully)
            Server = server.Result;
    }
}
