using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Benchmarks;

/// <summary>Begins battles that nobody sees.</summary>
internal static class HeadlessBattle
{
    /// <summary>Makes the enemies of all battles to come bear so many times what they usually do.</summary>
    public static void LoadMasters(int endurance = 1)
    {
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        foreach (var enemy in MasterDataStore.Instance.Table<_SD_EnemyMaster>().Rows)
            enemy.hp *= endurance;
    }

    public static SoloPlayOrvelBattleMain Begin(int quest, int level) => BattleHere.Begin(quest, BattleParty.AtLevel(level));
}
