using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

internal static class EnemyLessons
{
    /// <summary>After the next drop the enemy does this, and then again after so many turns.</summary>
    public static void Learn(this EnemyManager enemy, int skill, int pause)
    {
        var data = enemy.GetEnemyData;
        (data.action_group, data.action_id, data.action_turn, data.next_action) = (0, Always(skill), Always(pause), Always(1));
        enemy.SetTurnNum(1);

        int[] Always(int value) => [.. Enumerable.Repeat(value, enemy.attackCount + 1)];
    }
}
