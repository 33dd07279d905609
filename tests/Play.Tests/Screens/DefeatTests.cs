/*
 * Checks what the player meets around a lost or abandoned battle: the hint after a defeat, the
 * refusal of another try, and the question whether to give up. Enter opens the quest area and
 * starts a battle; Lose builds on it, forces the defeat and stops at the hint. The tests go on
 * from there with taps and look at the top screen, the server's account or the battle's clock.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class DefeatTests
{
    /// <summary>Both hints of this quest are about growth.</summary>
    [Fact]
    public void A_hint_after_a_defeat_leads_to_what_would_help() => ScreenHere.Play(
        static account => { },
        static async screens =>
        {
            await Lose("まいにち学び舎・中級");
            await GameHere.Run("shot artifacts/screens/defeat_hint.png", "tap いく");
            // Either screen will do, since which of the two growth hints comes up is not fixed
            // here.
            await Delay.Until(static () => MenuController.InstanceOrNone?.TopScreen is OutGame_BuildUpCharacterSelect or OutGame_EquipmentRankUp);
            await GameHere.Run("sleep 1", "shot artifacts/screens/defeat_growth.png", "key Back", "wait まいにち学び舎・中級");
        });

    /// <summary>Only the server knows that the stamina has been used up elsewhere.</summary>
    [Fact]
    public void Who_may_not_play_once_more_reads_why() => ScreenHere.Play(
        static account => { },
        static async screens =>
        {
            await Lose();
            await GameHere.Run("tap OK", "wait いどむ", "sleep 1");
            // Adding the negative of what is held leaves zero: with 30 held, -30 is added. This
            // changes the account behind the game's back, so the refusal has to come from the
            // answer to いどむ.
            ScreenHere.Account(static account => Stamina.Add(account, -Stamina.Held(account)));
            await GameHere.Run("tap いどむ", "wait Dialog_RecoveryStamina_Select 30", "sleep 1", "shot artifacts/screens/defeat_refused.png", "tap とじる", "wait まいにち学び舎・上級");
        });

    [Fact]
    public void No_time_passes_while_the_player_is_asked_whether_he_gives_up() => ScreenHere.Play(
        static account => { },
        static async screens =>
        {
            await Enter();
            await GameHere.Run("tap Button_Menu", "sleep 0.5", "tap あきらめる", "sleep 0.5");
            var display = Scenes.Find<GameUIManager>()!;
            // Read while the question is already open, so that the two seconds of the next script
            // would show up as a difference.
            var time = display.TurnTimeElapseTotal;
            await GameHere.Run("sleep 2", "wait クエストをあきらめますか？");
            Assert.Equal(time, display.TurnTimeElapseTotal);
        });

    private static async Task Lose(string quest = "まいにち学び舎・上級")
    {
        await Enter(quest);
        // The defeat is set directly instead of being fought for, which keeps the test short and
        // independent of how the battle goes.
        Scenes.Find<OrvelBattleMain>()!.uiController.SetGameOver();
        await GameHere.Run("sleep 3", "tap 540 960", "wait 積み手のヒント", "sleep 1");
    }

    private static async Task Enter(string quest = "まいにち学び舎・上級")
    {
        // The area is fixed, so a quest name passed in must be one that area 401 lists.
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(401)!);
        await GameHere.Run($"tap {quest}", "wait Button_sortie", "sleep 1", "tap Button_sortie");
        // The battle object exists before the battle takes commands. Without the second condition
        // a defeat or a tap on the menu could come while it is still starting.
        await Delay.Until(static () => Scenes.Find<OrvelBattleMain>() is { } battle && battle.CanUseSkillorSupport());
    }
}
