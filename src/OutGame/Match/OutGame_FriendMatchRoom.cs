/*
 * Keeps two players in step through the properties each sets on himself: waiting, in formation,
 * and a ready status. Room callbacks, buttons and changes of party lead to Refresh, which redraws
 * the screen from these properties and then lets Agree take the next step. The host asks with
 * GuestCheck, and the guest answers with GuestResult_OK or GuestResult_NG. Begin leads both on to
 * the matching screen, while End disconnects and goes back to the top of friend matches. Whichever
 * of the two comes first shuts out the other.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.Rooms;
using static Orvel.OutGame.FriendMatchCheckState;

namespace Orvel.OutGame;

/// <summary>
/// The room in which two friends get ready. The guest says when he is; then the host starts the match, and the guest's game confirms it:
/// so both go, or nobody.
/// </summary>
[Screen(DefineOutGameUI.MATCH_FRIENDROOM, IsCurtained = true)]
public sealed class OutGame_FriendMatchRoom : Menubase, IRoomCallbacks
{
    public static readonly InitMenuData.BackGroundData Background = new(DefinePaths.FRIENDMATCH_BACKGROUND_PATH, IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION);

    private const string ROOM_ID_SHARE_TEXT = "オルヴェルで、フレンドマッチをしよう！\nルームID：{0}\n";

    private readonly Label roomIdText = null!, readyStateText = null!, guestsText = null!, _readyWords = null!;
    private readonly FriendMark _friendship = null!;
    private readonly MatchPlayerInfoPanel opponentInfoPanel = null!, myselfInfoPanel = null!;
    private readonly SceneObject kickButton = null!, opRoleHost = null!, opRoleGuest = null!, myRoleHost = null!, myRoleGuest = null!;
    private readonly Button shareButton = null!, readyButton = null!;
    private readonly FormationSelectUI_ShowOnly _parties = null!;
    private readonly List<Button> _partyButtons = [];

    /// <summary>
    /// _isHost is settled in Init. The other two only ever turn true, and from then on Refresh and
    /// End do nothing on this screen.
    /// </summary>
    private bool _isHost, _isLeaving, _isBeginning;

    private static RoomClient Client => RoomNetwork.Client;

    private static RoomPlayer Self => Client.LocalPlayer;

    private static RoomPlayer? Friend => MatchEntry.FindCompany();

    /// <summary>Nothing may change any more.</summary>
    private bool IsWaiting => Self.IsWaiting() || StateOf(Self) == GuestCheck;

    public override void BackKey() => OnClickLeaveButton();

    public void OnClickReadyButton()
    {
        if (CanNotAction || _isBeginning || !Client.InRoom)
            return;
        // The party is checked only on the way to being ready, so a guest who is ready can take it
        // back whatever his party looks like.
        if (!Self.IsWaiting() && !MatchEntry.IsComplete(_parties.currentData))
        {
            MatchEntry.WarnOfParty();
            return;
        }
        // The host does not start the match here: he only puts the question, and Agree goes on
        // when the guest's answer arrives. For the guest the button is a switch.
        if (_isHost)
            Self.SetReadyStatus((int)GuestCheck);
        else
            Self.SetWaitingWithApply(!Self.IsWaiting());
        Refresh();
    }

    public void OnClickShareButton()
    {
        NativeShareHelper.ShareText(string.Format(null, ROOM_ID_SHARE_TEXT, roomIdText.Text));
        _ = new KpiShareFriendMatch($"{PlayerDataStore.DataStore.Player.id}");
    }

    public void OnClickFormationButton()
    {
        if (CanNotAction || IsWaiting)
            return;
        // Lets the other player read that the party is being edited; BackCash_Call takes it back.
        Self.SetInFormationWithApply(true);
        MatchEntry.EditParty();
    }

    /// <summary>What has happened in the room meanwhile is seen now.</summary>
    public override void BackCash_Call()
    {
        // A host may be alone in his room, but a guest without company has lost his host.
        if (!Client.InRoom || (!_isHost && Friend == null))
        {
            // A guest still in the room is told that it was dissolved, since only the host is
            // missing; a guest who is no longer in it is told that he left. For a host it counts
            // as dissolved either way.
            End(isDissolved: Client.InRoom || _isHost);
            return;
        }
        Self.SetInFormation(false);
        ShowParties();
    }

    public void OnClickKickButton() => Kick().Forget(this);

    /// <summary>Whoever thinks of leaving is not ready any more.</summary>
    public void OnClickLeaveButton()
    {
        // While the host's question is open he cannot leave, as the guest may already be on his
        // way into the match.
        if (CanNotAction || _isLeaving || _isBeginning || StateOf(Self) == GuestCheck)
            return;
        // Taken back before the dialog opens, so that a question from the host meanwhile is
        // answered with GuestResult_NG and no match starts behind the dialog.
        if (Self.IsWaiting())
            Self.SetWaitingWithApply(false);
        Refresh();
        Leave().Forget(this);
    }

    void IRoomCallbacks.OnPlayerEnteredRoom(RoomPlayer player) => Refresh();

    void IRoomCallbacks.OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changes) => Refresh();

    /// <summary>With its host the room is gone; a guest who leaves makes room for another one.</summary>
    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player)
    {
        if (_isHost)
            Refresh();
        else
            End(isDissolved: true);
    }

    /// <summary>
    /// When End itself has disconnected, _isLeaving is already set and this changes nothing.
    /// </summary>
    void IRoomCallbacks.OnLeftRoom() => End(isDissolved: _isHost);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = Background,
            m_DisplayOffHeader = true,
            m_DisplayOffFooter = true,
            m_DisplayOffBackKey = true,
            m_Music = DefineAudio.BGM_ID.OUT_MATCH,
        });
        _isHost = RoomPropertiesExtends.CheckRoomCreater();
        // A guest needs his host here, so a room with fewer than the full number of players is
        // over for him. Loading is ended first, because the party display that would otherwise end
        // it is not initialised on this path.
        if (!Client.InRoom || (!_isHost && Client.CurrentRoom!.PlayerCount < MatchEntry.CONST_MAX_PLAYERS))
        {
            MenuController.Instance.EndLoading(this);
            End(isDissolved: true);
            return;
        }
        RoomNetwork.Tell(this);
        Client.CurrentRoom!.PlayerTtl = 0; // that of a battle is over
        roomIdText.Text = Client.CurrentRoom.Name;
        (myRoleHost.IsOn, myRoleGuest.IsOn, opRoleHost.IsOn, opRoleGuest.IsOn) = (_isHost, !_isHost, !_isHost, _isHost);
        kickButton.IsOn = shareButton.Object.IsOn = _isHost;
        guestsText.Object.IsOn = !_isHost;
        MatchEntry.Introduce(Self);
        // Clears what an earlier match may have left. A ready flag still set, for instance, would
        // let the matching screen's wait for the opponent succeed at once.
        Self.SetWaiting(false);
        Self.SetMatch(false);
        Self.SetReady(false);
        Self.SetReadyStatus((int)Default);
        _parties.FormationUILoadedCallEvent = () => MenuController.Instance.EndLoading(this);
        _parties.OutEventApproval = () => !CanNotAction && !IsWaiting;
        // Choosing another party shares it again, so that the friend does not begin with the one
        // before.
        _parties.UsingFormationSet.DelegateChangedLastSelectSoloIndex = _ => ShareParty();
        ShowParties();
    }

    private static FriendMatchCheckState StateOf(RoomPlayer player) => (FriendMatchCheckState)player.GetReadyStatus();

    /// <summary>
    /// Waiting alone is not enough: Begin needs the friend's party, so the host's button stays off
    /// until that can be read.
    /// </summary>
    private static bool IsReady(RoomPlayer friend) => friend.IsWaiting() && MatchEntry.PartyOf(friend) != null;

    private void ShowParties()
    {
        _parties.Init(default);
        ShareParty();
    }

    private void ShareParty()
    {
        Self.SetDataApply();
        MatchEntry.ShareParty();
        Refresh();
    }

    /// <summary>
    /// Draws everything anew from the current properties, so it can be called at any time and more
    /// than once. Agree comes last, as it may answer and so call Refresh again, or leave for the
    /// match.
    /// </summary>
    private void Refresh()
    {
        if (!Client.InRoom || _isBeginning || _isLeaving)
            return;
        var friend = Friend;
        myselfInfoPanel.SetData(Self.GetUserName(), Self.GetUserTitleID(), Self.GetUserMatchRankPoint());
        opponentInfoPanel.Object.IsOn = friend != null;
        if (friend != null)
        {
            opponentInfoPanel.SetData(friend.GetUserName(), friend.GetUserTitleID(), friend.GetUserMatchRankPoint());
            if (!friend.IsMatch()) // at the result of the last match he can still follow the player
                _friendship.SetPlayer(friend.GetPlayerKey()).Forget(this);
        }
        readyStateText.Text = DescribeState(friend);
        guestsText.Text = Self.IsWaiting() ? DefineTexts.CONST_GUEST_READY : DefineTexts.CONST_GUEST_NOTREADY;
        _readyWords.Text = _isHost ? "対戦スタート！" : Self.IsWaiting() ? "準備をやめる" : "準備完了！";
        shareButton.IsInteractable = friend == null;
        // The guest's button stays usable so that he can change his mind. The host's needs a ready
        // friend and goes off while his question is open.
        readyButton.IsInteractable = !_isHost || (friend != null && IsReady(friend) && !IsWaiting);
        _partyButtons.ForEach(x => x.IsInteractable = !IsWaiting);
        _parties.Get<DragSwipeScroll_Formation>()!.OverrideCharaCardsInteractive(!IsWaiting);
        Agree(friend);
    }

    /// <summary>
    /// The first arm that fits wins: for the host a ready friend counts before one who is editing,
    /// and for the guest the host's question counts before both remaining states.
    /// </summary>
    private string DescribeState(RoomPlayer? friend) => friend switch
    {
        null => DefineTexts.MATCHSTATE_WAIT_ENTER,
        _ when _isHost && IsReady(friend) => DefineTexts.MATCHSTATE_OP_READY,
        _ when !_isHost && StateOf(friend) == GuestCheck => DefineTexts.MATCHSTATE_OP_WAITING,
        _ when friend.IsInFormation() => DefineTexts.MATCHSTATE_OP_FORMATION,
        _ => DefineTexts.MATCHSTATE_OP_NOT_READY,
    };

    /// <summary>Each step of the agreement follows from what the other one has said last.</summary>
    private void Agree(RoomPlayer? friend)
    {
        // Example: the host sets GuestCheck. A waiting guest begins with GuestResult_OK, and on
        // reading that the host begins too. A guest who has just stopped waiting sets
        // GuestResult_NG; the host goes back to Default, and then so does the guest. A friend who
        // has gone counts as Default, and the host withdraws his question.
        var (own, other) = (StateOf(Self), friend == null ? Default : StateOf(friend));
        if (_isHost && own == GuestCheck)
        {
            if (other == GuestResult_OK)
                Begin(friend!, Default);
            else if (friend == null || other == GuestResult_NG)
                Answer(Default);
        }
        else if (!_isHost && other == GuestCheck)
        {
            // The guest may have taken his readiness back while the question was on its way, so it
            // is looked at again here.
            if (Self.IsWaiting())
                Begin(friend!, GuestResult_OK);
            else if (own != GuestResult_NG)
                Answer(GuestResult_NG);
        }
        else if (own != Default)
            Answer(Default);
    }

    private void Answer(FriendMatchCheckState state)
    {
        // Refresh runs Agree once more, so the new status must already be readable from Self. Each
        // answer leads to a state in which Agree has nothing more to say until the other one
        // moves.
        Self.SetReadyStatus((int)state);
        Refresh();
    }

    /// <param name="answer">What the other one is still to hear.</param>
    private void Begin(RoomPlayer friend, FriendMatchCheckState answer)
    {
        // Without a readable party nothing is changed yet, and a later Refresh can try again.
        if (MatchEntry.PartyOf(friend) is not { } party)
            return;
        // Set before the properties change, so that a Refresh they cause cannot begin a second
        // time.
        _isBeginning = true;
        Self.SetWaiting(false);
        Self.SetReadyStatus((int)answer);
        // The friend's party is the one read above, while the player's own is described only when
        // the matching screen calls this.
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchingForFriendMatch>(x => x.SetData(
            () => MatchEntry.BeginFriendMatch(MatchEntry.DescribeParty(), friend, party, _isHost, isPrivate: true)));
    }

    private async Task Kick()
    {
        // Answer 1 is the second button. The friend is fixed before the question, so only the one
        // it was asked about is removed.
        if (Friend is { } friend && await Manager_MenuAndDialog.Instance.Ask("ルーム退出確認", "対戦相手をルームから\n退出させますか？", "やめる", "退出させる") == 1)
            Client.CloseConnection(friend);
    }

    private async Task Leave()
    {
        var words = _isHost ? "ホストが退出すると、\nルームは解散されます。\n\nルームから退出しますか？" : "ルームから退出しますか？";
        if (await Manager_MenuAndDialog.Instance.Ask("ルーム退出確認", words, "やめる", "退出する") == 1)
            End(isDissolved: _isHost);
    }

    private void End(bool isDissolved)
    {
        // Several ways lead here, and disconnecting can call back through OnLeftRoom; the flag,
        // set before that, keeps it to one change of screen and one dialog.
        if (_isLeaving || _isBeginning)
            return;
        _isLeaving = true;
        Client.Disconnect();
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_FriendMatchTop>();
        Manager_MenuAndDialog.Instance.DialogOnArrival(isDissolved ? "ルーム解散" : "ルーム退出", isDissolved ? "ルームが解散されました。\nルームから退出します。" : "ルームから退出しました。");
    }
}
