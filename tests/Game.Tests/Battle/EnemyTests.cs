/*
 * Checks the enemies' side of a battle: when and how hard they strike, what their wind and
 * gathered blows do, how waves and bosses end, and that their effects report back. Some tests call
 * the battle's controllers directly to see a single step, others play whole turns through drops.
 * Those that need the boss begin its quest and beat wave after wave until it stands there. Where
 * blows are compared exactly, chance is switched off first.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.InGame.EnemyDisturbEffectManager;
using static Orvel.InGame.FieldStatusManager.FieldStatus;

namespace Orvel.Game.Tests.Battle;

/// <summary>Enemies act in their turn, disturb, and go.</summary>
public sealed class EnemyTests : FightersTest
{
    private const int Wind = 20, Minion = 1101010;

    [Fact]
    public void Enemies_strike_when_their_count_has_run_down()
    {
        Enemy.RecoverHP(int.MaxValue);
        // Each start of the enemy's attack takes one off the count. Until it has run down, the
        // party must not have been hurt. The damage of the last pass may land later, so it is
        // awaited after the loop.
        for (var turnsLeft = Enemy.GetTurnNum(); turnsLeft > 0; turnsLeft--)
        {
            Assert.Equal((turnsLeft, 0), (Enemy.GetTurnNum(), Party.totalDamageReceived));
            Battle.Start(Battle.enemyActionController.EnemyAttackStart());
            WaitFor(() => Enemy.GetTurnNum() < turnsLeft && !Battle.isWaitingForDamageDealt);
        }
        WaitFor(() => Party.totalDamageReceived > 0);
    }

    /// <summary>By as much as the screen of the trial says.</summary>
    [Fact]
    public void Enemies_of_the_trial_grow_with_every_round()
    {
        const int Round = 2;
        var masters = MasterDataStore.Instance;
        var floor = masters.GetQuestData(masters.GetAllTrialQuestMaster()[0].quest_master_id)!;
        // The first meeting is in round 0 and gives the base for the other. Each one begins anew.
        var ((hp, blow), later) = (Meet(0), Meet(Round));
        var scale = masters.GetTrialEnemyScaleRate(floor.quest_area_id, Round);
        // Without growth the two comparisons below would hold for enemies that never change.
        Assert.True(scale > 1);
        Assert.Equal(scale, later.Hp / hp, 0.01f);
        Assert.Equal(scale, later.Blow / blow, 0.01f);

        (float Hp, float Blow) Meet(int round)
        {
            // The order matters: the player's data is renewed, then told the round, and only then
            // does the battle begin and set up its enemies by it.
            Renew();
            Run(PlayerDataStore.DataStore.UpdatePlayerData(new GetPlayerRequest(quest_status: true), new GetPlayerResult(
                quest_area_statuses: [], quest_statuses: [], quest_mission_statuses: [], player_trial_statuses: [new(floor.quest_area_id, 0, 0, round)], player_trial_walk_reward_statuses: [], player_trial_quest_statuses: [])));
            Begin(floor.ID);
            Battle.isDamageCalcRandom = false;
            return (Enemy.GetMaxHP(), BlowNow());
        }
    }

    [Fact]
    public void Wind_blows_for_three_turns()
    {
        Suffer(Wind);
        var turns = 0;
        // Counts the drops until the wind has no sideways force left. Recovering after each keeps
        // the party from being beaten before that.
        for (; Statuses.GetCrossWind_ForcePower().X != 0; turns++)
        {
            Drop();
            Recover();
        }
        Assert.Equal(3, turns);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Auto_mode_drops_the_block_where_it_hangs_in_any_wind(int side)
    {
        // The side is that of both the wind and the expected landing. For side 1 the block has to
        // come down between 0.12 and 0.32.
        var wind = Place(FIELDSTATUS_CROSS_WIND, 1, EffectTarget.CHARAALL);
        (wind.WindForce, wind.SettedPosition) = (520, new Vector2(side, 0));
        // Kept before auto mode starts, since the field holds another block after the drop.
        var held = Blocks.GeneOrvelObject!;
        Battle.uiController.SetAutoMode(true);
        WaitFor(() => held.isHitGround);
        Assert.Equal(0.22f * side, held.Object.WorldPosition.X, tolerance: 0.1f);
    }

    /// <summary>With nobody to choose between, the whole screen belongs to the block.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(250)]
    public void The_held_block_is_turned_also_before_a_boss(float above)
    {
        Begin(BossQuest);
        while (!Battle.EnemysManagerObj.isBossWave())
            BeatWave();
        var held = Blocks.GeneOrvelObject!;
        // The touch is on the middle of the block's first cell, or well away from it. The angle
        // must be read before the touch, which turns the block.
        var (angle, cell) = (held.Object.WorldAngle, Battle.mainCamera.ToScreen(held.Object.WorldPosition + held.hexCenterList[0]) + new Vector2(0, above));
        TouchSource.Begin(0, cell);
        TouchSource.End(0, cell);
        Frames(3);
        // One tap turns the block by 30 degrees and, wherever it was, must not pick out an enemy.
        Assert.Equal((-1, angle - 30), (Battle.targetedEnemy, MathF.Round(held.Object.WorldAngle)));
    }

    [Fact]
    public void Minions_leave_with_their_boss()
    {
        Begin(BossQuest);
        while (!Battle.EnemysManagerObj.isBossWave())
            BeatWave();
        // Boss and minion make two. Only the boss is beaten below, and the wave must count as won
        // without waiting for the minion to leave.
        Battle.EnemysManagerObj.SummonEnemy(Minion, null);
        WaitFor(() => Battle.EnemysManagerObj.GetEnemyAliveCount() == 2);
        Enemy.DamageHP(int.MaxValue);
        Assert.True(Battle.EnemysManagerObj.IsDefeatLastWave());
        WaitFor(() => Battle.EnemysManagerObj.GetEnemyAliveCount() == 0 && !Battle.EnemysManagerObj.IsBossFinishing);
    }

    /// <summary>
    /// The first number is the damage that breaks the gathering off, the second how many usual
    /// blows are added if it isn't.
    /// </summary>
    [Theory]
    [InlineData(1000000, 3)]
    [InlineData(50, 0)]
    public void Gathered_blows_come_unless_they_are_broken_off(int needed, int strength)
    {
        Begin(FirstQuest + 30, level: 1);
        Battle.isDamageCalcRandom = false;
        var usual = BlowNow();
        var effect = new _SD_EnemyGimmick_SkillEffectMaster { effect_type = enemygimmick_skilleffectmaster_effecttype_DEFINE.CHARGE_ATTACK, skilleffect_target = EffectTarget.SELF, extend_turn = 1 };
        // A value of 30000 adds three blows to the usual one, four in all. The 50 damage dealt
        // next is far from a million, but just enough to reach a limit of 50, and then only the
        // usual blow is left. The tolerance is zero in that case.
        Battle.EnemyGimmickLogicManager.GetLogic(effect.effect_type)
            .SetDisturbStatusForEnemy(new EnemySkillEffect(effect, [new() { value = 30000 }, new() { value = needed }], 0), Enemy, new EnemyAction());
        Enemy.DamageHP(50);
        Drop();
        Assert.Equal(usual * (1 + strength), Party.totalDamageReceived, tolerance: strength);
    }

    [Fact]
    public void Every_armed_blow_lands_at_once()
    {
        var action = new EnemyAction();
        foreach (var damage in (float[])[10, 20])
            Battle.enemyActionController.SetDisturbDirectDamageSetting(action, damage, AttackDamageText.DAMAGETYPE_NORMAL, isFear: false);
        Assert.True(Battle.isWaitingForDamageDealt);
        // The first call lands both blows, 10 and 20. The second finds nothing left to land, so
        // the sum stays at 30.
        Battle.enemyActionController.PlayerDamageEffectPlay();
        Battle.enemyActionController.PlayerDamageEffectPlay();
        Assert.Equal(30, Party.totalDamageReceived);
        WaitFor(() => !Battle.isWaitingForDamageDealt);
    }

    /// <summary>Whoever waits for a disturbance is told of its end, even if nothing can be seen of it or its show is cut short.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_disturbance_ends(bool isCutShort)
    {
        List<EnemyDisturb> over = [];
        foreach (var kind in Enum.GetValues<EnemyDisturb>())
        {
            // Every kind is started before any is awaited, so they run side by side. A show
            // destroyed right after its start must still call back.
            var show = Battle.uimanager.EnemyDisturbEffectManager.Play(kind, isOneShot: true, () => over.Add(kind));
            if (isCutShort)
                show.Object.Destroy();
        }
        WaitFor(() => over.Count == Enum.GetValues<EnemyDisturb>().Length);
    }

    /// <summary>A picture that the manager's prefab doesn't name stays away without a word.</summary>
    [Theory]
    [InlineData("All")]
    [InlineData("Single")]
    public void Every_ailment_is_seen_on_its_way_to_the_party(string whom)
    {
        string[] ailments = ["SkillBan", "Debuff", "Poison", "Sleep", "Cursed", "Paralyzed", "Frightened", "Nihility", "Confused", "Feeble", "Bleeding", "Electric"];
        // The names must exist in the enum, or parsing throws. Something drawable below the show
        // is enough, whatever it looks like.
        foreach (var kind in ailments.Select(x => Enum.Parse<EnemyDisturb>($"{x}_{whom}")))
            Assert.True(Battle.uimanager.EnemyDisturbEffectManager.Play(kind, isOneShot: true, null).Below<Drawable>() != null, $"Nothing is seen of {kind}.");
    }

    /// <summary>
    /// Beats all that are alive and drops a block, which brings on the next wave. The check at the
    /// end also keeps the callers' loops from running on forever if no wave follows.
    /// </summary>
    private void BeatWave()
    {
        var wave = Battle.EnemysManagerObj.NowWaveCount();
        foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.DamageHP(int.MaxValue);
        Drop();
        Assert.Equal(wave + 1, Battle.EnemysManagerObj.NowWaveCount());
    }
}
