using System.Net;
using Orvel.Masters;

namespace Orvel.Game;

public static partial class DefineTexts
{
    /// <summary>What to tell the player about a failed request.</summary>
    /// <param name="httpCode">0 when no answer arrived.</param>
    /// <param name="serverCode">0 when the answer named no error.</param>
    public static (string Title, string Message) GetApiErrorString(long httpCode, int serverCode) => serverCode switch
    {
        0 when httpCode == 0 => (NETWORK_ERROR_TITLE, "通信エラーが発生しました、\nリトライしますか？\n「タイトルへ」をタップすると、\nタイトル画面に戻ります。"),
        0 when httpCode == (int)HttpStatusCode.InsufficientStorage => ("空き容量不足", "記録を 書く場所が ありません。\nディスクの空きを ふやしてから、\nもう一度お試しください。"),
        1 or 4 or 20 or 21 or 22 or 24 => ("不正なリクエスト", "不正なリクエストを受け取りました。\nタイトルに戻ります。"),
        2 or 6 => ("不正アカウント", "不正なアカウントの為、ログインできません。\nタイトルへ戻ります。"),
        3 => ("ログイン終了", "この記録は、\nべつの画面で はじまりました。\n\nここで つづけるには、\nもう一度 はじめてください。"),
        5 => ("日付更新", "日付の更新がありました。\nホーム画面でデータを更新します。"),
        9 or 10 or 11 => ("アプリ更新", "アプリ更新の為、タイトルへ戻ります。"),
        12 => ("データ更新", "データ更新の為、タイトルへ戻ります。"),
        13 => ("メンテナンス中", "メンテナンス中です、タイトルへ戻ります。"),
        32 => ("ログイン失敗", "<color=#dd2f2f>この記録は、べつの機械に\n引きつがれています。</color>\n\nここで はじめから遊ぶには、\nタイトルのメニューで\n「データの削除」を えらんでください。"),
        _ => (NETWORK_ERROR_TITLE, "通信エラーが発生しました。\nタイトルへ戻ります。"),
    };

    /// <summary>For a failure that no answer explains and no second try helps against.</summary>
    public static (string Title, string Message) UnexplainedError => GetApiErrorString(long.MaxValue, int.MaxValue);

    /// <summary>For a failure after which the player stays where he is, and can try again.</summary>
    public static string GetPassingErrorString(long httpCode) => httpCode == (int)HttpStatusCode.InsufficientStorage
        ? "サーバーに、記録を 書く場所が ありません。"
        : "通信できませんでした。もう一度、お試しください。";

    /// <summary>Why the player does not get what he has asked for.</summary>
    public static string GetRefusalString(int serverCode) => serverCode switch
    {
        AppErrorCode_DEF.INSUFFICIENT_COUNT => "たりないものが ありました。",
        AppErrorCode_DEF.OUT_OF_ACTIVE_TERM => "受付は、おわっています。",
        AppErrorCode_DEF.EQUIPMENT_UPPER_LIMIT => "装備が いっぱいです。",
        _ => "もう、これ以上は できません。",
    };
}
