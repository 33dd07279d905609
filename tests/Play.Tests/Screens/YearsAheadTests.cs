/*
 * Starts the game with its clock between 1 and 1826 days (5 * 365 + 1) ahead and visits home,
 * missions, shop, gacha and events. Look does the work at each stop: it runs the steps, takes a
 * picture and searches the text on the screen for words that must not be there. At the end the
 * lists behind the screens are asked directly.
 */
using Orvel.Engine;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public class YearsAheadTests
{
    /// <summary>With a clock that is ahead every list has something to show, and nothing claims to be over.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(31)]
    [InlineData(365)]
    [InlineData(5 * 365 + 1)]
    public void The_game_still_makes_sense(int days) => ScreenHere.Play(
        Veteran.Arrange,
        async screens =>
        {
            await Look("home", "wait Button_mission");
            screens.CreateMenu<OutGame_MissionUI>();
            foreach (var tab in (string[])["Button_guide", "Button_event", "Button_daily"])
                await Look(tab, "wait Button_all", $"tap {tab}");
            screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableEventExchangePage(3));
            await Look("shop", "wait 流れ星ひろい");
            screens.CreateMenu<OutGame_GachaTop>();
            await Look("gacha", "tap OK", "wait Button_detail");
            screens.CreateMenu<OutGame_QuestArea>(static areas => areas.SetData(QuestCategory_DEF.EVENT));
            await Look("events", "wait 流れ星の夜");
            Assert.True(OpenGachas.List().Length >= 2);
            // Assert.All passes on an empty list, so this speaks of the goods of the shops there
            // are, not of their number.
            Assert.All([.. Shop.Standing(), .. Shop.Limited()], static shop => Assert.NotEmpty(shop.Goods()));

            async Task Look(string name, params string[] steps)
            {
                // The picture carries the days and the name, so the four cases do not overwrite
                // one another.
                await GameHere.Run([.. steps, "sleep 1", $"shot artifacts/screens/ahead_{days}_{name}.png"]);
                var shown = ScreenReader.Describe();
                foreach (var word in (string[])["終了", "ありません", "12/31"])
                    Assert.DoesNotContain(word, shown);
            }
        },
        ahead: TimeSpan.FromDays(days));
}
