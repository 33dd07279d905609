using Orvel.Masters;
using Orvel.Server.Security;

namespace Orvel.Server.Wire;

/// <summary>Who is logged in. Each account has one session; a restart of the server ends them all.</summary>
sealed class Sessions
{
    private readonly Lock _lock = new();
    private readonly Dictionary<string, long> _accounts = [];
    private readonly Dictionary<long, string> _sessions = [];

    /// <summary>Opens a session, which ends the account's earlier one, and returns its token.</summary>
    public string Open(long account)
    {
        var token = Secret.Create();
        lock (_lock)
        {
            End(account);
            _accounts[_sessions[account] = Key(token)] = account;
        }
        return token;
    }

    public long Account(string token)
    {
        lock (_lock)
        {
            return _accounts.TryGetValue(Key(token), out var account)
                ? account
                : throw new Refusal(AppErrorCode_DEF.INVALID_SESSION, "The session has ended.");
        }
    }

    public void Close(long account)
    {
        lock (_lock)
            End(account);
    }

    private void End(long account)
    {
        if (_sessions.Remove(account, out var key))
            _accounts.Remove(key);
    }

    /// <summary>Sessions are looked up by the digest of their token, so the time it takes says nothing about the token.</summary>
    private static string Key(string token) => Convert.ToHexString(Secret.Hash(token));
}
