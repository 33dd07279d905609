using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>What the title has to tell. After most of it there is no going on: whoever awaits it ends with the scene.</summary>
public sealed partial class TitleMenuController
{
    private const string ToTitleButton = "タイトルへ";

    public static Task OpenErrorDialog() => Restart("メッセージ", "通信中にエラーが発生しました。\nタイトル画面へ戻ります。\n\n※アプリのダウンロードは、\n通信環境の良い場所で、おこなってください。", ToTitleButton);

    public static Task OpenApplicationErrorDialog() => Restart("アプリケーションエラー", "アプリケーションエラーが発生しました。\nお手数ですが、「再起動」をタップして\n再起動を行ってください。", "再起動");

    /// <summary>The player's own files cannot be read or written.</summary>
    public static Task OpenDiskErrorDialog() => Restart("起動エラー", $"データのフォルダを つかえません。\n{PlayerFolder.FullPath}\n\n{DiskUtils.Advice}", "再起動");

    /// <summary>Tells what has gone wrong on the way into the game, and lets it begin anew.</summary>
    public static Task Tell(Exception error) => error switch
    {
        AssetBundleException { Code: DefineNetwork.ErrorCode.StorageError } or SoundDownloadException { Code: DefineNetwork.ErrorCode.FatalError }
            => OpenDiskErrorDialog(),
        AssetBundleException { Code: DefineNetwork.ErrorCode.NetworkError } or MasterDataException { IsOfNetwork: true }
            or AssetDownloadFailedException or AudioDownloadFailedException or SoundDownloadException => OpenErrorDialog(),
        _ => DiskUtils.IsToBlame(error) ? OpenDiskErrorDialog() : OpenApplicationErrorDialog(),
    };

    /// <summary>The server does not let the game in.</summary>
    public Task OpenServerResponseErrorDialog(ApiErrorResult? errorResult) => errorResult switch
    {
        { code: AppErrorCode_DEF.OLD_APP_VERSION } when PlayerFolder.IsAtHome => Restart("アップデート", "新しいバージョンがあります。\nゲームを おわらせて、\nもう一度 はじめてください。", ToTitleButton),
        { code: AppErrorCode_DEF.OLD_APP_VERSION } => Restart("アップデート", "新しいバージョンがあります。\nゲームを更新してから、\nもう一度お試しください。", ToTitleButton),
        { code: AppErrorCode_DEF.NEW_APP_VERSION, additonal_message: { Length: > 0 } } => Restart("メッセージ", "サーバーが つぎつぎに\nべつのサーバーを 案内するので、\nつながりません。\nサーバーを ひらいている人に、\nたずねてください。", ToTitleButton),
        { code: AppErrorCode_DEF.NEW_APP_VERSION } when PlayerFolder.IsAtHome => Restart("アップデート", "このパソコンで ひらいている サーバーが、\n前のバージョンのままです。\nサーバーを おわらせて、\nもう一度 ひらいてください。", ToTitleButton),
        { code: AppErrorCode_DEF.NEW_APP_VERSION } => Restart("アップデート", "このゲームは、サーバーの ゲームよりも\n新しいバージョンです。\nサーバーを ひらいている人に、\n更新を たのんでください。", ToTitleButton),
        { code: AppErrorCode_DEF.IN_MAINTENANCE, additonal_message: var details } => Restart("メンテナンス", string.IsNullOrEmpty(details) ? "ただいまメンテナンス中です。\n終わるまで、しばらくお待ちください。" : details, ToTitleButton, isError: false),
        _ => Restart("メッセージ", $"アプリケーションエラーが発生しました。\nお手数ですが、通信状態をご確認ください。\nお問い合わせの場合、\n下記コードをご記載ください。\nエラーコード：{errorResult?.code ?? 0}", "リトライ"),
    };

    /// <summary>The friend whose server it is may have ended it, or has another address by now.</summary>
    public Task OpenNoServerDialog(Uri server) => Restart(
        DefineTexts.NETWORK_ERROR_TITLE, $"{Dialog_SelectServer.NameOf(server)}の\nサーバーに つながりません。\n\nサーバーが ひらいているか、\nアドレスが 変わっていないか、\nひらいている人に たずねてください。", "もう一度");

    /// <summary>There is nothing to play on.</summary>
    /// <param name="reason">What is wrong, and with which file.</param>
    public async Task OpenServerFailureDialog(string reason)
    {
        await Manager_MenuAndDialog.Instance.TellError("起動エラー", $"ゲームのデータを 開けませんでした。\n\n{reason}", "とじる");
        await Quit();
    }

    public async Task TellRemark()
    {
        Input.LetSeeOnce();
        await Manager_MenuAndDialog.Instance.Tell(DefineTexts.INFO_TITLE, Ludria.Remark, "とじる");
        Ludria.Remark = "";
    }

    /// <summary>The server has no such account, so its data is another than it was: only the player knows whether he wants to begin anew.</summary>
    public async Task<bool> AskForgottenAccount()
    {
        LiftCurtain();
        var where = PlayerFolder.IsAtHome
            ? $"記録のファイル「players.db」が、\nここに ないようです。\n{PlayerFolder.OwnServer}\n\nファイルを もどして ゲームを 開きなおすと、\nつづきから遊べます。"
            : $"{Dialog_SelectServer.NameOf(ApiCrypto.ApiBaseAddress!)}に、\nあなたの記録が ありません。\nサーバーを ひらいている人に、\nたずねてください。";
        return await AskToBeginAnew("記録がありません", where);
    }

    /// <summary>The key of the account that was here cannot be read: only the player knows whether a new one is wanted.</summary>
    public Task<bool> AskNewAccount() =>
        AskToBeginAnew("データ破損", "これまでの記録の カギが こわれていて、\n読みこめません。\n「データ引きつぎ」で\nとりもどせることが あります。");

    /// <summary>The game's tables have no room.</summary>
    public Task NotAvailableStorageDialog() => Restart("空き容量不足", "ゲームプレイに必要な容量が\n不足しています。\nお手数ですが\n端末の空き容量を確保してから、\nもう一度お試しください。", ToTitleButton);

    /// <summary>Where a download has no room the player is told. He can come back to it.</summary>
    /// <param name="size">Of the whole download, in bytes.</param>
    public static async Task<bool> HasRoom(long size)
    {
        if (DownLoadSystems.CheckDiskFreeSpaceNonDialog(size))
            return true;
        LiftCurtain();
        var missing = $"<color={DefineFontColor.ORVEL_RED.Hex}>{DownloadSizeText.Of(size - DiskUtils.CheckBusySpace(), "N1")}</color>";
        await Manager_MenuAndDialog.Instance.TellError("空き容量不足", $"ゲームプレイに必要な容量が\n{missing}　不足しています。\nお手数ですが\n端末の空き容量を確保してから、\nもう一度お試しください。", ToTitleButton);
        return false;
    }

    /// <param name="size">In bytes.</param>
    public static async Task<Dialog_AskDownloadData.DownloadType> AskDownloadDialog(long size)
    {
        LiftCurtain();
        Dialog_AskDownloadData? asked = null;
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_AskDownloadData>(dialog => (asked = dialog).SetData(size));
        return asked?.Choice ?? Dialog_AskDownloadData.DownloadType.Cancel;
    }

    /// <param name="size">In bytes.</param>
    public static async Task<bool> AskAllDownLoadDialog(long size) => await Manager_MenuAndDialog.Instance.AskByButtons(
        "まとめてダウンロード", $"のこりのデータを、\nぜんぶ ダウンロードしますか？\n\nダウンロードサイズ：約 {DownloadSizeText.Of(size, "F1")}", "やめる", "ダウンロード") == 1;

    public async Task OpenServiceStopDialog(CloseAppResult closeApp, bool existAccount)
    {
        var repayment = existAccount ? $"\nユーザーID：{AccountCredentials.Uid}\n有償オーブ：{closeApp.paid_orb_count:N0}" : "";
        var buttons = closeApp.repayment_url == "" ? new[] { "とじる" } : ["とじる", "払いもどし"];
        if (await Manager_MenuAndDialog.Instance.Ask("サービス終了", $"オルヴェルのサービスは終了しました。\n遊んでくださり、ありがとうございました。{repayment}", buttons) == 1)
            Device.Open($"{closeApp.repayment_url}&{DefineURL.WhoAsks}");
        await Quit();
    }

    public async Task OpenServiceCompleteStopDialog()
    {
        await Manager_MenuAndDialog.Instance.Tell("サービス終了", "オルヴェルのサービスは終了しました。\n遊んでくださり、ありがとうございました。", "とじる");
        await Quit();
    }

    /// <summary>The player has something to read: the loading view that a login begins with must not hide it.</summary>
    public static void LiftCurtain()
    {
        if (FadeManager.Instance.IsActive_Loading)
            FadeManager.Instance.EndLoading();
    }

    /// <summary>It comes by itself, and whoever agrees leaves behind what he has played.</summary>
    private static async Task<bool> AskToBeginAnew(string title, string details)
    {
        Input.LetSeeOnce();
        return await Manager_MenuAndDialog.Instance.AskAndListenAnew(title, $"{details}\n\nあたらしく はじめますか？", "もどる", "はじめる") == 1;
    }

    private static async Task Restart(string title, string details, string button, bool isError = true)
    {
        LiftCurtain();
        var screens = Manager_MenuAndDialog.Instance;
        await (isError ? screens.TellError(title, details, button) : screens.Tell(title, details, button));
        ToReboot.GoToReBoot();
        await Ending;
    }

    private static Task Quit()
    {
        Device.Quit();
        return Ending;
    }

    private static Task Ending => new TaskCompletionSource().Task;
}
