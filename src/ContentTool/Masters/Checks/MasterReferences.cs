/*
 * Describes as plain data how numbers in one master table lead to records of another.
 * MasterChecks.Run goes through All with CheckReference, which needs one fixed target for a
 * column. Rewards is for pairs of columns where the target changes from record to record:
 * CheckRewards reads the kind, asks TableOf for the table and looks the id up there. The names are
 * plain text that the compiler cannot compare with the tables, so a misspelt one shows only when
 * the checks run, as an ArgumentException.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Which column leads to which table.</summary>
internal static class MasterReferences
{
    /// <summary>
    /// The first name is the column that is read, the second the place where its numbers must
    /// occur. A target without a dot means the first column of that table, its id; one with a dot
    /// means another column, as with CrystalExpMaster.exp_table_id, and there several rows may
    /// share a number. Both ends must hold an int or an int array: another type at the first end
    /// leaves nothing to check, and at the second end leaves no number known. Only existence is
    /// checked, and in one direction: a target record that nobody names is no fault. A table may
    /// lead to itself, as QuestMaster.required_quest_id does.
    /// </summary>
    public static IReadOnlyList<Reference> All { get; } =
    [
        // Characters and their growth
        Always("CharaMaster.chara_limit_level_group_id", "CharaLimitLevelMaster.chara_limit_level_group_id"),
        Always("CharaMaster.race", "CharaRaceMaster"),
        Always("CharaMaster.awaken_item_id", "ItemMaster"),
        Always("CharaMaster.skill_board_id", "SkillBoardMaster.skillboard_id"),
        Always("CharaMaster.action_id", "CharaSkillMaster"),
        Always("CharaMaster.regist_id", "BadStatusTextMaster.type_id"),
        Always("CharaMaster.country", "CountryMaster"),
        Always("CharaMaster.role_id", "CharaRoleMaster"),
        Always("CharaSkillMaster.skill_effect_id", "CharaSkillEffectMaster"),
        OrNone("CharaSkillMaster.add_skill_effect_id", "CharaSkillEffectMaster"),
        Always("CharaAbilityMaster.ability_effect_id", "AbilityEffectMaster"),
        Always("CharaVoiceMaster.chara_master_id", "CharaMaster"),
        Always("CharaLimitLevelMaster.limit_level", "ExpCharacterMaster"),
        Always("CharaLimitLevelOpenItemMaster.chara_limit_level_master_id", "CharaLimitLevelMaster"),
        Always("CharaLimitLevelOpenItemMaster.cost_item_master_id", "ItemMaster"),
        Always("SkillBoardMaster.piece_id", "PieceMaster.position"),
        Always("SkillBoardMaster.premise_piece_id", "PieceMaster.position"),
        Always("SkillBoardMaster.necessary_item_id", "ItemMaster"),
        Always("CrystalMaster.cost_item_master_id", "ItemMaster"),
        Always("CrystalMaster.exp_table_id", "CrystalExpMaster.exp_table_id"),

        // Items, equipment, shops
        Always("EquipmentMaster.equipment_grade_id", "EquipmentGradeUpMaster"),
        Always("EquipmentGradeUpMaster.upgrade_item_id", "ItemMaster"),
        Always("LimitedItemMaster.item_master_id", "ItemMaster"),
        Always("LimitedItemMaster.convert_item_master_id", "ItemMaster"),
        Always("ExchangeShopMaster.exchange_shop_group_master_id", "ExchangeShopGroupMaster"),

        // Enemies
        Always("EnemyWaveMaster.enemy_group_id", "EnemyGroupMaster"),
        Always("EnemyGroupMaster.enemy_id", "EnemyMaster"),
        Always("EnemyMaster.race", "CharaRaceMaster"),
        Always("EnemyMaster.action_id", "EnemySkillMaster"),
        OrNone("EnemyMaster.ability_id", "EnemyAbilityMaster"),
        OrNone("EnemyMaster.action_group", "EnemyActionMaster.action_group"),
        OrNone("EnemyActionMaster.enemy_skill_id", "EnemySkillMaster"),
        OrNone("EnemyActionMaster.enemy_action_start_text_master_id", "EnemyActionStartTextMaster"),
        Always("EnemyAbilityMaster.ability_effect_id", "EnemyAbilityEffectMaster"),
        Always("EnemySkillMaster.skill_effect_id", "EnemyGimmickSkillEffectMaster"),
        Always("EnemySkillMaster.badstatus_effect_id", "BadStatusMaster"),
        Always("EnemySkillEffectValueMaster.skill_effect_id", "EnemyGimmickSkillEffectMaster"),
        Always("BadStatusMaster.type_id", "BadStatusTextMaster.type_id"),

        // Quests
        Always("QuestMaster.stage_id", "StageMaster"),
        Always("QuestMaster.enemy_wave_id", "EnemyWaveMaster"),
        Always("QuestMaster.strategy_tips_id", "EnemyMaster"),
        Always("QuestMaster.quest_area_id", "QuestAreaMaster"),
        Always("QuestMaster.clear_reward_table_id", "ClearRewardMaster"),
        OrNone("QuestMaster.multiplay_reward_id", "ClearRewardMaster"),
        OrNone("QuestMaster.mvp_reward_id", "ClearRewardMaster"),
        OrNone("QuestMaster.quest_mission_id", "QuestMissionMaster"),
        OrNone("QuestMaster.cost_item_id", "ItemMaster"),
        OrNone("QuestMaster.required_quest_id", "QuestMaster"),
        OrNone("QuestMaster.pre_scenario_adv_id", "ScenarioDataMaster"),
        OrNone("QuestMaster.post_scenario_adv_id", "ScenarioDataMaster"),
        OrNone("QuestMaster.quest_calendar_group_id", "QuestCalendarMaster.quest_calendar_group_id"),
        OrNone("QuestAreaMaster.event_id", "EventMaster"),
        OrNone("QuestAreaMaster.required_quest_id", "QuestMaster"),
        OrNone("QuestAreaMaster.next_chapter_quest_id", "QuestMaster"),
        OrNone("QuestAreaMaster.quest_area_calendar_group_id", "QuestAreaCalendarMaster.quest_area_calendar_group_id"),
        Always("QuestAreaAttributeScaleMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("QuestAreaCharaScaleMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("QuestAreaCharaScaleMaster.chara_master_id", "CharaMaster"),
        Always("QuestAreaScaleItemMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("QuestOpeningTextMaster.quest_master_id", "QuestMaster"),
        Always("QuestAdviceMaster.quest_master_id", "QuestMaster"),
        Always("QuestAdviceLotteryMaster.quest_advice_master_id", "QuestAdviceMaster"),
        Always("DailyQuestMessageMaster.quest_master_id", "QuestMaster"),
        Always("CampaignMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("CampaignEffectMaster.campaign_master_id", "CampaignMaster"),

        // Trial
        Always("TrialMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("TrialQuestMaster.quest_master_id", "QuestMaster"),
        Always("TrialFloorTextMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("TrialEnemyScaleParamMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("TrialWalkRewardMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("TrialWalkRewardLotteryGroupMaster.trial_walk_reward_master_id", "TrialWalkRewardMaster"),
        Always("TrialWalkRewardLotteryMaster.trial_walk_reward_lottery_group_master_id", "TrialWalkRewardLotteryGroupMaster"),

        // Playing together and against each other
        Always("CoopBattleDailyRewardMaster.quest_area_master_id", "QuestAreaMaster"),
        Always("CoopBattleDailyRewardItemMaster.quest_master_id", "QuestMaster"),
        Always("CoopBattleFeverMaster.quest_master_id", "QuestMaster"),
        Always("CoopBattleFeverMaster.gauge_condition_group_id", "CoopBattleFeverGaugeConditionMaster.gauge_condition_group_id"),
        Always("CoopBattleFeverMaster.fever_effect_group_id", "CoopBattleFeverEffectMaster.fever_effect_group_id"),
        Always("CoopBattleFeverEffectMaster.chara_skill_effect_master_id", "CharaSkillEffectMaster"),
        Always("CoopBattlePrizeMaster.quest_master_id", "QuestMaster"),
        Always("CoopBattlePrizeMaster.prize_type", "CoopBattlePrizeLabelMaster.prize_type"),
        Always("RankMatchMaster.stagemaster_id", "StageMaster"),
        Always("RankMatchMaster.randomgimmick_w", "RandomGimmickMaster"),
        Always("RankMatchMaster.randomgimmick_s", "RandomGimmickMaster"),
        Always("RandomGimmickMaster.gimmickeffect_id", "EnemyGimmickSkillEffectMaster"),
        Always("RankingRankRewardMaster.rank_category", "AiCategoryMaster.ai_category"),

        // Gacha and events
        Always("GachaCoreMaster.ticket_id", "ItemMaster"),
        OrNone("GachaCoreMaster.mileage_item_master_id", "ItemMaster"),
        OrNone("GachaCoreMaster.exclusive_event_shop_master_id", "EventMaster"),
        Always("GachaButtonMaster.gacha_master_id", "GachaCoreMaster"),
        OrNone("GachaButtonMaster.gacha_bonus_master_id", "GachaBonusMaster"),
        Always("GachaBonusItemMaster.gacha_bonus_master_id", "GachaBonusMaster"),
        Always("GachaLotteryGroupMaster.gacha_core_master_id", "GachaCoreMaster"),
        Always("GachaLotteryMaster.gacha_lottery_group_master_id", "GachaLotteryGroupMaster"),
        Always("GachaLotteryMaster.chara_master_id", "CharaMaster"),
        Always("GachaPickupRewardMaster.gacha_master_id", "GachaCoreMaster"),
        Always("GachaPickupRewardMaster.chara_master_id", "CharaMaster"),
        Always("GachaRollRewardMaster.gacha_master_id", "GachaCoreMaster"),
        OrNone("EventMaster.event_point_id", "ItemMaster"),
        OrNone("EventMaster.event_item_id", "ItemMaster"),
        OrNone("EventMaster.event_shop_group_master_id", "EventShopGroupMaster"),
        Always("EventBannerMaster.quest_area_id", "QuestAreaMaster"),
        Always("EventShopGroupMaster.event_id", "EventMaster"),
        Always("EventShopMaster.event_shop_group_id", "EventShopGroupMaster"),
        Always("EventShopMaster.event_id", "EventMaster"),
        Always("EventCumulativeRewardMaster.event_id", "EventMaster"),
        Always("EventBoxGachaMaster.event_master_id", "EventMaster"),
        Always("EventBoxGachaMaster.cost_item_id", "ItemMaster"),
        Always("EventBoxGachaLotteryMaster.event_box_gacha_master_id", "EventBoxGachaMaster"),

        // Home, missions, other players
        Always("HomeBgMaster.quest_id", "QuestMaster"),
        Always("HomeMessageMaster.message_chara_id", "CharaMaster"),
        OrNone("HomeMessageMaster.condition_possess_chara", "CharaMaster"),
        OrNone("HomeMessageMaster.message_id", "ScenarioDataMaster"),
        OrNone("MissionMaster.display_flg_id", "MissionMaster"),
        OrNone("MissionMaster.event_id", "EventMaster"),
        OrNone("MissionMaster.club_master_id", "ClubMaster"),
        Always("ClubMaster.term_id", "ClubTermMaster.term_id"),
        Always("InviteRewardMaster.invite_event_master_id", "InviteEventMaster"),
    ];

    /// <summary>Columns that together name something given: its kind, and its id in the table of that kind.</summary>
    public static IReadOnlyList<(string Table, string Kind, string Id)> Rewards { get; } =
    [
        ("ClearRewardMaster", "item_category_id", "item_id"),
        ("CoopBattleDailyRewardItemMaster", "category_id", "master_id"),
        ("EventBoxGachaLotteryMaster", "category_id", "master_id"),
        ("EventCumulativeRewardMaster", "item_category", "item_id"),
        ("EventShopMaster", "item_category", "item_id"),
        ("EventShopMaster", "payment_item_category", "payment_item_id"),
        ("ExchangeShopMaster", "sale_item_type", "sale_item_id"),
        ("ExchangeShopMaster", "pay_item_type", "pay_item_id"),
        ("GachaBonusItemMaster", "category_id", "master_id"),
        ("GachaPickupRewardMaster", "category_id", "master_id"),
        ("GachaRollRewardMaster", "category_id", "master_id"),
        ("InviteRewardMaster", "category_id", "master_id"),
        ("LoginBonusMaster", "item_category", "item_id"),
        ("MissionMaster", "reward_type", "reward_id"),
        ("QuestAreaScaleItemMaster", "category_id", "master_id"),
        ("QuestMissionMaster", "reward_type", "reward_item_id"),
        ("RankingRankRewardMaster", "ranking_point_reward_item_type", "ranking_point_reward_item_id"),
        ("TrialWalkRewardLotteryMaster", "category_id", "master_id"),
    ];

    /// <summary>
    /// Gives the table in whose id column a reward of this kind is looked up. Items and character
    /// souls share ItemMaster, so the id of a soul is the id of an item. If a record lists the
    /// kinds ITEM and CHAR with the ids 1000 and 10100100, the first is sought in ItemMaster and
    /// the second in CharaMaster. Null means that the kind is unknown, which CheckRewards reports
    /// on the kind column. A new kind therefore needs a line here before any table uses it, and the
    /// name returned must be one that MasterTableList can find.
    /// </summary>
    public static string? TableOf(int rewardCategory) => rewardCategory switch
    {
        RewardCategory.ITEM or RewardCategory.CHAR_SOUL => "ItemMaster",
        RewardCategory.EQUIPMENT => "EquipmentMaster",
        RewardCategory.CHAR => "CharaMaster",
        RewardCategory.PLAYER_TITLE => "PlayerBadgeMaster",
        _ => null,
    };

    /// <summary>
    /// For columns in which each number must lead to a record. A 0 is looked up like the rest and
    /// is a fault unless the target holds a 0. The rule applies to the entries that are there: a
    /// list that is empty or null has none and passes, and whether it is long enough is a matter
    /// for MasterRules.ListLengths. A list of 10 and 0 in EnemyMaster.action_id gets one fault, for
    /// the 0, if EnemySkillMaster has a record 10 and none with 0.
    /// </summary>
    private static Reference Always(string from, string to) => new(from, to, Optional: false);

    /// <summary>
    /// For columns in which 0 says that there is no such record. Only 0 is let through; -1 would be
    /// looked up and reported. In a list this holds for each entry, so places can be left free
    /// without shortening it. QuestMaster.quest_mission_id must have 3 entries by
    /// MasterRules.ListLengths, and a quest with the single mission 5 can hold 5, 0, 0: the 5 is
    /// looked up and the zeros are passed over. Turning such a line into Always makes a fault of
    /// each 0 already in the tables, unless the target has a record 0.
    /// </summary>
    private static Reference OrNone(string from, string to) => new(from, to, Optional: true);
}
