using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Fetches files as they are.</summary>
public sealed class RemoteFileManager
{
    public static readonly RemoteFileManager instance = new();

    /// <summary>Ends with the request, whatever its outcome.</summary>
    public Task<WebRequest> RequestPlaneData(string url, int timeout) => new WebRequest(HttpMethod.Get, url) { TimeoutSeconds = timeout }.Send();

    /// <summary>Calls one of the two, and after an error <paramref name="retry"/> too.</summary>
    public async Task RequestPlaneData(string url, int timeout, Action<string, byte[]> response, Action<string, DefineNetwork.ErrorCode> error, Action? retry = null)
    {
        var answer = await RequestPlaneData(url, timeout);
        if (answer.Outcome == WebOutcome.Success)
        {
            response(url, answer.Bytes);
            return;
        }
        Log.Error($"サウンドURL{(answer.Outcome == WebOutcome.ConnectionError ? "通信" : "サーバー")}エラー  URL: {url}");
        error(answer.Error, DefineNetwork.ErrorCode.NetworkError);
        retry?.Invoke();
    }

    /// <summary>Reads a sound file of this machine.</summary>
    /// <param name="timeout">In seconds.</param>
    public async Task RequestSoundFile(string path, float timeout, Action<string, byte[]> response, Action<string, DefineNetwork.ErrorCode> error)
    {
        try { response(path, await LocalFileManager.LoadFileAsync(path).WaitAsync(TimeSpan.FromSeconds(timeout))); }
        catch (TimeoutException) { error(path, DefineNetwork.ErrorCode.NetworkError); }
        catch (IOException fault) { Log.Error($" is error {fault.Message}"); }
    }
}
