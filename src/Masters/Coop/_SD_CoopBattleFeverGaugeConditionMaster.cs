namespace Orvel.Masters;

/// <summary>A condition that fills the fever gauge.</summary>
public class _SD_CoopBattleFeverGaugeConditionMaster
{
    public int ID;
    public int gauge_condition_group_id;
    /// <summary>What a player must do.</summary>
    public int condition_type;
    public int threshold;
    public int increase_fever_gauge;
    public string description;
    public string contribution_description;
}
