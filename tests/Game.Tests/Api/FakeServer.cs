/*
 * Runs a real HTTP listener on a free local port, so that the game's own network code is tested
 * along with the rest. The constructor points the game's API address at it and starts a loop that
 * takes one request after another, notes it and replies with what Answer returns. Dispose closes
 * the listener, which ends the loop, and waits for it.
 */
using System.Net;
using System.Net.Sockets;

namespace Orvel.Game.Tests.Api;

/// <summary>Answers the game's requests as a test wants them answered, and remembers them.</summary>
internal sealed class FakeServer : IDisposable
{
    private readonly HttpListener _listener = new();
    private readonly Task _serving;

    public FakeServer()
    {
        var address = $"http://127.0.0.1:{FreePort()}/";
        _listener.Prefixes.Add(address);
        _listener.Start();
        ApiCrypto.ApiBaseAddress = new Uri(address);
        _serving = Serve();
    }

    public List<Request> Requests { get; } = [];

    /// <summary>Status and text for a path; status 0 cuts the connection.</summary>
    public Func<Request, (int Status, string Text)> Answer { get; set; } = _ => (200, "{}");

    public IEnumerable<string> Paths => Requests.Select(request => request.Path);

    public void Dispose()
    {
        // Closing makes the pending GetContextAsync throw, which is how the endless loop is left.
        _listener.Close();
        // What ends after its test, in the context of the test, is waited for in vain.
        _serving.Wait();
    }

    private static int FreePort()
    {
        // Port 0 lets the system choose; the probe is stopped on return, so that the listener can
        // take the port.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    private async Task Serve()
    {
        try
        {
            // A reply is finished before the next request is taken, so Requests stands in order of
            // arrival. An exception of another kind, such as one out of Answer, ends the loop and
            // comes out of the Wait in Dispose.
            while (true)
                Reply(await _listener.GetContextAsync().ConfigureAwait(false));
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException) { }
    }

    private void Reply(HttpListenerContext context)
    {
        using var body = new StreamReader(context.Request.InputStream);
        var request = new Request(context.Request.Url!.AbsolutePath, body.ReadToEnd(), context.Request.Headers);
        // Noted before Answer is called, because the tests choose their answer by Requests.Count.
        Requests.Add(request);
        var (status, text) = Answer(request);
        if (status == 0)
        {
            // Promises 100 bytes, sends one and aborts, so the client sees a broken connection and
            // not a short answer.
            context.Response.ContentLength64 = 100;
            context.Response.OutputStream.WriteByte(0);
            context.Response.Abort();
            return;
        }
        context.Response.StatusCode = status;
        context.Response.OutputStream.Write(System.Text.Encoding.UTF8.GetBytes(text));
        context.Response.Close();
    }

    public sealed record Request(string Path, string Body, System.Collections.Specialized.NameValueCollection Headers);
}
