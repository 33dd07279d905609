namespace Orvel.Masters;

/// <summary>A mission within a quest.</summary>
public class _SD_QuestMissionMaster
{
    public int ID;
    /// <summary><see cref="questmissionmaster_mission_type_DEF"/></summary>
    public int quest_mission_type;
    /// <summary>Points, combos, metres or seconds.</summary>
    public int quest_mission_target_value;
    public int reward_type;
    public int reward_item_id;
    public int reward_item_num;
}
