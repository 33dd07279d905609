using Orvel.Game;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class MissionTests
{
    private const int Login = 201;

    [Fact]
    public void Rewards_are_received_one_by_one_and_all_at_once() => ScreenHere.Play(
        static account => account.Store(KnownItem.Coin, 100),
        static async screens =>
        {
            screens.CreateMenu<OutGame_MissionUI>();
            await GameHere.Run("wait Button_all", "sleep 1", "shot artifacts/screens/missions.png", "tap うけとる", "wait OK", "sleep 1", "shot artifacts/screens/missions_one.png",
                "tap OK", "sleep 1", "shot artifacts/screens/missions_received.png",
                "tap Button_guide", "sleep 1", "shot artifacts/screens/missions_guide.png", "tap Button_event", "sleep 1", "shot artifacts/screens/missions_event.png",
                "tap Button_all", "wait OK", "sleep 1", "shot artifacts/screens/missions_all.png", "tap OK", "sleep 1", "shot artifacts/screens/missions_done.png");
            ScreenHere.Account(static account => Assert.DoesNotContain(account.Missions, static mission => mission.progress_state == 1));
            Assert.False(MissionData.CreateDatas([MasterDataStore.Instance.GetMissionMaster_FromID(Login)!]).Single().IsFirstView);
        });
}
