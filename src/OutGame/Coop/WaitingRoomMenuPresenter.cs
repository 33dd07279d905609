/*
 * Runs the waiting room from entering to leaving or battle. SetData has to come before Init, which
 * starts Enter; once inside, CatchUp draws the room, and from then on the room callbacks keep it
 * current through Refresh for players and Follow for the room's properties. Three flags steer it:
 * _isInside says that the room was entered, while _isLeaving and _isBeginning hold back input,
 * redrawing and a second departure. All ways out go through Leave, which lets just the first
 * reason count.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Rooms;

namespace Orvel.OutGame;

/// <summary>
/// The room in which friends gather before they go. Its host chooses the quest and the moment; for free places companions are looked for.
/// Who goes with whom, and where, stands in the room's properties, so that nobody misses it.
/// </summary>
[Screen(DefineOutGameUI.WAITING_ROOM_MENU, IsCurtained = true)]
public sealed partial class WaitingRoomMenuPresenter : Menubase, IRoomCallbacks
{
    public const int CodeLength = 5;

    /// <summary>
    /// B, I, O, 0, 1 and 8 are left out. The other 30 signs give 30^5 = 24,300,000 codes; the
    /// prefix and the code together are the room's name.
    /// </summary>
    private const string ROOM_ID_STR = "ACDEFGHJKLMNPQRSTUVWXYZ2345679", ROOM_ID_PREFIX = "COOP_";
    /// <summary>
    /// Keys of the room's properties, written by the host in Create and read by the guests, so all
    /// clients have to agree on them. HOST holds the host's player id, and ROOM_NEXT_ROOM_ID the
    /// code drawn beforehand for the room after the battle.
    /// </summary>
    private const string QUEST_ID = "CoopQuestID", HOST = "wuid", ROOM_UNIQUE_CLIENT_ID = "ucid", ROOM_NEXT_ROOM_ID = "nri";
    private const string LineLost = "通信エラーが発生しました。\nルームから退出します。";

    private readonly Label roomIdText = null!, questNameText = null!, _readyWords = null!;
    private readonly QuestList_ScrollItem_EnemyThumbnail hintEnemy = null!;
    private readonly QuestList_ScrollItem_Cost _cost = null!;
    private readonly CoopPlayerInfoPanel selfPlayerPanel = null!;
    private readonly List<CoopPlayerInfoPanel> otherPlayerPanels = [];
    private readonly List<StampIconPresenter> _stamps = [];
    private readonly StampIconPresenter _ownStamp = null!;
    private readonly StampListDialogPresenter _stampList = null!;
    private readonly Button readyButton = null!;
    private readonly FormationSelectUI_ShowOnly _parties = null!;
    private readonly List<Button> _partyButtons = [];

    private int _quest;
    private string _code = "";
    private long _returningHost;
    /// <summary>
    /// _isLeaving is not taken back once set. _isBeginning is, when the battle fails to begin or
    /// the search is given up.
    /// </summary>
    private bool _isInside, _isLeaving, _isBeginning;

    /// <summary>The search for which this room has been left to another menu.</summary>
    private string _ticket = "";

    private static RoomNetworkManager Network => RoomNetworkManager.Instance;

    private static RoomPlayer Self => RoomNetwork.Client.LocalPlayer;

    private static string Ticket => Network.CurrentRoom?.CustomProperties.Get(CoopEntry.TicketKey, "") ?? "";

    private static long OwnId => PlayerDataStore.DataStore.Player.id;

    private static IEnumerable<RoomPlayer> Others => Network.CurrentRoom?.Players.Where(static x => !x.IsLocal) ?? [];

    /// <summary>With its host the room is gone.</summary>
    private static bool IsHostGone => Network.CurrentRoom is { } room && room.Players.All(x => x.GetPlayerId() != Host);

    /// <summary>
    /// Taken from the property written at creation, so it still names the creator after he has
    /// left; IsHostGone rests on that. It is 0 outside a room.
    /// </summary>
    private static long Host => Network.CurrentRoom?.CustomProperties.Get<long>(HOST) ?? 0;

    /// <summary>A guest who is ready keeps his party.</summary>
    private static bool CanChangeParty => Network.IsMasterClient || !Self.IsReady();

    /// <summary>He can look at his parties more closely, and choose another one.</summary>
    private bool CanLook => !CanNotAction && !_isLeaving && !_isBeginning && CanChangeParty;

    /// <param name="quest">For a new room.</param>
    /// <param name="code">Of a friend's room; empty makes a new one.</param>
    /// <param name="returningHost">After a battle: who makes the room of this code anew.</param>
    public void SetData(int quest, string code, long returningHost = 0) => (_quest, _code, _returningHost) = (quest, code, returningHost);

    public override void BackKey()
    {
        if (!_stampList.TryClose())
            OnBack();
    }

    public void OnBack()
    {
        if (!_isLeaving && !_isBeginning)
            AskToLeave().Forget(this);
    }

    public void OnShare() => NativeShareHelper.ShareText($"一緒に共闘をプレイしよう！\n ルームID : {_code}");

    public void OnStampButton() => _stampList.Toggle();

    public void OnFormation()
    {
        if (!_isLeaving && !_isBeginning && Network.InRoom && CanChangeParty && MasterDataStore.Instance.GetQuestData(_quest) is { } quest)
            Manager_MenuAndDialog.Instance.CreateMenu<CoopFormationMenuPresenter>(x => x.SetData(new QuestModel(quest)));
    }

    public override void EndLoading()
    {
        if (!_isLeaving)
            OutGameBoot.TellOfBattle().Forget(this);
    }

    /// <summary>From the parties, from a dialog, or from a search that the host has given up.</summary>
    public override void BackCash_Call()
    {
        // Follow remembered the ticket when it opened the search. If the room now holds another or
        // none, the search is over: with "T1" remembered and nothing in the room, the player is
        // back to gathering. The flag has to fall before CatchUp, because Refresh, Follow and
        // Leave all stop at it. The room is opened again since Go had closed it.
        if (_ticket != "" && _ticket != Ticket)
        {
            (_ticket, _isBeginning) = ("", false);
            Network.SetCurrentRoomIsOpen(true);
            Manager_MenuAndDialog.Instance.DummyDialog("マッチング中止", "ホストが待機を中止したため、\n共闘ルームに戻ります。");
        }
        // Before the room is entered there is nothing to draw; Enter calls CatchUp itself when it
        // gets there.
        if (_isInside)
            CatchUp();
    }

    public void OnReady()
    {
        if (_isLeaving || _isBeginning || !Network.InRoom)
            return;
        if (!CoopEntry.HasParty(Self))
            QuestList_Base.TellOfEmptyParty();
        else if (!Network.IsMasterClient)
        {
            // A guest's button switches his readiness on and off; for the host the same button
            // starts the departure.
            Self.SetReadyWithApply(!Self.IsReady());
            Refresh();
        }
        else if (Others.All(CoopEntry.IsReady))
            Go().Forget(this);
    }

    void IRoomCallbacks.OnPlayerEnteredRoom(RoomPlayer player) => Refresh();

    void IRoomCallbacks.OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changes) => Refresh();

    void IRoomCallbacks.OnRoomPropertiesUpdate(PropertyTable changes) => Follow();

    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player)
    {
        if (IsHostGone)
            Dissolve();
        else
            Refresh();
    }

    /// <summary>
    /// Also told after one's own leaving, or while going into battle; Leave ignores it then because
    /// of its flags.
    /// </summary>
    void IRoomCallbacks.OnLeftRoom() => Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, LineLost);

    void IRoomCallbacks.OnDisconnected(DisconnectCause cause) => Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, LineLost);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_DisplayOffHeader = true, m_DisplayOffFooter = true, m_DisplayOffBackKey = true });
        foreach (var panel in otherPlayerPanels)
        {
            // Hidden until Refresh has a player for it.
            panel.Object.IsOn = false;
            panel.Kicked += x => Kick(x).Forget(this);
        }
        // Asked anew each time, so it follows readiness and the flags as they change.
        _parties.OutEventApproval = () => CanLook;
        _parties.UsingFormationSet.DelegateChangedLastSelectSoloIndex = _ => ShareParty();
        // Not awaited: Init returns before the room is entered, and the callbacks are registered
        // by Enter after it is inside.
        Enter().Forget(this);
    }

    /// <summary>Without letters that are mistaken for others.</summary>
    public static string DrawCode() => string.Concat(Enumerable.Range(0, CodeLength).Select(static _ => ROOM_ID_STR[RandomSource.Shared.Next(0, ROOM_ID_STR.Length)]));

    private void ShowQuest()
    {
        roomIdText.Text = _code;
        var quest = MasterDataStore.Instance.GetQuestData(_quest) is { } master ? new QuestModel(master) : null;
        // Called even when the quest is not found, with a default set, because Enter has tied the
        // end of loading to the parties being loaded.
        _parties.Init(quest == null ? default : FormationSet.QuestDataSet.Of(quest));
        if (quest == null)
            return;
        questNameText.Text = quest.QuestName;
        _cost.SetCost(null, new QuestData(quest.master), showsHeld: false);
        hintEnemy.SetEnemyData(null, quest.HintEnemyGraphicID, quest.WeekAttribute, quest.WeekWeapon1, quest.WeekWeapon2);
    }

    private void ShareParty()
    {
        // Publishes the player's own data first, so that the redraw finds the new party.
        CoopEntry.Introduce();
        Refresh();
    }

    private void Refresh()
    {
        if (!Network.InRoom || _isBeginning || _isLeaving)
            return;
        var isHost = Network.IsMasterClient;
        // Panels are dealt out in seat order and what remains in the queue is hidden: with three
        // panels and one other player, the first is filled and two go dark. The seat number counts
        // the local player too, so it can differ from the panel's place.
        var others = new Queue<CoopPlayerInfoPanel>(otherPlayerPanels);
        foreach (var (seat, player) in CoopEntry.Seated.Index())
            if (player.IsLocal)
                selfPlayerPanel.SetData(player, seat, canKick: false);
            else if (others.TryDequeue(out var panel))
            {
                panel.Object.IsOn = true;
                panel.SetData(player, seat, canKick: isHost);
            }
        foreach (var free in others)
            free.Object.IsOn = false;
        _partyButtons.ForEach(static x => x.IsInteractable = CanChangeParty);
        _parties.Get<DragSwipeScroll_Formation>()!.OverrideCharaCardsInteractive(CanChangeParty);
        var areReady = Others.All(CoopEntry.IsReady);
        // A guest can press at any time, to become ready or to take it back. The host has to wait
        // until all others are ready.
        readyButton.IsInteractable = !isHost || areReady;
        _readyWords.Text = !isHost ? Self.IsReady() ? "準備をやめる" : "準備OK！" : areReady ? "出発する！" : "みんなの準備まち…";
    }

    private void ShowStamp(long player, int stamp)
    {
        // Leaves out the local player just as Refresh does, so the index fits the order of the
        // panels, and _stamps has to be in that same order. If the sender sits second among the
        // others, the index is 1. For somebody no longer seated FindIndex gives -1,
        // ElementAtOrDefault gives null, and nothing pops up.
        var place = player == OwnId ? _ownStamp : _stamps.ElementAtOrDefault(Array.FindIndex([.. CoopEntry.Seated.Where(static x => !x.IsLocal)], x => x.GetPlayerId() == player));
        place?.Pop(stamp);
    }

    private async Task Kick(RoomPlayer player)
    {
        // Answers count from 0, so 1 is the second button, the one that removes the player.
        if (await Manager_MenuAndDialog.Instance.Ask("ルーム退出確認", "このプレイヤーをルームから\n退出させますか？", "キャンセル", "退出させる") == 1)
            Network.CloseConnection(player);
    }

    /// <summary>Nobody goes with somebody who thinks of leaving.</summary>
    private async Task AskToLeave()
    {
        // Done before the question is asked, so the host cannot start on an old readiness. After a
        // cancel the guest has to declare himself ready again.
        if (!Network.IsMasterClient)
            Self.SetReadyWithApply(false);
        var words = Network.IsMasterClient ? "ルームから退出しますか？\n\nホストが退出すると、\nルームは解散されます。" : "ルームから退出しますか？";
        // The battle may have begun while the question was open; Leave looks at the flags again
        // and then does nothing.
        if (await Manager_MenuAndDialog.Instance.Ask("ルーム退出確認", words, "キャンセル", "退出する") == 1)
            Leave("ルーム退出", "ルームから退出しました。");
    }

    private void Dissolve() => Leave("ルーム解散", "ルームが解散されました。\nルームから退出します。");

    private void Leave(string title, string words)
    {
        // The first reason wins. Leaving a room brings further callbacks, which would otherwise
        // each show a dialog of their own.
        if (_isLeaving || _isBeginning)
            return;
        _isLeaving = true;
        // The message is handed over as a callback, so CoopEntry.Leave decides when it appears.
        CoopEntry.Leave(this, _quest, () => Manager_MenuAndDialog.Instance.DummyDialog(title, words));
    }
}
