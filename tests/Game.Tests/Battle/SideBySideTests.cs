/*
 * Plays a seeded battle alone, then again with a second battle running beside it, and compares the
 * outcomes as text. The second battle is driven from inside the waiting loop of the first, so both
 * advance over the same frames. At the end the first is destroyed to see that the second takes
 * over as the current battle.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>Versus plays two battles on one screen. Neither notices the other.</summary>
public sealed class SideBySideTests : BattleTest
{
    private const int Turns = 6;

    [Fact]
    public void The_first_of_two_battles_ends_as_it_does_alone()
    {
        Begin(BossQuest, seed: 3);
        Battle.ToggleTimeScale();
        var alone = Play(static () => { });
        Renew();

        // Quest and seed must equal those of the battle played alone, or the two outcomes could
        // not be compared.
        Begin(BossQuest, seed: 3);
        var other = OpenBeside();
        Assert.Equal(alone, Play(() => DropAtOnce(other)));
        Assert.True(other.TurnCount >= Turns / 2, $"The second battle should go on too. It waits for {BattleWaits.Describe(other)}");
        Assert.Contains(other.blockController.SpawnorvelObjects, static x => x.Object.WorldPosition.Y > 0);

        Assert.Same(Battle, DefineNetwork.IngameMainSceneObj);
        // Toggling steps through the time scales, so it is repeated until the flag is back at 0
        // before the battle goes.
        while (Battle.GetTimeScaleFlag() != 0)
            Battle.ToggleTimeScale();
        Battle.Object.Destroy();
        FrameLoop.Advance();
        Assert.Same(other, DefineNetwork.IngameMainSceneObj);
    }

    /// <summary>Answers what has become of the field and of both sides.</summary>
    private string Play(Action beside)
    {
        // A battle that is settled early ends the loop, as no further block could be dropped.
        for (var turn = 0; turn < Turns && !Battle.isSettled; turn++)
        {
            var held = Blocks.GeneOrvelObject!;
            // Turns cycle through x = -0.3, 0 and 0.3, while the height of the held block is kept.
            held.Object.WorldPosition = new Vector2(0.3f * (turn % 3 - 1), held.Object.WorldPosition.Y);
            Battle.OrvelBattleTouchManagerObj.Drop(held);
            WaitFor(() =>
            {
                // The condition is asked again and again while waiting, which gives the second
                // battle its chance to drop a block each time.
                beside();
                return IsPlayersTurn || Battle.isSettled;
            }, 2 * Patience);
        }
        return $"party {Battle.PartyMembersManagerObj.GetNowHP()}, enemies {string.Join(' ', Battle.EnemysManagerObj.EnemyList.Select(static x => x.GetNowHP()))}, "
            + string.Join(' ', Blocks.SpawnorvelObjects.Select(static x => x.Object.WorldPosition));
    }

    private static OrvelBattleMain OpenBeside()
    {
        // The second battle hangs below an object with its own world, so its blocks do not meet
        // those of the first.
        var place = new SceneObject("beside");
        place.Add<OwnWorld>();
        return Prefab.Load("Scenes/MainScene").Make<OrvelBattleMain>(place);
    }

    private static void DropAtOnce(OrvelBattleMain battle)
    {
        // Dropping is tried on every call, so it has to be skipped while the battle still loads,
        // directs its start or is not ready for the player.
        if (battle is { initFinished: true, IsStartDirecting: false } && battle.CanUseSkillorSupport())
            battle.OrvelBattleTouchManagerObj.Drop(battle.blockController.GeneOrvelObject!);
    }
}
