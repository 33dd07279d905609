using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;

namespace Orvel.Play.Tests;

/// <summary>What becomes of a rank match when the other side, the line or the server lets the player down.</summary>
public sealed class MatchFaultTests
{
    private const int Points = 80;

    [Fact]
    public void Who_loses_to_somebody_who_vanishes_reports_the_match_himself() => Play(static async rival =>
    {
        rival.Line.Send(new MatchPlayAttackData(1000000, 0, isGoalTurn: false, isSkill: false, gimmickEffect_id: 0));
        await rival.Hears<ShareGameData_MatchPlayGameOverData>();
        rival.Door.Cut();
        await GameHere.Run("wait タップしてつぎへ 60", "shot artifacts/match/lost.png", "tap 540 300", "wait Menu_MatchTop 20", "wait 60pt");
        Assert.Equal(Points + 30, await rival.Points());
    });

    /// <summary>Two find each other and play until both hold their first blocks; then the test takes over.</summary>
    private static void Play(Func<Rival, Task> steps) => ScreenHere.Play(static account => account.RankPoints = Points, async screens =>
    {
        using var rooms = new RoomsHere();
        using var rival = await Rival.Join(rooms);
        rival.Arrange(static account => account.RankPoints = Points);
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run("tap Button_rank", "tap Button_go");
        await rival.Search();
        await rival.Enter();
        rival.Introduce();
        await Delay.Until(() => rival.Client.HasCompany);
        await rival.Prepare();
        await rival.Hears<ShareGameData_PlayerInfo>();
        rival.Begin();
        await GameHere.Run("wait つぎ 30");
        await steps(rival);
    });
}
