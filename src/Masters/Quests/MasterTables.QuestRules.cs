namespace Orvel.Masters;

public partial class MasterTables
{
    /// <summary>What starting a quest costs now: stamina or pieces of its cost item, by its <c>cost_type</c>.</summary>
    public int GetQuestCost(_SD_QuestMaster quest, Moment now)
    {
        if (quest.cost_type is not (QuestCostType.Stamina or QuestCostType.Item))
            return 0;
        var rate = quest.cost_type == QuestCostType.Stamina
            ? GetCampaignRate(quest.quest_area_id, campaign_effect_type_DEF.QUEST_PLAY_COST, now)
            : 1;
        return (quest.required_cost + rate - 1) / rate;
    }

    /// <summary>Whether an area can be played now. Which quests the player must have cleared first is not asked here.</summary>
    public bool IsQuestAreaOpen(_SD_QuestAreaMaster area, Moment now) =>
        IsEventRunning(area.event_id, now)
        && (area.quest_area_calendar_group_id == 0
            ? IsWithinIfSet(now, area.quest_holding_start, area.quest_holding_end)
            : IsWithinAny(now, GetQuestAreaCalendars(area.quest_area_calendar_group_id)?.Select(row => (row.start_at, row.end_at))))
        && (area.quest_category_id == QuestCategory_DEF.STORY
            || area.IsOpenOn(now.Weekday)
            || area.IsOpenOn(now.Earliest.Weekday)
            || GetActiveCampaign(area.ID, now)?.force_open == 1);

    /// <summary>Whether a quest is on offer now, apart from its area and from the quest that must be cleared first.</summary>
    public bool IsQuestOpen(_SD_QuestMaster quest, Moment now) =>
        IsWithinIfSet(now, quest.start_at, quest.end_at)
        && (quest.quest_calendar_group_id == 0
            || IsWithinAny(now, GetQuestCalendars(quest.quest_calendar_group_id)?.Select(row => (row.start_at, row.end_at))));

    /// <summary>How often a quest or an area can still be played.</summary>
    /// <param name="limitCategory">Its <c>quest_number_limit_category</c> or <c>limit_category</c>.</param>
    public static int GetPlaysLeft(int limitCategory, int limit, int playCount) =>
        limitCategory == PlayLimit.Unlimited ? int.MaxValue : Math.Max(0, limit - playCount);

    /// <summary>The per cent by which a character raises the special drops of an area.</summary>
    public int GetEventBonus(int questAreaId, int charaMasterId, int attribute)
    {
        var bonus = 0;
        foreach (var scale in Table<_SD_QuestAreaCharaScaleMaster>().Rows)
        {
            if (scale.quest_area_master_id == questAreaId && scale.chara_master_id == charaMasterId)
                bonus = Math.Max(bonus, scale.affect_value);
        }

        foreach (var scale in Table<_SD_QuestAreaAttributeScaleMaster>().Rows)
        {
            if (scale.quest_area_master_id == questAreaId)
                bonus = Math.Max(bonus, scale.OfAttribute(attribute));
        }

        return bonus;
    }

    public _SD_CampaignMaster[] GetAllCampaignMaster() => Table<_SD_CampaignMaster>().ToArray();

    public _SD_CampaignEffectMaster[] GetCampaignEffects(int campaignId) =>
        Table<_SD_CampaignEffectMaster>().Where(effect => effect.campaign_master_id == campaignId);

    /// <summary>The campaign of an area; of several that are not over, only the first counts.</summary>
    public _SD_CampaignMaster? GetActiveCampaign(int questAreaId, Moment now)
    {
        var campaign = Table<_SD_CampaignMaster>().First(row =>
            row.quest_area_master_id == questAreaId && now.IsWithin(0, row.end_at));
        return campaign is not null && now.IsWithin(campaign.start_at, campaign.end_at) ? campaign : null;
    }

    /// <summary>The rate of an effect that a campaign has on an area now; 1 without one.</summary>
    public int GetCampaignRate(int questAreaId, int effectType, Moment now)
    {
        if (GetActiveCampaign(questAreaId, now) is not { } campaign)
            return 1;
        var effect = Table<_SD_CampaignEffectMaster>().First(row =>
            row.campaign_master_id == campaign.ID && row.effect_type == effectType);
        return Math.Max(1, effect?.effect_value ?? 1);
    }

    private static bool IsWithinIfSet(Moment now, int start, int end) =>
        start == 0 || end == 0 || now.IsWithin(start, end);

    /// <summary>A calendar without periods is always open.</summary>
    private static bool IsWithinAny(Moment now, IEnumerable<(int Start, int End)>? periods) =>
        periods?.Any(period => now.IsWithin(period.Start, period.End)) ?? true;
}
