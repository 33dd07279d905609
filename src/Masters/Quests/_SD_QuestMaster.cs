namespace Orvel.Masters;

/// <summary>A quest.</summary>
public class _SD_QuestMaster
{
    public int ID;
    public string name;
    public int bg_id;
    /// <summary>Stages 1001 to 1100 make it a challenge, without skills.</summary>
    public int stage_id;
    public int required_cost;
    /// <summary>A value of <see cref="QuestCostType"/>.</summary>
    public int cost_type;
    public int cost_item_id;
    public int[] stage_gimmick_id;
    public int enemy_wave_id;
    /// <summary>The time for a turn, in tenths of a second.</summary>
    public int gameover_time;
    public int clear_exp;
    public int clear_get_coin;
    public _SD_QuestMaster_first_clear_item[] first_clear_item;
    /// <summary>Its drops; 0 leaves a place empty.</summary>
    public int[] clear_reward_table_id;
    /// <summary><see cref="questmaster_play_type_DEF"/></summary>
    public int multiplay_type;
    /// <summary>Always three; 0 leaves a place empty.</summary>
    public int[] quest_mission_id;
    /// <summary>A ClearRewardMaster for those who win no first prize in co-op.</summary>
    public int multiplay_reward_id;
    /// <summary>A ClearRewardMaster for the first prize in co-op.</summary>
    public int mvp_reward_id;
    /// <summary><see cref="questmaster_damage_type_DEFINE"/>; a ratio counts ten-thousandths of the party's hit points.</summary>
    public int dropdamage_type;
    public int dropdamage_num;
    /// <summary>The scene before the battle, until the quest is cleared; 0 for none.</summary>
    public int pre_scenario_adv_id;
    /// <summary>The scene after the first clear; 0 for none.</summary>
    public int post_scenario_adv_id;
    public int quest_area_id;
    /// <summary>0 normal, 1 hard.</summary>
    public int quest_difficulty;
    public int quest_display_order;
    public string bgm_id;
    /// <summary>The enemy that the list shows with its weaknesses.</summary>
    public int strategy_tips_id;
    /// <summary>A value of <see cref="PlayLimit"/>.</summary>
    public int quest_number_limit_category;
    public int quest_number_limit;
    public int clear_exp_character;
    /// <summary>Must be cleared first; 0 for none.</summary>
    public int required_quest_id;
    /// <summary>1 ends a lost battle without the offer to continue.</summary>
    public int retry_ng;
    public int skip_ng;
    /// <summary>1 for the last quest of the story so far.</summary>
    public int last_quest_flag;
    public int recommended_level;
    public int total_damage_display_flag;
    /// <summary>Counts only when both ends are set.</summary>
    public int start_at;
    public int end_at;
    /// <summary>The turn before which the battle ends; 0 for no limit.</summary>
    public int limit_turn;
    /// <summary>1 makes that end a victory.</summary>
    public int limit_turn_win_flag;
    /// <summary>Its periods in QuestCalendarMaster; 0 for none.</summary>
    public int quest_calendar_group_id;

    public bool IsCoinRequired => cost_type == QuestCostType.Item && cost_item_id == 1000;

    public int RequiredCoins => IsCoinRequired ? required_cost : 0;

    public int RequiredStamina => cost_type == QuestCostType.Stamina ? required_cost : 0;
}
