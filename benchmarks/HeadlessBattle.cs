using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Benchmarks;

/// <summary>Plays battles that nobody sees.</summary>
internal static class HeadlessBattle
{
    /// <summary>Makes the enemies of all battles to come bear so many times what they usually do.</summary>
    public static void LoadMasters(int endurance = 1)
    {
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        foreach (var enemy in MasterDataStore.Instance.Table<_SD_EnemyMaster>().Rows)
            enemy.hp *= endurance;
    }

    public static SoloPlayOrvelBattleMain Begin(int quest, int level)
    {
        var battle = BattleHere.Open(quest, level);
        WaitForTurn(battle);
        return battle;
    }

    /// <param name="seed">The same one brings the same blocks and the same chance.</param>
    public static SoloPlayOrvelBattleMain Begin(int quest, Formation party, int seed)
    {
        BattleHere.Prepare();
        Clock.Wall = new StoppedWallClock(new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).AddTicks(seed));
        var battle = BattleHere.Open(quest, party);
        WaitForTurn(battle);
        return battle;
    }

    /// <summary>Plays until the player may act, or the battle is over. Lessons are read at once.</summary>
    public static void WaitForTurn(OrvelBattleMain battle)
    {
        do
        {
            HeadlessLoop.Advance();
            battle.ReadLesson();
        }
        while (!battle.isSettled && !battle.IsPlayersTurn() && battle is not CoopOrvelBattleMain { IsGhost: true });
    }
}
