using System.Globalization;
using System.Text;
using Orvel.Messages;

namespace Orvel.Server.Tests;

/// <summary>Speaks to a server as the game does.</summary>
public sealed class TestPlayer(Uri address, TimeProvider? clock = null) : IDisposable
{
    private readonly HttpClient _http = new() { BaseAddress = address };
    private readonly TimeProvider _clock = clock ?? TimeProvider.System;
    private long _lastTimestamp;

    public string AppVersion { get; set; } = typeof(GameServer).Assembly.GetName().Version!.ToString(fieldCount: 3);
    public string AuthKey { get; set; } = "";
    public string SessionToken { get; private set; } = "";
    public int ContentVersion { get; set; }
    public long Id { get; private set; }

    /// <summary>The same player, who goes on at another address without logging in again.</summary>
    public TestPlayer At(Uri other) => new(other, _clock) { AuthKey = AuthKey, SessionToken = SessionToken, ContentVersion = ContentVersion, Id = Id, _lastTimestamp = _lastTimestamp };

    /// <summary>A new account, logged in.</summary>
    public static async Task<TestPlayer> Join(Uri address, TimeProvider? clock = null, string name = "トルニ")
    {
        var player = new TestPlayer(address, clock);
        await player.Enter();
        player.AuthKey = (await player.Send(Endpoints.RegisterAccountApi, new(name, 1))).authkey;
        await player.Login();
        return player;
    }

    public async Task<EntrypointResult> Enter()
    {
        var entry = await Send(Endpoints.EntrypointApi, new(AuthKey));
        ContentVersion = entry.data_lock_version;
        return entry;
    }

    public async Task<LoginBatchResult> Login()
    {
        var login = await Send(Endpoints.LoginBatchApi, new(AuthKey));
        SessionToken = login.session_token;
        Id = login.player.id;
        return login;
    }

    public Task<GetPlayerResult> State() => Send(Endpoints.GetPlayerApi, GetPlayerRequest.CreateAll());

    public Task<PrepareQuestResult> Prepare(int quest, int formation = 1) =>
        Send(Endpoints.PrepareQuestApi, new(quest, formation));

    /// <exception cref="RefusedException">The server has refused.</exception>
    public async Task<TResult> Send<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, TRequest request)
        where TRequest : Message
        where TResult : Message =>
        MessageJson.ReadStrictly<TResult>(Encoding.UTF8.GetBytes(await Answer(Call(endpoint.Path, MessageJson.Write(request)))))!;

    /// <inheritdoc cref="Send"/>
    public async Task<string> Answer(HttpRequestMessage call)
    {
        using var answer = await _http.SendAsync(call);
        var json = await answer.Content.ReadAsStringAsync();
        return answer.IsSuccessStatusCode
            ? json
            : throw new RefusedException((int)answer.StatusCode, MessageJson.Read<ApiErrorResult>(json)!);
    }

    /// <summary>A signed call; the same time stamp makes the same call.</summary>
    public HttpRequestMessage Call(string path, byte[] body, long? timestamp = null)
    {
        _lastTimestamp = Math.Max(_lastTimestamp + 1, _clock.GetUtcNow().ToUnixTimeSeconds());
        var time = (timestamp ?? _lastTimestamp).ToString(CultureInfo.InvariantCulture);
        return new HttpRequestMessage(HttpMethod.Post, "/v1" + path)
        {
            Content = new ByteArrayContent(body),
            Headers =
            {
                { "X-Quvex-Session-Token", SessionToken },
                { "X-Quvex-Timestamp", time },
                { "X-Quvex-Request-Hash", RequestHashBuilder.Calculate(SessionToken, path, body, time) },
                { "X-Quvex-App-Version", AppVersion },
                { "X-Quvex-Data-Lock-Version", ContentVersion.ToString(CultureInfo.InvariantCulture) },
            },
        };
    }

    public void Dispose() => _http.Dispose();
}
