/*
 * Looks for the first thing that keeps a quest from being played again, in a fixed order:
 * equipment, opening times, play limits, cost. Further obstacles show only once the earlier ones
 * are gone. Player data and the server's clock are read on each call, so an answer holds just for
 * that moment.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Whether a quest can be played once more, and what is in the way.</summary>
public static class QuestRetry
{
    public enum Obstacle
    {
        None,
        TooMuchEquipment,
        Closed,
        PlayedTooOften,
        CostItemMissing,
        StaminaMissing,
    }

    public static Obstacle Find(_SD_QuestMaster quest)
    {
        var masters = MasterDataStore.Instance;
        var now = new Moment(ServerClock.Instance.GetNowUnixSeconds());
        var area = masters.GetQuestAreaData(quest.quest_area_id);
        if (DefinePlayerInfo.CheckOverEquipCount())
            return Obstacle.TooMuchEquipment;
        if (area == null || !masters.IsQuestAreaOpen(area, now) || !masters.IsQuestOpen(quest, now))
            return Obstacle.Closed;
        if (!HasPlaysLeft(quest, area))
            return Obstacle.PlayedTooOften;
        // Only items and stamina can fall short, as CanPay accepts other cost types; what is not
        // an item here is therefore stamina.
        return CanPay(quest, masters.GetQuestCost(quest, now)) ? Obstacle.None
            : quest.cost_type == QuestCostType.Item ? Obstacle.CostItemMissing : Obstacle.StaminaMissing;
    }

    private static bool HasPlaysLeft(_SD_QuestMaster quest, _SD_QuestAreaMaster area)
    {
        var player = PlayerDataStore.DataStore;
        // An area or quest without a status entry counts as played 0 times.
        var playedArea = player.QuestAreaStatus.Values.FirstOrDefault(x => x.quest_area_id == area.ID)?.play_count ?? 0;
        var played = player.QuestStatus.Values.FirstOrDefault(x => x.quest_id == quest.ID)?.play_count ?? 0;
        // Both limits must leave a play: a quest with 2 left is still refused when its area has 0.
        return MasterTables.GetPlaysLeft(area.limit_category, area.limit_count, playedArea) > 0
            && MasterTables.GetPlaysLeft(quest.quest_number_limit_category, quest.quest_number_limit, played) > 0;
    }

    private static bool CanPay(_SD_QuestMaster quest, int cost) => quest.cost_type switch
    {
        QuestCostType.Item => PlayerDataStore.DataStore.Items.Count(quest.cost_item_id, 0) >= cost,
        QuestCostType.Stamina => PlayerDataStore.DataStore.CurrentStamina >= cost,
        _ => true,
    };
}
