using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class MissionTests
{
    private const int Login = 201, FirstQuest = 101;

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

    /// <summary>It comes by itself, while the player looks for the way on.</summary>
    [Fact]
    public void News_of_missions_cover_no_button_at_home() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        var home = Scenes.Find<OutGame_Home>()!;
        ScreenHere.Account(static account => account.Missions.Set(account.Missions.Find(FirstQuest)! with { progress_state = 1 }));
        Assert.True(await AccountService.EnterAsync());
        home.Show();
        await Look<MissionNotice_Clear>("cleared");
        await Look<MissionNotice_Next>("next");

        async Task Look<T>(string picture) where T : MissionNotice_Base
        {
            await Delay.Until(static () => Scenes.Find<T>() != null);
            await GameHere.Run("sleep 0.5", $"shot artifacts/screens/missions_{picture}.png");
            var notice = Scenes.Find<T>()!.Object.AreaOnScreen();
            Assert.All(home.AllBelow<Button>(), button => Assert.False(button.Object.AreaOnScreen().Overlaps(notice), button.Object.Path));
        }
    });

    /// <summary>Whoever hears that he has cleared one goes to fetch the reward.</summary>
    [Fact]
    public void The_next_mission_is_not_told_over_the_rewards_of_others() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        ScreenHere.Account(static account => account.Missions.Set(account.Missions.Find(FirstQuest)! with { progress_state = 1 }));
        Assert.True(await AccountService.EnterAsync());
        Scenes.Find<OutGame_Home>()!.Show();
        await Delay.Until(static () => Scenes.Find<MissionNotice_Clear>() != null);
        await GameHere.Run("tap Button_mission", "wait Button_all", "sleep 3");
        Assert.Null(Scenes.Find<MissionNotice_Next>());
    });
}
