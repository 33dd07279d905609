/*
 * Measures frame times and memory in a boss battle with a high tower. Run first brings the battle
 * there without a window loop: BeatWave clears the waves before the boss, and Drop piles up blocks
 * while keeping everybody alive. Then the party's skills and the boss's disturbances are shown in
 * the window, each as a separate stretch of frame statistics. The setup must come first, as
 * FrameStatistics is shared and restarted just before each stretch.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;

namespace Orvel.Benchmarks;

/// <summary>The busiest moments of a battle: the party uses its skills on a boss beside a high structure, and the boss does all it can at once.</summary>
internal sealed class BattleBenchmark : IBenchmark
{
    private const int BossQuest = 11000060, Level = 20, Blocks = 60, Endurance = 1000;

    public string Name => "battle";

    public IEnumerable<Measurement> Run()
    {
        HeadlessBattle.LoadMasters(Endurance);
        BattleHere.Prepare();
        using var window = new GameWindow("Orvel", 608);
        var battle = HeadlessBattle.Begin(BossQuest, Level);
        while (!battle.EnemysManagerObj.isBossWave())
            BeatWave(battle);
        // The structure must stand at its full size before anything is measured.
        while (battle.blockController.SpawnorvelObjects.Count < Blocks)
            Drop(battle);
        // The first member's skill is played before the statistics restart, so its frames don't
        // count.
        UseSkill(window, battle, member: 0);
        FrameStatistics.Restart();
        for (var i = 1; i < battle.PartyMembersManagerObj.partyCharas.Count; i++)
            UseSkill(window, battle, i);
        yield return new Measurement("median frame while skills are used", FrameStatistics.Percentile(0.5), "ms", 15);
        yield return new Measurement("99th percentile", FrameStatistics.Percentile(0.99), "ms", 30);

        FrameStatistics.Restart();
        // The task goes on while the window runs its frames, and it ends only some seconds after
        // the disturbances are set, so the median covers their effect too.
        var disturbing = BossMoments.DisturbAll(battle);
        window.Run(() => !disturbing.IsCompleted);
        yield return new Measurement("median frame among all disturbances", FrameStatistics.Percentile(0.5), "ms", 15);
        yield return new Measurement("99th percentile", FrameStatistics.Percentile(0.99), "ms", 30);
        yield return new Measurement("memory", Environment.WorkingSet / 1024.0 / 1024, "MB", 600);
    }

    /// <summary>
    /// The blow alone doesn't end the turn; the block dropped after it lets the battle move on to
    /// the next wave.
    /// </summary>
    private static void BeatWave(OrvelBattleMain battle)
    {
        foreach (var enemy in battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.DamageHP(int.MaxValue);
        Drop(battle);
    }

    /// <summary>Lays one more block on the structure, which may not fall, as the fighters may not.</summary>
    private static void Drop(OrvelBattleMain battle)
    {
        var held = battle.blockController.GeneOrvelObject!;
        // The places go round -1, 0 and 1 with the turns, which spreads the tower over three
        // columns.
        held.Object.WorldPosition = new Vector2(battle.TurnCount % 3 - 1, held.Object.WorldPosition.Y);
        battle.OrvelBattleTouchManagerObj.Drop(held);
        battle.WaitForTurn();
        battle.blockController.RockBlockAll(isSettled: false);
        // Full HP after each block keep the battle from ending before the tower is high enough.
        battle.PartyMembersManagerObj.SetHPDirect(battle.PartyMembersManagerObj.GetMaxHP());
        foreach (var enemy in battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.RecoverHP(int.MaxValue);
    }

    private static void UseSkill(GameWindow window, OrvelBattleMain battle, int member)
    {
        var user = battle.PartyMembersManagerObj.partyCharas[member];
        // Charged to its maximum, the skill can be used at once, whatever the turns before have
        // brought.
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        battle.WaitForTurn();
        battle.OnActiveSkillUse(user.manageNum);
        window.Run(() => battle.playerActionController.isSkillPlaying);
    }
}
