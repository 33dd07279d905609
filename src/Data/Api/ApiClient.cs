using System.Diagnostics;
using Orvel.Engine;
using Orvel.Masters;
using Orvel.Messages;
using HttpStatusCode = System.Net.HttpStatusCode;

namespace Orvel.Game;

/// <summary>The road to the game's server for one call.</summary>
public sealed class ApiClient<REQUEST, RESPONSE>(Endpoint<REQUEST, RESPONSE> endpoint)
    where REQUEST : Message
    where RESPONSE : Message
{
    private const int RETRY_COUNT_MAX = 3;
    private const int RETRY_WAIT_SECONDS = 1;
    private const int TIMEOUT_SECONDS = 10;

    /// <summary>Sends without showing anything and without refreshing the player's data.</summary>
    public Task<ApiResponse<RESPONSE>> SendAsync(REQUEST? request) => SendCoreAsync(request, ApiCrypto.NextTimestamp());

    /// <summary>
    /// Sends, and shows the player what <paramref name="handling"/> asks for. With <see cref="ApiRequestHandling.ERROR"/>
    /// an error comes back only where <paramref name="onError"/> has dealt with it, or where another flag asks for it; after
    /// any other one the player retries, or goes to the title and this never returns.
    /// </summary>
    /// <param name="onError">Takes the server's error code; false when it has dealt with the error itself.</param>
    public async Task<ApiResponse<RESPONSE>> SendAsync(REQUEST? request, Func<int, bool>? onError, ApiRequestHandling handling)
    {
        var (requestTime, returns) = (ApiCrypto.NextTimestamp(), DefineNetwork.Returns);
        ApiResponse<RESPONSE>? response = null;
        var tries = 0;
        do
        {
            using var overlay = handling.HasFlag(ApiRequestHandling.CONNECTING) ? DefineNetwork.Screens.ShowConnecting() : null;
            if (response is { StatusCode: 0 })
                await Ludria.FindAfterLoss();
            response = await SendCoreAsync(request, requestTime);
        }
        while (response.IsError && handling.HasFlag(ApiRequestHandling.ERROR) && await WantsRetry(response, tries++ == 0, onError, handling, returns));

        if (!response.IsError && ApiCrypto.SessionToken.Length > 0)
            await PlayerRefresh.After(response.Data, endpoint.Changes);
        return response;
    }

    /// <summary>Sends the same bytes again when a gateway on the way has refused them.</summary>
    private async Task<ApiResponse<RESPONSE>> SendCoreAsync(REQUEST? request, string requestTime)
    {
        var data = request is null ? null : MessageJson.Write(request);
        for (var tryCount = 0; ; tryCount++)
        {
            var response = await PostAsync(data, requestTime);
            Report(response);
            if (response.StatusCode is not (502 or 504) || tryCount == RETRY_COUNT_MAX)
                return response;
            await Delay.RealSeconds(RETRY_WAIT_SECONDS);
        }
    }

    private async Task<ApiResponse<RESPONSE>> PostAsync(byte[]? data, string requestTime)
    {
        var web = CreateWebRequest(data, requestTime);
        var watch = Stopwatch.StartNew();
        await web.Send();
        var (status, text) = web.Outcome == WebOutcome.ConnectionError ? (0, null) : (web.Status, web.Text);
        return ApiResponse<RESPONSE>.Create(web.Address, status, text, watch.ElapsedMilliseconds);
    }

    private WebRequest CreateWebRequest(byte[]? data, string requestTime) =>
        new(HttpMethod.Post, new Uri(ApiCrypto.ApiBaseAddress!, "/v1" + endpoint.Path).AbsoluteUri)
        {
            TimeoutSeconds = TIMEOUT_SECONDS,
            Body = data ?? [],
            Headers =
            {
                ["User-Agent"] = $"OrvelCli/{ApiCrypto.GetAppVersion()} {Device.OperatingSystem}/{Device.Model}",
                ["Content-Type"] = "application/json",
                ["X-Quvex-Session-Token"] = ApiCrypto.SessionToken,
                ["X-Quvex-Timestamp"] = requestTime,
                ["X-Quvex-Request-Hash"] = RequestHashBuilder.Calculate(ApiCrypto.SessionToken, endpoint.Path, data, requestTime),
                ["X-Quvex-Platform-Id"] = ApiCrypto.GetPlatformId().ToString(),
                ["X-Quvex-App-Version"] = ApiCrypto.GetAppVersion(),
                ["X-Quvex-Data-Lock-Version"] = ApiCrypto.DataLockVersion.ToString(),
            },
        };

    /// <summary>An answer with a credential is named in the log, never quoted.</summary>
    private static void Report(ApiResponse<RESPONSE> response)
    {
        var level = response.IsError ? LogLevel.Error : LogLevel.Debug;
        if (level < Log.Level)
            return;
        Action<string> log = response.IsError ? Log.Error : Log.Debug;
        var line = $"[{response.StatusCode}] {response.Url} ({response.ElapsedMilliseconds}ms)";
        if (response.StatusCode == 200 && typeof(RESPONSE).IsAssignableTo(typeof(ICredentials)))
        {
            log(line);
            return;
        }
        log($"{line}\n{(Message?)response.Data ?? response.Error}");
        log($"[data] {response.Text}");
    }

    /// <summary>Tells the player of an error and ends with true to send again.</summary>
    private static async Task<bool> WantsRetry(ApiResponse<RESPONSE> response, bool isFirst, Func<int, bool>? onError, ApiRequestHandling handling, int returns)
    {
        await DefineNetwork.EndIfLeft(returns);
        var (status, code) = (response.StatusCode, response.ErrorCode);
        if (handling.HasFlag(ApiRequestHandling.REFUSALS) && IsRefusal(code))
        {
            if (handling.HasFlag(ApiRequestHandling.ASKED))
                await DefineNetwork.ExplainRefusal(code);
            return false;
        }
        if (status != 0 && code != 0 && !IsFatal(code) && onError?.Invoke(code) == false)
            return false;
        var canPass = status is 0 or (int)HttpStatusCode.InsufficientStorage;
        if (canPass && isFirst && RoomNetwork.Client.InRoom)
        {
            await Delay.RealSeconds(RETRY_WAIT_SECONDS); // before the dialog, which ends the room
            return true;
        }
        if (canPass && handling.HasFlag(ApiRequestHandling.TOGETHER))
        {
            DefineNetwork.Screens.Tell(DefineTexts.GetPassingErrorString(status));
            return false;
        }
        var (title, message) = DefineTexts.GetApiErrorString(status, code);
        return !await DefineNetwork.ExecErrorDialog(code != 0 ? code : status, title, message, isRetry: canPass, DefineNetwork.DialogType.Common);
    }

    private static bool IsRefusal(int code) => code is AppErrorCode_DEF.INSUFFICIENT_COUNT or AppErrorCode_DEF.LIMIT_OVER
        or AppErrorCode_DEF.OUT_OF_ACTIVE_TERM or AppErrorCode_DEF.EQUIPMENT_UPPER_LIMIT;

    /// <summary>Errors after which no screen can go on, whatever it would like to do about them.</summary>
    private static bool IsFatal(int code) => code is 1 or >= 3 and <= 6 or >= 9 and <= 13 or >= 20 and <= 22 or 24 or 32;
}
