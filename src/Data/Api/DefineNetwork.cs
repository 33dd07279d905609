using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// What the screens and battles ask of the server, one call for each. Each shows the connecting overlay and the error
/// dialogs, and returns with the player's data refreshed. A failed one does not return: the player has gone to the title.
/// </summary>
public static partial class DefineNetwork
{
    /// <summary>Clear times travel in 1/10000 seconds.</summary>
    public const int QUESTCLEARTIME_TOINT_MULTI = 10000;

    private const string PREFIX = "[DefineNetwork] ";

    /// <summary>Why an operation over the network has failed.</summary>
    public enum ErrorCode
    {
        none = 0,
        NetworkError = 1,
        StorageError = 2,
        FatalError = 3,
    }

    private static async Task<RESPONSE> Send<REQUEST, RESPONSE>(Endpoint<REQUEST, RESPONSE> endpoint, REQUEST request)
        where REQUEST : Message
        where RESPONSE : Message =>
        (await endpoint.SendAsync(request, null, ApiRequestHandling.ALL)).Data!;
}
