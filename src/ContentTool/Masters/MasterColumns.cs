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
}
