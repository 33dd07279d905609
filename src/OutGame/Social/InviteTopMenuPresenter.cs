/*
 * Init looks up the invite campaign that is active at the server's time and keeps it in _campaign,
 * which the later steps read. It can be null: the three buttons then can't be pressed, and
 * EndLoading tells the player so and leaves the menu. Open asks for the player's invite data,
 * picks the invitee button and ends the loading. The dialogs for inviter and invitee get the
 * campaign handed over.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Friends invite each other, and both are rewarded.</summary>
[Screen(DefineOutGameUI.INVITE_MENU, IsCurtained = true)]
public sealed class InviteTopMenuPresenter : Menubase
{
    private const string Background = DefinePaths.TO_IMAGE_PATH + "Invitation_BG/00001/invitation_campaign_bg_00001";

    private SceneObject _period = null!;
    private Label startAtText = null!;
    private Label endAtText = null!;
    private Button inviterButton = null!;
    private Button inviteeButton = null!;
    private Button secretWordButton = null!;
    private SceneObject alreadyInviteeButton = null!;
    private SceneObject nonTargetInviteeButton = null!;

    private _SD_InviteEventMaster? _campaign;

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = new(Background, IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION),
        });
        _campaign = MasterDataStore.Instance.GetActiveInviteEvent(ServerClock.Instance.GetNowUnixSeconds());
        foreach (var button in new[] { inviterButton, inviteeButton, secretWordButton })
            button.IsInteractable = _campaign != null;
        // The period shows only for a campaign with a real end; one that is far away would give a
        // meaningless date.
        _period.IsOn = _campaign != null && !DefineDateTime.IsFarAway(_campaign.event_end_at);
        if (_campaign != null)
        {
            startAtText.Text = $"{DefineDateTime.AddUnixTime_Seconds(_campaign.event_start_at):yyyy/MM/dd}";
            endAtText.Text = $"{DefineDateTime.AddUnixTime_Seconds(_campaign.event_end_at):yyyy/MM/dd HH:mm}";
        }
        Open().Forget(this);
    }

    public override void EndLoading()
    {
        if (_campaign == null)
            LeaveAfterWord().Forget(this);
    }

    /// <summary>The player may have accepted an invitation.</summary>
    public override void BackCash_Call() => ShowInviteeButton();

    public void OnInfo()
    {
        if (_campaign == null)
            Dialog_WebView.Open(ApiCrypto.NewsUrl, "招待について");
        else
            Dialog_WebView.Open(_campaign.event_info_url, "招待について");
    }

    /// <summary>
    /// The campaign can't be null here as long as Init alone decides whether the button can be
    /// pressed; the same holds for OnInvitee.
    /// </summary>
    public void OnInviter() => Screens.CreateDialog<InviterDialog>(dialog => dialog.SetData(_campaign!));

    public void OnInvitee() => Screens.CreateDialog<InviteeDialog>(dialog => dialog.SetData(_campaign!));

    public void OnSecretWord() => Screens.CreateDialog<SecretWordDialog>();

    /// <summary>Friends may have come since the login. When the server can't say so, what is known has to do.</summary>
    private async Task Open()
    {
        // The answer isn't looked at: the button is set from PlayerDataStore either way, and the
        // loading ends even after a refusal.
        await PlayerDataStore.SGetPlayerAsync(new GetPlayerRequest(invite: true), ApiRequestHandling.NONE);
        ShowInviteeButton();
        MenuController.Instance.EndLoading(this);
    }

    private async Task LeaveAfterWord()
    {
        // The menu goes back only when the awaited message is done, so the player can read why.
        await Screens.Ask("招待キャンペーン", "招待キャンペーンの有効期限が切れております。", "閉じる");
        BackKey();
    }

    /// <summary>Only who is new can be invited, and only once.</summary>
    private void ShowInviteeButton()
    {
        var player = PlayerDataStore.DataStore;
        // Without a campaign the comparison is null != false, so the player counts as new and the
        // normal button stays, though Init has disabled it.
        var isNew = _campaign?.IsBeginner(player.Player.created_at) != false;
        // Tied to isNew so that exactly one of the three objects is on: an old account that once
        // used a code gets false here, and only the non-target button shows.
        var isInvited = isNew && player.Invite.is_used_invite_code;
        (inviteeButton.Object.IsOn, alreadyInviteeButton.IsOn, nonTargetInviteeButton.IsOn) = (isNew && !isInvited, isInvited, !isNew);
    }
}
