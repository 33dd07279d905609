/*
 * Checks which action an enemy takes next and how many turns it then waits. An enemy either
 * follows the lists in its own data or, if it has an action group, the rows of that group. Both
 * tests step through the actions with AddTurnNum, without playing any turns.
 */
using Orvel.Masters;
using static Orvel.Masters.EnemyAI_Trigger_DEFINE;

namespace Orvel.Game.Tests.Battle;

/// <summary>Most enemies do one thing after the other; some choose by how the battle stands.</summary>
public sealed class EnemyChoiceTests : FightersTest
{
    private const int Group = 1, Always = 0;

    /// <summary>The first action only opens the battle.</summary>
    [Fact]
    public void Enemies_go_through_their_cycle()
    {
        // The next actions count from 1: the first entry leads to 20, that one to 30, and 30 back
        // to 20.
        var data = Enemy.GetEnemyData;
        (data.action_id, data.action_turn, data.next_action) = ([10, 20, 30], [1, 2, 3], [2, 3, 2]);
        var done = Enumerable.Range(0, 4).Select(_ =>
        {
            Enemy.AddTurnNum();
            return (Enemy.GetSkillData()!.ID, Enemy.GetTurnNum());
        });
        Assert.Equal([(20, 2), (30, 3), (20, 2), (30, 3)], done);
    }

    [Fact]
    public void Enemies_take_the_first_action_whose_condition_holds()
    {
        var blow = Enemy.GetEnemyData.action_id[0];
        // The row with the condition shares its order with ID 2 and is put in last, yet must win
        // once it holds. No row has order 9.
        MasterDataStore.Instance.Put(
            new _SD_EnemyActionMaster { ID = 3, action_group = Group, action_order = 2, trigger = Always, next_action_order = 1, enemy_skill_id = blow, action_turn = 5 },
            new _SD_EnemyActionMaster { ID = 2, action_group = Group, action_order = 1, trigger = Always, next_action_order = 2, enemy_skill_id = blow, action_turn = 4 },
            new _SD_EnemyActionMaster { ID = 1, action_group = Group, action_order = 1, trigger = HP_UNDER, trigger_param = 50, next_action_order = 9, enemy_skill_id = blow, action_turn = 3 });
        MasterDataStore.Instance.GetEnemyData(Enemy.GetEnemyData.ID)!.action_group = Group;
        Begin();

        List<int> turns = [Enemy.GetTurnNum()];
        for (var i = 0; i < 5; i++)
        {
            // Pushes HP just below half. The action of order 2 is still next, so 5 comes once more
            // before the condition gives 3, and then 3 again.
            if (i == 2)
                Enemy.DamageHP(Enemy.GetMaxHP() / 2 + 1);
            Enemy.AddTurnNum();
            turns.Add(Enemy.GetTurnNum());
        }

        Assert.Equal([4, 5, 4, 5, 3, 3], turns);
    }
}
