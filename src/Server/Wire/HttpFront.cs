/*
 * Sorts each HTTP request by its headers, method and path and sends the answer. A call under /v1
 * is read whole into an ApiRequest and handed to Api, whose bytes go back as JSON. A Refusal
 * thrown on that way becomes an answer with its own code, another exception a general server
 * error. GET requests are left to ContentFiles.
 */
using Microsoft.AspNetCore.Http;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Content;
using Orvel.Server.Storage;

namespace Orvel.Server.Wire;

/// <summary>Speaks HTTP: calls of the API go to their rules, everything else is a file or a page.</summary>
sealed class HttpFront(Api api, ContentFiles files, ServerSettings settings)
{
    /// <summary>
    /// In bytes: 1 &lt;&lt; 20 is 1,048,576.
    /// </summary>
    public const int LargestBody = 1 << 20;

    /// <summary>
    /// The order of the branches counts: an Origin header is refused before method or path matter.
    /// The path handed on lacks its prefix, so "/v1/home" arrives as "/home".
    /// </summary>
    public async Task Answer(HttpContext context)
    {
        var request = context.Request;
        if (request.Headers.Origin.Count > 0)
            await Write(context, StatusCodes.Status400BadRequest, Error(Refusal.Malformed("Web pages may not call the game's server.")));
        else if (HttpMethods.IsGet(request.Method))
            await files.Send(context);
        else if (request.Path.StartsWithSegments("/v1", out var path))
            await AnswerCall(context, path);
        else
            await Write(context, request.Path == "/boot" ? StatusCodes.Status200OK : StatusCodes.Status404NotFound, "{}"u8.ToArray());
    }

    private async Task AnswerCall(HttpContext context, string path)
    {
        // Reading lies inside the try too, so a body that breaks off is refused like a rule's own
        // Refusal. Once the client has gone, other exceptions leave this method, for nobody could
        // receive the error.
        try
        {
            var call = await Read(context.Request, path);
            await Write(context, StatusCodes.Status200OK, await api.Answer(call, context.RequestAborted));
        }
        catch (Refusal refusal)
        {
            settings.Tell($"{path} was refused with {refusal.Code}: {refusal.Message}");
            await Write(context, StatusCodes.Status400BadRequest, Error(refusal));
        }
        catch (Exception fault) when (!context.RequestAborted.IsCancellationRequested)
        {
            // The exception itself goes only to the report; the client gets a fixed text.
            settings.ReportFault(fault);
            var status = fault is NoRoomException ? StatusCodes.Status507InsufficientStorage : StatusCodes.Status500InternalServerError;
            await Write(context, status, Error(new Refusal(AppErrorCode_DEF.INTERNAL_SERVER_ERROR, "The server has made a mistake.")));
        }
    }

    private static async Task<ApiRequest> Read(HttpRequest request, string path)
    {
        // The bytes stay as they came, because Api calculates the request's hash over them.
        using var body = new MemoryStream();
        try
        {
            await request.Body.CopyToAsync(body);
        }
        catch (BadHttpRequestException error)
        {
            throw Refusal.Malformed(error.Message);
        }
        return new ApiRequest(
            path,
            body.ToArray(),
            Header("X-Quvex-Session-Token"),
            Header("X-Quvex-Timestamp"),
            Header("X-Quvex-Request-Hash"),
            Header("X-Quvex-App-Version"),
            Header("X-Quvex-Data-Lock-Version"),
            $"{request.Scheme}://{request.Host}");

        // A header that was not sent gives an empty string, not null.
        string Header(string name) => request.Headers[name].ToString();
    }

    private static byte[] Error(Refusal refusal) => MessageJson.Write(new ApiErrorResult(refusal.Code, refusal.Message, "", ""));

    private static async Task Write(HttpContext context, int status, byte[] json)
    {
        // Status and headers have to be set before the first write, which sends them off.
        context.Response.StatusCode = status;
        context.Response.ContentType = "application/json";
        context.Response.ContentLength = json.Length;
        await context.Response.Body.WriteAsync(json);
    }
}
