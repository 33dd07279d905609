/*
 * Redeems a friend's invite code in two requests. OnAccept looks the code up and shows whose it
 * is; only when the player agrees does Use send the same code again to redeem it, show the rewards
 * and close the dialog. After an error, a refusal or a "no" the dialog stays open, so the player
 * can try again.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A new player names the friend who has invited him.</summary>
[Screen(DefineOutGameUI.DIALOG_INVITEE)]
public sealed class InviteeDialog : Dialog_OneButton
{
    private InviteTerms _terms = null!;
    private ExtendsInputFieldOrvel inviteCodeInputField = null!;

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public void SetData(_SD_InviteEventMaster campaign) => _terms.SetData(campaign);

    public void OnPaste() => inviteCodeInputField.PasteOver();

    /// <summary>The code that was looked up is the one that is used, whatever is written meanwhile.</summary>
    public async Task OnAccept()
    {
        var code = inviteCodeInputField.Text;
        var answer = await Endpoints.SearchInviteCodeApi.SendAsync(new SearchInviteCodeRequest(code), null, ApiRequestHandling.ALL);
        if (answer.IsError)
            return;
        // Each refusal has its own message; a status that isn't listed here does nothing.
        switch (answer.Data.status)
        {
            case invite_event_status_type_DEF.SUCCESS:
                var host = answer.Data;
                // The pattern also fails on a null result, so anything but a clear yes leaves the
                // code unused.
                if (await Screens.ShowDialog<ConfirmInviterUserDialog>(dialog => dialog.SetData(host.player_name ?? "", host.player_rank)) is { IsAgreed: true })
                    await Use(code);
                break;
            case invite_event_status_type_DEF.OUT_OF_TERM:
                Screens.DummyDialog("期間外", "招待キャンペーンの有効期限が切れております。");
                break;
            case invite_event_status_type_DEF.CODE_NOT_EXIST:
                Screens.DummyDialog("入力エラー", "入力した招待コードが見つかりませんでした。");
                break;
            case invite_event_status_type_DEF.INPUT_SELF_CODE:
                Screens.DummyDialog("入力エラー", "自分のことは招待できません。");
                break;
        }
    }

    private async Task Use(string code)
    {
        var answer = await Endpoints.UseInviteCodeApi.SendAsync(new UseInviteCodeRequest(code), null, ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS);
        if (answer.IsError)
        {
            // Returning before Hide keeps the written code in its field.
            Screens.DummyDialog("報酬受取失敗", "招待報酬受取に失敗しました");
            return;
        }
        // Awaited, so that the dialog hides only after the rewards have been shown.
        await ReceivedItems.Show(answer.Data.items, "招待が完了しました！", "招待完了");
        Hide();
    }
}
