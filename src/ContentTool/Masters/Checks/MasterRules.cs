/*
 * Holds as plain data the demands that MasterChecks.Run puts to the tables, each list with a check
 * of its own. Most names here are a master table, meaning its id column, or a table and a column
 * joined by a dot; OfEveryCharacter instead names CSV tables, read row by row. UncountedMissions
 * holds codes from the imported list of judge types, compared with MissionMaster.judge_type. A
 * group in ListLengths without a length takes that of its first column in the same record, so its
 * columns must belong to one table. A master table or column that does not exist stops the checks
 * with an exception.
 */
using static Orvel.Masters.missionmaster_judge_type_DEF;

namespace Orvel.ContentTool;

/// <summary>What the game takes for granted about the master tables.</summary>
internal static class MasterRules
{
    /// <summary>Records that the game asks for by number.</summary>
    public static IReadOnlyList<(string Column, int[] Ids)> FixedIds { get; } =
    [
        ("AiCategoryMaster.ai_category", [1, 2, 3, 4, 5, 6]),
        ("BeginnerSupportMaster", [1]),
        ("CharaAwakenMaster.awaken_level", [2, 3, 4, 5]),
        ("CharaMaster", [10100100, 10100200, 10100300, 10100400, 10200100, 10300100, 10500200, 10600100]),
        ("CoopBattleBotRoutineMaster", [1]),
        ("EnemyMaster", [1010010]),
        ("EnemySkillMaster", [10]),
        ("EnemyWaveMaster", [10, 20]),
        ("ExchangeShopGroupMaster", [1001, 2001]),
        ("HelpMaster", [5020]),
        ("ItemMaster", [1000, 10010010, 10010020, 10010030, 10000090, 10000120, 10040010, 10040210, 10040310]),
        ("MissionMaster", [99]),
        ("PlayerBadgeMaster", [1]),
        ("QuestAdviceLotteryMaster.defeat_tips_id", [17, 18, 19]),
        ("QuestAreaMaster", [800000000]),
        ("QuestMaster", [11000010, 11000020, 11000080, 11000790]),
        ("RankMatchMaster", [1]),
        ("StageMaster", [1000010, 11000010]),
    ];

    /// <summary>Tables in which every character needs a row.</summary>
    public static IReadOnlyList<string> OfEveryCharacter { get; } = ["voices", "home_lines"];

    /// <summary>Kinds of missions that the server has no rule for.</summary>
    public static IReadOnlyList<int> UncountedMissions { get; } = [PLAY_AREANA, AREANA_RANK, TRICK_HEIGHT_BY_TOP_COUNT_NUM, TRICK_ROLL_COUNT_NUM];

    /// <summary>
    /// Tables whose ids must be exactly 1, 2, 3 and so on up to the number of different ids; the
    /// order of the rows does not matter. Ids 1, 2, 5 and 6 are four, so 1 to 4 are expected and 3
    /// is reported. Only the first missing number is named, so 4 shows up in a later run if just 3
    /// is added. Ids that start at 0 fail too: 0, 1 and 2 are three, and 3 is missing.
    /// </summary>
    public static IReadOnlyList<string> WithoutGaps { get; } =
    [
        "ExpCharacterMaster",
        "ExpPlayerMaster",
        "PieceMaster",
        "TrickComboRateMaster",
    ];

    /// <summary>Lists of a fixed length, or without one lists that run side by side.</summary>
    public static IReadOnlyList<(string[] Columns, int? Length)> ListLengths { get; } =
    [
        (["CharaMaster.hp_min", "CharaMaster.hp_max", "CharaMaster.hp_evo"], 5),
        (["CharaMaster.attack_power_min", "CharaMaster.attack_power_max", "CharaMaster.attack_power_evo"], 5),
        (["CharaMaster.trick_attack_min", "CharaMaster.trick_attack_max", "CharaMaster.trick_attack_evo"], 5),
        (["CharaMaster.abilitylist", "CharaMaster.abilitylist_lock"], 4),
        (["EquipmentMaster.hp_value", "EquipmentMaster.attack_power_value", "EquipmentMaster.trick_attack_value"], 10),
        (["EquipmentMaster.energy_calc"], 10),
        (["EquipmentGradeUpMaster.upgrade_exp", "EquipmentGradeUpMaster.upgrade_item_id", "EquipmentGradeUpMaster.required_number"], 9),
        (["BeginnerSupportMaster.block1fall", "BeginnerSupportMaster.block2fall", "BeginnerSupportMaster.block3fall"], 4),
        (["BeginnerSupportMaster.hpdown1", "BeginnerSupportMaster.hpdown2", "BeginnerSupportMaster.hpdown3"], 4),
        (["BeginnerSupportMaster.hpdown4", "BeginnerSupportMaster.block_ok"], 4),
        (["QuestMaster.quest_mission_id"], 3),
        (["EnemyMaster.action_id", "EnemyMaster.action_turn", "EnemyMaster.next_action"], null),
        (["EnemyWaveMaster.enemy_group_id", "EnemyWaveMaster.enemy_position_id"], null),
        (["LoginBonusMaster.item_category", "LoginBonusMaster.item_id", "LoginBonusMaster.item_num"], null),
        (["RandomGimmickMaster.gimmickeffect_id", "RandomGimmickMaster.gimmick_strength", "RandomGimmickMaster.gimmick_per"], null),
        (["SkillBoardMaster.necessary_item_id", "SkillBoardMaster.necessary_num"], null),
    ];

    /// <summary>How many letters a line of text has room for.</summary>
    public static IReadOnlyList<(string Column, int Letters)> TextLengths { get; } =
    [
        ("CharaMaster.name", 7),
        ("EnemyMaster.name", 7),
        ("QuestMaster.name", 15),
        ("ItemMaster.exp_text", 30),
        ("HomeMessageMaster.talk_message", 20),
    ];
}
