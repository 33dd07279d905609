/*
 * Builds the texts of battles, matches and their results from values that the caller passes in.
 * Most methods only fill a sentence and keep no state; counts that need digit grouping go through
 * Num2TextAddComma, and times are split into padded parts by division and remainder. Some
 * sentences carry size or colour tags, so their result is meant for an element that reads such
 * tags. GetRankName_FromRankMatchPoint is the one that looks something up, in the master data, and
 * its caller has to expect null.
 */
namespace Orvel.Game;

public static partial class DefineTexts
{
    /// <summary>
    /// Grouped by the current culture, as in Num2TextAddComma, so the separator is not fixed here.
    /// </summary>
    public static string INGAME_ORBNUMFORMAT(int value) => Num2TextAddComma(value);

    public static string INGAME_ORBCHANGENUMFORMAT(int value) => Num2TextAddComma(value);

    public static string INGAMEMENU_STATUS_BLOCKS_TEXT(int value) => Num2TextAddComma(value);

    public static string INGAMEMENU_STATUS_HEIGHT_TEXT(int value) => Num2TextAddComma(value);

    public static string INGAMEMENU_STATUS_COMBO_TEXT(int value) => Num2TextAddComma(value);

    /// <summary>Hours, minutes and seconds.</summary>
    public static string INGAMEMENU_STATUS_TIME_TEXT(int value) =>
        $"{Math.Clamp(value / 3600, 0, 99):D2}:{Math.Clamp(value / 60 % 60, 0, 59):D2}:{Math.Clamp(value % 60, 0, 59):D2}";

    /// <inheritdoc cref="INGAMEMENU_STATUS_TIME_TEXT"/>
    public static string INGAMERESULT_CLEAR_TIME_TEXT(float value) => INGAMEMENU_STATUS_TIME_TEXT((int)value);

    /// <summary>The time within the hour.</summary>
    public static void INGAME_UI_TIME_TEXT(int value, out string minutes, out string seconds)
    {
        // The remainder drops whole hours: 3725 seconds are 62 minutes, which leaves "02", with
        // "05" for the seconds. It also keeps the number below 60, so only the lower bound of the
        // clamp has an effect.
        minutes = Math.Clamp(value / 60 % 60, 0, 99).ToString("D2");
        // In C# the remainder of a negative number is not positive, so the clamp turns a time that
        // has run below zero into "00".
        seconds = Math.Clamp(value % 60, 0, 59).ToString("D2");
    }

    public const string MATCH_WAITING_FOR_LINE = "通信をまっています…";

    /// <summary>
    /// Stays at 0 when the time has run out, so a late update with -3 does not show a negative
    /// number.
    /// </summary>
    public static string MATCH_WAITING_FOR_OPPONENT(int seconds) => $"相手が、もどってくるのをまっています…\nあと {Math.Max(0, seconds)}秒";

    /// <summary>
    /// Held at zero like the opponent's countdown; only the sentence tells whose connection is
    /// awaited.
    /// </summary>
    public static string MATCH_WAITING_FOR_SELF(int seconds) => $"つなぎなおしています…\nあと {Math.Max(0, seconds)}秒";

    public static string MATCH_NAME(bool isFriendMatch) => isFriendMatch ? "フレンドマッチ" : "ランクマッチ";

    public static string ENEMYATTACKNAMEVIEW_ENEMYNAMEFORMAT(string name) => $"{name}の妨害行動";

    /// <summary>
    /// The width of 2 puts a space before a single digit, so the text has as many characters at 9
    /// as at 10.
    /// </summary>
    public static string INGAME_CONTINUE_GIVEUPCOUNTDOWNFORMAT(int count) => $"※あと {count,2}秒 でギブアップになります";

    public static string INGAME_PLAYERLEAVE_WINDOWCLOSE_COUNTDOWNFORMAT(int count) => $"※あと {count,2}秒 でゲームに戻ります";

    /// <summary>
    /// A width of 1 adds no padding, so this text gets shorter when the count falls from 10 to 9.
    /// </summary>
    public static string INGAME_AWAY_WARNING_COUNTDOWNFORMAT(int count) => $"※あと {count,1}秒でゲームに戻ります";

    public static string INGAME_GIVEUP_OPARATECHANGEUSERFORMAT(string name) =>
        $"ギブアップするとキャラクター操作を\n<color=#0060FF>”{name}”</color>に変更します";

    public static string INGAME_CONTINUEPLAYERMESSAGE(string name) => $"”{name}”がコンティニューしました";

    public static string PLAYERLEAVEWINDOW_MAINMASSAGE(string leaving, string receiving) =>
        $"<color=ff002a>”{leaving}”</color>が\nゲームから離脱したため、\n操作を<color=007aff>”{receiving}”</color>に\n変更しました。";

    public static string INGAME_FOLLOWER_COUNTER_FORMAT(int current, int maximum) => $"フォロー数：{current}/{maximum}";

    public static string INGAME_UI_REPORT_REASON_TEXT(string reason) => $"通報内容：{reason}";

    public static string GetContinueDialogMainMessage(int orbs) =>
        $"オーブを{orbs}個消費して\nコンティニューすることができます。\nコンティニューしますか？";

    public static string GetFirstContactMainMessage(int players) =>
        $"{players}人の初顔合わせ報酬対象のプレイヤーと\nマルチプレイをしました。";

    public static string GetFirstContactCountMessage(int players) =>
        $"初顔合わせ報酬対象プレイヤーの\n累計人数は   {players}人です。";

    /// <summary>
    /// Only the unit stands inside the size tag; the number keeps the size of the element.
    /// </summary>
    public static string GetMultiResult_MVPPointText(int point) => $"{Num2TextAddComma(point)} <size=56>pt</size>";

    public static string GetMatchResult_RankUPText(string rank) => $"ランクマッチのランククラスが\n{rank}になりました";

    /// <summary>The rank that a number of points belongs to; none without one.</summary>
    public static string? GetRankName_FromRankMatchPoint(int point, int season_id) =>
        MasterDataStore.Instance.GetRankingRankReward_FromPoint(point, season_id)?.rank_name;

    public static string NOTIFICATION_EVENTQUEST_TOTALCOUNTTEXT(int count) => $"{count}件の累計ポイント報酬が受け取れます";

    /// <summary>
    /// The reason follows after an empty line and is shown to the player just as it was passed in.
    /// </summary>
    public static string LOAD_ERROR_MESSAGE_FOR_ASSET(string reason) =>
        $"データのロードでエラーが発生しました。\nタイトルに戻ります。\n\n{reason}";
}
