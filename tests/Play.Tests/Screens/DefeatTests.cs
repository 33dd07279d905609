using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public class DefeatTests
{
    /// <summary>The newcomers are far too weak for the quest.</summary>
    [Fact]
    public void A_hint_after_a_defeat_leads_to_what_would_help() => ScreenHere.Play(
        static account => { },
        static async screens =>
        {
            QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(401)!);
            await GameHere.Run("tap まいにち学び舎・上級", "wait Button_sortie", "sleep 1", "tap Button_sortie");
            await Delay.Until(static () => Scenes.Find<OrvelBattleMain>() is { } battle && battle.CanUseSkillorSupport());
            Scenes.Find<OrvelBattleMain>()!.uiController.SetGameOver();
            await GameHere.Run("sleep 3", "tap 540 960", "wait 積み手のヒント", "sleep 1", "shot artifacts/screens/defeat_hint.png",
                "tap いく", "wait Menu_BuildUpCharacterSelect 30", "sleep 1", "shot artifacts/screens/defeat_growth.png", "key Back", "wait まいにち学び舎・上級");
        });
}
