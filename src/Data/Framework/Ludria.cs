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

    /// <summary>Tells where the server is now. None where it stays the one that was there at the start.</summary>
    public static Func<Task<Uri>>? Find { get; set; }

    /// <summary>What the player has to know of the server before he plays on; empty as a rule.</summary>
    public static string Remark { get; set; } = "";

    /// <param name="server">Ends when the server's address is known.</param>
    public static void EntryPoint(Task<Uri> server)
    {
        (Server, Failure) = (null, "");
        Await(server).Forget(nameof(Ludria));
    }

    /// <summary>Looks for the server anew when the line is lost, unless it has sent the player on to another one.</summary>
    internal static Task FindAfterLoss() => ApiCrypto.ApiBaseAddress == Server ? FindAgain() : Task.CompletedTask;

    /// <summary>Turns to the server where it is now: since the start it can have ended, or begun anew elsewhere.</summary>
    public static async Task FindAgain()
    {
        if (Find == null)
            return;
        await Await(Find());
        if (Failure == "")
            ApiCrypto.ApiBaseAddress = Server;
    }

    private static async Task Await(Task<Uri> server)
    {
        using var waiting = OutsideWork.Begin();
        await Task.WhenAny(server);
        if (server.IsCompletedSuccessfully)
            (Server, Failure) = (server.Result, "");
        else
            Failure = server.Exception?.InnerException is NoServerException error ? error.Told : server.Exception?.InnerException?.Message ?? "";
    }
}
