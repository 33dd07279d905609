using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;
using Judge = Orvel.Masters.missionmaster_judge_type_DEF;

namespace Orvel.Server.Tests;

public class MissionTests
{
    private const int FirstQuest = 11000010, LeadsToQuests = 1;

    /// <summary>Each mission of the content is tried by a player of its own. Matches are reported by his opponent.</summary>
    /// <param name="together">Whether a friend reports the battles, too. Only missions that any battle can fulfil are tried so.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Whoever_does_what_a_mission_asks_gets_its_reward_once(bool together)
    {
        await using var server = await TestServer.Start();
        server.Clock.PassTo(DayOfWeek.Tuesday, 12, 0, 0); // far from the next day and week
        var missions = server.Masters.Table<_SD_MissionMaster>().Where(x => !together || x is { transition_destination: LeadsToQuests, event_id: 0, judge_type: not Judge.CLEAR_QUEST });
        Assert.NotEmpty(missions);
        foreach (var mission in missions)
        {
            using var player = await server.Join();
            var way = new MissionWay(server, player, mission, together);
            server.Arrange(player, account =>
            {
                account.StoreEverything();
                account.Missions.Set(new PlayerMissionStatus(mission.ID, way.Goal - 1, 0, 0, 0));
                way.GoUpToLastStep(account);
                Missions.Settle(account);
            });
            if (mission.club_master_id != 0)
                await player.Send(Endpoints.UpdateClubApi, new(mission.club_master_id));
            if (mission.event_id != 0 || mission.judge_type == Judge.CLEAR_QUEST && mission.judge_value != FirstQuest)
                await way.Fight(FirstQuest); // which is no part of the event, and not the quest that is meant
            if (mission.judge_type == Judge.RANK_MATCH_WIN)
                await way.Duel(isWon: false);

            var early = await Claim();
            await way.TakeLastStep();
            var (inTime, again) = (await Claim(), await Claim());

            var progress = (await player.State()).player_missions!.Find(x => x.mission_master_id == mission.ID)!.progress_count;
            Assert.Equal((mission.mission_name, 0, 1, 0, way.Goal), (mission.mission_name, early, inTime, again, progress));

            async Task<int> Claim() => (await player.Send(Endpoints.GetMissionRewardApi, new([mission.ID]))).received_ids!.Count;
        }
    }
}
