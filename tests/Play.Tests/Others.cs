using Orvel.Server.Players;
using Orvel.Server.Rules;
using Orvel.Server.Security;

namespace Orvel.Play.Tests;

/// <summary>Other players on the server, for screens that meet them.</summary>
internal static class Others
{
    private const int Male = 1;

    /// <summary>Opens one more account, to be arranged like the player's own.</summary>
    public static Account Meet(this Account account, string name)
    {
        var key = Secret.Create();
        NewAccount.Open(account.Transaction, key, name, Male);
        return account.Transaction.Open(account.Transaction.Accounts.FindByAuthKey(Secret.Hash(key))!.Value);
    }
}
