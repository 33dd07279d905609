namespace Orvel.Messages;

/// <summary>The error of a failed call: what the server answered, or what the client made of an answer it could not read.</summary>
/// <param name="code">The server's error code; in an error the client made, the HTTP status, 0 without an answer.</param>
/// <param name="additonal_message">Spelled as the wire has it.</param>
public sealed record ApiErrorResult(
    int code,
    object? message,
    string? trace,
    string? additonal_message) : Message;
