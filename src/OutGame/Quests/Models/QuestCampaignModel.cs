using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What a campaign does for a quest area.</summary>
public readonly record struct QuestCampaignModel(_SD_CampaignMaster master)
{
    /// <summary>Opens the area on every day of the week.</summary>
    public bool ForceOpenFlag => master.force_open == 1;

    /// <summary>The stamina is divided by it.</summary>
    public int? stamina => RateOf(campaign_effect_type_DEF.QUEST_PLAY_COST);

    /// <summary>The drops are multiplied by it.</summary>
    public int? drop => RateOf(campaign_effect_type_DEF.QUEST_DROP_ITEM);

    /// <summary>All of this in words.</summary>
    public string Gifts => string.Join('、', new[]
    {
        ForceOpenFlag ? "毎日オープン" : null,
        stamina is { } share ? $"スタミナ 1/{share}" : null,
        drop is { } times ? $"ドロップ {times}倍" : null,
    }.OfType<string>());

    /// <summary>Finds the campaign of each area that has one, now or later.</summary>
    public static void CreateAllAreaData()
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        SessionData.Instance.quest_Campaigns = MasterDataStore.Instance.GetAllCampaignMaster()
            .Where(campaign => now.IsWithin(0, campaign.end_at))
            .DistinctBy(static campaign => campaign.quest_area_master_id)
            .ToDictionary(static campaign => campaign.quest_area_master_id, static campaign => new QuestCampaignModel(campaign));
    }

    /// <summary>The campaign that an area has now.</summary>
    public static QuestCampaignModel? FindActive(int areaId) =>
        SessionData.Instance.quest_Campaigns.TryGetValue(areaId, out var campaign) && campaign.CheckActiveCampaign() ? campaign : null;

    /// <param name="unixTime">0 for now.</param>
    public bool CheckActiveCampaign(long unixTime = 0) =>
        new Moment(unixTime == 0 ? ServerClock.Instance.GetNowUnixSeconds() : unixTime).IsWithin(master.start_at, master.end_at);

    private int? RateOf(int effect) =>
        MasterDataStore.Instance.GetCampaignEffects(master.ID).FirstOrDefault(row => row.effect_type == effect)?.effect_value;
}
