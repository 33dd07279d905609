/*
 * Takes over an account in two steps. RestoreAccountAsync first looks up the player for the typed
 * id and password and shows name, rank and last login, and only after consent does it call
 * AccountService.RestoreAsync. If a different account is present here, GivesUpPresent asks once
 * more in between. Success leads to a reboot, while a refusal or an error returns without one.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Takes over an account from another device, by its id and restore password.</summary>
[Screen("MainTitle/Dialog_DataLinkage_Restore")]
public class Dialog_DataLinkage_Restore : Dialogbase
{
    private ExtendsInputFieldOrvel inputFieldUid = null!;
    private ExtendsInputFieldOrvel inputFieldPassword = null!;
    private Button _applyButton = null!;
    private Label _server = null!;

    /// <summary>
    /// True from the tap until the whole exchange has ended, the questions to the player included.
    /// A second tap in that time is dropped, and the finally lets the button work again even after
    /// an exception.
    /// </summary>
    private bool isConnecting;

    public override void Init()
    {
        base.Init();
        _server.Text = $"{Dialog_SelectServer.NameOf(ApiCrypto.ApiBaseAddress!)}で 出したものだけが つかえます。";
    }

    public override void BackKey() => Hide();

    public async Task OnApplyButtonClicked()
    {
        if (isConnecting)
            return;
        isConnecting = true;
        try { await RestoreAccountAsync(inputFieldUid.Text, inputFieldPassword.Text); }
        finally { isConnecting = false; }
    }

    protected override void OnFrame() => _applyButton.IsInteractable = inputFieldUid.Text != "" && inputFieldPassword.Text != "";

    private static async Task RestoreAccountAsync(string uid, string password)
    {
        var screens = Manager_MenuAndDialog.Instance;
        var found = await Endpoints.RestoreAccountPlayerDataApi.SendAsync(new RestoreAccountPlayerDataRequest(uid, password), TellMismatch, ApiRequestHandling.ALL);
        // The error is tested first, so Describe only sees the data of an answer that succeeded.
        // The value 1 stands for the second button, 引きつぐ, and whatever else comes back ends the
        // attempt.
        if (found.IsError || await screens.Ask("データ引きつぎ", $"{Describe(found.Data)}\n\nこのデータで遊びますか？", "やめる", "引きつぐ") != 1)
            return;
        // The further question comes only when an account exists here and its id is not the typed
        // one. Trim keeps an id typed with a space around it from passing for another account.
        if (AccountCredentials.HasAccount() && AccountCredentials.Uid != uid.Trim() && !await GivesUpPresent())
            return;
        if (!await AccountService.RestoreAsync(uid, password, TellMismatch))
            return;
        await screens.Tell("データ引きつぎ", "データを 引きつぎました。\nタイトル画面に戻ります。", "閉じる");
        ToReboot.GoToReBoot();
    }

    /// <summary>What has been played here so far opens only by its own id and password afterwards.</summary>
    private static async Task<bool> GivesUpPresent()
    {
        var wayBack = AccountCredentials.RestorePassword == ""
            ? "パスワードを まだ作っていないので、\n二度と ひらけなくなります。"
            : $"もどるには、この二つが いります。\nID：{AccountCredentials.Uid}\nパスワード：{AccountCredentials.RestorePassword}";
        return await Manager_MenuAndDialog.Instance.AskAndListenAnew(
            "いまの記録", $"<color={DefineFontColor.ORVEL_RED.Hex}>この機械で いままで遊んだ記録は、\nここから ひらけなくなります。</color>\n\n{wayBack}\n\nそれでも 引きつぎますか？", "やめる", "引きつぐ") == 1;
    }

    private static string Describe(RestoreAccountPlayerDataResponse player)
    {
        // Zero means that no last login is known, and is shown as 不明 instead of a date in 1970.
        var lastLogin = player.last_login_at == 0 ? "不明" : DefineDateTime.GetLastPlayTime_TextOnly(ServerClock.Instance.GetNow(), DateTimeOffset.FromUnixTimeSeconds(player.last_login_at));
        return $"{player.name.AsPlain()}\nランク {player.rank}\n最終プレイ {lastLogin}";
    }

    /// <summary>
    /// Serves both requests as their handler of error codes. It tells the player of a wrong id or
    /// password itself and returns false, and returns true for every other code. It has to answer
    /// at once, so the message is started without being awaited.
    /// </summary>
    private static bool TellMismatch(int code)
    {
        if (code != AppErrorCode_DEF.BAD_RESTORE_PARAMETER)
            return true;
        var advice = PlayerFolder.IsAtHome
            ? $"べつのパソコンの記録は、ゲームを とじて、\nそこのデータのフォルダを ここへ コピーします。\n{PlayerFolder.FullPath}\n\nここの記録と いれかわります。"
            : "入力された情報に間違いがないか\nもう一度ご確認ください。";
        Manager_MenuAndDialog.Instance.Tell("データ引きつぎ", $"<color={DefineFontColor.ORVEL_RED.Hex}>ユーザーIDとパスワードが一致しません</color>\n\n{advice}", "戻る").Forget(nameof(Dialog_DataLinkage_Restore));
        return false;
    }
}
