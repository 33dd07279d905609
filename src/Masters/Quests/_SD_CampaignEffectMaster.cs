namespace Orvel.Masters;

/// <summary>An effect of a campaign.</summary>
public class _SD_CampaignEffectMaster
{
    public int ID;
    public int campaign_master_id;
    /// <summary><see cref="campaign_effect_type_DEF"/></summary>
    public int effect_type;
    /// <summary>The cost is divided by it, or the drops are multiplied.</summary>
    public int effect_value;
}
