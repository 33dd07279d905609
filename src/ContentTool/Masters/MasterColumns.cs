using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>What stands in the columns of the master tables, where their name and type do not say it.</summary>
internal static class MasterColumns
{
    /// <summary>Columns that tables fill with words of a code list.</summary>
    public static IReadOnlyDictionary<string, Type> Codes { get; } = new Dictionary<string, Type>
    {
        ["BadStatusMaster.type_id"] = typeof(badstatusmaster_type_DEFINE),
        ["BadStatusMaster.reset_rule"] = typeof(badstatusmaster_reset_rule_DEFINE),
        ["CrystalMaster.target_condition"] = typeof(crystal_master_target_condition_DEF),
        ["EventBoxGachaLotteryMaster.prize_rarity"] = typeof(event_box_gacha_prize_rarity_DEF),
        ["GachaButtonMaster.cost_type"] = typeof(gachabuttonmaster_cost_type_DEF),
        ["GachaButtonMaster.limit_type"] = typeof(gachabuttonmaster_limit_type_DEF),
        ["GachaCoreMaster.gacha_type"] = typeof(gachamaster_gacha_type_DEF),
        ["GachaCoreMaster.gacha_ui_type"] = typeof(gachamaster_gacha_ui_type_DEF),
        ["LoginBonusMaster.loginbonus_type"] = typeof(loginbonusmaster_bonus_type_DEF),
        ["LoginBonusMaster.bonus_loop"] = typeof(loginbonusmaster_loop_type_DEF),
        ["MissionMaster.mission_type"] = typeof(missionmaster_mission_type_DEF),
        ["MissionMaster.judge_type"] = typeof(missionmaster_judge_type_DEF),
        ["RankMatchMaster.battle_dropdamage_type"] = typeof(rankmatchmaster_damage_type_DEF),
    };

    /// <summary>The headings of shorter tables, where they are more than the name of the field without its "_id".</summary>
    public static IReadOnlyDictionary<string, string> Headings { get; } = new Dictionary<string, string>
    {
        ["CharaAbilityMaster.gra_panel_id"] = "icon",
        ["EquipmentMaster.attack_power_value"] = "attack",
        ["EquipmentMaster.equipment_grade_id"] = "rarity",
        ["EquipmentMaster.hp_value"] = "hp",
        ["EquipmentMaster.trick_attack_value"] = "trick_attack",
        ["HomeBgMaster.bg_id"] = "background",
        ["HomeMessageMaster.condition_possess_chara"] = "about",
        ["HomeMessageMaster.talk_message"] = "text",
        ["ItemMaster.exp_text"] = "text",
        ["QuestAdviceLotteryMaster.defeat_tips_id"] = "advice",
        ["QuestAreaMaster.next_chapter_quest_id"] = "after",
        ["QuestAreaMaster.quest_area_calendar_group_id"] = "calendar",
        ["QuestAreaMaster.required_quest_id"] = "hard_after",
        ["QuestMaster.clear_reward_table_id"] = "drops",
        ["QuestMaster.quest_calendar_group_id"] = "calendar",
        ["QuestMaster.required_quest_id"] = "after",
        ["QuestMaster.strategy_tips_id"] = "featured",
        ["SkillBoardMaster.premise_piece_id"] = "after",
    };
}
