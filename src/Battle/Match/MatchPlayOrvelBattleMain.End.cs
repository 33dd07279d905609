using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>
/// The end of a match. Both sides know who has fallen and when, so each finds the winner by itself; the server takes the first report
/// of a match, whoever sends it.
/// </summary>
public sealed partial class MatchPlayOrvelBattleMain
{
    private const double LongestFarewell = 5, LongestReport = 15;

    /// <summary>Why the loser has lost.</summary>
    private const int UsualEnd = 1, GaveUp = 2, LineWasLost = 3;

    private ShareGameData_MatchPlayGameOverData? _fall;
    private bool _isFinishing, _isOpponentLost, _isOwnLineLost;

    public bool isWinner { get; private set; }

    /// <summary>The match as the server has noted it; none for friends, and where the server was not to be reached.</summary>
    public PlayerRankMatchLog? playerRankMatchLog { get; private set; }

    /// <summary>From the first block to the end, without the pauses.</summary>
    public float PlaySeconds { get; private set; }

    /// <summary>What the player has reported the opponent for.</summary>
    public string ReportReason { get; private set; } = "";

    /// <summary>What this side has done. A block that still falls no longer counts, so both results show the same.</summary>
    public InGameLog Summary => field ??= Displays.TakeLog();

    private MatchPlayGameUIManager Displays => (MatchPlayGameUIManager)uimanager;

    /// <summary>Once for each match.</summary>
    public void RequestReportRankMatch(_SD_RankMatchReportReasonMaster reason)
    {
        DefineNetwork.ReportRankMatchAsync(playerRankMatchLog!.prml_id, reason.ID).Forget(this);
        ReportReason = reason.report_reason;
        uimanager.OpenDialog(DefinePaths.INGAME_DIALOG_REPORT_PLAYER_DONE);
    }

    /// <summary>The party has fallen, or its player gives up.</summary>
    internal void Fall(bool isGiveup)
    {
        if (_fall != null || isSettled)
            return;
        _fall = new ShareGameData_MatchPlayGameOverData(RoomNetwork.Client.ServerTimestamp, isGiveup, PlaySeconds);
        Line.Send(_fall);
        Finish();
    }

    /// <summary>Who had fallen before does not win by it.</summary>
    protected override void OnOpponentLost()
    {
        _isOpponentLost = true;
        Finish();
    }

    /// <summary>The match may have been decided meanwhile.</summary>
    protected override void OnReturned()
    {
        foreach (var record in MatchFarewell.Find(Opponent.Seed, RoomNetwork.Client.CurrentRoom))
            Read(record);
    }

    protected override void OnReconnectFail()
    {
        _isOwnLineLost = !_isFinishing;
        SetSettled(true);
        isConnectionCheckEnabled = false;
        RoomNetwork.Client.Disconnect();
        if (_isOwnLineLost)
            LearnEnd().Forget(this);
    }

    private void Finish()
    {
        if (_isFinishing || _isOwnLineLost)
            return;
        _isFinishing = true;
        SetSettled(true);
        var history = new ShareGameData_History(MessageJson.Write(Summary));
        Line.Send(history);
        if (_fall != null)
            MatchFarewell.Leave(_seed, _fall, history, RoomNetwork.Client.CurrentRoom);
        if (!isAIPlayer)
            Conclude().Forget(this);
    }

    /// <summary>Without this player the match may have been decided by now.</summary>
    private async Task LearnEnd()
    {
        if (Settings.getRankMatchLogResult?.rank_match_log is not { prml_id: var id }
            || (await Endpoints.GetRankMatchLogApi.SendAsync(new GetRankMatchLogRequest(id), null, ApiRequestHandling.CONNECTING)).Data?.rank_match_log is not { winner: not null } log)
        {
            Displays.ShowLineLost();
            return;
        }
        await LearnChanges();
        await Accept(log);
        await Displays.ShowEnd(isWinner, hasOpponentGivenUp: false, isOpponentLost: false);
    }

    private async Task Conclude()
    {
        await WaitForOpponent(() => Opponent.Figures != null, LongestFarewell);
        isConnectionCheckEnabled = false;
        isWinner = Opponent.Fall is { } other ? _fall == null || IsEarlier(other, _fall) : _isOpponentLost && _fall == null;
        if (isWinner && Opponent.Fall is { } fall)
            PlaySeconds = fall.GameOverTurnTimeElapseTotal;
        await Report();
        if (_fall == null || Opponent.Fall != null)
            RoomNetwork.Client.CurrentRoom?.PlayerTtl = 0; // nobody has to come back to learn how it has ended
        if (HaveMet)
            await Displays.ShowEnd(isWinner, Opponent.Fall is { isGiveup: true }, _isOpponentLost);
        else
            await Displays.ShowNobodyCame();
    }

    /// <summary>In the same millisecond the second player falls first.</summary>
    private bool IsEarlier(ShareGameData_MatchPlayGameOverData other, ShareGameData_MatchPlayGameOverData own) =>
        unchecked(other.GameOverTime - own.GameOverTime) is var difference && (difference < 0 || (difference == 0 && PlayerNumber == 1));

    private Task Report() => Settings.matchType == SettingParameter.MatchType.Friend ? ReportFriendMatch() : ReportRankMatch();

    /// <summary>The first player reports, or whoever is left.</summary>
    private async Task ReportFriendMatch()
    {
        if (Settings.isPrivateRoom && (PlayerNumber == 1 || !RoomNetwork.Client.HasCompany))
            await DefineNetwork.PostProcessFriendMatchRequest(Settings.matchOpponent!.PlayerId);
    }

    /// <summary>The winner reports; the loser only where the winner does not.</summary>
    private async Task ReportRankMatch()
    {
        if (Settings.getRankMatchLogResult?.rank_match_log is not { prml_id: var id })
            return;
        if (!isWinner && !isMatchAIMode && await WaitForOpponent(() => Opponent.IsMatchReported, LongestReport) == PeerWaitEnd.Done)
        {
            await LearnChanges();
            await DefineNetwork.PostRankMatchGameLogRequest(id, DescribeMatch());
        }
        else
            await DefineNetwork.PostProcessRankMatchRequest(id, DescribeMatch());
        Line.Send(new ShareGameData_MatchLogResult());
        await Accept((await DefineNetwork.GetRankMatchLogAsync(id)).rank_match_log);
    }

    /// <summary>What the server has noted holds for both. A class that is reached for the first time sends a present, and home counts it.</summary>
    private async Task Accept(PlayerRankMatchLog? log)
    {
        playerRankMatchLog = log;
        isWinner = log?.winner is { } winner ? winner == PlayerNumber : isWinner;
        if (isWinner)
            await DefineNetwork.GetPresentsAsync();
    }

    /// <summary>The other side has reported the match, which has changed this player's points and missions too.</summary>
    private static Task LearnChanges() =>
        PlayerDataStore.SGetPlayerAsync(new GetPlayerRequest(player: true, item: true, character: true, mission: true, matches: true));

    private PostProcessMatchArgs DescribeMatch()
    {
        var (own, other) = (Summary, Opponent.Summary);
        return new PostProcessMatchArgs(
            isWinner ? PlayerNumber : 3 - PlayerNumber,
            (isWinner ? Opponent.Fall : _fall) switch { null => LineWasLost, { isGiveup: true } => GaveUp, _ => UsualEnd },
            (int)(PlaySeconds * 1000),
            PlayerNumber == 1 ? [own, other] : [other, own]);
    }

    /// <summary>The computer neither goes nor has a line that could break.</summary>
    private async Task<PeerWaitEnd> WaitForOpponent(Func<bool> isDone, double seconds)
    {
        if (!isMatchAIMode)
            return await PeerWait.Until(isDone, seconds, token: EndToken);
        for (var end = Clock.RealTime + seconds; !isDone() && Clock.RealTime < end;)
            await Delay.NextFrame(EndToken);
        return isDone() ? PeerWaitEnd.Done : PeerWaitEnd.TimeOver;
    }
}
