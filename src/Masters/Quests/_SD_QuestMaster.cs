namespace Orvel.Masters;

/// <summary>A quest.</summary>
public class _SD_QuestMaster
{
    public int ID;
    public string name;
    public int bg_id;
    public int stage_id;
    public int required_cost;
    public int cost_type;
    public int cost_item_id;
    public int[] stage_gimmick_id;
    public int enemy_wave_id;
    public int gameover_time;
    public int clear_exp;
    public int clear_get_coin;
    public _SD_QuestMaster_first_clear_item[] first_clear_item;
    public int[] clear_reward_table_id;
    public int multiplay_type;
    public int[] quest_mission_id;
    public int multiplay_reward_id;
    public int mvp_reward_id;
    public int dropdamage_type;
    public int dropdamage_num;
    public int pre_scenario_adv_id;
    public int post_scenario_adv_id;
    public int quest_area_id;
    public int quest_difficulty;
    public int quest_display_order;
    public string bgm_id;
    public int strategy_tips_id;
    public int quest_number_limit_category;
    public int quest_number_limit;
    public int clear_exp_character;
    public int required_quest_id;
    public int retry_ng;
    public int skip_ng;
    public int last_quest_flag;
    public int recommended_level;
    public int total_damage_display_flag;
    public int start_at;
    public int end_at;
    public int limit_turn;
    public int limit_turn_win_flag;
    public int quest_calendar_group_id;

    public bool IsCoinRequired => cost_type == 3 && cost_item_id == 1000;

    public int RequiredCoins => IsCoinRequired ? required_cost : 0;
}
