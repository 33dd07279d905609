/*
 * Measures how much real time a second of battle costs when nothing is drawn. Run plays six
 * neighbouring quests from start to end, and Play divides the time taken by the seconds that
 * passed on the battle's clock.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;

namespace Orvel.Benchmarks;

/// <summary>Whole battles that nobody sees: they pass at least a hundred times as fast as they would on the screen.</summary>
internal sealed class CourseBenchmark : IBenchmark
{
    private const int FirstQuest = 11000010, Quests = 6, Level = 1, MostTurns = 60;
    /// <summary>
    /// The limit: 10 ms for 1000 ms of battle is a hundred times as fast.
    /// </summary>
    private const double MillisecondsPerSecond = 10;

    public string Name => "course";

    public IEnumerable<Measurement> Run()
    {
        HeadlessBattle.LoadMasters();
        // The last quest, 11000060, is played once with its result thrown away, so that first-time
        // costs such as compiling don't fall on the first measured one.
        Play(FirstQuest + 10 * (Quests - 1));
        for (var quest = FirstQuest; quest < FirstQuest + 10 * Quests; quest += 10)
            yield return Play(quest);
    }

    private static Measurement Play(int quest)
    {
        BattleHere.Prepare();
        var battle = HeadlessBattle.Begin(quest, Level);
        var begun = Clock.Time;
        var all = Measurement.Time("", 0, () =>
        {
            // Sixty turns at most, so a battle that nobody wins ends too.
            while (!battle.isSettled && battle.TurnCount < MostTurns)
                Drop(battle);
        });
        return new Measurement($"a second of quest {quest}, {battle.TurnCount} turns", all.Value / (Clock.Time - begun), "ms", MillisecondsPerSecond);
    }

    private static void Drop(OrvelBattleMain battle)
    {
        var held = battle.blockController.GeneOrvelObject!;
        // The places go round -0.45, 0 and 0.45.
        held.Object.WorldPosition = new Vector2(battle.TurnCount % 3 * 0.45f - 0.45f, held.Object.WorldPosition.Y);
        battle.OrvelBattleTouchManagerObj.Drop(held);
        battle.WaitForTurn();
    }
}
