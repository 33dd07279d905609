using System.Text;

namespace Orvel.Engine;

/// <summary>
/// A request over HTTP to the <see cref="Peer"/>. It ends on the main thread, in the first phase of a frame; an error of the
/// network is an outcome, not an exception.
/// </summary>
public sealed class WebRequest
{
    public const string TimeoutText = "Request timeout";

    private const int PieceSize = 1 << 16;
    private const long LongestUnpromised = 32 << 20;

    private readonly TaskCompletionSource<WebRequest> _done = new();
    private readonly CancellationTokenSource _abort = new();

    public WebRequest(HttpMethod method, string address)
    {
        Method = method;
        Address = address;
    }

    public HttpMethod Method { get; }

    public string Address { get; }

    public Dictionary<string, string> Headers { get; } = [];

    public byte[]? Body { get; init; }

    /// <summary>The longest silence of the server, in whole seconds: whatever arrives begins it anew. 0 waits without a limit.</summary>
    public int TimeoutSeconds { get; init; }

    /// <summary>In bytes. Whoever sends more is not heard out: nobody may fill this machine's memory.</summary>
    public long LongestAnswer { get; init; } = LongestUnpromised;

    /// <summary>Told how many bytes have arrived so far, whenever more have. Not on the main thread.</summary>
    public Action<long>? Arriving { get; init; }

    public WebOutcome Outcome { get; private set; }

    public bool IsDone => Outcome != WebOutcome.UnderWay;

    public int Status { get; private set; }

    /// <summary>What went wrong; empty after a success.</summary>
    public string Error { get; private set; } = "";

    public byte[] Bytes { get; private set; } = [];

    public Dictionary<string, string> AnswerHeaders { get; } = new(StringComparer.OrdinalIgnoreCase);

    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>Sends the request; the task ends with it and never fails.</summary>
    public Task<WebRequest> Send()
    {
        var work = OutsideWork.Begin();
        var exchange = Task.Run(Exchange);
        exchange.ConfigureAwait(false).GetAwaiter().OnCompleted(() => MainThread.Post(() =>
        {
            work.Dispose();
            Finish(exchange.Result);
        }));
        return _done.Task;
    }

    /// <summary>The same for work beside the frame loop, which goes on there.</summary>
    public async Task<WebRequest> SendBeside()
    {
        (Outcome, Error) = await Exchange().ConfigureAwait(false);
        return this;
    }

    /// <summary>Gives the request up; it ends as a connection error.</summary>
    public void Abort() => _abort.Cancel();

    private async Task<(WebOutcome, string)> Exchange()
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(_abort.Token);
        Wait();
        try
        {
            using var message = Message();
            if (!Peer.MayHear(message.RequestUri!))
                return (WebOutcome.ConnectionError, $"{Address} is no address of the server that was met");
            using var answer = await Peer.Client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, limit.Token).ConfigureAwait(false);
            Status = (int)answer.StatusCode;
            foreach (var (name, values) in answer.Headers.Concat(answer.Content.Headers))
                AnswerHeaders[name] = string.Join(", ", values);
            Bytes = await Read(answer.Content, Take, limit.Token).ConfigureAwait(false);
            return Status >= 400 ? (WebOutcome.ProtocolError, $"HTTP {Status}") : (WebOutcome.Success, "");
        }
        catch (OperationCanceledException) { return (WebOutcome.ConnectionError, _abort.IsCancellationRequested ? "Request aborted" : TimeoutText); }
        catch (Exception error) when (error is HttpRequestException or IOException) { return (WebOutcome.ConnectionError, error.Message); }
        catch (Exception error) { return (WebOutcome.DataError, error.Message); }

        void Take(long arrived)
        {
            if (arrived > LongestAnswer)
                throw new InvalidDataException($"{Address} sends more than {LongestAnswer} bytes");
            Wait();
            Arriving?.Invoke(arrived);
        }

        void Wait()
        {
            if (TimeoutSeconds > 0)
                limit.CancelAfter(TimeSpan.FromSeconds(TimeoutSeconds));
        }
    }

    private static async Task<byte[]> Read(HttpContent content, Action<long> arrived, CancellationToken token)
    {
        var bytes = new MemoryStream();
        var piece = new byte[PieceSize];
        await using var stream = await content.ReadAsStreamAsync(token).ConfigureAwait(false);
        while (await stream.ReadAsync(piece, token).ConfigureAwait(false) is > 0 and var length)
        {
            bytes.Write(piece, 0, length);
            arrived(bytes.Length);
        }
        return bytes.ToArray();
    }

    private HttpRequestMessage Message()
    {
        var message = new HttpRequestMessage(Method, Address);
        if (Body != null)
            message.Content = new ByteArrayContent(Body);
        foreach (var (name, value) in Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);
        return message;
    }

    private void Finish((WebOutcome Outcome, string Error) end)
    {
        (Outcome, Error) = end;
        _done.TrySetResult(this);
    }
}
