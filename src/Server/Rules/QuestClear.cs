/*
 * Turns a won battle into changes to the account and into the figures of the result screen. Apply
 * takes the cost, gives coins and experience, trains the party, grants first-clear rewards, drops
 * and mission rewards, and then writes the records. The account changes along the way, but the
 * finished play is only returned: the caller has to keep it, for its IsCleared flag is what stops
 * a second report.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>What a cleared quest costs and brings.</summary>
static class QuestClear
{
    private const int FriendshipGain = 1;

    /// <returns>The play with everything that the result screen tells.</returns>
    public static QuestPlay Apply(Account account, _SD_QuestMaster quest, QuestPlay play, PostProcessQuestRequest battle)
    {
        // Has to be read before QuestRecord.AddClear sets the clear flag, or no clear would count
        // as the first.
        var isFirst = !account.IsCleared(quest.ID);
        var start = account.Now with { UnixSeconds = play.StartedAt }; // a campaign holds for whoever set out under it
        // Comes before the quest's coins are stored, so that a cost in coins is limited by what
        // the player held without them.
        var coinsPaid = TakeCost(account, quest, start);
        account.Store(KnownItem.Coin, quest.clear_get_coin);
        Experience.Gain(account, quest.clear_exp);
        TrainParty(account, quest, play);
        var firstRewards = isFirst ? account.Grant(quest.first_clear_item.Select(AsItem)) : [];
        var drops = QuestDrops.Grant(account, quest, play.Formation, start);
        var missionRewards = QuestMissions.Achieve(account, quest, battle.achieved_quest_mission_master_ids ?? []);
        QuestRecord.AddClear(account, quest, play, battle);
        Trial.AddClear(account, quest);
        BattleMissions.CountClear(account, quest, battle.clear_time);

        var log = play.Log with
        {
            first_flg = isFirst,
            clear_exp = quest.clear_exp,
            chara_exp = quest.clear_exp_character,
            clear_get_coin = quest.clear_get_coin,
            add_favorability = FriendshipGain,
            clear_rewards = drops,
            first_clear_rewards = firstRewards,
            mission_clear_rewards = missionRewards,
        };
        // Counts from the coins held when the play began: 1000, less 200 paid, plus 50 from the
        // first clear, gives 850. The coins of clear_get_coin are told in their own field.
        return play with
        {
            IsCleared = true,
            Log = log with { current_coin = play.Log.current_coin - coinsPaid + log.FirstClearCoin() },
        };
    }

    /// <summary>Takes no more than the player has: the battle is already won.</summary>
    /// <returns>The coins among the cost.</returns>
    private static int TakeCost(Account account, _SD_QuestMaster quest, Moment start)
    {
        var cost = account.Masters.GetQuestCost(quest, start);
        if (quest.cost_type == QuestCostType.Stamina)
            Stamina.Add(account, -cost);
        if (quest.cost_type != QuestCostType.Item)
            return 0;
        // With a cost of 500 and 300 held, 300 are taken and the clear still stands.
        cost = Math.Min(cost, account.Held(quest.cost_item_id));
        account.Pay(quest.cost_item_id, cost);
        return quest.IsCoinRequired ? cost : 0;
    }

    private static void TrainParty(Account account, _SD_QuestMaster quest, QuestPlay play)
    {
        // Empty places are null and drop out here; a character that the account no longer has is
        // passed over below.
        foreach (var id in play.Members.OfType<long>())
        {
            if (account.Characters.Find(id) is not { } character)
                continue;
            account.Characters.Set(character.After(quest.clear_exp_character, account.Masters) with
            {
                favorability = Math.Min(character.favorability + FriendshipGain, Limits.Favorability),
            });
        }
    }

    private static Item AsItem(_SD_QuestMaster_first_clear_item reward) =>
        new(reward.item_category_id, reward.item_id, reward.item_num);
}
