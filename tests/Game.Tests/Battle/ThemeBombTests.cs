/*
 * Throws bombs with a task at the party and checks when they explode, what they count, how many
 * can lie there and when they vanish. Throw sets a bomb through the same gimmick logic that serves
 * enemies and waits until it is on the field. DamageOfCount then plays the step between the
 * party's turn and the enemies' and answers the hit points lost.
 */
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Bombs that set a task.</summary>
public sealed class ThemeBombTests : FightersTest
{
    private const int Goal = 2, Damage = 100, Fit = TrickPlayController.TRICKTYPE_FIT, Balance = TrickPlayController.TRICKTYPE_BALANCE;

    /// <summary>Tricks are counted by their kind; what is missing costs hit points when the turns are over.</summary>
    [Theory]
    [InlineData(BombType.FitCount, Fit, Fit, 0)]
    [InlineData(BombType.FitCount, Fit, Balance, Damage)]
    [InlineData(BombType.TrickCount, Fit, Balance, 0)]
    public void A_bomb_explodes_unless_its_task_is_done(BombType type, int first, int second, int damage)
    {
        // With one turn left, the next count decides: two tricks of the right kind reach the goal
        // of 2, while one Fit and one Balance leave FitCount at 1 and cost 100.
        Throw(type, turns: 1);
        foreach (var trick in (int[])[first, second])
            Battle.trickPlayControllerObj.AddTrickCount(trick);
        Assert.Equal(damage, DamageOfCount());
        Assert.Empty(Scenes.FindAll<ThemeBomb>());
    }

    /// <summary>One by a skill that hurts once more, and one for each line that is passed.</summary>
    [Fact]
    public void Every_strike_counts()
    {
        const int StrikesAndHurts = 10400300;
        Begin(characters: [StrikesAndHurts]);
        // The goal is out of reach and nine turns are left, so the bombs are still there when
        // their counts are read.
        foreach (var type in (BombType[])[BombType.SkillAttackCount, BombType.LineAttackCount, BombType.AttackDamage])
            Throw(type, turns: 9, goal: int.MaxValue);
        var (bombs, lost) = (Statuses.CollectFieldStatus(FieldStatusManager.FieldStatus.FIELDSTATUS_THEME_BOMB), 0);
        Enemy.OnDamageHpEvent += damage => lost += damage;
        Use(Leader);
        Strike(lines: 3);
        // The counts come in the order of throwing: one skill attack, although it hurts once more,
        // then three lines, then all the hit points the enemy lost to both.
        Assert.Equal([1, 3, lost], bombs.Select(static x => x.TaskDone));
    }

    [Fact]
    public void A_fourth_bomb_pushes_the_first_one_out()
    {
        for (var i = 0; i < 4; i++)
            Throw(BombType.TrickCount, turns: 1);
        WaitFor(static () => Scenes.FindAll<ThemeBomb>().Count == 3);
        // Three bombs at 100 each make 300; the one pushed out costs nothing.
        Assert.Equal(3 * Damage, DamageOfCount());
    }

    [Fact]
    public void Bombs_go_with_their_wave()
    {
        Throw(BombType.TrickCount, turns: 1);
        // The wave is cleared before the turns are counted, so the unfinished bomb must do no
        // harm.
        Statuses.WaveClearRemoveFieldStatus();
        Assert.Equal(0, DamageOfCount());
        Assert.Empty(Scenes.FindAll<ThemeBomb>());
    }

    /// <summary>Between the party's turn and the enemies'.</summary>
    private int DamageOfCount()
    {
        var before = Party.GetNowHP();
        // The turns have to be counted down before the bombs are updated, as the update acts on
        // those that have run out.
        Statuses.ActivateAfterPlayerAndBeforeEnemyTurnSkill();
        var update = Statuses.ThemeBombManager.UpdateAllBombsAsync();
        WaitFor(() => update.IsCompleted);
        // The hit points are read only when no bomb is left on the screen; a bomb with turns
        // remaining would keep this waiting.
        WaitFor(static () => Scenes.FindAll<ThemeBomb>().Count == 0);
        return before - Party.GetNowHP();
    }

    private void Throw(BombType type, int turns, int goal = Goal)
    {
        var effect = new _SD_EnemyGimmick_SkillEffectMaster { effect_type = enemygimmick_skilleffectmaster_effecttype_DEFINE.THEME_BOMB, skilleffect_target = EffectTarget.CHARAALL, extend_turn = turns };
        // The bombs already there are remembered because their number need not grow: a fourth one
        // pushes out the first.
        var known = Scenes.FindAll<ThemeBomb>();
        Battle.EnemyGimmickLogicManager.GetLogic(effect.effect_type)
            .SetDisturbStatusForEnemy(new EnemySkillEffect(effect, [new() { rate_type = FieldStatusManager.FlatRate, value = Damage }, new() { value = (int)type }, new() { value = goal }], 0), Enemy, new EnemyAction());
        WaitFor(() => Scenes.FindAll<ThemeBomb>().Exists(x => !known.Contains(x)) && !Battle.enemyActionController.IsWaitingForDisturbSetting);
    }
}
