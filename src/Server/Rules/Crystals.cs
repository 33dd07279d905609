/*
 * Turns paid items into experience for one crystal, first cutting the request to what the last
 * level still takes, so that payment and gain are equal.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

static class Crystals
{
    /// <summary>Each piece spent is one point of experience. Pieces beyond the last level are not taken.</summary>
    public static void PowerUp(Account account, PowerUpCrystalRequest request)
    {
        var master = account.Masters.Require<_SD_CrystalMaster>(request.crystal_master_id);
        var table = master.exp_table_id;
        // A crystal without a record counts as level 1 with no experience; Set below stores it for
        // the first time.
        var crystal = account.Crystals.Find(master.ID) ?? new PlayerCrystal(master.ID, 1, 0);
        if (request.use_cost_count < 1)
            throw Refusal.Malformed("Nothing is spent.");
        var highest = account.Masters.GetCrystalMaxLevel(table);
        if (crystal.level >= highest)
            throw Refusal.LimitReached("The relic has reached its last level.");
        // With 1000 needed for the highest level and 950 reached, a request for 80 pays 50 and
        // ends at exactly 1000.
        var spent = Math.Min(request.use_cost_count, account.Masters.GetCrystalLevelCost(table, highest) - crystal.exp);
        account.Pay(master.cost_item_master_id, spent);
        var experience = crystal.exp + spent;
        account.Crystals.Set(crystal with { exp = experience, level = account.Masters.GetCrystalLevelFromExp(table, experience) });
    }
}
