/*
 * Checks which missions are shown, in what order, until when and which of them are news. Put
 * writes the mission masters with their predecessors, and Receive then sends the player's states
 * for them. Both number the missions from 1 by position, so the arrays of one test line up; a
 * mission without a state has no record at all.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.Game.Tests.OutGame;

public class MissionTests : GameTest
{
    private const int Open = 0, RewardWaits = 1, Received = 2;

    /// <summary>2 follows 1 and so on; 5 and 6 wait for each other, and what 7 waits for does not exist.</summary>
    [Theory]
    [InlineData("1 7", "")]
    [InlineData("1 2 7", "", RewardWaits)]
    [InlineData("2 3 7", "1", Received, RewardWaits)]
    [InlineData("1 7", "", Open, Received)]
    [InlineData("1 7", "", Open, Open, Open, Open, RewardWaits, RewardWaits)]
    public void A_mission_is_shown_when_all_before_it_have_been_cleared(string waiting, string received, params int[] states)
    {
        // Each number names the mission before, 0 for none. Mission 7 waits for 99, which does not
        // exist, and is therefore shown in each row. Missions 5 and 6 stay hidden even when both
        // are cleared.
        Put([0, 1, 2, 3, 6, 5, 99]);
        Receive(states);

        var missions = new MissionShowHideManager();

        Assert.Equal(waiting, string.Join(' ', missions.GetShowMissionMastersByNoneReceived().Select(x => x.ID)));
        Assert.Equal(received, string.Join(' ', missions.GetShowMissionMasterByReceived().Select(x => x.ID)));
        // Shown, received and hidden add up to seven. In the fourth row mission 2 is received but
        // still hidden, since 1 is open.
        Assert.Equal(7, missions.GetHideMissionMaster().Count() + $"{waiting} {received}".Split(' ', StringSplitOptions.RemoveEmptyEntries).Length);
    }

    [Fact]
    public void Rewards_that_wait_lead_the_player_then_what_he_can_do_next()
    {
        Put([0, 1, 0, 0]);
        Receive([Received, Open, RewardWaits, Open]);
        MissionCollection.CreateAllMissionModels();

        // Waiting rewards come first, then open missions by number, then the received one.
        Assert.Equal([3, 2, 4, 1], SessionData.Instance.mission_GuildModels.missions.Order().Select(x => x.ID));
        // Enumerating the models themselves gives just the open missions.
        Assert.Equal([2, 4], SessionData.Instance.mission_GuildModels.Select(x => x.ID));
    }

    [Theory]
    [InlineData(missionmaster_mission_type_DEF.DAILY, "2026-08-03T03:59:00+09:00", "2026-08-03T03:59:59+09:00", "あと 01分")]
    [InlineData(missionmaster_mission_type_DEF.DAILY, "2026-08-03T04:00:00+09:00", "2026-08-04T03:59:59+09:00", "あと 23時間")]
    [InlineData(missionmaster_mission_type_DEF.WEEKLY, "2026-08-03T03:30:00+09:00", "2026-08-03T03:59:59+09:00", "あと 30分")]
    [InlineData(missionmaster_mission_type_DEF.WEEKLY, "2026-08-03T04:00:00+09:00", "2026-08-10T03:59:59+09:00", "あと 06日と23時間")]
    [InlineData(missionmaster_mission_type_DEF.WEEKLY, "2026-08-09T12:00:00+09:00", "2026-08-10T03:59:59+09:00", "あと 15時間")]
    public void Daily_and_weekly_missions_end_when_the_game_day_turns(int type, string now, string end, string text)
    {
        // The day turns at 04:00 Japanese time, the week on Monday at that hour; August 3 is a
        // Monday. Minutes are rounded up, so 59 seconds read as 01分, but hours down, so 23:59:59
        // reads as 23時間.
        MasterDataStore.Instance.Put(new _SD_MissionMaster { ID = 1, mission_type = type });
        ServerClock.Instance.SetTime(DateTimeOffset.Parse(now).ToUnixTimeSeconds(), ServerClockKind.NORMAL);
        MissionData.RefreshMenuTime = DateTimeOffset.Parse(now);

        var mission = new MissionData(new PlayerMissionStatus(1, 0, 0, 0, 0));

        Assert.Equal(DateTimeOffset.Parse(end), mission.ReceiveLimit);
        Assert.Equal(text, mission.GetReceiveLimitText());
    }

    [Fact]
    public void Only_rewards_that_have_come_to_wait_are_news()
    {
        Dictionary<int, PlayerMissionStatus> States(params int[] states) => states.Index().ToDictionary(x => x.Index, x => Status(x.Index, x.Item));

        // Ids start at 0 here. 1, 3 and 4 come to wait from open, received and no record; 0 was
        // waiting already, and 2 was received at once.
        Assert.Equal([1, 3, 4], MissionClearChecker.Calc(States(RewardWaits, Open, Open, Received), States(RewardWaits, RewardWaits, Received, RewardWaits, RewardWaits)));
    }

    /// <summary>Ids from 1 on.</summary>
    private static void Put(int[] before)
    {
        MasterDataStore.Instance.Put(before.Select((id, place) => new _SD_MissionMaster { ID = place + 1, display_flg_id = id, guide_display_order = place + 1 }));
        MasterDataStore.Instance.ReplaceMissionTable(0);
    }

    private static void Receive(int[] states) => Run(PlayerDataStore.DataStore.UpdatePlayerData(
        new GetPlayerRequest(mission: true), new GetPlayerResult(player_missions: [.. states.Select((state, place) => Status(place + 1, state))])));

    private static PlayerMissionStatus Status(int id, int state) => new(id, 0, state, 0, 0);
}
