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

    public override void Init()
    {
        base.Init();
        (textUid.Text, textPassword.Text) = (AccountCredentials.Uid, AccountCredentials.RestorePassword);
        if (AccountCredentials.RestorePassword == "")
            ResetRestorePasswordAsync().Forget(this);
    }

    public void OnPressCopyUidButton() => Copy(AccountCredentials.Uid, "ユーザーIDを コピーしました");

    public void OnPressCopyPasswordButton() => Copy(AccountCredentials.RestorePassword, "パスワードを コピーしました");

    public async void OnPressResetPasswordButton()
    {
        if (await Manager_MenuAndDialog.Instance.Ask("引継ぎパスワード再発行", "引継ぎパスワードを再発行します。\nよろしいですか？", "閉じる", "OK") == 1)
            await ResetRestorePasswordAsync();
    }

    private static void Copy(string text, string notice)
    {
        Device.SetClipboard(text);
        Notice.Show(notice);
    }

    private async Task ResetRestorePasswordAsync()
    {
        using var guard = new TouchGuardScope();
        var response = await Endpoints.ResetRestorePasswordApi.SendAsync(null, null, ApiRequestHandling.ALL);
        if (response.IsError)
            return;
        AccountCredentials.RestorePassword = response.Data.password;
        AccountCredentials.Save();
        if (this.IsAlive())
            textPassword.Text = response.Data.password;
    }
}
