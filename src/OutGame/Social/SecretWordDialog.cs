/*
 * Sends the word the player has written to the server and acts on the result number it answers
 * with. Success shows the items and closes the dialog; a refusal shows a message and leaves it
 * open with the word still there.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Whoever has heard a secret word is rewarded.</summary>
[Screen(DefineOutGameUI.DIALOG_SECRET_WORD)]
public sealed class SecretWordDialog : Dialog_OneButton
{
    private ExtendsInputFieldOrvel secretWordInputField = null!;

    /// <summary>
    /// The server's number is cast straight to these values, so they have to match what it sends.
    /// </summary>
    public enum SecretWordReceiveResult
    {
        SUCCESS = 1,
        FAILED_OUT_OF_TERM = 2,
        FAILED_INVALID = 3,
        FAILED_RECEIVED = 4,
    }

    public void OnPaste() => secretWordInputField.PasteOver();

    /// <summary>After a refusal the player can correct the word.</summary>
    public async Task OnAccept()
    {
        var answer = await Endpoints.SecretWordApi.SendAsync(new SecretWordRequest(secretWordInputField.Text), null, ApiRequestHandling.ALL);
        if (answer.IsError)
            return;
        var screens = Manager_MenuAndDialog.Instance;
        // The cast accepts any number; one without a case here shows nothing and leaves the dialog
        // open.
        switch ((SecretWordReceiveResult)answer.Data.result)
        {
            case SecretWordReceiveResult.SUCCESS:
                // Hide waits until the items have been shown.
                await ReceivedItems.Show(answer.Data.items, "あいことばを入力しました！", "あいことば");
                Hide();
                break;
            case SecretWordReceiveResult.FAILED_OUT_OF_TERM:
                screens.DummyDialog("期間外", "入力したあいことばの有効期限が切れています。");
                break;
            case SecretWordReceiveResult.FAILED_INVALID:
                screens.DummyDialog("入力エラー", "入力したあいことばが見つかりませんでした。");
                break;
            case SecretWordReceiveResult.FAILED_RECEIVED:
                screens.DummyDialog("入力済み", "このあいことばは既に入力済みです。");
                break;
        }
    }
}
