using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Nobody sells orbs or coins: tells how they are earned, and leads there.</summary>
public static class Earnings
{
    public const string OfOrbs = "オーブは、ミッションのごほうびや\nクエストの 初クリアで もらえます。";

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public static async Task TellOfOrbs()
    {
        if (await Screens.Ask("オーブ", OfOrbs, "とじる", "ミッションへ") == 1)
            Screens.CreateMenu<OutGame_MissionUI>();
    }

    public static async Task TellOfCoins()
    {
        if (await Screens.Ask("マニー", "マニーは、クエストの ごほうびや\nログインボーナスで もらえます。", "とじる", "クエストへ") == 1)
            Screens.CreateMenu<OutGame_QuestArea>();
    }
}
