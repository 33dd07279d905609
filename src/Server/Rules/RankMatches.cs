/*
 * Prepare checks the ticket, freezes both parties and keeps the match as a RankMatchPlay, which
 * all later calls find by its log number. Finish moves the points of both players and marks the
 * play as decided, so that further reports change nothing. Player 1 is whoever prepared the match,
 * player 2 his opponent, and number 0 stands for the computer. Logs, winner and point changes all
 * follow this order.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>A rank match from its preparation to its result. The first report decides; a match that nobody reports changes nothing.</summary>
sealed class RankMatches(RankTickets tickets, Action<string> tell)
{
    /// <summary>
    /// Stands in the log where another player's key would be.
    /// </summary>
    private const string Computer = "npc";
    /// <summary>
    /// The win_reason by which the loser is marked as dropped.
    /// </summary>
    private const int LineLost = 3;

    /// <summary>At which everybody fights another player, whatever his own level.</summary>
    private const int DuelLevel = 100;

    public PrepareRankMatchResult Prepare(Account account, PrepareRankMatchRequest request)
    {
        var opponent = tickets.Opponent(account, request.ticket_id);
        // The ticket alone decides who the opponent is; the number in the request only has to
        // agree with it.
        if (opponent != request.player_id2)
            throw Refusal.Malformed("The ticket has led to another opponent.");
        var party = FreezeForDuel(account, request.formation_no1);
        var match = opponent == 0 ? AgainstComputer(account, party) : Against(account, party, Participants.Require(account, opponent), request.formation_no2);
        // Both parties are stored as they are now, so changes to a formation during the match do
        // not reach it.
        new RankMatchPlay(account.Now.UnixSeconds, account.Id, opponent, match).Keep(account.Transaction);
        return new PrepareRankMatchResult(match.rank_match_log!.prml_id);
    }

    public static GetRankMatchLogResult GetLog(Account account, GetRankMatchLogRequest request) => RankMatchPlay.Require(account, request.rank_match_log_id).Match;

    public static void Finish(Account account, PostProcessRankMatchRequest request)
    {
        var play = RankMatchPlay.Require(account, request.rank_match_log_id);
        // Both players may report the same match. Without this return the second report would move
        // the points and count the statistics again.
        if (play.IsDecided)
            return;
        var logs = request.in_game_logs;
        // A missing log becomes null: the match still counts and moves the points, only the
        // figures of the battle are left out.
        var change1 = Apply(Participants.Find(account, play.Player1), isWinner: request.winner == 1, logs.ElementAtOrDefault(0));
        var change2 = Apply(Participants.Find(account, play.Player2), isWinner: request.winner == 2, logs.ElementAtOrDefault(1));
        // The flags of drop_flg are in player order and mark the loser: if player 2 wins because
        // the line was lost, they are [true, false].
        var log = play.Log with
        {
            end_time = account.Now.UnixSeconds,
            winner = request.winner,
            clear_time = request.play_time,
            ranking_point1 = change1,
            ranking_point2 = change2,
            drop_flg = [request.win_reason == LineLost && request.winner == 2, request.win_reason == LineLost && request.winner == 1],
        };
        // The log has figures for both sides or for neither; a single log has already gone into
        // its player's statistics above.
        if (logs.Count == 2)
            log = WithFigures(log, logs[0], logs[1]);
        (play with { Match = play.Match with { rank_match_log = log }, IsDecided = true }).Keep(account.Transaction);
    }

    /// <summary>The loser's view of the match, which has been decided by then.</summary>
    public static void Confirm(Account account, PostRankMatchGameLogRequest request) => RankMatchPlay.Require(account, request.rank_match_log_id);

    /// <summary>Kept, and told to whoever looks after the server.</summary>
    public void Report(Account account, ReportRankMatchRequest request)
    {
        var play = RankMatchPlay.Require(account, request.rank_match_log_id);
        // Looked up before anything is kept, so a report with an unknown reason number is not
        // stored.
        var reason = account.Masters.Require<_SD_RankMatchReportReasonMaster>(request.report_reason_id).report_reason;
        (play with { Reports = [.. play.Reports ?? [], new RankMatchReport(account.Id, request.report_reason_id)] }).Keep(account.Transaction);
        // Whichever side reports, the other one is meant.
        var opponent = account.Id == play.Player1 ? play.Player2 : play.Player1;
        // A report against the computer is kept like any other, but there is nobody to name.
        if (opponent == 0)
            return;
        var line = $"{NameOf(account.Transaction, opponent)} was reported by {NameOf(account.Transaction, account.Id)}: {reason}";
        // The text is made now, while the transaction can still look up names; telling waits until
        // the transaction has been kept.
        account.Transaction.WhenKept += () => tell(line);
    }

    /// <summary>Only its number is left of an account that has been deleted since.</summary>
    private static string NameOf(Transaction transaction, long id) =>
        transaction.Find(id) is { } account ? $"{account.Player.name} ({id})" : $"{id}";

    /// <summary>
    /// Only the opponent's points are added to what Begin fills in. His formation must exist and
    /// have members, or the preparation is refused.
    /// </summary>
    private static GetRankMatchLogResult Against(Account account, Formation party, Account other, int formation) => new(
        Begin(account, other.Player.player_key, other.Player.rank) with { ranking_point_before2 = other.RankPoints },
        party, FreezeForDuel(other, formation), [.. account.Crystals], [.. other.Crystals], null);

    private static GetRankMatchLogResult AgainstComputer(Account account, Formation party)
    {
        // The player's points give his tier, and the name is drawn from the rivals of that tier.
        // The characters come from a separate draw, so name and party are independent of each
        // other.
        var tier = account.Masters.GetRankingRankReward_FromPoint(account.RankPoints, RankPoints.Season)!.rank_category;
        var name = Draw(account, [.. account.Content.Rivals.Where(x => x.Tier == tier)]);
        var rival = Draw(account, account.Content.ComputerPlayers);
        // The computer takes over the player's own rank, points and crystals, and its party is
        // modelled on his, already raised to the duel level.
        return new GetRankMatchLogResult(
            Begin(account, Computer, account.Player.rank) with { ranking_point_before2 = account.RankPoints },
            party, ComputerParty.MakeLike(party, account.Masters, rival), [.. account.Crystals], [.. account.Crystals], new NpcPlayer(name.Name, name.Title));
    }

    private static PlayerRankMatchLog Begin(Account account, string opponentKey, int opponentRank) => new(
        account.Transaction.NextId(), pl_id: account.Id, player_key1: account.Player.player_key, player_rank1: account.Player.rank,
        player_key2: opponentKey, player_rank2: opponentRank, start_time: account.Now.UnixSeconds, ranking_point_before1: account.RankPoints,
        season_id: RankPoints.Season);

    /// <returns>By how much the points have changed.</returns>
    private static int Apply(Account? player, bool isWinner, InGameLog? log)
    {
        // Without an account there is nothing to move, and the log shows a change of 0.
        if (player == null)
            return 0;
        Statistics.CountRankMatch(player, isWinner);
        if (log != null)
            Statistics.Count(player, log);
        return RankPoints.Move(player, isWinner);
    }

    /// <summary>
    /// The first log belongs to player 1, the second to player 2; swapping them would credit each
    /// with the other's battle.
    /// </summary>
    private static PlayerRankMatchLog WithFigures(PlayerRankMatchLog log, InGameLog first, InGameLog second) => log with
    {
        max_height1 = first.max_height,
        max_trick_combo1 = first.max_combo,
        max_trick_point1 = first.max_trick,
        damage1 = first.total_damage,
        block_count1 = first.max_block,
        max_height2 = second.max_height,
        max_trick_combo2 = second.max_combo,
        max_trick_point2 = second.max_trick,
        damage2 = second.total_damage,
        block_count2 = second.max_block,
    };

    private static Formation FreezeForDuel(Account account, int formation)
    {
        var party = Party.Freeze(account, Party.Require(account, formation));
        // Level and experience are set together, so that the experience fits the level. Only the
        // frozen copy changes: a character of level 40 fights at 100 and is still 40 afterwards.
        // Empty places stay empty.
        var experience = account.Masters.GetThisLvUpExp_ByLv_ForChara(DuelLevel);
        return party with { characters = [.. party.characters.Select(x => x == null ? null : x with { level = DuelLevel, exp = experience })] };
    }

    /// <summary>
    /// Each thing is equally likely. The array must not be empty, for then there is no element to
    /// return.
    /// </summary>
    private static T Draw<T>(Account account, T[] things) => things[account.Dice.Next(things.Length)];
}
