using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public sealed class MatchTests
{
    [Fact]
    public void Who_finds_nobody_plays_the_computer_and_gains_points() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run("tap Button_rank", "tap Button_go", "wait Match_MainScene 60", "wait つぎ 20", "sleep 5", "drag 404 700 404 1000 0.1", "sleep 1", "shot match.png");
        var computer = Scenes.Find<MatchPlayOrvelBattleMain>()!.opponentOrvelBattleMain!;
        computer.PartyMembersManagerObj.DamageHP(1000000, PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        computer.ShowGameOverIfHp0();
        await GameHere.Run("wait タップしてつぎへ 20", "shot match_result.png", "tap 540 300", "wait Menu_MatchTop 20", "wait 30pt");
    });
}
