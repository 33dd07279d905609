using Orvel.Masters;
using Orvel.Server.Security;
using Orvel.Server.Storage;

namespace Orvel.Server.Wire;

/// <summary>Who is logged in. Each account has one session, which outlives the server: a battle that ends after its restart still counts.</summary>
sealed class Sessions(Database database)
{
    /// <summary>Opens a session, which ends the account's earlier one, and returns its token. Only its digest is kept.</summary>
    public string Open(long account)
    {
        var token = Secret.Create();
        database.Transact(sql => sql.Run($"INSERT OR REPLACE INTO session VALUES ({account}, {Secret.Hash(token)})"));
        return token;
    }

    public long Account(string token) =>
        database.Transact(sql => sql.Value<long?>($"SELECT account FROM session WHERE token = {Secret.Hash(token)}"))
        ?? throw new Refusal(AppErrorCode_DEF.INVALID_SESSION, "The session has ended.");

    public void Close(long account) => database.Transact(sql => sql.Run($"DELETE FROM session WHERE account = {account}"));
}
