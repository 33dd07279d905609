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
public sealed class MatchingCoopMenuPresenter : Menubase
{
    private const string Waiting = "WAIT", Found = "OK", Forgotten = "FAIL", StoppedTitle = "マッチング中止", Unexpected = "予期せぬエラーが発生しました。\n共闘トップに戻ります。";
    private const double PollingPause = 2, LongestGathering = 10, LongestPreparation = 40, ACCEPT_MATCHING_STAY_TIME = 1.5;
    private const int PolingRetryCount = 10;

    private readonly SceneObject stopWaitingButton = null!;
    private readonly SceneObject _dots = null!;
    private readonly Label _words = null!;
    private readonly List<MatchingPlace> _places = [];
    private readonly CancellationTokenSource _stop = new();

    private int _quest, _place;
    private long _host;
    private string _ticket = "", _nextRoom = "";

    /// <summary>Friends who search together have not left their room yet.</summary>
    private bool _isInWaitingRoom;

    private static RoomNetworkManager Network => RoomNetworkManager.Instance;

    private static Room? Room => Network.CurrentRoom;

    private static bool IsPrepared => Room?.CustomProperties.ContainsKey(CoopEntry.LogKey) == true;

    /// <param name="ticket">That of the friends who search together; none for somebody alone.</param>
    /// <param name="nextRoom">Where they meet again after the battle.</param>
    public void SetData(int quest, string ticket = "", string nextRoom = "", long host = 0) => (_quest, _ticket, _nextRoom, _host) = (quest, ticket, nextRoom, host);

    public override void BackKey() => OnStop();

    /// <summary>Friends all return to their room when its host gives up the search.</summary>
    public void OnStop()
    {
        if (!stopWaitingButton.IsOn)
            return;
        if (_isInWaitingRoom)
            Room?.SetCustomProperties(new() { [CoopEntry.TicketKey] = "" });
        else
            Leave(StoppedTitle, "マッチングを中止しました。\n共闘トップに戻ります。");
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_DisplayOffHeader = true, m_DisplayOffFooter = true, m_DisplayOffBackKey = true });
        _isInWaitingRoom = _ticket != "";
        _place = _isInWaitingRoom ? Array.FindIndex(CoopEntry.Seated, static x => x.IsLocal) : CoopEntry.MAX_PLAYER_COUNT;
        stopWaitingButton.IsOn = !_isInWaitingRoom || Network.IsMasterClient;
        if (_isInWaitingRoom)
            foreach (var (place, friend) in CoopEntry.Seated.Index())
                Show(place, friend.GetUserName(), CoopEntry.PartyOf(friend));
        else
            Show(0, PlayerDataStore.DataStore.Player.name, FormationSet.GetLastSavedMyFormation_Coop());
        MenuController.Instance.EndLoading(this);
        Search().Forget(this);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_isInWaitingRoom)
            LookAfterFriends();
    }

    protected override void OnDestroyed() => _stop.Cancel();

    /// <summary>What the room knows counts, so that nobody misses anything while this menu opens.</summary>
    private void LookAfterFriends()
    {
        if (Room is not { } room)
            Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, Unexpected);
        else if (room.CustomProperties.Get(CoopEntry.TicketKey, "") != _ticket)
        {
            End();
            MenuController.Instance.BackCashe(this);
        }
        else if (!room.Players.Any(x => x.GetPlayerId() == _host || CoopEntry.IsComplete(x)))
            Leave(StoppedTitle, Unexpected);
    }

    private async Task Search()
    {
        try
        {
            if (await Meet() && await Prepare() && await CoopEntry.Begin(_quest, _nextRoom, _host, ShowPlayers))
                return;
        }
        catch (OperationCanceledException) when (_stop.IsCancellationRequested) { return; }
        catch (RoomTaskerError error) { Log.Warning($"No room for the battle: {error.Message}"); }
        Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, Unexpected);
    }

    /// <summary>Waits for the server to form the group, and for the group to gather in its room.</summary>
    private async Task<bool> Meet()
    {
        if (await (_isInWaitingRoom ? WaitForGroup() : SearchAlone()) is not { status: Found, session_id: { } session } group)
            return false;
        stopWaitingButton.IsOn = false;
        if (_isInWaitingRoom)
            await SetOffTogether();
        await MatchEntry.Connect(_stop.Token);
        CoopEntry.Introduce(_place);
        await RoomTaskerNetwork.JoinOrCreateRoomAsync(session, CoopEntry.Options, _stop.Token);
        var expected = group.player_ids?.Count ?? CoopEntry.MAX_PLAYER_COUNT;
        await PeerWait.Until(() => IsPrepared || CoopEntry.Seated.Length >= expected, LongestGathering, static () => false, _stop.Token);
        return Network.InRoom;
    }

    /// <summary>The server forgets a search that it hears nothing of, as while the window is minimised: then a new one begins.</summary>
    private async Task<CheckCoopBattleMatchingStatusResult?> SearchAlone()
    {
        while (true)
        {
            var answer = await Endpoints.RequestCoopBattleMatchingApi.SendAsync(new RequestCoopBattleMatchingRequest(_quest), null, CoopEntry.StaysWhenRefused);
            if (answer.IsError)
            {
                await LeaveRefused();
                return null;
            }
            _ticket = answer.Data.ticket_id;
            if (await WaitForGroup() is not { status: Forgotten } and var group)
                return group;
        }
    }

    /// <summary>None when the search has failed.</summary>
    private async Task<CheckCoopBattleMatchingStatusResult?> WaitForGroup()
    {
        for (var retries = PolingRetryCount; ;)
        {
            var response = await Endpoints.CheckCoopBattleMatchingStatusApi.SendAsync(new CheckCoopBattleMatchingStatusRequest(_ticket), null, ApiRequestHandling.NONE);
            _stop.Token.ThrowIfCancellationRequested();
            switch (response)
            {
                case { Data: { status: not Waiting } answer }:
                    return answer;
                case { Data: null } when retries-- == 0:
                    return null;
                case { Data: null, StatusCode: not 0 }:
                    await DefineNetwork.LearnWhatIsMissing(); // if nothing more can be asked, this call tells the player why
                    break;
            }
            await Delay.RealSeconds(PollingPause, _stop.Token);
        }
    }

    /// <summary>Nobody leaves the friends' room before all know where to go: they would take him for lost.</summary>
    private async Task SetOffTogether()
    {
        CoopEntry.TellComplete();
        await PeerWait.Until(static () => Room?.Players.All(CoopEntry.IsComplete) == true, LongestGathering, static () => false, _stop.Token);
        _isInWaitingRoom = false;
    }

    /// <summary>The room's master client has the battle prepared; if he goes before, the next one does.</summary>
    private async Task<bool> Prepare()
    {
        if (!Network.IsMasterClient)
            await PeerWait.Until(() => IsPrepared || Network.IsMasterClient, LongestPreparation, static () => false, _stop.Token);
        if (IsPrepared)
            return true;
        if (!Network.IsMasterClient)
            return false;
        Network.SetCurrentRoomIsOpen(false);
        var error = await CoopEntry.Prepare(_quest, _ticket);
        if (error is { code: not 0 })
            await LeaveRefused();
        return error == null;
    }

    /// <summary>All four, the computer's players too.</summary>
    private Task ShowPlayers(IReadOnlyList<MultiPlayPlayerFormation> seats)
    {
        (_words.Text, _dots.IsOn) = ("仲間が、そろいました！", false);
        foreach (var (place, seat) in seats.Index())
            Show(place, seat.multi_play_player!.player_name ?? "", seat.formation);
        return Delay.RealSeconds(ACCEPT_MATCHING_STAY_TIME, _stop.Token);
    }

    private void Show(int place, string name, Formation? party) =>
        _places[place].SetData(name, party == null ? 0 : FormationSet.FormationSlotData.GetCharacterCardDatas(party).FirstOrDefault(static x => x != null)?.graId ?? 0);

    private void End()
    {
        _isInWaitingRoom = false;
        _stop.Cancel();
    }

    /// <summary>The server lets no battle begin: with the quests the player reads why.</summary>
    private async Task LeaveRefused()
    {
        await DefineNetwork.LearnWhatIsMissing();
        Leave(() => QuestList_Base.ExplainRefusal(_quest));
    }

    private void Leave(string title, string words) => Leave(() => Manager_MenuAndDialog.Instance.DummyDialog(title, words));

    /// <summary>To the co-op top; only the first reason counts.</summary>
    private void Leave(Action tell)
    {
        if (_stop.IsCancellationRequested)
            return;
        End();
        CoopEntry.Leave(this, _quest, tell);
    }
}
