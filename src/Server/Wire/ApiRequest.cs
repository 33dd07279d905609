namespace Orvel.Server.Wire;

/// <summary>A call of the API as it came in, before anything in it is trusted.</summary>
/// <param name="Path">Without "/v1".</param>
/// <param name="Hash">What the client says about token, path, body and time stamp together; the same only for a call that is sent again: the time stamps of new ones rise.</param>
/// <param name="BaseAddress">The server's address as the client called it.</param>
sealed record ApiRequest(
    string Path,
    byte[] Body,
    string SessionToken,
    string Timestamp,
    string Hash,
    string AppVersion,
    string DataLockVersion,
    string BaseAddress);
