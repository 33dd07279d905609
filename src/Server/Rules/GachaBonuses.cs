/*
 * Books the extras of a gacha press on the account and returns them for the answer. Grant runs its
 * four steps in the order of its arguments, and each both changes the account and returns what it
 * gave. A second call for the same press would therefore pay mileage and button bonus again and
 * count the cards twice; only the roll and pickup rewards are held back, by their status rows.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>What a press of a gacha button brings besides its cards.</summary>
static class GachaBonuses
{
    public static RollGachaOption Grant(Account account, _SD_GachaCoreMaster gacha, _SD_GachaButtonMaster button, int[] cards) => new(
        Mileage(account, gacha, cards.Length),
        ButtonBonus(account, button),
        RollRewards(account, gacha, cards.Length),
        PickupRewards(account, gacha, cards));

    /// <summary>
    /// Paid by the card, not by the press: at a MileagePerCard of 5, ten cards would bring 50. An
    /// id of 0 means no mileage.
    /// </summary>
    private static ValueList<Item> Mileage(Account account, _SD_GachaCoreMaster gacha, int cards) => gacha.mileage_item_master_id == 0
        ? []
        : [.. account.Grant(RewardCategory.ITEM, gacha.mileage_item_master_id, cards * account.Content.MileagePerCard)];

    /// <summary>Of things that come round with the seasons, those of now.</summary>
    private static ValueList<Item> ButtonBonus(Account account, _SD_GachaButtonMaster button) => button.gacha_bonus_master_id == 0
        ? []
        : account.Grant(account.Masters.Table<_SD_GachaBonusItemMaster>()
            .Where(bonus => bonus.gacha_bonus_master_id == button.gacha_bonus_master_id && IsOfNow(account, bonus))
            .Select(bonus => new Item(bonus.category_id, bonus.master_id, bonus.count)));

    /// <summary>
    /// Only items are tied to a season. An end_date of 0 passes whatever the start_date; otherwise
    /// the last moment allowed is one less than end_date. An item that the tables do not know
    /// matches neither pattern and is left out.
    /// </summary>
    private static bool IsOfNow(Account account, _SD_GachaBonusItemMaster bonus) =>
        bonus.category_id != RewardCategory.ITEM
        || account.Masters.GetItemData(bonus.master_id) is { end_date: 0 }
        || account.Masters.GetItemData(bonus.master_id) is { } item && account.Now.IsWithin(item.start_date, item.end_date - 1L);

    /// <summary>The rewards for all cards ever drawn from the gacha, each once.</summary>
    private static ValueList<Item> RollRewards(Account account, _SD_GachaCoreMaster gacha, int cards)
    {
        var state = account.Gachas.player_gachas.Find(gacha.ID) ?? new PlayerGachaState(gacha.ID, account.Id, gacha.ID, 0, 0);
        // Rewards are measured by the new total, so this press counts: 95 cards before and 10 now
        // make 105 and reach a reward at 100.
        state = state with { count = state.count + 1, total_roll_count = state.total_roll_count + cards };
        account.Gachas.player_gachas.Set(state);

        var received = account.Gachas.player_gacha_roll_reward_statuses;
        // Fixed as an array before the loop marks the rewards received; a query run again at the
        // grant would find none left.
        var reached = account.Masters.GetGachaRollRewards(gacha.ID)
            .Where(reward => reward.required_roll_count <= state.total_roll_count && !received.Contains(reward.ID))
            .ToArray();
        foreach (var reward in reached)
            received.Set(new PlayerGachaRollRewardStatus(reward.ID, account.Id, reward.ID));
        return account.Grant(reached.Select(reward => new Item(reward.category_id, reward.master_id, reward.count)));
    }

    /// <summary>The rewards for featured characters, each once.</summary>
    private static ValueList<Item> PickupRewards(Account account, _SD_GachaCoreMaster gacha, int[] cards)
    {
        var received = account.Gachas.player_gacha_pickup_reward_statuses;
        var earned = account.Masters.GetGachaPickupRewards(gacha.ID)
            .Where(reward => cards.Contains(reward.chara_master_id) && !received.Contains(reward.ID))
            .ToArray();
        foreach (var reward in earned)
            received.Set(new PlayerGachaPickupRewardStatus(reward.ID, account.Id, reward.ID));
        return account.Grant(earned.Select(reward => new Item(reward.category_id, reward.master_id, reward.count)));
    }
}
