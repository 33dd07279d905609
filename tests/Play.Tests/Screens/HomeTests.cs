using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class HomeTests
{
    private const string Pictures = "artifacts/screens/home_";

    /// <summary>Nobody but the call itself says that something has changed.</summary>
    [Fact]
    public void Home_and_header_show_at_once_what_a_call_has_changed() => ScreenHere.Play(
        Veteran.Arrange,
        static async screens =>
        {
            ScreenHere.Account(static account => account.Store(KnownItem.Coin, 1234 - account.Held(KnownItem.Coin)));
            await Endpoints.UpdateClubApi.SendAsync(new UpdateClubRequest(1), null, ApiRequestHandling.ALL);
            await Endpoints.UpdatePlayerApi.SendAsync(new UpdatePlayerRequest(player_name: "あたらしい名前"), null, ApiRequestHandling.ALL);
            await GameHere.Run("wait flag/touch", "sleep 0.5", $"shot {Pictures}changed.png");
            Assert.All(["あたらしい名前", "1,234"], static text => Assert.Contains(text, ScreenReader.Describe()));
        });
}
