/*
 * Takes a co-op battle through its three steps. Prepare checks the group, starts the quest for
 * each person, fills empty seats with computer players and keeps the play under a new id; Finish
 * applies a report to it, and GetLog shows each player his own part. The ticket group holds the id
 * of the play in memory, so everybody who prepares with the same group gets the same battle.
 * Seats, results and prizes are matched by their place, so their order must stay the same
 * throughout.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>A co-op battle from its preparation to what it brings. The first report decides for everybody who is still there.</summary>
sealed class CoopBattles(CoopTickets tickets)
{
    /// <summary>
    /// What a seat is played by. Left appears only in the results of a report; the stored seat of
    /// that player stays Human.
    /// </summary>
    private const int Human = 1, Computer = 2, Left = 3;

    public PrepareCoopBattleResult Prepare(Account account, PrepareCoopBattleRequest request)
    {
        long[] players = [.. request.player_formations.Select(static x => x.player_id)];
        // Nobody may sit twice, and whoever sends the request must be among the players.
        if (players.Length is 0 or > CoopGroup.Seats || players.Distinct().Count() != players.Length || !players.Contains(account.Id))
            throw Refusal.Malformed("A co-op battle is for one to four players, and for whoever prepares it.");
        var quest = account.Masters.Require<_SD_QuestMaster>(request.quest_master_id);
        var group = tickets.Group(account.Transaction, request.ticket_id, request.room_id, players);
        // Somebody in the group has prepared the battle already. Returning here, before the check
        // and the start of the quest, keeps it from being started twice for the same people.
        if (group.LogId != 0)
            return new PrepareCoopBattleResult(group.LogId);
        QuestStart.Check(account, quest, together: true);
        CoopSeat[] people = [.. request.player_formations.Select(x => Seat(Participants.Require(account, x.player_id), quest, x.formation_order, group.FromRoom.Contains(x.player_id)))];
        var play = new CoopPlay(account.Transaction.NextId(), account.Now.UnixSeconds, quest.ID, [.. people, .. FillIns(account, quest, people)]);
        play.Keep(account.Transaction);
        // Set only once the play is kept. If the transaction fails, the group has no id and the
        // next attempt prepares afresh. It happens before the next transaction begins, so the next
        // member finds it.
        account.Transaction.WhenKept += () => group.LogId = play.Id;
        return new PrepareCoopBattleResult(play.Id);
    }

    public static GetCoopBattleLogResult GetLog(Account account, GetCoopBattleLogRequest request)
    {
        // The caller's own seat gives his log, formation and reward; of the others he sees only
        // who they are and what they brought.
        var play = CoopPlay.Require(account, request.coop_battle_log_id);
        var own = play.SeatOf(account.Id)!;
        return new GetCoopBattleLogResult(
            QuestRecord.Of(account, play.Quest),
            own.Play!.Log,
            own.Play.Formation,
            [.. play.Seats.Where(x => x != own).Select(static x => new MultiPlayPlayerFormation(x.Player, x.Formation))],
            own.Reward,
            play.Prizes);
    }

    public static void Finish(Account account, PostProcessCoopBattleRequest request)
    {
        var play = CoopPlay.Require(account, request.coop_battle_log_id);
        // A later report leaves everything as it is, so nobody is counted or rewarded twice.
        if (play.IsDecided)
            return;
        var quest = account.Masters.Require<_SD_QuestMaster>(play.Quest);
        // One result for each seat, in the order of the seats. Those who left get an empty log
        // instead of being dropped, because prizes are matched by place too.
        CoopBattleInGameLog[] results = [.. play.Seats.Select(x => Result(account, x, request.in_game_logs))];
        var prizes = request.clear ? CoopPrizes.Award(account.Masters, quest, [.. results.Select(static x => x.in_game_log)]) : [];
        long[] people = [.. results.Where(static x => x.multi_play_player.player_type == Human).Select(static x => x.multi_play_player.player_id)];
        // Runs only when the list of seats is filled below, once for each seat. Players who left
        // and computer players keep their seat unchanged: no missions, statistics or rewards.
        var seats = play.Seats.Select((seat, place) => results[place].multi_play_player.player_type == Human
            ? Conclude(Participants.Require(account, seat.Player.player_id), quest, seat, results[place], request, people, prizes.ElementAtOrDefault(place))
            : seat);
        (play with
        {
            Seats = [.. seats],
            Prizes = [.. prizes.Select((x, place) => new GetCoopBattleLogResultCoopBattlePrizeList(play.Seats[place].Player, x.Master.ID, x.Value))],
            IsDecided = true,
        }).Keep(account.Transaction);
    }

    /// <summary>
    /// The quest begins on the account of the person in the seat, not on that of whoever prepares
    /// the battle.
    /// </summary>
    private static CoopSeat Seat(Account account, _SD_QuestMaster quest, int formation, bool isFromRoom)
    {
        var play = Quests.Begin(account, quest, Party.Bring(account, formation));
        return new CoopSeat(new MultiPlayPlayer(account.Id, Human, account.Player.name, account.Player.player_badge_master_id), play.Formation, play, isFromRoom);
    }

    private static IEnumerable<CoopSeat> FillIns(Account account, _SD_QuestMaster quest, CoopSeat[] people)
    {
        var players = account.Content.ComputerPlayers;
        var numbers = Enumerable.Range(0, players.Length).ToArray();
        account.Dice.Shuffle(numbers);
        // With two people on four seats, two fill-ins are taken from the shuffled numbers, so none
        // appears twice. Their ids are place plus one. They take the average rarity of the first
        // person's party, but the level that the quest recommends.
        return numbers.Take(CoopGroup.Seats - people.Length).Select(x => new CoopSeat(
            new MultiPlayPlayer(x + 1, Computer, players[x].Name, players[x].Title),
            ComputerParty.MakeLike(people[0].Formation, account.Masters, players[x], quest.recommended_level)));
    }

    /// <summary>What the report says of a seat. Of whom it says nothing has left, and so has whoever has deleted his account.</summary>
    private static CoopBattleInGameLog Result(Account account, CoopSeat seat, IEnumerable<CoopBattleInGameLog> logs)
    {
        var (id, isBot) = (seat.Player.player_id, seat.Player.IsBot);
        var isThere = isBot || Participants.Find(account, id) != null;
        // The kind must match as well as the id, because the ids of computer players are small
        // numbers that a player could have too.
        return logs.FirstOrDefault(x => isThere && x.multi_play_player.player_id == id && x.multi_play_player.player_type == Computer == isBot)
            ?? new CoopBattleInGameLog(new CoopBattleInGameLogMultiPlayPlayer(id, isBot ? Computer : Left), [], new InGameLog(), []);
    }

    /// <summary>
    /// Missions and statistics count even after a defeat. A prize exists only when the battle was
    /// cleared, and only then is the quest closed with a report built from the shared clear time
    /// and this player's own log.
    /// </summary>
    private static CoopSeat Conclude(
        Account account, _SD_QuestMaster quest, CoopSeat seat, CoopBattleInGameLog result, PostProcessCoopBattleRequest battle, long[] people, CoopPrize? prize)
    {
        Missions.Count(account, missionmaster_judge_type_DEF.PLAY_MULTIGAME);
        BattleMissions.Count(account, quest, result.in_game_log);
        Statistics.Count(account, result.in_game_log);
        Statistics.CountCoopBattle(account, seat.IsFromRoom, prize?.IsBest == true);
        if (prize != null)
        {
            var report = new PostProcessQuestRequest(
                seat.Play!.Log.quest_log_id, battle.clear_time, null, true, result.achieved_quest_mission_master_ids, result.in_game_log);
            seat = seat with
            {
                Play = QuestClear.Apply(account, quest, seat.Play, report),
                Reward = new GetCoopBattleLogResultCoopBattleReward(
                    DailyReward(account, quest), QuestDrops.GrantTable(account, prize.RewardTable), Meet(account, people)),
            };
        }
        return seat;
    }

    private static ValueList<Item> DailyReward(Account account, _SD_QuestMaster quest)
    {
        // An area without a row for daily rewards allows 0 of them, so nothing is granted.
        var most = account.Masters.GetCoopBattleDailyReward_FromQuestAreaMasterId(quest.quest_area_id)?.daily_receive_count ?? 0;
        // With a limit of 3, a count of 2 still brings the reward and becomes 3; the next clear
        // gets an empty list.
        var area = QuestRecord.OfArea(account, quest.quest_area_id);
        if (area.received_daily_reward_count >= most)
            return [];
        account.Quests.quest_area_statuses.Set(area with { received_daily_reward_count = area.received_daily_reward_count + 1 });
        return account.Grant(account.Masters.GetCoopBattleDailyRewardItems(quest.ID).Select(static x => new Item(x.category_id, x.master_id, x.count)));
    }

    private static FirstContact? Meet(Account account, long[] people)
    {
        var companions = account.Diary.Companions;
        // Add is true only for somebody new, so this line both remembers the companions and counts
        // the new ones. The player himself is left out.
        var players = people.Count(x => x != account.Id && companions.Add(x));
        if (players == 0)
            return null;
        var reward = account.Content.FirstContactReward;
        // The reward grows with the new faces: two of them at a count of 10 bring 20. The total
        // beside it already includes them.
        return new FirstContact(players, companions.Count, account.Grant(reward.category_id, reward.master_id, reward.count * players)[0]);
    }
}
