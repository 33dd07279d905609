using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The ground that server and content stand on. It is ready as soon as a server answers.</summary>
public static partial class Ludria
{
    /// <summary>The server that was there at the start.</summary>
    public static Uri? Server { get; private set; }

    public static bool IsReady => Server != null;

    /// <summary>Why there will be no server; empty as long as there may be one.</summary>
    public static string Failure { get; private set; } = "";

    /// <param name="server">Ends when the server's address is known.</param>
    public static void EntryPoint(Task<Uri> server)
    {
        (Server, Failure) = (null, "");
        Await(server).Forget(nameof(Ludria));
    }

    private static async Task Await(Task<Uri> server)
    {
        using var waiting = OutsideWork.Begin();
        await Task.WhenAny(server);
        if (server.IsCompletedSuccessfully)
            Server = server.Result;
        else
            Failure = server.Exception?.InnerException?.Message ?? "";
    }
}
