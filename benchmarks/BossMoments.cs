using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Benchmarks;

/// <summary>What bosses do at their worst.</summary>
internal static class BossMoments
{
    private const float TimeToLook = 5;

    /// <summary>Wind, lightning, fog, fans, swinging mines and a row of fireworks.</summary>
    private static readonly int[] HeaviestTricks = [20, 30, 40, 140, 180, 260];

    /// <summary>All disturbances in one turn; then the player looks at it for a while.</summary>
    public static async Task DisturbAll(OrvelBattleMain battle)
    {
        var boss = battle.EnemysManagerObj.GetEnemyAliveList()[0];
        var action = new EnemyAction();
        foreach (var effect in HeaviestTricks.SelectMany(boss.GetSkillEffects))
            battle.EnemyGimmickLogicManager.GetLogic(effect.Data.effect_type).SetDisturbStatusForEnemy(effect, boss, action);
        await Delay.Until(() => !battle.enemyActionController.IsWaitingForDisturbSetting);
        await Delay.Seconds(TimeToLook);
    }
}
