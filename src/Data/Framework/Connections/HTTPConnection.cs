/*
 * Sends single GET, POST, PUT and DELETE requests. The public methods differ only in verb and
 * body: text becomes UTF-8 bytes, and each path ends in Send, which builds a new WebRequest for
 * the call. Nothing is kept between calls and nothing is tried again, so callers check the Outcome
 * and repeat where they need to.
 */
using System.Text;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Plain requests. Each ends with its answer, whose text and bytes can both be read.</summary>
public sealed class HTTPConnection
{
    /// <summary>In seconds.</summary>
    public const int HTTP_TIMEOUT_SEC = 5;

    public Task<WebRequest> Get(string url, Dictionary<string, string>? header = null, int timeout = HTTP_TIMEOUT_SEC) => Send(HttpMethod.Get, url, header, null, timeout);

    public Task<WebRequest> Post(string url, Dictionary<string, string>? header, string data, int timeout = HTTP_TIMEOUT_SEC) => Post(url, header, Encoding.UTF8.GetBytes(data), timeout);

    public Task<WebRequest> Post(string url, Dictionary<string, string>? header, byte[] data, int timeout = HTTP_TIMEOUT_SEC) => Send(HttpMethod.Post, url, header, data, timeout);

    public Task<WebRequest> Put(string url, Dictionary<string, string>? header, string data, int timeout = HTTP_TIMEOUT_SEC) => Put(url, header, Encoding.UTF8.GetBytes(data), timeout);

    public Task<WebRequest> Put(string url, Dictionary<string, string>? header, byte[] data, int timeout = HTTP_TIMEOUT_SEC) => Send(HttpMethod.Put, url, header, data, timeout);

    public Task<WebRequest> Delete(string url, Dictionary<string, string>? header = null, int timeout = HTTP_TIMEOUT_SEC) => Send(HttpMethod.Delete, url, header, null, timeout);

    private static Task<WebRequest> Send(HttpMethod method, string url, Dictionary<string, string>? header, byte[]? data, int timeout)
    {
        // A body of zero bytes is treated as no body: posting an empty text leaves Body null.
        var request = new WebRequest(method, url) { TimeoutSeconds = timeout, Body = data is { Length: > 0 } ? data : null };
        // A null dictionary counts as an empty one, so callers without headers can leave it out.
        foreach (var (name, value) in header ?? [])
            request.Headers[name] = value;
        return request.Send();
    }
}
