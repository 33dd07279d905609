namespace Orvel.Server.Storage;

/// <summary>One row for each account: who may log in, and by which names others find it. Times are Unix seconds.</summary>
sealed class AccountTable(Sql sql)
{
    public bool IsFree(long id) => sql.Value<long>($"SELECT COUNT(*) FROM account WHERE id = {id}") == 0;

    public void Add(long id, byte[] authKey, string playerKey, string inviteCode) => sql.Run(
        $"INSERT INTO account (id, auth_key, player_key, invite_code) VALUES ({id}, {authKey}, {playerKey}, {inviteCode})");

    public long? FindByAuthKey(byte[] authKey) => sql.Value<long?>($"SELECT id FROM account WHERE auth_key = {authKey}");

    public long? FindByPlayerKey(string playerKey) => sql.Value<long?>($"SELECT id FROM account WHERE player_key = {playerKey}");

    public long? FindByInviteCode(string inviteCode) => sql.Value<long?>($"SELECT id FROM account WHERE invite_code = {inviteCode}");

    /// <summary>Whether the key once opened an account that has since been moved to another device.</summary>
    public bool HasMoved(byte[] authKey) => sql.Value<long>($"SELECT COUNT(*) FROM moved_key WHERE auth_key = {authKey}") > 0;

    public void Move(long id, byte[] newAuthKey)
    {
        sql.Run($"INSERT INTO moved_key SELECT auth_key, id FROM account WHERE id = {id}");
        sql.Run($"UPDATE account SET auth_key = {newAuthKey} WHERE id = {id}");
    }

    /// <summary>When the day last turned for the player; 0 before the first login.</summary>
    public long LastTurn(long id) => sql.Value<long>($"SELECT last_turn FROM account WHERE id = {id}");

    public void SetLastTurn(long id, long time) => sql.Run($"UPDATE account SET last_turn = {time} WHERE id = {id}");

    /// <summary>0 before the first login.</summary>
    public long LastLogin(long id) => sql.Value<long>($"SELECT last_login FROM account WHERE id = {id}");

    public void SetLastLogin(long id, long time) => sql.Run($"UPDATE account SET last_login = {time} WHERE id = {id}");

    public byte[]? RestorePassword(long id) => sql.Value<byte[]>($"SELECT restore_password FROM account WHERE id = {id}");

    public void SetRestorePassword(long id, byte[] hash) => sql.Run(
        $"UPDATE account SET restore_password = {hash}, restore_attempts = 0 WHERE id = {id}");

    /// <returns>How many attempts there were since the first one of the present window.</returns>
    public int CountRestoreAttempt(long id, long now, int window)
    {
        sql.Run(
            $"UPDATE account SET restore_attempts = 0, restore_attempts_since = {now} WHERE id = {id} AND restore_attempts_since NOT BETWEEN {now - window + 1} AND {now}");
        return sql.Value<int>($"UPDATE account SET restore_attempts = restore_attempts + 1 WHERE id = {id} RETURNING restore_attempts");
    }

    public void ForgetRestoreAttempts(long id) => sql.Run($"UPDATE account SET restore_attempts = 0 WHERE id = {id}");

    public void Delete(long id)
    {
        sql.Run($"DELETE FROM account WHERE id = {id}");
        PlayerTables.Forget(sql, id);
    }
}
