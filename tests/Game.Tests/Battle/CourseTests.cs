/*
 * Plays battles in full and in special situations: without clips, after a defeat, with skills,
 * with automatic play and at different speeds. Restart builds a new battle with fixed damage. From
 * there a test either only drops blocks until the battle is settled, or uses BeatWave, which first
 * takes all health from the living enemies and then drops one block so that the battle can move
 * on. Party, Enemy, Drop, Strike and the waiting come from the base class; the tests mostly check
 * the state that is left when these calls return.
 */
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Whole battles: whatever happens in them, they go on to their end.</summary>
public sealed class CourseTests : FightersTest
{
    private const int Strong = 60, Weak = 1;

    private EnemysManager Enemies => Battle.EnemysManagerObj;

    /// <summary>Rules wait for moments of clips. These come without the clip too, and where one that goes round tells none.</summary>
    [Theory]
    [InlineData("clip 0")]
    [InlineData("clip 6 loop")]
    public void Ends_without_its_clips(string clip)
    {
        var shipped = Resources.Texts;
        // The texts are swapped before the battle is made, so that it starts with the emptied
        // clips. They are put back even after a failure, because Resources.Texts is static and
        // would reach other tests.
        Resources.Texts = ReplaceClips(shipped, clip);
        try
        {
            Renew();
            Begin(BossQuest, level: Strong);
            PlayToTheEnd();
            Assert.True(Enemies.IsDefeatLastWave());
        }
        finally { Resources.Texts = shipped; }
    }

    [Fact]
    public void Goes_on_after_a_defeat()
    {
        Restart(BossQuest);
        Party.SetHPDirect(1);
        // 99 turns and a break limit out of reach make sure that nothing wears off by itself: what
        // is gone after Continue was taken away by it.
        Place(FieldStatusManager.FieldStatus.FIELDSTATUS_ATTACKDOWN, 1, EffectTarget.CHARAALL, turns: 99);
        Place(FieldStatusManager.FieldStatus.FIELDSTATUS_CHARGE_ATTACK, 3, EffectTarget.SELF, turns: 99).DamageToBreak = int.MaxValue;
        foreach (var member in Party.partyCharas)
            member.badStatusEffectManagerObj.AddEffect(new _SD_BadStatusMaster { effect_turn_num = 99 }, Battle.TurnCount, 1);
        Hurt(int.MaxValue);
        Drop();
        Assert.Equal((true, 0), (Battle.isSettled, Party.GetNowHP()));
        Continue();
        WaitFor(() => IsPlayersTurn);
        Assert.Equal(Party.GetMaxHP(), Party.GetNowHP());
        Assert.All(Party.partyCharas, static x => Assert.Equal((true, false, false), (x.isUseActiveSkill(), x.CheckDebuffStatus(), x.badStatusEffectManagerObj.CheckBadStatus())));
        Assert.False(Enemy.IsChargeAttackActivated);
        BeatEverybody();
        Assert.True(Enemies.IsDefeatLastWave());
    }

    [Fact]
    public void Who_falls_in_the_last_turn_has_not_held_out()
    {
        // One turn is the limit, and the flag makes holding out until then a victory. The party
        // has 1 health and the enemy strikes in this very turn, so both endings meet, and the
        // defeat must be shown.
        var quest = MasterDataStore.Instance.GetQuestData(FirstQuest)!;
        (quest.limit_turn, quest.limit_turn_win_flag) = (1, 1);
        Restart();
        Party.SetHPDirect(1);
        Enemy.SetTurnNum(1);
        Drop();
        Assert.Equal((0, true, false), (Party.GetNowHP(), Battle.uimanager.isLoseUIView, Battle.uimanager.isWinUIView));
    }

    [Fact]
    public void All_waves_can_fall_by_themselves()
    {
        Restart(BossQuest);
        BeatEverybody();
        WaitFor(() => Battle.uimanager.isWinUIView);
    }

    [Fact]
    public void The_boss_may_fall_together_with_the_party()
    {
        Restart(BossQuest);
        while (!Enemies.isBossWave())
            BeatWave();
        foreach (var enemy in Enemies.GetEnemyAliveList())
            enemy.DamageHP(int.MaxValue);
        Hurt(int.MaxValue);
        Drop();
        WaitFor(() => !Enemies.IsBossFinishing);
        // The boss is beaten, but so is the party: no victory may show until the player continues,
        // and then it must come without another block.
        Assert.False(Battle.uimanager.isWinUIView);
        WaitFor(() => !FadeManager.Instance.IsActive_WhiteFade);
        Continue();
        WaitFor(() => Battle.uimanager.isWinUIView);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Skills_end_whomever_they_meet(bool isLastBlow)
    {
        Restart(level: Strong);
        // Leaves the living enemies either with 1 health, so that a skill can fell them, or with
        // none before any skill is used.
        foreach (var enemy in Enemies.GetEnemyAliveList())
            enemy.DamageHP(isLastBlow ? enemy.GetNowHP() - 1 : int.MaxValue);
        foreach (var member in Party.partyCharas.ToArray())
            Use(member);
        if (!Battle.isSettled)
            Drop();
        Assert.True(Enemies.NowWaveCount() == 2 || Battle.isSettled);
    }

    [Fact]
    public void Plays_by_itself_with_skills()
    {
        Restart(level: Weak);
        foreach (var member in Party.partyCharas)
            member.ChargeSkill(int.MaxValue);
        Battle.uiController.SetAutoMode(true);
        WaitFor(() => Battle.isSettled, 20 * Patience);
        Assert.Contains(Party.partyCharas, static x => x.skillUseCount > 0);
    }

    /// <summary>Missions and records go by what the server is told.</summary>
    [Fact]
    public void The_deeds_of_all_waves_are_told()
    {
        Restart(BossQuest, level: Strong);
        var (blocks, tricks, damage) = (0, 0, 0);
        // Keeps its own count of what the battle announces, to compare with the log at the end.
        // Normal attacks and skills are announced by different events, so both add to one sum.
        Battle.trickPlayControllerObj.OnAddTrickCountEvent += _ => tricks++;
        Battle.playerActionController.OnPlayerAttackStartEvent += x => damage += x;
        Battle.playerActionController.OnSkillAttackStartEvent += x => damage += x;
        for (; !Battle.isSettled; blocks++)
        {
            Use(Leader);
            Drop();
        }
        var log = Battle.uimanager.TakeLog();
        Assert.Equal((blocks, tricks, damage, Leader.skillUseCount), (log.max_block, log.trick_count, log.total_damage, log.use_skills!.Sum(static x => x.skill_count)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Tricks_are_credited_whoever_shows_them(bool isCounterShown)
    {
        Restart();
        Scenes.Find<TrickPlayPointViewManager>()!.Object.IsOn = isCounterShown;
        // Seven tricks of 10 points make 70, which must be credited also when the counter is off
        // and shows nothing.
        Battle.uimanager.StartTrickPlayEffectAndCombo([1, 2, 3, 4, 5, 6, 1], [10, 10, 10, 10, 10, 10, 10], Battle.GetTurnActor(), 0, 70);
        WaitFor(() => !Battle.TrickPointEffectPlaying);
        Assert.Equal(70, Battle.trickPlayControllerObj.GetTrickPlayTotalPoint());
    }

    /// <summary>The leader of the last strike sleeps: the next one is not over before it has begun.</summary>
    [Fact]
    public void Every_strike_is_seen_to_its_end()
    {
        Restart();
        Strike();
        foreach (var member in Party.partyCharas.Where(static x => x.isLastAttackDamageStart()).ToArray())
            member.badStatusEffectManagerObj.AddEffect(new _SD_BadStatusMaster { stop_normal_attack = 1, effect_turn_num = 9 }, Battle.TurnCount - 1, 1);
        // The minimum keeps the first start, and overwriting keeps the last end. If no attack
        // began, the difference is hugely negative and the test fails.
        var (begun, over) = (double.MaxValue, 0d);
        Battle.playerActionController.OnPlayerAttackStartEvent += _ => begun = Math.Min(begun, Clock.Time);
        Battle.playerActionController.OnPlayerAttackEndEvent += () => over = Clock.Time;
        Strike(lines: 2);
        Assert.True(over - begun > 0.8);
    }

    [Fact]
    public void One_block_may_pass_several_lines()
    {
        Restart();
        Enemy.RecoverHP(int.MaxValue);
        Strike(lines: 3);
        Assert.Equal(FirstLine + 3 * StepOfLines, Battle.LineManagerObj.GetHeightMeter_Attack());
    }

    /// <summary>To the second line, else the party would not strike for a long time.</summary>
    [Fact]
    public void The_line_comes_down_with_the_tower()
    {
        Restart();
        Enemy.RecoverHP(int.MaxValue);
        Strike(lines: 3);
        foreach (var block in Blocks.SpawnorvelObjects.Where(static x => x is OrvelObject { isSetted: true }))
            block.Object.WorldPosition = new(block.Object.WorldPosition.X, Battle.LineManagerObj.GetZeroMeterHeight());
        Drop(3);
        // Three lines were passed, yet the line returns to one step above the first, not to the
        // first itself.
        Assert.Equal(FirstLine + StepOfLines, Battle.LineManagerObj.GetHeightMeter_Attack());
    }

    [Fact]
    public void Enemies_finish_their_turn_whatever_they_do()
    {
        Restart();
        // Each effect starts with party and enemy healed. A turn count one higher shows that the
        // enemy's turn ended; if the effect settled the battle, a new one is made for the next
        // effect.
        foreach (var effect in EffectTypes())
        {
            Party.SetHPDirect(Party.GetMaxHP());
            Enemy.RecoverHP(int.MaxValue);
            Teach(Enemy, effect);
            Enemy.SetTurnNum(1);
            var turn = Battle.TurnCount;
            Drop();
            if (Battle.isSettled)
                Restart();
            else
                Assert.Equal(turn + 1, Battle.TurnCount);
        }
    }

    /// <summary>The game remembers the speed, so the usual one comes last.</summary>
    [Fact]
    public void The_same_at_every_speed()
    {
        // Each run has the same seed. ToArray plays the three battles once and in this order; a
        // lazy query would play them anew at each look.
        var courses = new[] { 1.5f, 3f, 1f }.Select(speed =>
        {
            Restart(seed: 5);
            while (Battle.fasttimeScale_after != speed)
                Battle.ToggleTimeScale();
            var course = new List<(int, int, int)>();
            while (!Battle.isSettled)
            {
                Drop();
                course.Add((Battle.TurnCount, Party.GetNowHP(), Enemies.GetEnemyAliveList().Sum(static x => x.GetNowHP())));
            }
            return course;
        }).ToArray();
        Assert.Equal(courses[0], courses[1]);
        Assert.Equal(courses[0], courses[2]);
    }

    /// <summary>
    /// Reads the constants by reflection, so an effect type added later is tested without a change
    /// here. Every public field of that class has to be an integer constant.
    /// </summary>
    private static IEnumerable<int> EffectTypes() =>
        typeof(enemygimmick_skilleffectmaster_effecttype_DEFINE).GetFields().Select(static x => (int)x.GetRawConstantValue()!);

    /// <summary>Adds an effect to what the enemy does next.</summary>
    private static void Teach(EnemyManager enemy, int effectType)
    {
        // The list is changed in place, which works only as long as the enemy reads the same list
        // when it acts. What the skill did before is cleared, so the given effect stands alone.
        var effects = enemy.GetSkillEffects(enemy.GetSkillData()!.ID);
        effects.Clear();
        effects.Add(new EnemySkillEffect(
            new _SD_EnemyGimmick_SkillEffectMaster { ID = effectType, effect_type = effectType, extend_turn = 1, skilleffect_target = EffectTarget.CHARAALL },
            [new _SD_EnemySkillEffectValueMaster { value = 1 }], 0));
    }

    /// <summary>All that is left of the clips are their names.</summary>
    private static TextArchive ReplaceClips(TextArchive shipped, string clip)
    {
        // A new archive leaves the shipped one whole for putting back. A clip text becomes the
        // given first line followed by its lines that begin with "as "; other texts are copied as
        // they are.
        var texts = new TextArchive();
        foreach (var key in shipped.Keys)
        {
            var (file, text) = shipped.Find(key)!.Value;
            var names = text.Split('\n').Where(static x => x.TrimStart().StartsWith("as ", StringComparison.Ordinal));
            texts.Add(key, file, key.EndsWith(".clip", StringComparison.Ordinal) ? string.Join('\n', [clip, .. names]) : text);
        }
        return texts;
    }

    private void Restart(int quest = FirstQuest, int seed = 1, int level = 0)
    {
        Renew();
        Begin(quest, seed, level);
        // Without random damage, equal battles can be compared by exact figures.
        Battle.isDamageCalcRandom = false;
    }

    private void PlayToTheEnd()
    {
        while (!Battle.isSettled)
            Drop();
    }

    private void BeatEverybody()
    {
        while (!Battle.isSettled)
            BeatWave();
    }

    private void BeatWave()
    {
        foreach (var enemy in Enemies.GetEnemyAliveList())
            enemy.DamageHP(int.MaxValue);
        Drop();
    }

    private void Hurt(float damage) => Party.DamageHP(damage, PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE);
}
