using Orvel.Masters;

namespace Orvel.Server;

/// <summary>
/// Ends a request without any change; the client receives the code and the sentence. Nearly every code throws the player
/// back to the title, so a refusal is for what an honest client has already ruled out.
/// </summary>
sealed class Refusal(int code, string message) : Exception(message)
{
    public int Code { get; } = code;

    /// <summary>Something in the request does not exist, does not belong to the player or makes no sense.</summary>
    public static Refusal Malformed(string message) => new(AppErrorCode_DEF.INVALID_REQUEST, message);

    public static Refusal TooFew(string message) => new(AppErrorCode_DEF.INSUFFICIENT_COUNT, message);

    public static Refusal LimitReached(string message) => new(AppErrorCode_DEF.LIMIT_OVER, message);

    public static Refusal NoRoom(string message) => new(AppErrorCode_DEF.EQUIPMENT_UPPER_LIMIT, message);

    public static Refusal NotOpen(string message) => new(AppErrorCode_DEF.OUT_OF_ACTIVE_TERM, message);
}
