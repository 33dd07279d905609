/*
 * Holds the fixed texts that several screens share and the small formatters on which the other
 * texts build. The formatters keep no state: they wrap a value in a size or colour tag, group its
 * digits, add a sign or pad it with zeros. Num2TextAddComma is the common base for grouped
 * numbers, and the Color overload of ToRichTextFormat_FontColor hands over to the one that takes a
 * string. Results with tags are for elements that read them; elsewhere the tags would show as
 * text.
 */
using System.Globalization;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The fixed texts of the game and those that are made of values.</summary>
public static partial class DefineTexts
{
    public const string CONST_CMN_NONE_PARAM = "---";
    public const string MATCHSTATE_WAIT_ENTER = "対戦相手が入室していません";
    public const string MATCHSTATE_OP_NOT_READY = "対戦相手が準備中です";
    public const string MATCHSTATE_OP_FORMATION = "対戦相手が戻るのを待っています";
    public const string MATCHSTATE_OP_READY = "対戦相手の準備が完了しました";
    public const string MATCHSTATE_OP_WAITING = "対戦相手が待機中です";
    public const string CONST_HOST = "ホスト";
    public const string CONST_GUEST = "ゲスト";
    public const string CONST_GUEST_READY = "ホストが対戦開始するのを待っています";
    public const string CONST_GUEST_NOTREADY = "パーティを編成して準備完了を押してください";
    /// <summary>
    /// Also the title in GetApiErrorString and of the co-op disconnection, so a change here reaches
    /// them all.
    /// </summary>
    public const string NETWORK_ERROR_TITLE = "通信エラー";
    public const string COOP_DISCONNECTED_ERROR_TITLE = NETWORK_ERROR_TITLE;
    public const string COOP_DISCONNECTED_ERROR_MESSAGE = "通信エラーが発生しました。\nタイトルに戻ります。\n\n※共闘は通信環境の\n良いところでプレイしてください";
    public const string DIALOG_TITLE_MISSION_REWARD = "ミッション報酬";
    public const string INFO_TITLE = "お知らせ";
    public const string EVENT_INFO_TITLE = "イベント詳細";
    public const string OPENING_PANEL_TITLE = "Opening";
    public const string OPENING_PANEL_TEXT = "オープニングムービー";
    public const string GIMMICK_TITLE = "ギミック詳細";
    public const string NO_GIMMICK = "ギミックなし";
    public const string ABNORMAL_STATUS_TITLE = "状態異常詳細";
    public const string NO_ABNORMAL_STATUS = "状態異常なし";
    public const string QUEST_FIRST_CLEAR = "クエスト初回クリア";
    public const string COOP_REWARD_TAG_PRIZE_BONUS = "貢献ボーナス";
    public const string COOP_REWARD_TAG_DAILY_BONUS = "共闘ボーナス";
    public const string COOP_ACTIVE_FEVER_NAME = "フィーバー効果";
    public const string LOAD_ERROR_TITLE_FOR_ASSET = "データロードエラー";

    public static string ToRichTextFormat_FontSize(string inValue, int fontSize) => $"<size={fontSize}>{inValue}</size>";

    /// <param name="SRGB_str">With its "#".</param>
    public static string ToRichTextFormat_FontColor(string inValue, string SRGB_str) => $"<color={SRGB_str}>{inValue}</color>";

    /// <summary>
    /// Keeps the first seven characters of the colour's text, room for "#" and six digits, so
    /// anything after them, such as an alpha part, does not reach the tag.
    /// </summary>
    public static string ToRichTextFormat_FontColor(string inValue, Color color) =>
        ToRichTextFormat_FontColor(inValue, color.ToString()[..7].ToUpperInvariant());

    /// <summary>
    /// Rounds nothing, as the value is whole; 1234567 becomes "1,234,567" where the current culture
    /// groups with commas. It takes a long, so int callers widen without loss.
    /// </summary>
    public static string Num2TextAddComma(long value) => value.ToString("N0", CultureInfo.CurrentCulture);

    /// <summary>With its sign, also a plus.</summary>
    public static string GetParamText(int value) => (value >= 0 ? "+" : "") + Num2TextAddComma(value);

    /// <summary>
    /// Not grouped, unlike the drop count below: 1200 stays "1200個".
    /// </summary>
    public static string BLOCKNUMFORMAT(int blocknum) => $"{blocknum}個";

    public static string Gat_ResultDropNumText(int num) => "x" + Num2TextAddComma(num);

    /// <summary>
    /// The size tag covers the plus sign alone, and that sign is fixed, so a value should come
    /// without one.
    /// </summary>
    public static string Gat_Specific_effectiveness_display_Text(int per) => $"<size=44>+</size>{per}％";

    public static string GetCharaLevelText(int lv) => lv.ToString();

    /// <summary>Four digits, the leading zeros in grey.</summary>
    public static string TrickPointText(int point)
    {
        // Four digits or more need no zeros. Leaving here also protects the padding below, where
        // five digits would ask for a string of length -1 and throw.
        if (point > 999)
            return point.ToString();
        const string Grey = "<color=#808080FF>";
        // For 42 the number has two digits, so 4 - 2 = 2 zeros are grey and "42" follows in the
        // normal colour; 0 gives three grey zeros and a normal "0".
        return point < 0 ? Grey : $"{Grey}{new string('0', 4 - point.ToString().Length)}</color>{point}";
    }

    /// <summary>A player's number in three groups of three digits.</summary>
    public static string OUTGAME_USER_ID(long id, string blank)
    {
        // Padding to nine digits makes sure that the slices below have enough characters: 1234567
        // becomes "001234567" and, with a space as the blank, "001 234 567".
        var digits = id.ToString("D9");
        return $"{digits[..3]}{blank}{digits[3..6]}{blank}{digits[6..9]}";
    }
}
