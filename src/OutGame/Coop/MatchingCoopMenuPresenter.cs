using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>
/// Finds companions for a battle together. The server brings players and groups of friends together in a room, whose first member lets
/// it prepare the battle. The computer takes the places that stay free.
/// </summary>
[Screen(DefineOutGameUI.MATCHING_MULTI_MENU, IsCurtained = true)]
public sealed class MatchingCoopMenuPresenter : MenuBasePlus
{
    private const string Waiting = "WAIT", Found = "OK";
    private const double PollingPause = 2, LongestGathering = 10, LongestPreparation = 40, ACCEPT_MATCHING_STAY_TIME = 1.5;
    private const int PolingRetryCount = 10;

    private readonly SceneObject stopWaitingButton = null!;
    private readonly List<MatchingPlace> _places = [];
    private readonly CancellationTokenSource _stop = new();

    private int _quest;
    private long _host;
    private string _ticket = "", _nextRoom = "";

    /// <param name="ticket">That of the friends who search together; none for somebody alone.</param>
    /// <param name="nextRoom">Where they meet again after the battle.</param>
    public void SetData(int quest, string ticket = "", string nextRoom = "", long host = 0) => (_quest, _ticket, _nextRoom, _host) = (quest, ticket, nextRoom, host);

    public override void BackKey() => OnStop();

    public void OnStop()
    {
        if (!stopWaitingButton.IsOn)
            return;
        Leave();
        Manager_MenuAndDialog.Instance.DialogOnArrival("マッチング中止", "マッチングを中止しました。\n共闘トップに戻ります。");
    }

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_DisplayOffHeader = true, m_DisplayOffFooter = true, m_DisplayOffBackKey = true });
        var party = FormationSet.FormationSlotData.GetCharacterCardDatas(FormationSet.GetLastSavedMyFormation_Coop());
        _places[0].SetData(PlayerDataStore.DataStore.Player.name, party.FirstOrDefault(static x => x != null)?.graId ?? 0);
        MenuController.Instance.EndLoading(this);
        Search().Forget(this);
    }

    protected override void OnDestroyed() => _stop.Cancel();

    private async Task Search()
    {
        try
        {
            if (await Meet() && await Prepare())
            {
                ShowPlayers();
                await Delay.RealSeconds(ACCEPT_MATCHING_STAY_TIME, _stop.Token);
                if (await CoopEntry.Begin(_quest, _nextRoom, _host))
                    return;
            }
        }
        catch (OperationCanceledException) when (_stop.IsCancellationRequested) { return; }
        catch (RoomTaskerError error) { Log.Warning($"No room for the battle: {error.Message}"); }
        if (_stop.IsCancellationRequested)
            return;
        Leave();
        Manager_MenuAndDialog.Instance.DialogOnArrival("通信エラー", "予期せぬエラーが発生しました。\n共闘トップに戻ります。");
    }

    /// <summary>Waits for the server to form the group, and for the group to gather in its room.</summary>
    private async Task<bool> Meet()
    {
        if (_ticket == "")
            _ticket = (await Endpoints.RequestCoopBattleMatchingApi.SendAsync(new RequestCoopBattleMatchingRequest(_quest), null, ApiRequestHandling.ALL)).Data?.ticket_id ?? "";
        if (await WaitForGroup() is not { session_id: { } session } group)
            return false;
        stopWaitingButton.IsOn = false;
        await RoomTaskerNetwork.DisconnectAsync();
        await RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false, _stop.Token);
        await RoomTaskerNetwork.JoinOrCreateRoomAsync(session, CoopEntry.Options, _stop.Token);
        CoopEntry.Introduce();
        var expected = group.player_ids?.Count ?? CoopEntry.MAX_PLAYER_COUNT;
        await PeerWait.Until(() => RoomNetwork.Client.CurrentRoom?.Players.Count(static x => x.GetPlayerId() != 0) >= expected, LongestGathering, static () => false, _stop.Token);
        return RoomNetwork.Client.InRoom;
    }

    /// <summary>None when the search has failed.</summary>
    private async Task<CheckCoopBattleMatchingStatusResult?> WaitForGroup()
    {
        for (var retries = PolingRetryCount; ;)
        {
            var response = await Endpoints.CheckCoopBattleMatchingStatusApi.SendAsync(new CheckCoopBattleMatchingStatusRequest(_ticket), null, ApiRequestHandling.NONE);
            _stop.Token.ThrowIfCancellationRequested();
            if (response.Data is { } answer && answer.status != Waiting)
                return answer.status == Found ? answer : null;
            if (response.Data == null && retries-- == 0)
                return null;
            await Delay.RealSeconds(PollingPause, _stop.Token);
        }
    }

    /// <summary>The room's master client has the battle prepared; if he goes before, the next one does.</summary>
    private async Task<bool> Prepare()
    {
        var client = RoomNetwork.Client;
        if (!client.IsMasterClient)
            await PeerWait.Until(() => IsPrepared || client.IsMasterClient, LongestPreparation, static () => false, _stop.Token);
        if (IsPrepared)
            return true;
        if (!client.IsMasterClient)
            return false;
        client.CurrentRoom!.IsOpen = false;
        return await CoopEntry.Prepare(_quest, _ticket, null, ApiRequestHandling.NONE);
    }

    private static bool IsPrepared => RoomNetwork.Client.CurrentRoom?.CustomProperties.ContainsKey(CoopEntry.LogKey) == true;

    private void ShowPlayers()
    {
        foreach (var (place, player) in _places.Skip(1).Zip(RoomNetwork.Client.CurrentRoom?.Players.Where(static x => !x.IsLocal) ?? []))
            place.SetData(player.GetUserName(), 0);
    }

    private void Leave()
    {
        _stop.Cancel();
        RoomNetwork.Client.Disconnect();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaDataFromQuestID(_quest)!);
    }
}
