/*
 * Turns the raw outcome of a request into either Data or an error. Create is the only way in: it
 * fills the raw values and then runs Read once, which parses the text by its status. Callers ask
 * IsError before they touch Data.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>What came of one request: an answer, or an error, never an exception.</summary>
public sealed class ApiResponse<T> where T : Message
{
    private ApiResponse() { }

    public required string Url { get; init; }

    /// <summary>0 when no answer arrived.</summary>
    public required long StatusCode { get; init; }

    public required string? Text { get; init; }

    public required long ElapsedMilliseconds { get; init; }

    /// <summary>The server's own error code; 0 for an error that only the client has seen.</summary>
    public int ErrorCode { get; private set; }

    public T? Data { get; private set; }

    public ApiErrorResult? Error { get; private set; }

    /// <summary>
    /// Also true for a 200 with empty text, where Data and Error are both null; so Error may be
    /// null even when this is true.
    /// </summary>
    [MemberNotNullWhen(false, nameof(Data))]
    public bool IsError => Error is not null || Data is null;

    public static ApiResponse<T> Create(string url, long statusCode, string? text, long elapsedMilliseconds)
    {
        var response = new ApiResponse<T>
        {
            Url = url,
            StatusCode = statusCode,
            Text = text,
            ElapsedMilliseconds = elapsedMilliseconds,
        };
        response.Read();
        return response;
    }

    private void Read()
    {
        if (Text is null)
        {
            Error = new ApiErrorResult(0, "data is null.", null, null);
            return;
        }
        try
        {
            if (StatusCode == 200)
                Data = Parse<T>(Text);
            else
                (Error, ErrorCode) = ReadError(Text);
        }
        catch (JsonException exception)
        {
            // A 502 whose body is a gateway's HTML page ends here: Error carries 502, while
            // ErrorCode stays 0 because ReadError threw before the assignment.
            Error = new ApiErrorResult((int)StatusCode, $"<ClientException> {exception.Message}", exception.StackTrace, null);
        }
    }

    private static (ApiErrorResult Error, int Code) ReadError(string text)
    {
        // An empty body parses to null; the throw leads to the catch in Read, so Error is set
        // there too.
        var error = Parse<ApiErrorResult>(text) ?? throw new JsonException("The answer names no error.");
        return (error, error.code);
    }

    /// <summary>
    /// Empty text counts as no message and is not handed to the JSON reader.
    /// </summary>
    private static TMessage? Parse<TMessage>(string text) where TMessage : Message =>
        text.Length == 0 ? null : MessageJson.Read<TMessage>(text);
}
