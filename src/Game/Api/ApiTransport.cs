/*
 * Sends one POST request at a time for its caller and gives back status and text as a pair,
 * through one HTTP client that all calls share. A request that fails or runs out of time comes
 * back as status 0 without text, not as an exception.
 */
using System.Runtime.InteropServices;

namespace Orvel.Game;

internal static class ApiTransport
{
    /// <summary>
    /// The client's own limit is off because PostAsync sets one for each request; otherwise the
    /// default of 100 seconds would cut longer ones short.
    /// </summary>
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan };

    public static readonly string UserAgent =
        $"OrvelCli/{ApiCrypto.GetAppVersion()} {RuntimeInformation.OSDescription}/{RuntimeInformation.OSArchitecture}";

    /// <summary>Status 0 and no text when no answer has come in time.</summary>
    public static async Task<(long Status, string? Text)> PostAsync(
        Uri address, (string Name, string Value)[] headers, byte[]? body, int timeoutSeconds)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, address) { Content = new ByteArrayContent(body ?? []) };
        foreach (var (name, value) in headers)
        {
            // Headers that describe the body, such as Content-Type, are refused by the request and
            // go to the content instead.
            if (!request.Headers.TryAddWithoutValidation(name, value))
                request.Content.Headers.TryAddWithoutValidation(name, value);
        }
        // The time covers both the sending and the reading of the text.
        using var timeout = new CancellationTokenSource(TimeSpan.FromSeconds(timeoutSeconds));
        try
        {
            using var answer = await Client.SendAsync(request, timeout.Token);
            return ((long)answer.StatusCode, await answer.Content.ReadAsStringAsync(timeout.Token));
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException)
        {
            return (0, null);
        }
    }
}
