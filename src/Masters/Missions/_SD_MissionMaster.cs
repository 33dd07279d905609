namespace Orvel.Masters;

/// <summary>A mission.</summary>
public class _SD_MissionMaster
{
    public int ID;
    public int season_id;
    public string mission_name;
    public int mission_type;
    public int display_order;
    public int display_flg_id;
    public string mission_text;
    public int judge_type;
    public int judge_value;
    public int[] sub_judge_type;
    public int[] sub_judge_value;
    public int reward_type;
    public int reward_id;
    public int reward_num;
    public int reward_season_point;
    public int event_id;
    public int club_master_id;
    public int pass_mission_flag;
    public int emphasis_type;
    public int guide_display_order;
    public int hidden_time_left_flag;
    public int transition_destination;
}
