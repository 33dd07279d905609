/*
 * Handles the life of an account: registration, login, the move to another device by user id and
 * restore password, and deletion. The tables receive keys only as hashes, so a fresh key or
 * password can be told just once, in the result that creates it. Changes to the store happen
 * inside transactions; copies, sessions and messages follow once these have succeeded. Preview and
 * Restore share one password check, which counts attempts.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Security;
using Orvel.Server.Wire;

namespace Orvel.Server.Rules;

/// <summary>Opening, entering, moving and deleting accounts. Slow hashes are reckoned outside every transaction.</summary>
sealed class Accounts(PlayerStore players, Sessions sessions, Action<string> tell)
{
    /// <summary>
    /// Five attempts are let through in a window of 600 seconds; the sixth no longer gets to see
    /// the stored password.
    /// </summary>
    private const int RestoreAttempts = 5;
    private const int RestoreWindow = 600;

    public RegisterAccountResult Register(RegisterAccountRequest request)
    {
        var name = Profile.Name(request.player_name);
        // Checked after Profile.Name has worked on the name, so what counts is its result and not
        // the raw input.
        if (name.Length == 0)
            throw Refusal.Malformed("The player needs a name.");
        var gender = Profile.Gender(request.gender);
        var authKey = Secret.Create();
        players.Transact(transaction => NewAccount.Open(transaction, authKey, name, gender));
        players.CopySoon();
        return new RegisterAccountResult(authKey);
    }

    public LoginBatchResult Login(LoginBatchRequest request)
    {
        var (account, bonuses) = players.Transact(transaction =>
        {
            var account = transaction.Open(Find(transaction, request.player_key));
            DayTurn.Catch(account);
            // Read before the next line overwrites it, because the login bonuses depend on the
            // time of the previous login.
            var lastLogin = transaction.Accounts.LastLogin(account.Id);
            transaction.Accounts.SetLastLogin(account.Id, transaction.Now.UnixSeconds);
            News.TellAgain(account);
            LoginBonuses.Receive(account, lastLogin);
            Missions.Settle(account);
            return (account.Player, account.Diary.ToldBonuses);
        });
        tell($"{account.name} ({account.uid}) has come.");
        // The session is opened after the transaction, so a login that is refused leaves none
        // behind.
        return new LoginBatchResult(sessions.Open(account.id), account, [.. bonuses], []);
    }

    public RestoreAccountPlayerDataResponse Preview(RestoreAccountPlayerDataRequest request)
    {
        var id = CheckRestorePassword(request.uid, request.password);
        return players.Transact(transaction =>
        {
            var player = transaction.Open(id).Player;
            return new RestoreAccountPlayerDataResponse(player.name, player.rank, transaction.Accounts.LastLogin(id));
        });
    }

    /// <summary>Gives the account a new key; the old one opens nothing any more.</summary>
    public RestoreResult Restore(RestoreAccountRequest request)
    {
        var id = CheckRestorePassword(request.uid, request.password);
        var authKey = Secret.Create();
        var result = players.Transact(transaction =>
        {
            // From here on only the hash of the new key leads to the account. Whoever still logs
            // in with the old one is told of the move by Find.
            transaction.Accounts.Move(id, Secret.Hash(authKey));
            var player = transaction.Open(id).Player;
            return new RestoreResult(authKey, player.name, player.rank, transaction.Accounts.LastLogin(id));
        });
        players.CopySoon();
        // Closed only once the move is kept; a failed transaction leaves the session of the old
        // device as it was.
        sessions.Close(id);
        return result;
    }

    public ResetRestorePasswordResult ResetRestorePassword(long id)
    {
        var password = RestorePassword.Create();
        var hash = RestorePassword.Hash(password);
        players.Transact(transaction => transaction.Accounts.SetRestorePassword(id, hash));
        players.CopySoon();
        return new ResetRestorePasswordResult(password);
    }

    /// <summary>Deletes the account. One that is not there needs no deleting.</summary>
    public ApiEmptyResult Reset(ResetAccountRequest request)
    {
        players.Transact(transaction =>
        {
            if (transaction.Accounts.FindByAuthKey(Secret.Hash(request.uuid)) is { } id)
                transaction.Accounts.Delete(id);
        });
        return new ApiEmptyResult();
    }

    private static long Find(Transaction transaction, string authKey)
    {
        var hash = Secret.Hash(authKey);
        // An unknown key is looked up a second time among the moved ones, so that the client can
        // tell a moved account from one that does not exist.
        if (transaction.Accounts.FindByAuthKey(hash) is { } id)
            return id;
        throw transaction.Accounts.HasMoved(hash)
            ? new Refusal(AppErrorCode_DEF.ALREADY_TAKEN_OVER, "The account was moved to another device.")
            : new Refusal(AppErrorCode_DEF.INVALID_UUID, "There is no such account.");
    }

    /// <summary>Every attempt is counted before its password is looked at, so that many at once gain nothing.</summary>
    private long CheckRestorePassword(string uid, string password)
    {
        // A user id that is not a number becomes 0 and takes the same path as a wrong one, ending
        // in the same refusal.
        var id = long.TryParse(uid, out var number) ? number : 0;
        // The count has a transaction of its own. If the refusal below were thrown inside it, the
        // count would be undone together with everything else.
        var stored = players.Transact(transaction =>
            transaction.Accounts.CountRestoreAttempt(id, transaction.Now.UnixSeconds, RestoreWindow) <= RestoreAttempts
                ? transaction.Accounts.RestorePassword(id)
                : null);
        if (!RestorePassword.Matches(password.Trim(), stored))
            throw new Refusal(AppErrorCode_DEF.BAD_RESTORE_PARAMETER, "The user id and the password do not belong together.");
        // A correct password clears the count, so earlier slips do not burden the next restore.
        players.Transact(transaction => transaction.Accounts.ForgetRestoreAttempts(id));
        return id;
    }
}
