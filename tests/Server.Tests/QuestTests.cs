/*
 * Checks quests and the trial, from who may begin a battle to what it leaves behind. Each test
 * starts a TestServer of its own and lets a player join. A battle runs through Prepare, which
 * gives a log ID, and PostProcessQuestApi, which takes the report under that ID; GetQuestLogApi
 * and State then show the outcome. Where a test needs a special account, it changes it through
 * Arrange before the requests that depend on it. Tests that walk through whole tables call the
 * rules on the account directly instead of fighting battles.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class QuestTests
{
    /// <summary>
    /// Open to a player who has just joined, so tests can prepare it without arranging anything.
    /// Winning it takes 3 stamina and pays 340 coins.
    /// </summary>
    private const int FirstQuest = 11000010;
    /// <summary>
    /// Closed to a player who has just joined: Prepare refuses it with code 22.
    /// </summary>
    private const int SecondQuest = 11000020;
    private const int Coin = 1000;

    [Fact]
    public async Task A_quest_costs_and_pays_once_however_often_its_battle_is_fought_and_reported()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var before = await player.State();
        var log = (await player.Prepare(FirstQuest)).quest_log_id;

        // The loss comes first and under the same log, to show that it neither costs anything nor
        // uses up the battle.
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: false));
        var lost = await player.State();
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));
        var won = await player.State();
        // Reports the same win again, as a client may do when an answer was lost. The state must
        // stay as it was after the first.
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));

        // The state before was read ahead of Prepare, so this covers the start as well as the
        // loss: stamina is taken at the win.
        Assert.Equal(before.player_stamina!.stamina, lost.player_stamina!.stamina);
        Assert.Equal(before.player_stamina.stamina - 3, won.player_stamina!.stamina);
        Assert.Equal(before.CountOf(Coin) + 340, won.CountOf(Coin));
        Assert.All(won.characters!, character => Assert.Equal((24, 1), (character.exp, character.favorability)));
        // Report claims one mission for a win, so the other two stay open.
        Assert.Equal([true, false, false], won.quest_mission_statuses![0].status);
        // The loss and the first win both count, the repeated win does not: heights of 40 and 40
        // make 80, blocks 24 and trick points 140.
        Assert.Equal(new PlayerStatistics(altitude: 2 * 40, total_block: 2 * 12, total_trick_point: 2 * 70), won.player_statistics);
        // Stamina is left out on both sides, because it also comes back with time and could differ
        // between two reads.
        Assert.Equal(won with { player_stamina = null }, await player.State() with { player_stamina = null });

        var played = await player.Send(Endpoints.GetQuestLogApi, new(log));
        Assert.Equal(before.equipments!.Select(static x => x.equipment_master_id), played.formation!.characters.Select(static x => x!.equipments[0]!.equipment_master_id));
        var result = played.quest_log!;
        Assert.True(result.first_flg);
        // The log keeps the coins held before the clear; what the clear paid stands beside them in
        // ClearGetCoin.
        Assert.Equal(before.CountOf(Coin), result.current_coin);
        Assert.Equal((340, 3), (result.ClearGetCoin, result.first_clear_rewards!.Count));
    }

    /// <summary>The player's belongings change by what the result tells him, and by what the briefing has asked for.</summary>
    [Fact]
    public async Task Each_quest_costs_and_brings_what_its_screens_say()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // All quests run in one Arrange on the same account, each on top of what the last one
        // left. That is why stamina, experience and the hero are set anew in every round and
        // belongings are compared with a fresh count.
        server.Arrange(player, static account =>
        {
            foreach (var quest in account.Masters.Table<_SD_QuestMaster>().Rows)
            {
                account.Stamina = account.Stamina with { stamina = 1000 };
                // From 0, the player's experience after the clear equals ClearExp, with nothing to
                // subtract.
                account.Player = account.Player with { exp = 0, rank = 1 };
                // Given before the belongings are counted, so that the gift itself does not look
                // like a reward.
                account.Store(quest.cost_item_id, quest.required_cost);
                // Counted after the gift and before Begin, so a cost taken at the start or at the
                // clear is seen either way.
                var (stamina, before) = (Stamina.Held(account), Belongings(account));
                var hero = account.Characters.First() with { exp = 0, favorability = 0 };
                account.Characters.Set(hero);
                var play = Quests.Begin(account, quest, account.Formations.First());

                // Claims all missions of the quest, unused places with 0 included, so that each
                // kind of reward is paid in one clear.
                var result = QuestClear.Apply(account, quest, play, new(0, 0, null, true, [.. quest.quest_mission_id], new InGameLog())).Log;

                Assert.Equal(quest.first_clear_item.Select(static x => x.item_id), result.first_clear_rewards!.Select(static x => x.master_id));
                // A mission ID of 0 is an empty place and pays nothing: two missions and a 0 have
                // to bring two rewards.
                Assert.Equal(quest.quest_mission_id.Count(static x => x != 0), result.mission_clear_rewards!.Count);
                // Turns the count from before into the expected one. An item the player did not
                // have starts from 0.
                foreach (var item in result.clear_rewards!.Concat(result.first_clear_rewards!).Concat(result.mission_clear_rewards!))
                    before[item.master_id] = before.GetValueOrDefault(item.master_id) + item.count;
                // These coins are not part of the reward lists and have to be added on their own.
                before[Coin] += result.ClearGetCoin;
                var cost = account.Masters.GetQuestCost(quest, account.Now);
                // The cost falls either on an item or on stamina. Items are taken off the expected
                // belongings here; stamina is compared below, where any other type must leave it
                // untouched.
                if (quest.cost_type == QuestCostType.Item)
                    before[quest.cost_item_id] -= cost;
                // The quest ID stands on both sides just to name the quest when the check fails.
                Assert.Equal((quest.ID, quest.cost_type == QuestCostType.Stamina ? cost : 0), (quest.ID, stamina - Stamina.Held(account)));
                Assert.Equal(before, Belongings(account));
                // With 100 coins before, 340 from the clear and 1000 from a mission, the account
                // has to hold 1440.
                Assert.Equal(account.Held(Coin), result.current_coin + result.ClearGetCoin + result.clear_rewards!.Concat(result.mission_clear_rewards!).Where(static x => x.master_id == Coin).Sum(static x => x.count));
                Assert.Equal((account.Player.exp, account.Characters.First().exp - hero.exp, account.Characters.First().favorability - hero.favorability), (result.ClearExp, result.CharaExp, result.AddFavorability));
            }
        });

        // Counts items, characters, equipment and titles in one table by master ID, so that a
        // reward of any of these kinds can be compared alike. ToDictionary throws on a repeated
        // key, so the IDs of the four kinds must not overlap.
        static SortedDictionary<int, int> Belongings(Account account) => new(account.Items.Select(static x => (x.item_master_id, x.count))
            .Concat(account.Characters.CountBy(static x => x.character_master_id).Select(static x => (x.Key, x.Value)))
            .Concat(account.Equipments.CountBy(static x => x.equipment_master_id).Select(static x => (x.Key, x.Value)))
            .Concat(account.Titles.Select(static x => (x.player_badge_master_id, 1))).ToDictionary());
    }

    [Fact]
    public async Task A_quest_pays_for_its_first_clear_and_each_mission_once_and_keeps_the_best_of_all_battles()
    {
        const int One = 110000101, Two = 110000102, Three = 110000103;
        await using var server = await TestServer.Start();
        using var player = await server.Join();

        // The three battles are built so that no single one is best at everything: the first has
        // the greatest height, the second the shortest time.
        var first = await Win(seconds: 90, height: 40, One);
        Assert.Equal([new(RewardCategory.ITEM, 10010020, 20)], first.mission_clear_rewards!);
        // Read between the two wins, so the sum below holds the second alone: 340 for the clear
        // and 1000 for mission Two.
        var before = (await player.State()).CountOf(Coin);
        var second = await Win(seconds: 60, height: 30, One, Two, Three);
        // Mission One is claimed again but was paid in the first battle, so only the rewards of
        // Two and Three appear.
        Assert.Equal([new(RewardCategory.ITEM, Coin, 1000), new(RewardCategory.ITEM, 10060010, 3)], second.mission_clear_rewards!);
        Assert.Equal(before + 340 + 1000, (await player.State()).CountOf(Coin));
        Assert.Empty((await Win(seconds: 70, height: 20, Two)).mission_clear_rewards!);
        Assert.Equal((3, 0), (first.first_clear_rewards!.Count, second.first_clear_rewards!.Count));

        var status = (await player.State()).quest_statuses!.Single();
        // 60 is the least of 90, 60 and 70 seconds, and all three wins count.
        Assert.Equal((60, 3), (status.fastest_clear_time, status.total_count));
        // All five come from the first battle with its height of 40, though lower figures were
        // reported after it.
        Assert.Equal((40, 41, 42, 43, 44), (status.max_height, status.max_trick, status.max_combo, status.max_block, status.max_total_damage));

        // Wins FirstQuest once and returns its log. Each figure is the height plus a different
        // number, so a value stored in the wrong field is noticed.
        async Task<PlayerQuestLog> Win(int seconds, int height, params int[] achieved)
        {
            var log = (await player.Prepare(FirstQuest)).quest_log_id;
            var figures = new InGameLog(max_height: height, max_trick: height + 1, max_combo: height + 2, max_block: height + 3, total_damage: height + 4);
            await player.Send(Endpoints.PostProcessQuestApi, new(log, seconds, null, true, [.. achieved], figures));
            return (await player.Send(Endpoints.GetQuestLogApi, new(log))).quest_log!;
        }
    }

    [Fact]
    public async Task Enemies_leave_their_things_behind_as_often_as_the_tables_say()
    {
        // Chances in the tables are parts of 10000, so 2500 means one in four.
        const int Draws = 500, Certain = 10000;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            // Keyed by chance and not by item: items with the same chance share their draws, which
            // narrows the tolerance. Two items at 2500 in one table make 1000 draws.
            var found = new Dictionary<int, (int Draws, int Found)>();
            foreach (var table in account.Masters.Table<_SD_ClearRewardMaster>().Rows)
            {
                // Counts how often an item was granted, not how many pieces came at once.
                var drawn = Enumerable.Range(0, Draws).SelectMany(_ => QuestDrops.GrantTable(account, table.ID)).CountBy(static x => x.master_id).ToDictionary();
                // An item that a table lists more than once is skipped, because its finds could
                // not be told apart by chance.
                foreach (var (item, chance) in table.item_id.Zip(table.get_per).Where(x => table.item_id.Count(id => id == x.First) == 1))
                {
                    var before = found.GetValueOrDefault(chance);
                    found[chance] = (before.Draws + Draws, before.Found + drawn.GetValueOrDefault(item));
                }
            }
            Assert.All(found, static x =>
            {
                var chance = x.Key / (double)Certain;
                // The standard deviation of a share: for 2500 and 500 draws it is the root of 0.25
                // × 0.75 / 500, about 0.019.
                var deviation = Math.Sqrt(chance * (1 - chance) / x.Value.Draws);
                // Seven deviations make a failure by bad luck very unlikely; in the example the
                // share may lie 0.136 away from 0.25. At 0 or 10000 the deviation is 0 and the
                // share must match exactly.
                Assert.Equal(chance, x.Value.Found / (double)x.Value.Draws, tolerance: 7 * deviation);
            });
        });
    }

    /// <summary>Godoram is worth 50 per cent there, and Mineri, whom every player has, 20.</summary>
    [Fact]
    public async Task Who_helps_in_an_event_brings_more_of_its_own_things_only()
    {
        const int Festival = 12000010, Godoram = 10200300, FestivalBall = 10090010;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            account.Grant(RewardCategory.CHAR, Godoram, 1);
            var party = account.Formations.First();
            // The character just granted is the last in the list. He takes the first place of the
            // party, and the others keep theirs.
            account.Formations.Set(party with { characters = [new(account.Characters[^1].id, null, null, [null]), .. party.characters.Skip(1)] });
        });

        var log = (await player.Prepare(Festival)).quest_log_id;
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));

        var drops = (await player.Send(Endpoints.GetQuestLogApi, new(log))).quest_log!.clear_rewards!;
        // 50 and 20 add up to 70 per cent more: 8 × 170 / 100 is 13.6, and whole-number division
        // cuts it to 13.
        Assert.Equal(new Item(RewardCategory.ITEM, FestivalBall, 8 * 170 / 100, affected_ratio: 70), drops[0]);
        Assert.All(drops.Skip(1), static drop => Assert.Null(drop.affected_ratio));
    }

    [Fact]
    public async Task A_new_rank_brings_more_stamina_and_all_of_it()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            // One point short of rank 3, so that the experience of a single win is enough to reach
            // it.
            account.Player = account.Player with { exp = account.Masters.GetThisLvUpExp_ByLv_ForPlayer(3) - 1 };
            // Leaves the player well below his maximum; otherwise full stamina at the end would
            // prove little.
            Stamina.Add(account, -40);
        });

        await player.Send(Endpoints.PostProcessQuestApi, Report((await player.Prepare(FirstQuest)).quest_log_id, won: true));

        var state = await player.State();
        Assert.Equal((3, 54, 54), (state.player!.rank, state.player_stamina!.max_stamina, state.player_stamina.stamina));
    }

    [Fact]
    public async Task A_floor_won_in_the_trial_costs_a_ticket_and_opens_the_next()
    {
        const int Gate = 11000080, First = 18000010, Second = 18000020, Ticket = 10080010;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            // The trial needs this quest cleared. Setting the flag spares the test the battles on
            // the way there.
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, Gate) with { clear_flg = true });
            account.Store(Ticket, 1);
        });
        // The ticket is in hand, so it is the unbeaten first floor that closes the second.
        Assert.Equal(22, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(Second))).Code);

        await player.Send(Endpoints.PostProcessQuestApi, Report((await player.Prepare(First)).quest_log_id, won: true));

        // The code changes from 22 to 20: the floor is open now, but the only ticket went with the
        // first win.
        Assert.Equal(20, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(Second))).Code);
        server.Arrange(player, static account => account.Store(Ticket, 1));
        // Passes if Prepare does not throw.
        await player.Prepare(Second);
    }

    [Fact]
    public async Task What_may_be_played_once_is_never_open_again()
    {
        const int OnlyOnce = 12000130, Before = 12000120;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        Assert.Equal(22, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(OnlyOnce))).Code);
        server.Arrange(player, account => account.Quests.quest_statuses.Set(QuestRecord.Of(account, Before) with { clear_flg = true }));

        // A loss does not use up the one chance: the quest can be prepared again right after it.
        await player.Send(Endpoints.PostProcessQuestApi, Report((await player.Prepare(OnlyOnce)).quest_log_id, won: false));
        await player.Send(Endpoints.PostProcessQuestApi, Report((await player.Prepare(OnlyOnce)).quest_log_id, won: true));
        // More than a year goes by, so no daily, monthly or yearly turn may open the quest again.
        server.Clock.Pass(TimeSpan.FromDays(400));
        // Code 21 tells a quest that is used up from one not yet opened, which gave 22 above.
        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(OnlyOnce))).Code);
    }

    [Fact]
    public async Task Only_the_quest_begun_last_can_be_won()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // The second Prepare replaces the first, though both are for the same quest. A report
        // under the older ID is refused, and total_count shows that it left nothing behind.
        var given = (await player.Prepare(FirstQuest)).quest_log_id;
        var played = (await player.Prepare(FirstQuest)).quest_log_id;

        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.PostProcessQuestApi, Report(given, won: true)))).Code);
        await player.Send(Endpoints.PostProcessQuestApi, Report(played, won: true));

        Assert.Equal(1, (await player.State()).quest_statuses![0].total_count);
    }

    [Fact]
    public async Task A_failure_in_the_middle_of_a_clear_changes_nothing()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var log = (await player.Prepare(FirstQuest)).quest_log_id;
        var before = await player.State();

        // Finish does its whole work before the exception, so there are changes to undo. Arrange
        // has to drop them and pass the exception on.
        Assert.Throws<IOException>(() => server.Arrange(player, account =>
        {
            Quests.Finish(account, Report(log, won: true));
            throw new IOException("The disk is full.");
        }));

        Assert.Equal(before, await player.State());
        // The battle must still count as unfinished, so the same report goes through afterwards.
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));
        Assert.True((await player.State()).quest_statuses![0].clear_flg);
    }

    /// <summary>Each of them: the quest before it, the chapter before its own, and for hard quests the end of the story.</summary>
    [Fact]
    public async Task A_quest_opens_when_all_is_won_that_comes_first()
    {
        const int Hard = 1;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            // Enough for any quest here, so that Check does not refuse for want of stamina.
            account.Stamina = account.Stamina with { stamina = 1000 };
            foreach (var quest in account.Masters.Table<_SD_QuestMaster>().Where(static x => x.cost_type == QuestCostType.Stamina && x.multiplay_type != questmaster_play_type_DEF.MULTI_ONLY))
            {
                var area = account.Masters.Require<_SD_QuestAreaMaster>(quest.quest_area_id);
                // What the calendar keeps closed would be refused whatever was won, and so says
                // nothing about the order.
                if (!account.Masters.IsQuestAreaOpen(area, account.Now) || !account.Masters.IsQuestOpen(quest, account.Now))
                    continue;
                // A 0 means that nothing is required, and the set keeps it once. It doubles as the
                // round in which nothing is missing: for 7, 9 and 0 the quest stays closed without
                // 7 and without 9, and opens when both are won.
                var first = new HashSet<int> { quest.required_quest_id, area.next_chapter_quest_id, quest.quest_difficulty == Hard ? area.required_quest_id : 0 };
                foreach (var missing in first)
                {
                    // Starts every round from no clears, so that wins from the round before cannot
                    // open the quest.
                    account.Quests.quest_statuses.Clear();
                    foreach (var won in first.Where(x => x != 0 && x != missing))
                        account.Quests.quest_statuses.Set(QuestRecord.Of(account, won) with { clear_flg = true });
                    Assert.Equal((quest.ID, missing, missing == 0), (quest.ID, missing, IsOpen(account, quest)));
                }
            }
        });

        // Only the code for a closed quest counts as not open. Any other refusal goes through and
        // fails the test instead of looking like a closed quest.
        static bool IsOpen(Account account, _SD_QuestMaster quest)
        {
            try { QuestStart.Check(account, quest); }
            catch (Refusal refusal) when (refusal.Code == AppErrorCode_DEF.OUT_OF_ACTIVE_TERM) { return false; }
            return true;
        }
    }

    /// <summary>
    /// Each row gives a quest, a formation and the expected code. The second row is a quest that is
    /// open, so there it is the formation 11 that is refused.
    /// </summary>
    [Theory]
    [InlineData(SecondQuest, 1, 22)]
    [InlineData(FirstQuest, 11, 1)]
    [InlineData(13000110, 1, 20)]
    [InlineData(13000210, 1, 22)]
    [InlineData(5, 1, 1)]
    public async Task Refuses_a_start_that_no_screen_offers(int quest, int formation, int code)
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // Fixes weekday and hour, so the outcome does not depend on when the test runs.
        server.Clock.PassTo(DayOfWeek.Monday, 12, 0, 0);
        server.Arrange(player, account => Stamina.Add(account, -45));

        Assert.Equal(code, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(quest, formation))).Code);
    }

    [Fact]
    public async Task The_trial_leads_upwards_and_begins_anew_when_every_floor_is_cleared()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account =>
        {
            // Climbs in order of floors without battles.
            foreach (var floor in account.Masters.GetAllTrialQuestMaster().OrderBy(quest => quest.floor))
                Trial.AddClear(account, account.Masters.GetQuestData(floor.quest_master_id)!);
        });
        var climbed = await player.State();
        // Floor and walk count are both 30 after the last floor, but they part below: a reset
        // takes the floor back to 0 and leaves the walk count.
        Assert.Equal((30, 30, 0), (climbed.player_trial_statuses![0].floor, climbed.player_trial_statuses[0].clear_quest_walk_count, climbed.player_trial_statuses[0].loop_num));

        var waiting = climbed.player_trial_walk_reward_statuses![0].trial_walk_reward_master_id;
        var claim = new GetTrialWalkRewardRequest(waiting);
        Assert.NotEmpty((await player.Send(Endpoints.GetTrialWalkRewardApi, claim)).items!);
        // A second claim of the same treasure is no error; it just brings nothing.
        Assert.Empty((await player.Send(Endpoints.GetTrialWalkRewardApi, claim)).items!);

        await player.Send(Endpoints.ResetTrialApi, new(800000000));
        // The second reset finds no cleared floors and must not count as another loop, so loop_num
        // stays 1.
        await player.Send(Endpoints.ResetTrialApi, new(800000000));
        var status = (await player.State()).player_trial_statuses![0];
        Assert.Equal((0, 30, 1), (status.floor, status.clear_quest_walk_count, status.loop_num));
    }

    [Fact]
    public async Task Each_treasure_of_the_trial_waits_at_its_step_and_holds_what_the_player_was_shown()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var masters = server.Masters;
        var floors = masters.GetAllTrialQuestMaster().OrderBy(static quest => quest.floor).Select(quest => masters.GetQuestData(quest.quest_master_id)!).ToArray();
        // Climbs one floor a round and claims what waits there, so the next round finds only the
        // treasures of its own step.
        for (var step = 1; step <= floors.Length; step++)
        {
            server.Arrange(player, account =>
            {
                foreach (var floor in floors[..step])
                    Trial.AddClear(account, floor); // only a new one leads on
            });
            var waiting = (await player.State()).player_trial_walk_reward_statuses!.Where(static treasure => !treasure.received).Select(static treasure => treasure.trial_walk_reward_master_id).ToArray();
            // Both sides must agree in order, too. On a step without a treasure both are empty.
            Assert.Equal(masters.GetAllTrialWalkReward().Where(treasure => treasure.required_quest_walk_count == step).Select(static treasure => treasure.ID), waiting);
            foreach (var treasure in waiting)
            {
                // A treasure has groups, and each group has contents of which one is drawn. So
                // there must be as many items as groups, and each item must be among the contents.
                var groups = masters.GetAllTrialWalkRewardLotteryGroup().Where(group => group.trial_walk_reward_master_id == treasure).Select(static group => group.ID);
                var contents = masters.GetAllTrialWalkRewardLottery().Where(content => groups.Contains(content.trial_walk_reward_lottery_group_master_id));
                var items = (await player.Send(Endpoints.GetTrialWalkRewardApi, new(treasure))).items!;
                Assert.Equal(groups.Count(), items.Count);
                Assert.Subset(contents.Select(static content => (content.category_id, content.master_id, content.count)).ToHashSet(), items.Select(static item => (item.category_id, item.master_id, item.count)).ToHashSet());
            }
        }
    }

    [Fact]
    public async Task Only_the_last_treasure_of_the_trial_waits_as_often_as_it_was_reached()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account =>
        {
            // The last treasure comes round again after the loop distance: if it stood at 30 and
            // the distance were 10, it would be reached a second time at 40.
            var walked = account.Masters.GetAllTrialWalkReward().Max(reward => reward.required_quest_walk_count)
                + account.Masters.GetAllTrialMaster()[0].loop_required_quest_walk_count;
            // One step short of that point, so that the single clear below reaches it through the
            // rule itself.
            account.Quests.player_trial_statuses.Set(Trial.Status(account) with { clear_quest_walk_count = walked - 1 });
            Trial.AddClear(account, account.Masters.GetQuestData(account.Masters.GetAllTrialQuestMaster()[0].quest_master_id)!);
        });
        var treasures = (await player.State()).player_trial_walk_reward_statuses!;

        // The last treasure can be claimed twice, the others once; one claim more has to bring
        // nothing.
        foreach (var treasure in treasures)
        {
            for (var time = 0; time < (treasure == treasures[^1] ? 2 : 1); time++)
                Assert.NotEmpty((await player.Send(Endpoints.GetTrialWalkRewardApi, new(treasure.trial_walk_reward_master_id))).items!);
            Assert.Empty((await player.Send(Endpoints.GetTrialWalkRewardApi, new(treasure.trial_walk_reward_master_id))).items!);
        }
    }

    [Fact]
    public async Task A_battle_counts_though_the_content_has_changed_since_it_began()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var log = (await player.Prepare(FirstQuest)).quest_log_id;
        var current = player.ContentVersion;

        // Makes the player look like a client whose content is older than the server's.
        player.ContentVersion = current - 1;
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));
        // Other requests are still refused with code 12, so the report is an exception and the
        // version check is at work.
        Assert.Equal(12, (await Assert.ThrowsAsync<RefusedException>(player.State)).Code);

        player.ContentVersion = current;
        Assert.True((await player.State()).quest_statuses![0].clear_flg);
    }

    [Fact]
    public async Task What_the_tables_do_not_know_stays_with_the_player_and_stops_him_nowhere()
    {
        const int Unknown = 999999999, Id = 1000000;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            // Character, equipment and present all have a master ID that the tables lack, as if
            // content had been taken out while a player still owned it.
            account.Characters.Set(new PlayerCharacter(Id, Unknown, 1, 0, "3", 1, 0, 0, 0));
            account.Equipments.Set(new PlayerEquipment(Id, Unknown, [], 1, 0));
            Presents.Send(account, "", [new Item(RewardCategory.CHAR, Unknown, 1)]);
            var party = account.Formations.First();
            // Puts the unknown character with the unknown equipment in second place, so that
            // preparing and winning a quest have to cope with both.
            account.Formations.Set(party with { characters = [party.characters[0], new PlayerFormationCharacters(Id, Id, null, [null]), .. party.characters.Skip(2)] });
        });
        await player.Login();
        var log = (await player.Prepare(FirstQuest)).quest_log_id;
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));

        // His place in the log stays but is empty, so the others are not moved up.
        Assert.Null((await player.Send(Endpoints.GetQuestLogApi, new(log))).formation!.characters[1]);
        Assert.Empty((await player.Send(Endpoints.GetPresentApi, new())).present_list!);
        // What would need the tables is refused with code 1 instead of failing in some other way.
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.PowerUpCharacterApi, new("awaking", Id)))).Code);
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.SellEquipmentApi, new([Id])))).Code);
        var state = await player.State();
        // Unknown things are still listed as the player's own, so they are not lost by logging in
        // or playing.
        Assert.Contains(state.characters!, static x => x.character_master_id == Unknown);
        Assert.Contains(state.equipments!, static x => x.equipment_master_id == Unknown);
    }

    /// <summary>
    /// The report most tests send. A loss carries the same figures as a win but claims no mission,
    /// and the statistics in the first test rely on that.
    /// </summary>
    private static PostProcessQuestRequest Report(long log, bool won) => new(
        log, 123457, null, won, won ? [110000101] : null, new InGameLog(max_height: 40, max_trick: 70, max_block: 12, total_damage: 900, use_skills: []));
}
