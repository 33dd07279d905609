/*
 * Plays whole ranked matches against the computer, from the match menu to the result. Each test
 * first sets the account's rank points, then opens OutGame_MatchTop and drives the game with the
 * text steps of GameHere.Run. Between those steps the helpers reach into the running battle
 * through Scenes.Find, so they can be called only after the wait for Match_MainScene. Win ends the
 * match at once, and the waits for the result screens depend on it.
 */
using Orvel.Engine;
using Orvel.InGame;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public sealed class MatchTests
{
    /// <summary>In the highest class, above which there is nothing to count towards.</summary>
    [Fact]
    public void Who_finds_nobody_plays_the_computer_and_gains_points() => ScreenHere.Play(static account =>
    {
        Hoarder.TakeName(account);
        account.RankPoints = 2950;
    }, static async screens =>
    {
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run("tap Button_rank", "tap Button_go", "wait Match_MainScene 60", "wait つぎ 20", "sleep 5", "drag 404 700 404 1000 0.1", "sleep 1", "shot match.png");
        await LookAtTower();
        await ReturnFromBackground();
        Win();
        await GameHere.Run("wait タップしてつぎへ 20", "shot match_result.png", "tap 塔を見る", "tap もどる", "tap 塔を見る", "sleep 1", "shot match_tower.png", "key Back");
        // The 2980pt are the 2950 points set at the start and 30 for the win.
        await GameHere.Run("wait タップしてつぎへ", "sleep 0.3", "key Back", "wait Menu_MatchTop 20", "wait 2980pt");
    });

    /// <summary>It would come up behind whatever he has opened.</summary>
    [Fact]
    public void Whoever_taps_on_below_his_result_still_sees_his_new_class() => ScreenHere.Play(static account => account.RankPoints = 90, static async screens =>
    {
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run("tap Button_rank", "tap Button_go", "wait Match_MainScene 60", "wait つぎ 20");
        Win();
        await GameHere.Run("wait ランクポイント 20", "until rankUp", "tap 370 1700", "sleep 0.5", "again", "sleep 2", "shot match_class.png", "tap 370 1700", "gone rankUp");
    });

    /// <summary>The match goes on meanwhile, and the opponent's tower is there again afterwards.</summary>
    private static async Task LookAtTower()
    {
        await GameHere.Run("tap Button_Menu", "wait ランクマッチ", "shot match_menu.png");
        var opened = ReadTime();
        await GameHere.Run("sleep 3");
        // Three seconds with the menu open must change the clock, or the match has stood still.
        Assert.NotEqual(opened, ReadTime());
        await GameHere.Run("tap 塔を見る", "tap もどる", "tap つづける", "gone つづける");
        Assert.NotNull(Scenes.Find<MatchTower>());

        // First throws when no label begins with 00:, so this works only while the clock shown
        // does.
        static string ReadTime() => Scenes.Find<InGameMenuManager>()!.AllBelow<Label>().First(static x => x.Text.StartsWith("00:", StringComparison.Ordinal)).Text;
    }

    private static void Win()
    {
        var computer = Scenes.Find<MatchPlayOrvelBattleMain>()!.opponentOrvelBattleMain!;
        // The damage has to come first, because ShowGameOverIfHp0 ends the match only for a side
        // without HP.
        computer.PartyMembersManagerObj.DamageHP(1000000, PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        computer.ShowGameOverIfHp0();
    }

    /// <summary>The computer has waited, and there is nothing to warn of.</summary>
    private static async Task ReturnFromBackground()
    {
        var battle = Scenes.Find<MatchPlayOrvelBattleMain>()!;
        battle.ChangeBackgroundStatus(true);
        battle.ChangeBackgroundStatus(false);
        // A warning would need a moment to come up, so the check waits a second.
        await GameHere.Run("sleep 1");
        Assert.False(battle.uimanager.isDialogOpen);
    }
}
