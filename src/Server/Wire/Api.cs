using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Server.Wire;

/// <summary>
/// Leads each path to its rule, and every request through the same checks before a rule sees it: form, hash, version of the
/// content, session, whether it was answered before, turn of the day.
/// </summary>
sealed class Api(PlayerStore players, Sessions sessions, Presence presence, SecretAnswers secretAnswers, int dataVersion)
{
    private readonly Dictionary<string, Func<ApiRequest, byte[]>> _paths = [];
    private readonly HashSet<string> _slowPaths = [];
    private readonly HashSet<string> _endsOfBattles = [];
    private readonly SemaphoreSlim _slowTurn = new(1);
    private readonly string _dataVersion = dataVersion.ToString(CultureInfo.InvariantCulture);

    /// <param name="gone">Tells that nobody waits for the answer any more.</param>
    public async Task<byte[]> Answer(ApiRequest request, CancellationToken gone)
    {
        if (!_paths.TryGetValue(request.Path, out var answer))
            throw Refusal.Malformed($"There is no path {request.Path}.");
        if (!_slowPaths.Contains(request.Path))
            return answer(request);
        await _slowTurn.WaitAsync(gone);
        try
        {
            return answer(request);
        }
        finally
        {
            _slowTurn.Release();
        }
    }

    /// <summary>Makes calls of paths that reckon for long take turns: many at once would slow everybody.</summary>
    public void TakeTurns(params IEnumerable<string> paths) => _slowPaths.UnionWith(paths);

    /// <summary>Hears calls of paths that end a battle although the content has changed since it began: the player learns of that with his next call.</summary>
    public void HearToTheEnd(params IEnumerable<string> paths) => _endsOfBattles.UnionWith(paths);

    /// <summary>A path that may be called before the client knows which version of the content it needs.</summary>
    public void Welcome<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, Func<ApiRequest, TRequest, TResult> rule)
        where TRequest : Message
        where TResult : Message =>
        _paths[endpoint.Path] = request => MessageJson.Write(rule(request, Read<TRequest>(request)));

    /// <summary>A path that needs no session.</summary>
    public void Open<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, Func<TRequest, TResult> rule)
        where TRequest : Message
        where TResult : Message =>
        _paths[endpoint.Path] = request => MessageJson.Write(rule(ReadCurrent<TRequest>(request)));

    /// <summary>A path without a session that gives away a key; sent again after a lost answer, it gives the same one.</summary>
    public void OpenOnce<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, Func<TRequest, TResult> rule)
        where TRequest : Message
        where TResult : Message =>
        _paths[endpoint.Path] = request =>
        {
            var message = ReadCurrent<TRequest>(request);
            return secretAnswers.Once(request, () => MessageJson.Write(rule(message)));
        };

    /// <summary>The same for a player who is logged in; the rule makes its own transaction.</summary>
    public void ChangeSecret<TResult>(Endpoint<ApiEmptyBody, TResult> endpoint, Func<long, TResult> rule)
        where TResult : Message =>
        _paths[endpoint.Path] = request =>
        {
            var (id, _) = ReadOfPlayer<ApiEmptyBody>(request);
            return secretAnswers.Once(request, () => MessageJson.Write(rule(id)));
        };

    /// <summary>A path that tells a player something and changes nothing.</summary>
    public void Tell<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, Func<Account, TRequest, TResult> rule)
        where TRequest : Message
        where TResult : Message =>
        Tell(endpoint, (account, request) => MessageJson.Write(rule(account, request)));

    /// <summary>The same for a rule that writes its answer itself.</summary>
    public void Tell<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, Func<Account, TRequest, byte[]> rule)
        where TRequest : Message
        where TResult : Message =>
        _paths[endpoint.Path] = request =>
        {
            var (id, message) = ReadOfPlayer<TRequest>(request);
            return players.Transact(transaction => rule(OpenToday(transaction, id), message));
        };

    /// <summary>A path that changes the player's state; sent again after a lost answer, it changes nothing twice.</summary>
    public void Change<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, Func<Account, TRequest, TResult> rule)
        where TRequest : Message
        where TResult : Message =>
        _paths[endpoint.Path] = request =>
        {
            var (id, message) = ReadOfPlayer<TRequest>(request);
            return players.Transact(transaction =>
            {
                if (transaction.Answers.Find(id, request.Hash) is { } given)
                    return given;
                var account = OpenToday(transaction, id);
                var answer = MessageJson.Write(rule(account, message));
                foreach (var concerned in transaction.Opened)
                    Missions.Settle(concerned);
                transaction.Answers.Keep(id, request.Hash, endpoint.Path, transaction.Now.UnixSeconds, answer);
                return answer;
            });
        };

    /// <summary>The same for a rule that has nothing to answer.</summary>
    public void Change<TRequest>(Endpoint<TRequest, ApiEmptyResult> endpoint, Action<Account, TRequest> rule)
        where TRequest : Message =>
        Change(endpoint, (account, request) =>
        {
            rule(account, request);
            return new ApiEmptyResult();
        });

    private (long Id, TRequest Message) ReadOfPlayer<TRequest>(ApiRequest request) where TRequest : Message
    {
        var message = ReadCurrent<TRequest>(request);
        var id = sessions.Account(request.SessionToken);
        presence.Hear(id);
        return (id, message);
    }

    private TRequest ReadCurrent<TRequest>(ApiRequest request) where TRequest : Message
    {
        var message = Read<TRequest>(request);
        if (request.DataLockVersion != _dataVersion && !_endsOfBattles.Contains(request.Path))
            throw new Refusal(AppErrorCode_DEF.MISMATCH_DATA_LOCK_VERSION, "The game's content has changed.");
        return message;
    }

    private static Account OpenToday(Transaction transaction, long id)
    {
        var account = transaction.Open(id);
        DayTurn.Catch(account);
        News.Forget(account);
        return account;
    }

    private static TRequest Read<TRequest>(ApiRequest request) where TRequest : Message
    {
        ReadOnlySpan<byte> nothing = "{}"u8;
        TRequest? message;
        try
        {
            message = MessageJson.ReadStrictly<TRequest>(request.Body.Length == 0 ? nothing : request.Body);
        }
        catch (JsonException error)
        {
            throw Refusal.Malformed(error.Message);
        }
        CheckHash(request);
        return message ?? throw Refusal.Malformed("The request is null.");
    }

    private static void CheckHash(ApiRequest request)
    {
        var hash = RequestHashBuilder.Calculate(request.SessionToken, request.Path, request.Body, request.Timestamp);
        if (!CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(hash), Encoding.UTF8.GetBytes(request.Hash)))
            throw new Refusal(AppErrorCode_DEF.INVALID_REQUEST_HASH, "The request has not arrived as it was sent.");
    }
}
