using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class QuestTests
{
    private const int FirstQuest = 11000010;
    private const int SecondQuest = 11000020;
    private const int Coin = 1000;

    [Fact]
    public async Task A_quest_costs_and_pays_once_however_often_its_battle_is_fought_and_reported()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var before = await player.State();
        var log = (await player.Prepare(FirstQuest)).quest_log_id;

        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: false));
        var lost = await player.State();
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));
        var won = await player.State();
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));

        Assert.Equal(before.player_stamina!.stamina, lost.player_stamina!.stamina);
        Assert.Equal(before.player_stamina.stamina - 3, won.player_stamina!.stamina);
        Assert.Equal(before.CountOf(Coin) + 340, won.CountOf(Coin));
        Assert.All(won.characters!, character => Assert.Equal((24, 1), (character.exp, character.favorability)));
        Assert.Equal([true, false, false], won.quest_mission_statuses![0].status);
        Assert.Equal(new PlayerStatistics(altitude: 2 * 40, total_block: 2 * 12), won.player_statistics);
        Assert.Equal(won with { player_stamina = null }, await player.State() with { player_stamina = null });

        var result = (await player.Send(Endpoints.GetQuestLogApi, new(log))).quest_log!;
        Assert.True(result.first_flg);
        Assert.Equal(before.CountOf(Coin), result.current_coin);
        Assert.Equal((340, 3), (result.ClearGetCoin, result.first_clear_rewards!.Count));
    }

    [Fact]
    public async Task What_may_be_played_once_is_never_open_again()
    {
        const int OnlyOnce = 12000130, Before = 12000120;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        Assert.Equal(22, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(OnlyOnce))).Code);
        server.Arrange(player, account => account.Quests.quest_statuses.Set(QuestRecord.Of(account, Before) with { clear_flg = true }));

        await player.Send(Endpoints.PostProcessQuestApi, Report((await player.Prepare(OnlyOnce)).quest_log_id, won: false));
        await player.Send(Endpoints.PostProcessQuestApi, Report((await player.Prepare(OnlyOnce)).quest_log_id, won: true));
        server.Clock.Pass(TimeSpan.FromDays(400));
        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => player.Prepare(OnlyOnce))).Code);
    }

    [Fact]
    public async Task Only_the_quest_begun_last_can_be_won()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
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

        Assert.Throws<IOException>(() => server.Arrange(player, account =>
        {
            Quests.Finish(account, Report(log, won: true));
            throw new IOException("The disk is full.");
        }));

        Assert.Equal(before, await player.State());
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));
        Assert.True((await player.State()).quest_statuses![0].clear_flg);
    }

    [Theory]
    [InlineData(SecondQuest, 1, 22)]
    [InlineData(FirstQuest, 11, 1)]
    [InlineData(13000110, 1, 20)]
    [InlineData(5, 1, 1)]
    public async Task Refuses_a_start_that_no_screen_offers(int quest, int formation, int code)
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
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
            foreach (var floor in account.Masters.GetAllTrialQuestMaster().OrderBy(quest => quest.floor))
                Trial.AddClear(account, account.Masters.GetQuestData(floor.quest_master_id)!);
        });
        var climbed = await player.State();
        Assert.Equal((30, 30, 0), (climbed.player_trial_statuses![0].floor, climbed.player_trial_statuses[0].clear_quest_walk_count, climbed.player_trial_statuses[0].loop_num));

        var waiting = climbed.player_trial_walk_reward_statuses![0].trial_walk_reward_master_id;
        var claim = new GetTrialWalkRewardRequest(waiting);
        Assert.NotEmpty((await player.Send(Endpoints.GetTrialWalkRewardApi, claim)).items!);
        Assert.Empty((await player.Send(Endpoints.GetTrialWalkRewardApi, claim)).items!);

        await player.Send(Endpoints.ResetTrialApi, new(800000000));
        await player.Send(Endpoints.ResetTrialApi, new(800000000));
        var status = (await player.State()).player_trial_statuses![0];
        Assert.Equal((0, 30, 1), (status.floor, status.clear_quest_walk_count, status.loop_num));
    }

    [Fact]
    public async Task The_trials_last_reward_waits_as_often_as_it_was_reached()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account =>
        {
            var walked = account.Masters.GetAllTrialWalkReward().Max(reward => reward.required_quest_walk_count)
                + account.Masters.GetAllTrialMaster()[0].loop_required_quest_walk_count;
            account.Quests.player_trial_statuses.Set(Trial.Status(account) with { clear_quest_walk_count = walked - 1 });
            Trial.AddClear(account, account.Masters.GetQuestData(account.Masters.GetAllTrialQuestMaster()[0].quest_master_id)!);
        });
        var goal = (await player.State()).player_trial_walk_reward_statuses![^1].trial_walk_reward_master_id;

        for (var time = 0; time < 2; time++)
            Assert.NotEmpty((await player.Send(Endpoints.GetTrialWalkRewardApi, new(goal))).items!);
        Assert.Empty((await player.Send(Endpoints.GetTrialWalkRewardApi, new(goal))).items!);
    }

    [Fact]
    public async Task A_battle_counts_though_the_content_has_changed_since_it_began()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var log = (await player.Prepare(FirstQuest)).quest_log_id;
        var current = player.ContentVersion;

        player.ContentVersion = current - 1;
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));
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
            account.Characters.Set(new PlayerCharacter(Id, Unknown, 1, 0, "3", 1, 0, 0, 0));
            account.Equipments.Set(new PlayerEquipment(Id, Unknown, [], 1, 0));
            Presents.Send(account, "", [new Item(RewardCategory.CHAR, Unknown, 1)]);
            var party = account.Formations.First();
            account.Formations.Set(party with { characters = [party.characters[0], new PlayerFormationCharacters(Id, Id, null, [null]), .. party.characters.Skip(2)] });
        });
        await player.Login();
        var log = (await player.Prepare(FirstQuest)).quest_log_id;
        await player.Send(Endpoints.PostProcessQuestApi, Report(log, won: true));

        Assert.Null((await player.Send(Endpoints.GetQuestLogApi, new(log))).formation!.characters[1]);
        Assert.Empty((await player.Send(Endpoints.GetPresentApi, new())).present_list!);
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.PowerUpCharacterApi, new("awaking", Id)))).Code);
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.SellEquipmentApi, new([Id])))).Code);
        var state = await player.State();
        Assert.Contains(state.characters!, static x => x.character_master_id == Unknown);
        Assert.Contains(state.equipments!, static x => x.equipment_master_id == Unknown);
    }

    private static PostProcessQuestRequest Report(long log, bool won) => new(
        log, 123457, null, won, won ? [110000101] : null, new InGameLog(max_height: 40, max_block: 12, total_damage: 900, use_skills: []));
}
