using Orvel.Engine;
using Orvel.Game;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>A screen on which the player waits for an opponent, while the party practises.</summary>
public abstract class OutGame_MatchingBase : Menubase
{
    protected const string LogKey = "MLOG";
    private const double PairDelay = 0.5;

    /// <summary>For each step on which the two must agree, in seconds.</summary>
    protected const double LongestHandover = 15;

    private readonly List<MatchingAnimMiniCharaGroup> matchingAnimMiniCharaGroupList = [];
    private readonly SceneObject _abortButton = null!;
    private readonly CancellationTokenSource _stop = new();
    private bool _isAsking;

    /// <summary>An opponent is found, and the battle on its way.</summary>
    protected bool IsDecided
    {
        get;
        set
        {
            field = value;
            _abortButton.IsOn = !value;
        }
    }

    protected static RoomPlayer? Opponent => RoomNetwork.Client.CurrentRoom?.Players.FirstOrDefault(static x => x is { IsLocal: false, IsInactive: false });

    public override void BackKey() => OnAbortButtonClicked();

    public void OnAbortButtonClicked()
    {
        if (!_isAsking && !IsDecided)
            Abort().Forget(this);
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_DisplayOffHeader = true, m_DisplayOffFooter = true, m_DisplayOffBackKey = true, m_Music = DefineAudio.BGM_ID.OUT_MATCH });
        ShowParty();
        MenuController.Instance.EndLoading(this);
        Run().Forget(this);
    }

    /// <summary>Ends when the battle begins, or when it is stopped.</summary>
    protected abstract Task Search(CancellationToken stop);

    protected override void OnDestroyed() => _stop.Cancel();

    /// <summary>Connects and enters; where that fails, the player decides whether to try again.</summary>
    protected async Task<bool> EnterRoom(Func<Task> enter)
    {
        while (!_stop.IsCancellationRequested)
        {
            try
            {
                await MatchEntry.Connect(_stop.Token);
                await enter();
                return true;
            }
            catch (RoomTaskerError error) { Log.Warning($"No room for the match: {error.Message}"); }
            RoomNetwork.Client.Disconnect();
            await AskWhetherToGoOn("ルームに、つながりませんでした。");
        }
        return false;
    }

    /// <summary>An opponent is found: from here on nobody turns back. Who is just being asked whether to go on answers first.</summary>
    protected async Task Decide(CancellationToken stop)
    {
        await Delay.Until(() => !_isAsking, stop);
        IsDecided = true;
    }

    /// <summary>Nobody goes into a battle to which the other one does not come.</summary>
    protected static async Task<bool> Agree(CancellationToken stop)
    {
        RoomNetwork.Client.LocalPlayer.SetReadyWithApply(true);
        return await PeerWait.Until(static () => Opponent?.IsReady() == true, LongestHandover, token: stop) == PeerWaitEnd.Done;
    }

    /// <summary>Something has gone wrong on the way. Who has enough of it leaves.</summary>
    protected async Task AskWhetherToGoOn(string whatHappened)
    {
        if (!await MatchEntry.AskWhetherToGoOn(whatHappened))
            Leave();
    }

    private async Task Run()
    {
        try { await Search(_stop.Token); }
        catch (OperationCanceledException) when (_stop.IsCancellationRequested) { }
    }

    private async Task Abort()
    {
        _isAsking = true;
        var dialog = await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_AbortMatchingConfirm>();
        if (dialog is { IsAborted: true })
            Leave();
        _isAsking = false;
    }

    /// <summary>Back to the party.</summary>
    protected virtual void Leave()
    {
        Stop();
        MenuController.Instance.BackCashe(this);
    }

    /// <summary>Ends the search and leaves the room.</summary>
    protected void Stop()
    {
        _stop.Cancel();
        RoomNetwork.Client.Disconnect();
    }

    private void ShowParty()
    {
        var party = PlayerDataStore.DataStore.Formations.Values.FirstOrDefault(static x => x.formation_number == FormationSet.LastSelectSoloIndex + 1);
        var graphics = new FormationSet.FormationSetData(party ?? PlayerDataStore.DataStore.Formations.Values.First()).user_characterIDs
            .Select(PlayerDataStore.DataStore.Charas.GetValueOrDefault)
            .Select(static x => ItemIcon.LookOf(MasterDataStore.Instance.GetCharaData(x?.character_master_id ?? 0)?.gra_id ?? 0)).ToArray();
        foreach (var (i, pair) in matchingAnimMiniCharaGroupList.Index())
            pair.SetData(graphics[2 * i], graphics[2 * i + 1], i * PairDelay).Forget(this);
    }
}
