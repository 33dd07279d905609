/*
 * Searches in a loop until a match begins or the token is cancelled. Each pass takes a ticket,
 * polls it in WaitForOpponent, then goes through Decide, Meet and Prepare. The session string
 * steers the pass: null means the computer, Failed means a new ticket, and anything else is the
 * name of the room to enter. In Prepare one side gets a log id from the server through OpenLog and
 * writes it into the room, where the other side's WaitForLog reads it. Both then load the same
 * log, and Begin turns it into the match settings.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>
/// Finds an opponent for a rank match. The server brings two players together in a room; there the first one lets it prepare the match.
/// Whoever stays alone plays the computer. Whatever goes wrong on the way begins a new search.
/// </summary>
[Screen(DefineOutGameUI.MATCH_MATCHING_RANK)]
public sealed class OutGame_MatchingForRankMatch : OutGame_MatchingBase
{
    private const string Found = "OK", Failed = "FAIL";
    private const double PoolingWaitSec = 2, LIMIT_TIME = 10;

    /// <summary>
    /// Has to be set through SetData before the search. The opponent's Meet waits for a number
    /// other than 0, so a 0 left here would let his wait run out.
    /// </summary>
    private int _formationNo;

    public void SetData(int formationNo) => _formationNo = formationNo;

    protected override async Task Search(CancellationToken stop)
    {
        while (!stop.IsCancellationRequested)
        {
            var ticket = (await Endpoints.RequestRankMatchApi.SendAsync(new ApiEmptyBody(), null, ApiRequestHandling.ALL)).Data!;
            var session = ticket.npc ? null : await WaitForOpponent(ticket.ticket_id, stop);
            // Nothing has been decided and no room entered yet, so there is nothing to undo. After
            // a cancellation the loop condition ends the search.
            if (session == Failed || stop.IsCancellationRequested)
                continue;
            await Decide(stop);
            // The order matters: Prepare reads the room and the opponent that Meet has waited for.
            // Without a session Meet is skipped.
            if ((session == null || await Meet(session, stop)) && await Prepare(ticket.ticket_id, isAgainstComputer: session == null, stop))
                return;
            RoomNetwork.Client.Disconnect();
            IsDecided = false;
        }
    }

    /// <summary>Answers the room in which somebody waits; none for the computer.</summary>
    private static async Task<string?> WaitForOpponent(string ticket, CancellationToken stop)
    {
        while (true)
        {
            // The pause also comes before the first question, so no answer is asked for sooner
            // than two seconds after the ticket.
            await Delay.RealSeconds(PoolingWaitSec, stop);
            var answer = (await Endpoints.CheckRankMatchStatusApi.SendAsync(new CheckRankMatchStatusRequest(ticket), null, ApiRequestHandling.NONE)).Data;
            if (answer == null || answer.status == Failed)
                return Failed;
            // Looked at before the status, so an answer that names both a change to the computer
            // and a found room leads to the computer. Any other status asks again.
            if (answer.changed_npc)
                return null;
            if (answer.status == Found)
                return answer.session_id;
        }
    }

    /// <summary>False when nobody else has come.</summary>
    private async Task<bool> Meet(string session, CancellationToken stop)
    {
        // Two waits with their own limits: first for somebody to be there, then for his player id
        // and formation number. OpenLog sends 0 for both when there is no opponent, so a person
        // must not go on with a 0.
        return await EnterRoom(Enter)
            && await PeerWait.Until(static () => Opponent != null, LIMIT_TIME, static () => false, stop) == PeerWaitEnd.Done
            && await PeerWait.Until(static () => Opponent is { } other && other.GetPlayerId() != 0 && other.GetFormationNO() != 0, LongestHandover, token: stop) == PeerWaitEnd.Done;

        Task Enter()
        {
            var self = RoomNetwork.Client.LocalPlayer;
            self.SetFormationNO(_formationNo);
            self.SetDataApply();
            return RoomTaskerNetwork.JoinOrCreateRoomAsync(session, MatchEntry.Options, stop);
        }
    }

    private async Task<bool> Prepare(string ticket, bool isAgainstComputer, CancellationToken stop)
    {
        // Both are read once, so the steps below keep the same opponent even if he leaves
        // meanwhile.
        var (room, opponent) = (RoomNetwork.Client.CurrentRoom, Opponent);
        // Reads as (opponent == null) != isAgainstComputer. If the opponent left after Meet, that
        // is true != false, and the pass fails; against the computer it is true != true, and it
        // goes on.
        if (opponent == null != isAgainstComputer)
            return false;
        var isFirst = isAgainstComputer || RoomNetwork.Client.IsMasterClient;
        var log = isFirst ? await OpenLog(ticket, opponent) : await WaitForLog(room!, stop);
        // 0 stands for a refusal in OpenLog or for a wait that ran out in WaitForLog. Only a match
        // between two people needs Agree.
        if (log == 0 || (!isAgainstComputer && !await Agree(stop)))
            return false;
        return Begin(await DefineNetwork.GetRankMatchLogAsync(log), isFirst, opponent);
    }

    /// <summary>The first of the two lets the server prepare the match, and tells the other one. 0 where it refuses.</summary>
    /// <param name="opponent">None for the computer.</param>
    private async Task<long> OpenLog(string ticket, RoomPlayer? opponent)
    {
        var request = new PrepareRankMatchRequest(ticket, opponent?.GetPlayerId() ?? 0, _formationNo, opponent?.GetFormationNO() ?? 0, npc: opponent == null);
        if ((await Endpoints.PrepareRankMatchApi.SendAsync(request, null, ApiRequestHandling.CONNECTING)).Data is not { rank_match_log_id: var log })
        {
            // Leaves before the dialog is awaited, so the room is not held while the player reads.
            RoomNetwork.Client.Disconnect();
            await AskWhetherToGoOn("対戦の準備が、できませんでした。");
            return 0;
        }
        RoomNetwork.Client.CurrentRoom?.SetCustomProperties(new() { [LogKey] = log });
        return log;
    }

    private static async Task<long> WaitForLog(Room room, CancellationToken stop)
    {
        // The outcome of the wait is not looked at. The id is read once more instead, and is still
        // 0 if the time ran out.
        await PeerWait.Until(() => Log() != 0, LongestHandover, token: stop);
        return Log();

        long Log() => room.CustomProperties.Get<long>(LogKey);
    }

    /// <param name="player">None for the computer.</param>
    private static bool Begin(GetRankMatchLogResult log, bool isFirst, RoomPlayer? player)
    {
        // Side 1 of the log is the player who had it prepared. For the second player isFirst is
        // false, so his own formation is formation2 and the other's formation1. The crystals below
        // must follow the same swap.
        var (own, other) = isFirst ? (log.formation1!, log.formation2!) : (log.formation2!, log.formation1!);
        var (ownCrystals, otherCrystals) = isFirst ? (log.crystals1, log.crystals2) : (log.crystals2, log.crystals1);
        // Against the computer isFirst is true, so the computer is side 2. That is why its points
        // come from ranking_point_before2.
        var opponent = player == null
            ? new MatchSide(0, log.npc_player?.player_name ?? "", log.npc_player?.title_id ?? 0, log.rank_match_log!.ranking_point_before2 ?? 0, other, CrystalBuffModel.CreateModels(otherCrystals))
            : MatchEntry.Of(player, other, otherCrystals);
        _ = new KpiRankMatchTotalPower(log.rank_match_log!.prml_id, FormationSet.FormationSlotData.GetFormationTotalPower(own));
        MatchEntry.Begin(new()
        {
            matchType = SettingParameter.MatchType.Rank,
            matchMyself = MatchEntry.Own(own, ownCrystals),
            matchOpponent = opponent,
            getRankMatchLogResult = log,
            isInitialHost = isFirst,
            isPhysicsSimAI = player == null,
        });
        return true;
    }
}
