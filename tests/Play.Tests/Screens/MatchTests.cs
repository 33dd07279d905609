using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public sealed class MatchTests
{
    [Fact]
    public void Who_finds_nobody_plays_the_computer() => ScreenHere.Play(
        static _ => { },
        static screens => screens.CreateMenu<OutGame_MatchTop>(),
        "shot match/top.png",
        "tap Button_rank", "wait Button_go", "shot match/party.png",
        "tap Button_go", "wait vs", "sleep 2", "shot match/start.png",
        "wait Match_MainScene", "sleep 9", "shot match/battle1.png", "sleep 20", "shot match/battle2.png", "sleep 20", "shot match/battle3.png");
}
