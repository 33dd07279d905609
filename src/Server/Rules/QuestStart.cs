/*
 * Check runs through the conditions for beginning a quest and throws a refusal at the first that
 * fails: opening times, earlier quests, way of playing, plays left, cost and room for equipment.
 * It changes nothing; the cost is taken by QuestClear once the battle is won. IsCleared also
 * serves there to recognise a first clear.
 */
using Orvel.Masters;
using Orvel.Server.Players;
using PlayType = Orvel.Masters.questmaster_play_type_DEF;

namespace Orvel.Server.Rules;

/// <summary>Whether a player may begin a quest.</summary>
static class QuestStart
{
    private const int Hard = 1;

    public static void Check(Account account, _SD_QuestMaster quest, bool together = false)
    {
        var masters = account.Masters;
        var area = masters.Require<_SD_QuestAreaMaster>(quest.quest_area_id);
        if (!masters.IsQuestAreaOpen(area, account.Now) || !masters.IsQuestOpen(quest, account.Now))
            throw Refusal.NotOpen($"Quest {quest.ID} is not open at this time.");
        if (WhatComesFirst(account, quest, area) is { } first)
            throw Refusal.NotOpen($"Quest {quest.ID} opens when the player has won {first}.");
        // Alone, a quest for several players is refused; together, one for a single player. Any
        // other type passes both ways.
        if (quest.multiplay_type == (together ? PlayType.SORO_ONLY : PlayType.MULTI_ONLY))
            throw Refusal.Malformed($"Quest {quest.ID} is not played this way.");
        if (PlaysLeft(account, quest, area) == 0)
            throw Refusal.LimitReached($"Quest {quest.ID} cannot be played again yet.");
        CheckCost(account, quest);
        CheckEquipment(account);
    }

    public static bool IsCleared(this Account account, int questId) =>
        account.Quests.quest_statuses.Find(questId)?.clear_flg == true;

    /// <summary>What the player has still to win before; nothing once the quest is unlocked.</summary>
    private static string? WhatComesFirst(Account account, _SD_QuestMaster quest, _SD_QuestAreaMaster area)
    {
        // The chapter's condition comes first and holds for trial floors as well.
        if (Missing(area.next_chapter_quest_id) is { } chapter)
            return chapter;
        // With floor 4 reached, floor 5 is open and floor 6 names floor 5 as missing. A trial
        // quest returns here, so the required quests below do not apply to it.
        if (Trial.FloorOf(account.Masters, quest) is { } floor)
            return floor > Trial.Status(account).floor + 1 ? $"floor {floor - 1}" : null;
        // The quest's own condition is named before the area's, which binds only hard quests.
        return Missing(quest.required_quest_id) ?? (quest.quest_difficulty == Hard ? Missing(area.required_quest_id) : null);

        // Number 0 stands for no condition.
        string? Missing(int questId) => questId == 0 || account.IsCleared(questId) ? null : $"quest {questId}";
    }

    /// <summary>
    /// The tighter of both limits decides: 3 plays left in the area and 1 in the quest make 1.
    /// Without a record, nothing has been played.
    /// </summary>
    private static int PlaysLeft(Account account, _SD_QuestMaster quest, _SD_QuestAreaMaster area) => Math.Min(
        MasterTables.GetPlaysLeft(
            area.limit_category, area.limit_count, account.Quests.quest_area_statuses.Find(area.ID)?.play_count ?? 0),
        MasterTables.GetPlaysLeft(
            quest.quest_number_limit_category, quest.quest_number_limit, account.Quests.quest_statuses.Find(quest.ID)?.play_count ?? 0));

    private static void CheckCost(Account account, _SD_QuestMaster quest)
    {
        // Any cost type other than stamina is compared with the held number of the cost item.
        var held = quest.cost_type == QuestCostType.Stamina ? Stamina.Held(account) : account.Held(quest.cost_item_id);
        if (held < account.Masters.GetQuestCost(quest, account.Now))
            throw Refusal.TooFew($"Quest {quest.ID} costs more than the player has.");
    }

    private static void CheckEquipment(Account account)
    {
        // One full category is enough to refuse any quest, whatever it may drop. Equipment without
        // a master entry is not counted.
        var byCategory = account.Equipments.Select(account.MasterOf).OfType<_SD_EquipmentMaster>().CountBy(static x => x.equipment_category);
        if (byCategory.Any(category => category.Value >= Limits.EquipmentOfOneCategory))
            throw Refusal.NoRoom("The player has too much equipment of one kind.");
    }
}
