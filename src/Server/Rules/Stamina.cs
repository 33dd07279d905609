/*
 * Keeps a player's stamina, which comes back with time. The account stores an amount and the time
 * it was counted at; Current works out the present value from them without saving it, and Add and
 * RaiseMaximum build on that result and store both together. Recover offers three ways to regain
 * stamina, each of which checks its limit or takes its price before anything is added.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

static class Stamina
{
    public static void Recover(Account account, RecoverStaminaRequest request)
    {
        switch (request.method)
        {
            case "daily":
                // Half days are compared, not hours passed: a recovery just before the turn of a
                // half day allows another just after it.
                if (new Moment(account.Stamina.last_free_recovered_at).HalfDay == account.Now.HalfDay)
                    throw Refusal.LimitReached("The free recovery of this half day is used.");
                account.Stamina = account.Stamina with { last_free_recovered_at = account.Now.UnixSeconds };
                Add(account, account.Content.Stamina.FreeRecovery);
                break;
            case "item":
                // Missing fields become 0, and UseItem refuses anything below one use.
                UseItem(account, request.item_id ?? 0, request.times ?? 0);
                break;
            case "charge":
                account.PayOrbs(account.Content.Stamina.OrbRecoveryCost);
                Add(account, account.Content.Stamina.OrbRecovery);
                break;
            default:
                throw Refusal.Malformed($"Stamina cannot be recovered by \"{request.method}\".");
        }
    }

    /// <summary>The stamina a player has now.</summary>
    public static int Held(Account account) => Current(account).stamina;

    /// <summary>Adds stamina, also beyond the maximum, or takes some.</summary>
    public static void Add(Account account, long amount)
    {
        var current = Current(account);
        // The sum is a long, so it is clamped before it can wrap. Taking more than is there leaves
        // 0 and throws nothing.
        account.Stamina = current with { stamina = (int)Math.Clamp(current.stamina + amount, 0, int.MaxValue) };
    }

    /// <summary>A new rank raises the maximum and fills the stamina up to it.</summary>
    public static void RaiseMaximum(Account account)
    {
        var maximum = account.Content.Stamina.Maximum(account.Player.rank);
        // This still recovers under the old maximum, since the new one is stored only afterwards.
        // Stamina above the new maximum is kept: 120 stays 120 when the maximum becomes 60.
        var current = Current(account);
        account.Stamina = current with { max_stamina = maximum, stamina = Math.Max(current.stamina, maximum) };
    }

    /// <summary>A clock that was ahead has left times behind that would have to come first.</summary>
    public static void CountFromNowAtLatest(Account account)
    {
        var (stored, now) = (account.Stamina, account.Now.UnixSeconds);
        // Usually neither time lies ahead and nothing is written; otherwise Min moves only the
        // time that does.
        if (Math.Max(stored.last_stamina_updated_at, stored.last_free_recovered_at) > now)
            account.Stamina = stored with
            {
                last_stamina_updated_at = Math.Min(stored.last_stamina_updated_at, now),
                last_free_recovered_at = Math.Min(stored.last_free_recovered_at, now),
            };
    }

    private static void UseItem(Account account, int itemId, int times)
    {
        var item = account.Masters.Require<_SD_ItemMaster>(itemId);
        if (item.item_type != itemmaster_item_type_DEF.STAMINA_R || times < 1)
            throw Refusal.Malformed($"{times} of item {itemId} recover no stamina.");
        if (!account.CanUse(itemId))
            throw Refusal.NotOpen($"Item {itemId} cannot be used now.");
        account.Pay(itemId, times);
        // Widened before multiplying, as effect times uses may exceed an int.
        Add(account, (long)item.item_effect * times);
    }

    /// <summary>The stamina with what has come back by itself, so that no change loses a part of a point.</summary>
    private static PlayerStamina Current(Account account)
    {
        var stored = account.Stamina;
        var (stamina, updatedAt) = StaminaRecovery.Recover(
            stored.stamina, stored.max_stamina, stored.last_stamina_updated_at, account.Now.UnixSeconds);
        // Amount and time belong together: the new amount with the old time would count the same
        // wait twice.
        return stored with { stamina = stamina, last_stamina_updated_at = updatedAt };
    }
}
