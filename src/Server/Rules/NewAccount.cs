/*
 * Registers a new account under a free id and fills it with its starting state. Open first adds
 * the keys and the invite code to the accounts, then creates the account itself and sets player,
 * stamina, club and invitation. Starting items and parties follow from the content settings, and
 * missions are settled at the end.
 */
using System.Globalization;
using System.Security.Cryptography;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Security;

namespace Orvel.Server.Rules;

/// <summary>Opens an account with everything that a player begins with.</summary>
static class NewAccount
{
    private const int NormalFormation = 1;
    private const int InviteCodeLength = 8;
    /// <summary>
    /// Leaves out I, O, 0 and 1, which are easily mistaken for each other. Invitations turns
    /// entered codes into capitals, so a small letter here would make a code impossible to find.
    /// </summary>
    private const string InviteCodeCharacters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    public static void Open(Transaction transaction, string authKey, string name, int gender)
    {
        var id = FreeId(transaction);
        var playerKey = Secret.Create();
        var inviteCode = RandomNumberGenerator.GetString(InviteCodeCharacters, InviteCodeLength);
        transaction.Accounts.Add(id, Secret.Hash(authKey), playerKey, inviteCode);

        var account = transaction.Create(id);
        var now = account.Now.UnixSeconds;
        var start = account.Content.NewAccount;
        var stamina = account.Content.Stamina.Maximum(1);
        account.Player = new Player(
            id, playerKey, name, id.ToString(CultureInfo.InvariantCulture), gender, 1, 0, "", start.Title, "", created_at: now);
        account.Stamina = new PlayerStamina(stamina, stamina, now, 0);
        account.Club = new PlayerClub(Clubs.None, []);
        account.Invite = new PlayerInvite(inviteCode, 0, false);
        account.Grant(RewardCategory.PLAYER_TITLE, start.Title, 1);
        foreach (var (item, count) in start.Items)
            account.Store(item, count);
        FormParties(account);
        // Comes last so that missions that look at characters or rank see the finished account.
        Missions.Settle(account);
    }

    /// <summary>Nine digits, out of the way of the ids of computer players.</summary>
    private static long FreeId(Transaction transaction)
    {
        // The upper bound is exclusive, so ids run from 100,000,000 to 999,999,999; a taken one is
        // drawn again.
        long id;
        do
            id = RandomNumberGenerator.GetInt32(100_000_000, 1_000_000_000);
        while (!transaction.Accounts.IsFree(id));
        return id;
    }

    private static void FormParties(Account account)
    {
        ValueList<PlayerFormationCharacters?> party = [];
        foreach (var member in account.Content.NewAccount.Party)
        {
            // The party entry below takes the last character and the last equipment of the
            // account, so both grants must append, and nothing else may be granted in between.
            account.Grant(RewardCategory.CHAR, member.Character, 1);
            account.Grant(RewardCategory.EQUIPMENT, member.Weapon, 1);
            party.Add(new PlayerFormationCharacters(account.Characters[^1].id, account.Equipments[^1].id, null, [null]));
        }
        // Every formation, numbered from 1, starts with the same members.
        for (var number = 1; number <= Limits.Formations; number++)
            account.Formations.Set(new PlayerFormation(number, account.Id, NormalFormation, number, "", party));
    }
}
