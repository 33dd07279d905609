/*
 * Plays whole battles from a fixed seed and fixed drop places, notes a Turn after each drop and
 * checks how the battle ends. PlayTwice runs Play, calls Renew, runs Play again and demands the
 * same course. Battle then stands at the end of the second run, so what a test asks of it
 * afterwards concerns that run, while the returned course is the first.
 */
namespace Orvel.Game.Tests.Battle;

/// <summary>The same seed and the same drops lead every battle to the same end by the same way.</summary>
public sealed class OutcomeTests : BattleTest
{
    private const int Strong = 60, Weak = 1, MostTurns = 60, TurnLimit = 3;

    /// <summary>Beside the ground: the block is lost, and costs hit points.</summary>
    private const float Beside = 3;

    /// <summary>Sideways from the middle of the ground, taken in turn.</summary>
    private static readonly float[] Steady = [0], Careless = [0, Beside, Beside];

    [Fact]
    public void A_strong_party_wins_wave_by_wave()
    {
        var course = PlayTwice(BossQuest, Strong, Steady);
        // Distinct keeps the order of first appearance, so three waves must give 1, 2, 3. As the
        // wave is noted after the drop, a first wave beaten by the very first block would be
        // missing and fail this.
        Assert.Equal(Enumerable.Range(1, Battle.EnemysManagerObj.wavecountmax), course.Select(static x => x.Wave).Distinct());
        Assert.True(Battle.EnemysManagerObj.IsDefeatLastWave());
        WaitFor(() => Battle.uimanager.isWinUIView);
    }

    [Fact]
    public void Nobody_is_aimed_at_when_a_wave_begins()
    {
        Begin(BossQuest);
        Battle.uiController.OnTargetButtonByEnemyManager(0);
        Assert.Equal(0, Battle.targetedEnemy);
        foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.DamageHP(enemy.GetNowHP());
        Drop();
        // The drop lets the battle move on to wave 2, where the target 0 chosen above must have
        // become -1, for none.
        Assert.Equal((2, -1), (Battle.EnemysManagerObj.NowWaveCount(), Battle.targetedEnemy));
    }

    [Fact]
    public void Lost_blocks_lose_the_battle_which_can_be_taken_up_again()
    {
        var course = PlayTwice(BossQuest, Weak, Careless, continues: 1);
        Assert.Equal(0, course[^1].Hp);
        Assert.Equal(1, Battle.ContinueCount);
        WaitFor(() => Battle.uimanager.isLoseUIView);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_turn_limit_ends_the_battle_as_the_quest_says(int winFlag)
    {
        var quest = MasterDataStore.Instance.GetQuestData(BossQuest)!;
        (quest.limit_turn, quest.limit_turn_win_flag) = (TurnLimit, winFlag);
        PlayTwice(BossQuest, Weak, Steady);
        // TurnCount starts at 0 and does not rise after the deciding turn: with a limit of 3 it
        // ends at 2.
        Assert.Equal(TurnLimit - 1, Battle.TurnCount);
        WaitFor(() => winFlag == 1 ? Battle.uimanager.isWinUIView : Battle.uimanager.isGameOverUIView);
    }

    private List<Turn> PlayTwice(int quest, int level, float[] drops, int continues = 0)
    {
        var first = Play(quest, level, drops, continues);
        Renew();
        // Turn is a record, so the lists are compared value by value, heights included.
        Assert.Equal(first, Play(quest, level, drops, continues));
        return first;
    }

    private List<Turn> Play(int quest, int level, float[] drops, int continues)
    {
        Begin(quest, seed: 2, level);
        var course = new List<Turn>();
        while (!Battle.isSettled && course.Count < MostTurns)
        {
            // Careless gives 0, 3, 3 and then 0 again; a continue does not restart the cycle.
            Drop(drops[course.Count % drops.Length]);
            course.Add(new Turn(Battle.TurnCount, Battle.EnemysManagerObj.NowWaveCount(), Battle.PartyMembersManagerObj.GetNowHP(),
                Battle.EnemysManagerObj.GetEnemyAliveList().Sum(static x => x.GetNowHP()), Blocks.GetOrvelMaxY()));
            // The count goes down only once the battle is settled. The turn is noted before
            // Continue, so a defeat stays in the course with its 0 HP.
            if (Battle.isSettled && continues-- > 0)
                Continue();
        }
        return course;
    }

    private sealed record Turn(int Count, int Wave, int Hp, int EnemyHp, float Height);
}
