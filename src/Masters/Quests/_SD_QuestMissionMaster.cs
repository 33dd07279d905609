namespace Orvel.Masters;

/// <summary>A mission within a quest.</summary>
public class _SD_QuestMissionMaster
{
    public int ID;
    public int quest_mission_type;
    public int quest_mission_target_value;
    public int reward_type;
    public int reward_item_id;
    public int reward_item_num;
}
