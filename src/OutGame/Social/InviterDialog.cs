/*
 * Shows the player's invite code with the number of friends invited so far, and lets him copy or
 * share it. SetData must come first, because OnCopy and OnShare take the code from the label it
 * fills.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The player's own code, for friends who are new.</summary>
[Screen(DefineOutGameUI.DIALOG_INVITER)]
public sealed class InviterDialog : Dialog_OneButton
{
    private const string INVITE_CODE_SHARE_TEXT = "君も一緒にオルヴェルを始めよう！\n\nこの招待コードを入力すると、ごほうびがもらえるよ！\n{0}\n";

    private InviteTerms _terms = null!;
    private Label _code = null!;
    private Label currentInviteCountText = null!;
    private Label remainingInviteCountText = null!;

    public void SetData(_SD_InviteEventMaster campaign)
    {
        var invite = PlayerDataStore.DataStore.Invite;
        _terms.SetData(campaign);
        _code.Text = invite.invite_code;
        currentInviteCountText.Text = $"{invite.invite_player_count}人招待しました";
        // Never below zero: with a limit of 5 and 7 invited friends it says 0, not -2.
        remainingInviteCountText.Text = $"あと{Math.Max(0, campaign.invite_max_count - invite.invite_player_count)}人分まで報酬がもらえます";
    }

    public void OnCopy()
    {
        Device.SetClipboard(_code.Text);
        Notice.Show("招待コードを コピーしました");
    }

    /// <summary>
    /// The code replaces {0}; the server's name is added only when PlayerFolder.IsAtHome is false.
    /// </summary>
    public void OnShare() => NativeShareHelper.ShareText(
        string.Format(null, INVITE_CODE_SHARE_TEXT, _code.Text) + (PlayerFolder.IsAtHome ? "" : $"サーバー：{Dialog_SelectServer.NameOf(ApiCrypto.ApiBaseAddress!)}\n"));
}
