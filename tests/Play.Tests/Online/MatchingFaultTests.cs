/*
 * Lets an opponent fail between being found and the start of the match, and checks that the
 * player's search goes on or can be left. The simulated rival is led by hand through Search,
 * Enter, Introduce and Prepare, so that a test can stop him after any of them; Meet brings a
 * second rival all the way. Play opens the match menu with rooms at hand but no rival, who is
 * joined by each test itself.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests;

/// <summary>An opponent who was found does not come, or goes again, before the match has begun.</summary>
public sealed class MatchingFaultTests
{
    /// <summary>
    /// The order matters: the test compares with &gt; and lets the deserter take every step that
    /// lies before the chosen one.
    /// </summary>
    public enum Step
    {
        BeforeTheRoom,
        BeforeTheIntroduction,
        BeforeTheMatchIsPrepared,
        BeforeBothAreReady,
    }

    /// <summary>Each time a new search begins, and the one after that leads into a battle.</summary>
    [Theory]
    [InlineData(Step.BeforeTheRoom)]
    [InlineData(Step.BeforeTheIntroduction)]
    [InlineData(Step.BeforeTheMatchIsPrepared)]
    [InlineData(Step.BeforeBothAreReady)]
    public void Whoever_goes_makes_room_for_another_one(Step step) => Play(async rooms =>
    {
        using (var deserter = await Rival.Join(rooms))
        {
            await GameHere.Run("tap Button_rank", "tap Button_go");
            await deserter.Search();
            if (step > Step.BeforeTheRoom)
                await deserter.Enter();
            if (step > Step.BeforeTheIntroduction)
                deserter.Introduce();
            if (step > Step.BeforeTheMatchIsPrepared)
            {
                // He can prepare the match only when the player is in the room too.
                await Delay.Until(() => deserter.Client.HasCompany);
                await deserter.Prepare();
            }
            // The deserter stays idle for a while and leaves for good at the end of this block,
            // before the next rival joins.
            await Delay.RealSeconds(4);
            await GameHere.Run("gone Button_abort");
        }
        using var rival = await Rival.Join(rooms);
        await rival.Meet(isGameFirst: false);
        await GameHere.Run("wait Menu_MatchStart 30", "wait ライバル");
    });

    /// <summary>Once he is in the room there is no way back, so who is being asked whether he wants to stop answers first.</summary>
    [Fact]
    public void Nobody_meets_an_opponent_while_he_thinks_of_stopping() => Play(static async rooms =>
    {
        using var rival = await Rival.Join(rooms);
        await GameHere.Run("tap Button_rank", "tap Button_go", "tap Button_abort", "wait Dialog_AbortMatchingConfirm");
        await rival.Search();
        await Delay.RealSeconds(3);
        // The rival is searching already, yet the open question keeps the player out of the room.
        // The first Back closes it and lets him in; the second must not open it again.
        Assert.False(RoomNetwork.Client.InRoom);
        await GameHere.Run("key Back");
        await Delay.Until(static () => RoomNetwork.Client.InRoom);
        await GameHere.Run("key Back", "sleep 1");
        Assert.Empty(ScreenReader.Find("Dialog_AbortMatchingConfirm"));
    });

    [Fact]
    public void What_the_server_refuses_can_be_tried_again_or_left() => Play(static async rooms =>
    {
        using var rival = await Rival.Join(rooms);
        await GameHere.Run("tap Button_rank", "tap Button_go");
        await rival.Search();
        await Delay.Until(static () => RoomNetwork.Client.InRoom);
        await rival.Enter();
        // Formation 99 is what the server refuses here. Leaving afterwards also has to end the
        // connection.
        rival.Introduce(formation: 99);
        await GameHere.Run("wait 対戦の準備が、できませんでした。 20", "shot artifacts/match/refused.png", "tap やめる", "wait Menu_FormationMatch 20");
        Assert.False(RoomNetwork.Client.IsConnected);
    });

    private static void Play(Func<RoomsHere, Task> steps) => ScreenHere.Play(static _ => { }, async screens =>
    {
        using var rooms = new RoomsHere();
        screens.CreateMenu<OutGame_MatchTop>();
        await steps(rooms);
    });
}
