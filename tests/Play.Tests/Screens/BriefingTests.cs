using Orvel.Engine;
using Orvel.Game;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class BriefingTests
{
    /// <summary>The player has spent his stamina on another device, say.</summary>
    [Fact]
    public void A_quest_that_the_server_refuses_can_be_begun_after_all() => ScreenHere.Play(
        static account => { },
        static async screens =>
        {
            await GameHere.Run("tap Button_quest", "tap Button_story", "tap そらの落とし物", "tap はじめの一段", "wait Button_sortie");
            ScreenHere.Account(static account => Stamina.Add(account, -Stamina.Held(account)));
            await GameHere.Run("tap Button_sortie", "tap つかう", "tap 回復する", "sleep 1", "shot artifacts/screens/briefing.png", "tap Button_sortie", "tap skipButton", "tap とばす");
            await Delay.Until(static () => Scenes.Active == DefineScene.CONST_INGAME_MAIN);
        });
}
