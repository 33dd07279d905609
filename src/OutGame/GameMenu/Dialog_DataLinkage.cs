/*
 * Shows the user id, the restore password and the place of the player's record, each with a button
 * to copy it. Init fills the labels from AccountCredentials and may call
 * ResetRestorePasswordAsync, which a confirmed press on the reset button uses as well. That method
 * asks the server, saves the answer and only then touches the label.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>What the player needs to go on with his game on another machine. A password is made when there is none yet.</summary>
[Screen(DefineOutGameUI.DIALOG_DATA_LINKAGE)]
public sealed class Dialog_DataLinkage : Dialog_OneButton
{
    private Label textUid = null!;
    private Label textPassword = null!;
    private Label _message = null!;
    private Label _place = null!;
    private Label _moving = null!;

    public override void Init()
    {
        base.Init();
        (textUid.Text, textPassword.Text) = (AccountCredentials.Uid, AccountCredentials.RestorePassword);
        var server = Dialog_SelectServer.NameOf(ApiCrypto.ApiBaseAddress!);
        _message.Text = $"べつの機械から{server}に つないで、\nタイトル画面の「データ引きつぎ」に 入れてください。";
        (_place.Text, _moving.Text) = PlayerFolder.IsAtHome
            ? (Folders.Persistent, "べつのパソコンへ ひっこすときは、ゲームを とじて、\nこのフォルダを そのまま コピーしてください。")
            : (server, "あなたの記録は、このサーバーに あります。\nファイルの コピーは いりません。");
        if (AccountCredentials.RestorePassword == "")
            ResetRestorePasswordAsync().Forget(this);
    }

    public void OnPressCopyUidButton() => Copy(AccountCredentials.Uid, "ユーザーIDを コピーしました");

    /// <summary>
    /// Copies what the label shows: the folder when PlayerFolder.IsAtHome is true, otherwise the
    /// name of the server.
    /// </summary>
    public void OnPressCopyPlaceButton() => Copy(_place.Text, "場所を コピーしました");

    public void OnPressCopyPasswordButton() => Copy(AccountCredentials.RestorePassword, "パスワードを コピーしました");

    public async Task OnPressResetPasswordButton()
    {
        // Any answer but 1 leaves the password as it is.
        if (await Manager_MenuAndDialog.Instance.AskAndListenAnew("パスワード再発行", "「データ引きつぎ」のパスワードを\n作りなおします。前のパスワードは、\nつかえなくなります。", "閉じる", "OK") == 1)
            await ResetRestorePasswordAsync();
    }

    private static void Copy(string text, string notice)
    {
        Device.SetClipboard(text);
        Notice.Show(notice);
    }

    private async Task ResetRestorePasswordAsync()
    {
        // Held until the method ends, the early return on an error included.
        using var guard = new TouchGuardScope();
        var response = await Endpoints.ResetRestorePasswordApi.SendAsync(null, null, ApiRequestHandling.ALL);
        if (response.IsError)
            return;
        // Stored and saved before the label is looked at, so the new password is kept even when
        // the dialog was closed during the request.
        AccountCredentials.RestorePassword = response.Data.password;
        AccountCredentials.Save();
        if (this.IsAlive())
            textPassword.Text = response.Data.password;
    }
}
