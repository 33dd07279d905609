namespace Orvel.Masters;

/// <summary>A mission.</summary>
public class _SD_MissionMaster
{
    public int ID;
    public int season_id;
    public string mission_name;
    /// <summary><see cref="missionmaster_mission_type_DEF"/></summary>
    public int mission_type;
    public int display_order;
    /// <summary>The mission that must be cleared before this one is shown; 0 for none.</summary>
    public int display_flg_id;
    public string mission_text;
    /// <summary>What counts: <see cref="missionmaster_judge_type_DEF"/>.</summary>
    public int judge_type;
    /// <summary>How much of it; for some types, which quest, character or level.</summary>
    public int judge_value;
    public int[] sub_judge_type;
    public int[] sub_judge_value;
    public int reward_type;
    public int reward_id;
    public int reward_num;
    public int reward_season_point;
    public int event_id;
    /// <summary>The only club whose members have it; 0 for every player.</summary>
    public int club_master_id;
    /// <summary>The lists show only missions with 0.</summary>
    public int pass_mission_flag;
    public int emphasis_type;
    /// <summary>Its place among the missions that the home screen suggests; 0 for none.</summary>
    public int guide_display_order;
    /// <summary>1 hides how long it can still be received.</summary>
    public int hidden_time_left_flag;
    /// <summary>The screen that its button opens; 0 for no button.</summary>
    public int transition_destination;
}
