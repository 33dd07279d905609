/*
 * Supplies the wording of screens outside battle: equipment, sorting, quests, missions and skill
 * boards. Short labels are methods that return fixed strings, while others choose by category or
 * type, and numbers with no text of their own mostly give an empty string. CappedCount shows the
 * cap itself in the overflow colour once a count exceeds it, so 120 of at most 99 reads 99, while
 * exactly 99 stays plain. CheckOverEquipKindText depends on live player data, and
 * GetQuestCostMissingText on the master data.
 */
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game;

public static partial class DefineTexts
{
    /// <summary>More than the most that may be shown stands out.</summary>
    public static string CappedCount(int count, int most, string prefix = "") =>
        count > most ? ToRichTextFormat_FontColor($"{prefix}{most:#,0}", DefineFontColor.ORVEL_OVERFLOW.Hex) : $"{prefix}{count:#,0}";

    public static string GetEquipSubSlotName() => "潜在能力";

    public static string GetEquipRankName() => "グレード";

    public static string GetEquipRankUnit() => "G";

    public static string GetSortLabelName_Rarity() => "レアリティ";

    /// <summary>
    /// Takes its word from GetEquipRankName, so the sort label and the rank's name cannot differ.
    /// </summary>
    public static string GetSortLabelName_EquipRank() => GetEquipRankName();

    public static string GetSortLabelName_HP() => "HP";

    public static string GetSortLabelName_ATK() => "ATK";

    public static string GetSortLabelName_TA() => "TA";

    public static string GetSortLabelName_GetTime() => "入手順";

    /// <summary>A format for the experience that is still needed.</summary>
    public static string GetNextExp() => "次のLvまで {0}";

    public static string GetRankUnit() => "位";

    public static string GetRankOfOutside() => "ランク外";

    public static string GetQuantityUnit() => "個";

    public static string GetCountUnit() => "回";

    /// <summary>
    /// Throws for a category other than these three, where the other choices here return an empty
    /// text; callers have to pass one that has a name.
    /// </summary>
    public static string GetEquipCategryName(DefineEtc.EQUIP_CATEGORY category) => category switch
    {
        DefineEtc.EQUIP_CATEGORY.WEAPONS => "武器",
        DefineEtc.EQUIP_CATEGORY.ARMORS => "防具",
        DefineEtc.EQUIP_CATEGORY.ACCESSORIES => "アクセサリー",
        _ => throw new ArgumentException("そのカテゴリはデータとして扱えません。"),
    };

    /// <summary>
    /// Passes on the exception of GetEquipCategryName for a category without a name.
    /// </summary>
    public static string GetEquipmentToSell(DefineEtc.EQUIP_CATEGORY category, int count) => $"{GetEquipCategryName(category)}を {count:N0}個";

    /// <summary>What the player has to sell before a quest starts.</summary>
    public static string CheckOverEquipKindText()
    {
        // The query runs only when string.Join reads it below. The let clause counts once for each
        // category, so the test and the text use the same number, and the order of the array is
        // the order of the lines.
        var kinds = from category in new[] { DefineEtc.EQUIP_CATEGORY.WEAPONS, DefineEtc.EQUIP_CATEGORY.ARMORS, DefineEtc.EQUIP_CATEGORY.ACCESSORIES }
                    let tooMany = PlayerUtilities.CountTooMany(PlayerDataStore.DataStore, category)
                    where tooMany > 0
                    select GetEquipmentToSell(category, tooMany);
        // With 3 weapons and 12 armours too many, the list reads "武器を 3個、" and, on the next line,
        // "防具を 12個". With nothing over the limit the list is empty and the sentence names no item,
        // so it is meant for a player who has too many.
        return $"『強化』で {string.Join("、\n", kinds)}\n売ってから 出発してください。";
    }

    public static string ASK_PLAY_SCENARIO(string episode_title) => $"「{episode_title}」を\n再生しますか？";

    /// <summary>
    /// Uses the overload that takes a Color, so the tag's value is made from the colour and not
    /// from the stored hex string.
    /// </summary>
    public static string BadStatusResistExplan(string resistName) =>
        ToRichTextFormat_FontColor($"【{resistName}】で無効化可能", DefineFontColor.ORVEL_RED.Color);

    /// <summary>
    /// Only the number gets size 36; the word after it keeps the size of the element.
    /// </summary>
    public static string ActiveEffectTurnExplan(int turn) => ToRichTextFormat_FontSize(turn.ToString(), 36) + "ターン";

    public static string GetQuestRecommendedLeveltext(int recommendedLevel)
    {
        // A level below 1 comes from the master data and must not stop the screen: it is reported
        // and shown as Lv.1.
        if (recommendedLevel < 1)
        {
            // Logged before the value is replaced, so that the message holds the number that was
            // really set.
            Log.Error($"クエスト推奨レベルの値が非推奨の値に設定されています。設定されている値 : {recommendedLevel}\n表記上はLv.1として表示させて対応します。\nマスタデータ担当者に確認を依頼してください。この値は1以上に設定される想定です。");
            recommendedLevel = 1;
        }
        return $"推奨：Lv.{recommendedLevel} 以上";
    }

    /// <summary>What a mission within a quest asks for.</summary>
    public static string GetQuestMissinExplainText(_SD_QuestMissionMaster mission)
    {
        var target = mission.quest_mission_target_value;
        // For a clear time the target is in seconds, and a part that is zero is left out: 90 gives
        // "1分30秒以内にクリア", 120 gives "2分以内にクリア" and 45 gives "45秒以内にクリア". An unknown type gives an
        // empty string.
        return mission.quest_mission_type switch
        {
            questmissionmaster_mission_type_DEF.NO_CONTINUE => "コンティニュー無しでクリア",
            questmissionmaster_mission_type_DEF.TRICK_NUM => $"トリック{target}以上",
            questmissionmaster_mission_type_DEF.TRICK_COMBO_NUM => $"トリックコンボ最大{target}以上",
            questmissionmaster_mission_type_DEF.ORVEL_HIGH => $"オルヴェルの高さ{target}m",
            questmissionmaster_mission_type_DEF.CLEAR_TIME =>
                (target >= 60 ? $"{target / 60}分" : "") + (target % 60 > 0 ? $"{target % 60}秒" : "") + "以内にクリア",
            _ => "",
        };
    }

    /// <param name="itemId">What the quest costs.</param>
    public static string GetQuestCostMissingText(int itemId) => $"クエストに必要な\n{MasterDataStore.Instance.GetItemData(itemId)?.name}が\n不足しているため、\n挑戦できません。";

    /// <summary>What a piece of a skill board does.</summary>
    public static string GetSkillBoardSkillTitle(int effectType) => effectType switch
    {
        skillboardmaster_powertype_DEF.EVOLUTION => "キャラクター進化",
        skillboardmaster_powertype_DEF.SKILL_LVUP => "強化",
        skillboardmaster_powertype_DEF.HP_ADD => "HP強化",
        skillboardmaster_powertype_DEF.ATK_ADD => "ATK強化",
        skillboardmaster_powertype_DEF.TA_ADD => "TA強化",
        >= skillboardmaster_powertype_DEF.ABILITY1_OPEN and <= skillboardmaster_powertype_DEF.ABILITY4_OPEN => "獲得",
        >= skillboardmaster_powertype_DEF.ABILITY1_LVUP and <= skillboardmaster_powertype_DEF.ABILITY4_LVUP => "強化",
        _ => "",
    };
}
