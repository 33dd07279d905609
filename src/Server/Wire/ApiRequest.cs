namespace Orvel.Server.Wire;

/// <summary>A call of the API as it came in, before anything in it is trusted.</summary>
/// <param name="Path">Without "/v1".</param>
/// <param name="Hash">What the client says about token, path, body and time stamp together; the same for a call that is sent again.</param>
/// <param name="BaseAddress">The server's address as the client called it.</param>
/// <param name="ArrivedAt">A time stamp of the server's clock.</param>
/// <param name="ConnectionClosed">Tells that the client has gone.</param>
sealed record ApiRequest(
    string Path,
    byte[] Body,
    string SessionToken,
    string Timestamp,
    string Hash,
    string DataLockVersion,
    string BaseAddress,
    long ArrivedAt,
    CancellationToken ConnectionClosed);
