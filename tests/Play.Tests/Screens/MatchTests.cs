using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public sealed class MatchTests
{
    private static readonly string[] Drop = ["drag 404 700 404 1000 0.1", "sleep 6"];

    [Fact]
    public void Who_finds_nobody_plays_the_computer() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run(["wait Button_rank", "sleep 1", "shot match/top.png", "tap Button_rank", "wait Button_go", "tap Button_go", "wait Match_MainScene", "sleep 9", "shot match/battle1.png",
            .. Drop, "shot match/battle2.png", .. Drop, .. Drop]);
        for (var i = 0; i < 12; i++)
            await GameHere.Run(["sleep 0.4", $"shot match/attack{i}.png"]);
        var battle = Scenes.Find<MatchPlayOrvelBattleMain>()!;
        battle.opponentOrvelBattleMain!.PartyMembersManagerObj.DamageHP(1000000, PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        battle.opponentOrvelBattleMain.ShowGameOverIfHp0();
        for (var i = 0; i < 8; i++)
            await GameHere.Run(["sleep 0.8", $"shot match/end{i}.png"]);
        await GameHere.Run(["tap 540 300", "sleep 2", "shot match/end8.png", "tap 540 300", "wait Menu_MatchTop 20", "sleep 1", "shot match/back.png"]);
    });
}
