namespace Orvel.Masters;

/// <summary>An effect of a campaign.</summary>
public class _SD_CampaignEffectMaster
{
    public int ID;
    public int campaign_master_id;
    public int effect_type;
    public int effect_value;
}
