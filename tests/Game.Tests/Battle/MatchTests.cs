using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.Masters.abilityeffectmaster_type_DEFINE;

namespace Orvel.Game.Tests.Battle;

/// <summary>Whole matches between two computers.</summary>
public sealed class MatchTests : GameTest
{
    private static readonly int Matches = Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? 100 : 1;

    private const float RockSize = 0.64f;

    private readonly List<string> _errors = [];

    public MatchTests()
    {
        Resources.Texts = TextArchive.Open(Path.Combine(Folders.Content, "texts", TextArchive.FileName));
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
    }

    [Fact]
    public void Both_sides_build_and_strike_until_one_falls()
    {
        for (var match = 0; match < Matches; match++)
            Play();
    }

    /// <summary>Both hold a block and do nothing; then everybody's skill is ready.</summary>
    [Fact]
    public void Nothing_is_heard_of_the_computers_battle()
    {
        var battle = Open(isIdle: true);
        var computer = battle.opponentOrvelBattleMain!;
        WaitUntil(battle, () => battle.IsPlayersTurn() && computer.IsPlayersTurn() && SoundManager.ContainCue("se_skill_max"));
        Assert.False(IsHeard(computer));
        Assert.True(IsHeard(battle));

        static bool IsHeard(OrvelBattleMain battle)
        {
            SoundPlayer.Se.Stop();
            foreach (var member in battle.PartyMembersManagerObj.partyCharas)
                member.ChargeSkill(member.GetSpecialAttackCountMax());
            var isHeard = false;
            for (var frame = 0; frame < 30; frame++)
            {
                HeadlessLoop.Advance();
                isHeard |= SoundPlayer.Se.IsPlaying;
            }
            return isHeard;
        }
    }

    /// <summary>A block that still fell comes to rest, and what follows it would run fast.</summary>
    [Fact]
    public void The_end_runs_at_its_own_pace()
    {
        var (battle, computer) = Meet();
        battle.OrvelBattleTouchManagerObj.Drop(battle.blockController.GeneOrvelObject!);
        Fell(computer);
        WaitUntil(battle, () => battle is { isSettled: true, isGameOverHPCheckSequence: true });
        Assert.Equal(1, Clock.Scale);
    }

    /// <summary>What abilities do against attributes and weapons they also do against another party.</summary>
    [Fact]
    public void A_party_is_hurt_by_what_the_other_one_has_learned_against_it()
    {
        const int Sword = 1;
        var (battle, computer) = Meet();
        Learn(battle, ATTACKUPRATIO, 10_000_000);
        var before = Strike();

        for (var attribute = DefineEtc.BLOCK_ATTRIBUTE_FIRST; attribute <= DefineEtc.BLOCK_ATTRIBUTE_MAX; attribute++)
            Learn(computer, TAKEN_DAMAGE_DOWN_ATTRIBUTE, -4000, attribute);
        WaitUntil(battle, () => battle.Opponent.Status.TakenDamageRate(attribute: 1) < 1);
        Assert.Equal(0.6f, Strike() / before, 0.01f);

        Learn(battle, WEAPON_DAMAGEUPRATIO, 5000, Sword);
        Assert.Equal(0.9f, Strike() / before, 0.01f);

        float Strike() => battle.playerActionController.EvaluateAttack(null).TotalDamage;

        static void Learn(OrvelBattleMain battle, int effect, int value, int against = 0)
        {
            foreach (var member in battle.PartyMembersManagerObj.partyCharas)
                member.abilityEffectManagerObj.AddEffect(new AbilityEffectWork
                {
                    Terms = new AbilityTerms(effect, charaabilitymaster_duration_DEFINE.CONTINUE, 0, [], []),
                    Column = against,
                    effect_type = effect,
                    effect_param = value,
                    effect_param_ex1 = against,
                });
        }
    }

    /// <summary>The motion is longer than that of a usual strike.</summary>
    [Fact]
    public void A_skill_hurts_the_other_party_when_its_motion_hits()
    {
        var (battle, _) = Meet();
        var user = battle.PartyMembersManagerObj.partyCharas[0];
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitUntil(battle, battle.IsPlayersTurn);
        (string Motion, float TimeLeft)? blow = null;
        battle.EnemysManagerObj.GetEnemyByManageNum(0)!.OnBlowSeenEvent += () =>
        {
            var motion = Scenes.Find<MiniCharaSkelForEffect>()!.Below<Figure>()!.Playing!;
            blow ??= (motion.Name, motion.Length - motion.Time);
        };
        battle.OnActiveSkillUse(user.manageNum);
        WaitUntil(battle, () => blow != null);
        Assert.Equal("special", blow!.Value.Motion);
        Assert.Equal(0, blow.Value.TimeLeft, 0.05f);
    }

    /// <summary>Little is left of a blow against a whole party.</summary>
    [Fact]
    public void What_a_skill_adds_to_its_blow_hurts_the_other_party_no_more_than_the_blow()
    {
        const int ThriceItsAttack = 10400411;
        var (battle, computer) = Meet();
        var (user, others) = (battle.PartyMembersManagerObj.partyCharas[0], computer.PartyMembersManagerObj);
        battle.fieldStatusManagerObj.ActiveSkillEffectAdd(user, MasterDataStore.Instance.GetCharaSkillEffectData(ThriceItsAttack)!, []);
        WaitUntil(battle, () => others.GetNowHP() < others.GetMaxHP());
        Assert.InRange(others.GetMaxHP() - others.GetNowHP(), 1, battle.playerActionController.EvaluateAttack(user).TotalDamage);
    }

    /// <summary>Some skills and abilities do more against enemies of an attribute, or where there are none.</summary>
    [Fact]
    public void The_other_party_counts_as_enemies_of_its_attributes()
    {
        const int DoesMoreAgainstEarth = 10500201;
        var (battle, computer) = Meet();
        var (user, others) = (battle.PartyMembersManagerObj.partyCharas[0], computer.PartyMembersManagerObj.partyCharas);
        Assert.True(battle.fieldStatusManagerObj.ActiveSkillAddEffectTriggerCheck(MasterDataStore.Instance.GetCharaSkillData(DoesMoreAgainstEarth)!, user));
        Assert.All(Enumerable.Range(DefineEtc.BLOCK_ATTRIBUTE_FIRST, DefineEtc.BLOCK_ATTRIBUTE_MAX),
            x => Assert.Equal(others.Count(y => y.GetCharaSDData.attribute == x), battle.CheckEnemyAttributeCount(x)));
    }

    /// <summary>
    /// Whatever a skill does to enemies for some turns it does to the other party, and to one of its members what it does to one enemy.
    /// They see it and can be cured of it.
    /// </summary>
    [Theory]
    [InlineData(10100411, FieldStatusManager.FieldStatus.FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP, 1)]
    [InlineData(10300311, FieldStatusManager.FieldStatus.FIELDSTATUS_NEWBUFF_DAMAGEDOWN, 6)]
    [InlineData(10400311, FieldStatusManager.FieldStatus.FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP, 6)]
    public void A_skill_weakens_the_other_party(int effect, int status, int members)
    {
        var (battle, computer) = Meet();
        var (user, others) = (battle.PartyMembersManagerObj.partyCharas[0], computer.PartyMembersManagerObj.partyCharas);
        battle.fieldStatusManagerObj.ActiveSkillEffectAdd(user, MasterDataStore.Instance.GetCharaSkillEffectData(effect)!, []);
        WaitUntil(battle, () => others.Exists(x => computer.fieldStatusManagerObj.IsUnder(x, status)));
        Assert.Equal(members, others.Count(x => computer.fieldStatusManagerObj.IsUnder(x, status)));
        Assert.Equal(members, ActiveEffectData.List(computer).Count(x => x.Effects is [{ IsBuff: false } shown] && shown.Name == user.GetCharaSkillData.chara_skill_name));
        Assert.Empty(battle.fieldStatusManagerObj.FieldStatusList);

        new BattleLogicFieldStatusObjectDebuffRecovery(isFull: true).RunFieldStatus_Recover(computer.fieldStatusManagerObj, new());
        Assert.Empty(computer.fieldStatusManagerObj.FieldStatusList);
    }

    /// <summary>Nobody stands there who could strike it.</summary>
    [Fact]
    public void A_blow_among_the_disturbances_does_nothing()
    {
        const int Blow = 10;
        var (battle, computer) = Meet();
        computer.Line.Send(new MatchPlayAttackData(1, 0, false, false, Blow));
        var isOver = false;
        battle.OnDisturbanceLanded += _ => isOver = true;
        WaitUntil(battle, () => battle.PartyMembersManagerObj.GetNowHP() < battle.PartyMembersManagerObj.GetMaxHP());
        var hp = battle.PartyMembersManagerObj.GetNowHP();
        battle.OrvelBattleTouchManagerObj.Drop(battle.blockController.GeneOrvelObject!);
        WaitUntil(battle, () => isOver && battle.IsPlayersTurn());
        Assert.Equal(hp, battle.PartyMembersManagerObj.GetNowHP());
    }

    [Fact]
    public void A_blow_far_beyond_the_other_partys_end_charges_no_skills()
    {
        var (battle, computer) = Meet();
        computer.PartyMembersManagerObj.SetHPDirect(1);
        WaitUntil(battle, () => battle.Opponent.Status.hp == 1);
        Assert.Equal(0, battle.playerActionController.EvaluateAttack(null).OverKillDamage);
    }

    /// <summary>Else nobody knows whether it has worked.</summary>
    [Fact]
    public void What_a_skill_does_to_the_other_party_is_seen_at_its_members()
    {
        const int MoreDamage = 10400311;
        var (battle, computer) = Meet();
        var (user, others) = (battle.PartyMembersManagerObj.partyCharas[0], computer.PartyMembersManagerObj.partyCharas);
        others[1].ChargeSkill(others[1].GetSpecialAttackCountMax());
        WaitUntil(battle, static () => See("ready") == 1);

        battle.OnActiveSkill_ActTurnCountAdd_ToEnemy(user, battle.EnemysManagerObj.GetEnemyByManageNum(0)!, skillid: 0, turnupnum: 1);
        WaitUntil(battle, static () => See("ready") == 0);

        battle.fieldStatusManagerObj.ActiveSkillEffectAdd(user, MasterDataStore.Instance.GetCharaSkillEffectData(MoreDamage)!, []);
        WaitUntil(battle, () => See("icon") == others.Count);

        static int See(string name) => Scenes.Find<MatchOpponentView>()!.AllBelow<Image>().Count(x => x.Object.Name == name);
    }

    [Fact]
    public void What_the_opponent_has_sent_is_explained_and_goes_with_the_match()
    {
        var (battle, _) = Meet();
        int[] sent = [20, 40];
        foreach (var effect in sent)
            Disturb(battle, effect);
        WaitUntil(battle, () => battle.fieldStatusManagerObj.FieldStatusList.Count == sent.Length);
        var skills = sent.Select(static x => MasterDataStore.Instance.GetEnemySkillData(x)!);
        Assert.Equal(skills.Select(static x => (x.enemy_skill_name_short, x.explain_text)), ActiveEffectData.List(battle).First().Effects.Select(static x => (x.Name, x.Detail)));

        Fell(battle);
        WaitUntil(battle, () => battle.uimanager.IsGameResultOpen);
        Assert.Empty(battle.fieldStatusManagerObj.FieldStatusList);
    }

    /// <summary>While its player holds a block, and thinks.</summary>
    [Fact]
    public void Whatever_happens_to_the_opponents_tower_is_seen_at_once()
    {
        const int MakesGround = 5, Wind = 20;
        var (battle, computer) = Meet();
        computer.OrvelBattleTouchManagerObj.Drop(computer.blockController.GeneOrvelObject!);
        WaitUntil(battle, () => computer.blockController.SpawnorvelObjects.Count == 2 && computer.IsPlayersTurn());

        ((OrvelObject)computer.blockController.SpawnorvelObjects[0]).SetOnFire(turns: 2, damage: 1, computer);
        computer.blockController.GeneOrvelObject!.SetAdhesiveBlock(turns: 1);
        var user = computer.PartyMembersManagerObj.partyCharas[MakesGround];
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitUntil(battle, computer.IsPlayersTurn);
        computer.OnActiveSkillUse(user.manageNum);
        LayRocks(computer, 1);
        WaitUntil(battle, () => See().SequenceEqual([BlockLook.Burning, BlockLook.Sticky, BlockLook.Locked, null]));

        computer.blockController.RemoveBlock(computer.blockController.SpawnorvelObjects.OfType<DisturbOrvelObject>().Single(), 0);
        WaitUntil(battle, () => See().SequenceEqual([BlockLook.Burning, BlockLook.Sticky, BlockLook.Locked]));

        Disturb(computer, Wind);
        WaitUntil(battle, () => Scenes.Find<MatchOpponentView>()!.AllBelow<Image>().Any(static x => x.Object.Name == "disturbance1"));

        static IEnumerable<BlockLook?> See() => Scenes.Find<MatchTower>()!.AllBelow<OrvelObjectBase>().OrderBy(static x => x.id).Select(static x => (x as OrvelObject)?.Looks);
    }

    [Fact]
    public void Where_the_opponents_block_will_land_is_seen_while_his_skill_shows_it()
    {
        const int ShowsLanding = 10600321;
        var (battle, computer) = Meet();
        Assert.Empty(See());
        computer.fieldStatusManagerObj.ActiveSkillEffectAdd(computer.PartyMembersManagerObj.partyCharas[0], MasterDataStore.Instance.GetCharaSkillEffectData(ShowsLanding)!, []);
        WaitUntil(battle, () => See().Any());
        var (seen, held) = (See().Single().Object.Position, computer.blockController.GeneOrvelObject!);
        computer.OrvelBattleTouchManagerObj.Drop(held);
        WaitUntil(battle, () => !See().Any());
        WaitUntil(battle, () => computer.IsPlayersTurn() && computer.blockController.GeneOrvelObject != held);
        Assert.Equal(held.Object.WorldPosition.Y, seen.Y, 0.2f);

        static IEnumerable<OrvelObject> See() => Scenes.Find<MatchTower>()!.AllBelow<OrvelObject>().Where(static x => x.isShadowView);
    }

    [Theory]
    [InlineData(150, "field_comet")]
    [InlineData(250, "field_ice_block")]
    public void What_falls_on_the_opponents_tower_looks_like_itself(int disturbance, string look)
    {
        var (battle, computer) = Meet();
        Disturb(computer, disturbance);
        WaitUntil(battle, () => Scenes.Find<MatchTower>()!.AllBelow<Image>().Any(x => x.Sprite?.Name == look));
    }

    [Fact]
    public void A_block_that_the_opponent_loses_is_seen_to_fall()
    {
        const int BesideGround = 3;
        var (battle, computer) = Meet();
        var held = computer.blockController.GeneOrvelObject!;
        held.Object.WorldPosition += new Vector2(BesideGround, 0);
        computer.OrvelBattleTouchManagerObj.Drop(held);
        WaitUntil(battle, () => Scenes.Find<MatchTower>()!.AllBelow<Image>().Any(static x => x.Object.Name == "pillar"));
    }

    /// <summary>Whose line is lost cannot tell it at the end.</summary>
    [Fact]
    public void What_the_opponent_has_done_is_known_at_any_time()
    {
        var (battle, computer) = Meet();
        computer.OrvelBattleTouchManagerObj.Drop(computer.blockController.GeneOrvelObject!);
        WaitUntil(battle, () => computer.TurnCount == 1 && computer.IsPlayersTurn());
        var user = computer.PartyMembersManagerObj.partyCharas[0];
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitUntil(battle, computer.IsPlayersTurn);
        computer.OnActiveSkillUse(user.manageNum);
        WaitUntil(battle, () => battle.Opponent.Summary.total_damage > 0);

        var (known, done) = (battle.Opponent.Summary, computer.uimanager.TakeLog());
        Assert.Null(battle.Opponent.Figures);
        Assert.True(known is { max_height: > 0, max_block: 1 });
        Assert.Equal((done.total_damage, done.max_height, done.max_trick, done.max_combo, done.max_block), (known.total_damage, known.max_height, known.max_trick, known.max_combo, known.max_block));
    }

    /// <summary>The opponent strikes at any time.</summary>
    [Fact]
    public void A_blow_counts_for_support_while_a_block_is_held()
    {
        var (battle, computer) = Meet();
        computer.Line.Send(new MatchPlayAttackData(battle.PartyMembersManagerObj.GetMaxHP() * 3 / 5, 0, false, false, 0));
        WaitUntil(battle, () => battle.BeginnerSupportManagerObj.TotalPoint > 0);
        Assert.True(battle.IsPlayersTurn());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void Whose_skill_it_is_comes_over(int place)
    {
        var (battle, computer) = Meet();
        var user = computer.PartyMembersManagerObj.partyCharas[place];
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitUntil(battle, computer.IsPlayersTurn);
        computer.OnActiveSkillUse(user.manageNum);
        WaitUntil(battle, static () => See().Any());
        Assert.Equal([$"striker{place + 1}"], See());

        static IEnumerable<string> See() => Scenes.Find<MatchAttackFromEnemyEventController>()!.AllBelow<Figure>().Select(static x => x.Object.Name);
    }

    /// <summary>Each of them would cost a frame.</summary>
    [Fact]
    public void What_makes_no_sense_does_not_hold_up_the_match()
    {
        var (battle, computer) = Meet();
        for (var i = 0; i < 100; i++)
            computer.Line.Send(new ShareGameData_OrvelObjects(0, true, null!, null!));
        computer.Line.Send(new ShareGameData_MatchPlayStatus(0, 0, null!, null!));
        computer.Line.Send(new MatchPlayAttackData(1000, 0, false, false, 0));
        for (var frame = 0; frame < 60; frame++)
            HeadlessLoop.Advance();
        Assert.True(battle.PartyMembersManagerObj.GetNowHP() < battle.PartyMembersManagerObj.GetMaxHP());
        Assert.NotEqual(0, battle.Opponent.Status.maxHp);
    }

    [Fact]
    public void A_block_of_the_opponent_flashes_when_it_lands_and_not_again_at_rest()
    {
        var (battle, computer) = Meet();
        var held = computer.blockController.GeneOrvelObject!;
        computer.OrvelBattleTouchManagerObj.Drop(held);
        WaitUntil(battle, () => See());
        WaitUntil(battle, () => !See());
        WaitUntil(battle, () => held.Looks.HasFlag(BlockLook.Gleam));
        for (var frame = 0; frame < 30; frame++)
        {
            HeadlessLoop.Advance();
            Assert.False(See());
        }

        static bool See() => Scenes.Find<MatchTower>()!.AllBelow<OrvelObject>().Any(static x => x.Looks.HasFlag(BlockLook.Flash));
    }

    /// <summary>With a block of the same kind each time: one that topples off has not been tried.</summary>
    [Fact]
    public void The_computer_tries_its_block_on_the_rocks_of_its_tower()
    {
        const int LiesWell = 1;
        var (battle, computer) = Meet();
        var (held, field) = (computer.blockController.GeneOrvelObject!, TrialField.Make(computer));
        held.spawnKindNum = LiesWell;
        var onGround = Try();
        LayRocks(computer, 3);
        Assert.Equal(RockSize, Try() - onGround, 0.2f);

        float Try()
        {
            var trials = new List<Trial>();
            computer.Start(field.Try(held, [0], angle: 0, end: 0, trials));
            WaitUntil(battle, () => trials.Count > 0);
            return trials[0].Touched.Y;
        }
    }

    /// <summary>Side by side on the ground.</summary>
    private static void LayRocks(OrvelBattleMain battle, int count)
    {
        for (var i = 0; i < count; i++)
            battle.fieldStatusManagerObj.RockSpawnByLog(new() { id = 100 + i, position = new((i - count / 2) * RockSize, RockSize / 2), localScale = new(1) });
    }

    private static void Disturb(OrvelBattleMain battle, int effect) =>
        battle.Start(battle.enemyActionController.Perform(battle.EnemysManagerObj.GetEnemyByManageNum(0)!, EnemySkillEffect.Find(effect, 0)!));

    private static void Fell(OrvelBattleMain battle)
    {
        battle.PartyMembersManagerObj.DamageHP(battle.PartyMembersManagerObj.GetNowHP(), PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        battle.ShowGameOverIfHp0();
    }

    private void WaitUntil(MatchPlayOrvelBattleMain battle, Func<bool> condition)
    {
        for (var end = Clock.RealTime + 60; !condition() && Clock.RealTime < end;)
            HeadlessLoop.Advance();
        Assert.Empty(_errors);
        Assert.True(condition(), $"{Describe(battle)} | {Describe(battle.opponentOrvelBattleMain!)}");
    }

    /// <summary>Both sides hold a block and do nothing.</summary>
    private (MatchPlayOrvelBattleMain Battle, MatchPlayOrvelBattleMain Computer) Meet()
    {
        var battle = Open(isIdle: true);
        var computer = battle.opponentOrvelBattleMain!;
        WaitUntil(battle, () => battle.IsPlayersTurn() && computer.IsPlayersTurn());
        return (battle, computer);
    }

    /// <summary>Begins a match, for which the computer has sat down.</summary>
    private MatchPlayOrvelBattleMain Open(bool isIdle = false)
    {
        BattleHere.Prepare();
        Errors.Raised += (owner, error) => _errors.Add($"{owner}: {error}");
        var battle = BattleHere.OpenMatch(isIdle: isIdle);
        HeadlessLoop.Advance();
        return battle;
    }

    /// <summary>A block hangs there, and something that never ends keeps the computer from playing it.</summary>
    [Fact]
    public void Whatever_holds_the_computer_up_it_lets_go_of_its_block()
    {
        var battle = Open();
        var computer = battle.opponentOrvelBattleMain!;
        WaitUntil(battle, () => computer.initFinished && computer.CheckFallPosSetting());
        WaitUntil(battle, () =>
        {
            computer.playerActionController.isSkillPlaying = true;
            return !computer.CheckFallPosSetting();
        });
    }

    private void Play()
    {
        var battle = Open();
        Assert.True(battle != null, string.Join('\n', _errors));
        var player = battle.Object.Add<MatchPlayAIManager>();
        player.Init(battle);
        var log = new List<string>();
        for (var second = 0; second < 1800 && !battle.isSettled && _errors.Count == 0; second++)
        {
            for (var frame = 0; frame < 30; frame++)
            {
                HeadlessLoop.Advance();
                if (battle.IsPlayersTurn())
                    player.ProceedAI();
            }
            if (second % 20 == 0)
                log.Add($"{second}: {Describe(battle)} | {Describe(battle.opponentOrvelBattleMain!)}");
        }
        Assert.Empty(_errors);
        Assert.True(battle.isSettled, string.Join('\n', log));
        Scenes.EndAll();
    }

    private static string Describe(MatchPlayOrvelBattleMain battle) =>
        $"turn {battle.TurnCount}, {battle.PartyMembersManagerObj.GetNowHP()}/{battle.PartyMembersManagerObj.GetMaxHP()} HP, {battle.LineManagerObj.GetNowOrvelHeightMeter()} m, waits for {(battle.initFinished ? BattleWaits.Describe(battle) : "loading")}";
}
