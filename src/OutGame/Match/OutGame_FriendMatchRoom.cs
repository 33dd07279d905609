using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.Rooms;

namespace Orvel.OutGame;

/// <summary>The room in which two friends get ready. When both are, the match begins.</summary>
[Screen(DefineOutGameUI.MATCH_FRIENDROOM, IsCurtained = true)]
public sealed class OutGame_FriendMatchRoom : MenuBasePlus, IRoomCallbacks
{
    private const string PartyKey = "FORM";

    private readonly Label roomIdText = null!, readyStateText = null!, formationNameField = null!, totalPower = null!, _readyWords = null!;
    private readonly MatchPlayerInfoPanel opponentInfoPanel = null!, myselfInfoPanel = null!;
    private readonly SceneObject kickButton = null!, opRoleHost = null!, opRoleGuest = null!, myRoleHost = null!, myRoleGuest = null!;
    private readonly List<CharacterCard> _cards = [];

    private bool _isLeaving, _isBeginning;

    private static RoomClient Client => RoomNetwork.Client;

    private static RoomPlayer Self => Client.LocalPlayer;

    /// <summary>Somebody who has introduced himself.</summary>
    private static RoomPlayer? Friend => Client.CurrentRoom?.Players.FirstOrDefault(static x => !x.IsLocal && x.GetPlayerId() != 0);

    public override void BackKey() => OnClickLeaveButton();

    public void OnClickReadyButton()
    {
        if (CanNotAction || _isBeginning)
            return;
        if (!Self.IsReady() && !MatchEntry.IsComplete(Party))
        {
            Manager_MenuAndDialog.Instance.DummyDialog("対戦パーティ", "パーティに、6人そろっていません。\n編成してから、もう一度どうぞ。");
            return;
        }
        Self.SetReadyWithApply(!Self.IsReady());
        Refresh();
    }

    public void OnClickShareButton()
    {
        Device.SetClipboard(roomIdText.Text);
        Notice.Show("ルームIDを、コピーしました。");
    }

    public void OnClickPrevious() => ChangeParty(-1);

    public void OnClickNext() => ChangeParty(1);

    public void OnClickKickButton() => Kick().Forget(this);

    public void OnClickLeaveButton()
    {
        if (!_isLeaving && !_isBeginning)
            Leave().Forget(this);
    }

    void IRoomCallbacks.OnPlayerEnteredRoom(RoomPlayer player) => Refresh();

    void IRoomCallbacks.OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changes) => Refresh();

    /// <summary>With its host the room is gone; a guest who leaves makes room for another one.</summary>
    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player)
    {
        if (player.ActorNumber < Self.ActorNumber)
            Dissolve();
        else
            Refresh();
    }

    void IRoomCallbacks.OnLeftRoom() => Dissolve();

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground, m_DisplayOffHeader = true, m_DisplayOffFooter = true, m_DisplayOffBackKey = true });
        MenuController.Instance.EndLoading(this);
        if (!Client.InRoom)
        {
            Dissolve();
            return;
        }
        RoomNetwork.Tell(this);
        roomIdText.Text = Client.CurrentRoom!.Name;
        MatchEntry.Introduce(Self);
        Self.SetReady(false);
        ShareParty();
    }

    private static FormationSet.FormationSetData Party => new(
        PlayerDataStore.DataStore.Formations.Values.FirstOrDefault(static x => x.formation_number == FormationSet.LastSelectSoloIndex + 1) ?? PlayerDataStore.DataStore.Formations.Values.First());

    private void ChangeParty(int step)
    {
        if (CanNotAction || Self.IsReady())
            return;
        var count = PlayerDataStore.DataStore.Formations.Count;
        FormationSet.LastSelectSoloIndex = (FormationSet.LastSelectSoloIndex + step + count) % count;
        ShareParty();
    }

    private void ShareParty()
    {
        var own = new MatchPlayersDataGuest(FormationSet.GetLastSavedMyFormation_Coop(), [.. PlayerDataStore.DataStore.PlayerCrystals.Values]);
        Self.SetDataApply();
        Self.SetCustomProperties(new() { [PartyKey] = MessageJson.Write(own) });
        var members = FormationSet.FormationSlotData.CalculatSlotDatas(own.formation, CrystalBuffModel.CreateModels(own.crystalList));
        formationNameField.Text = (Party.formationName is { Length: > 0 } name ? name : $"パーティ{FormationSet.LastSelectSoloIndex + 1}").AsPlain();
        totalPower.Text = $"{members.GetSum().totalPower:#,0}";
        foreach (var (i, card) in _cards.Index())
            card.SetData(members.ElementAtOrDefault(i)?.chara);
        Refresh();
    }

    private void Refresh()
    {
        if (!Client.InRoom || _isBeginning)
            return;
        var isHost = Friend == null || Self.ActorNumber < Friend.ActorNumber;
        (myRoleHost.IsOn, myRoleGuest.IsOn, opRoleHost.IsOn, opRoleGuest.IsOn) = (isHost, !isHost, !isHost, isHost);
        myselfInfoPanel.SetData(Self.GetUserName(), Self.GetUserTitleID(), Self.GetUserMatchRankPoint());
        opponentInfoPanel.Object.IsOn = Friend != null;
        kickButton.IsOn = isHost;
        if (Friend is { } friend)
            opponentInfoPanel.SetData(friend.GetUserName(), friend.GetUserTitleID(), friend.GetUserMatchRankPoint());
        _readyWords.Text = Self.IsReady() ? "準備をやめる" : "準備完了！";
        readyStateText.Text = Friend == null ? "友だちに、ルームIDを知らせてください" : Friend.IsReady() ? "対戦相手の準備が完了しました" : "対戦相手が、準備しています…";
        if (Friend?.IsReady() == true && Self.IsReady())
            Begin(Friend, isHost);
    }

    private void Begin(RoomPlayer friend, bool isHost)
    {
        if (PeerMessage.Read<MatchPlayersDataGuest>(friend.CustomProperties.Get<byte[]>(PartyKey)) is not { } party)
            return;
        _isBeginning = true;
        var own = new MatchPlayersDataGuest(FormationSet.GetLastSavedMyFormation_Coop(), [.. PlayerDataStore.DataStore.PlayerCrystals.Values]);
        MatchEntry.Begin(SettingParameter.MatchType.Friend, MatchEntry.Own(own.formation, own.crystalList), MatchEntry.Of(friend, party.formation, party.crystalList), isHost, isAgainstComputer: false);
    }

    private async Task Kick()
    {
        if (Friend is { } friend && await Manager_MenuAndDialog.Instance.Ask("退出させる", $"{friend.GetUserName().AsPlain()}さんを\nルームから 退出させますか？", "やめる", "退出させる") == 1)
            Client.CloseConnection(friend);
    }

    private async Task Leave()
    {
        _isLeaving = await Manager_MenuAndDialog.Instance.Ask("ルーム退出確認", "ルームから退出しますか？", "やめる", "退出する") == 1;
        if (!_isLeaving)
            return;
        Client.Disconnect();
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_FriendMatchTop>();
    }

    private void Dissolve()
    {
        if (_isLeaving || _isBeginning)
            return;
        _isLeaving = true;
        Client.Disconnect();
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_FriendMatchTop>();
        Manager_MenuAndDialog.Instance.DialogOnArrival("ルーム解散", "ルームが解散されました。");
    }
}
