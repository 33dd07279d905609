namespace Orvel.Masters;

/// <summary>A quest campaign. No table of it is loaded.</summary>
public class _SD_QuestCampaignMaster
{
}
