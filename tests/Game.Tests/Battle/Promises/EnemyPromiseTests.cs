/*
 * Lets the second enemy use each skill once and checks the whole text of the skill against the
 * battle. Each skill gets a fresh battle: strengths are measured, the enemies are wounded, the
 * enemy acts, and what shows at once is compared. Then turn after turn passes until the promise
 * has run out, with strengths, field and blows looked at in each. Expectations run both ways, so
 * an effect that the text does not mention fails as well, and a text with words that no check has
 * asked for fails at the end.
 */
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager.FieldStatus;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the texts of enemies' skills promise. Those that bring ailments have tests of their own.</summary>
public sealed class EnemyPromiseTests : PromiseTest
{
    private const string Gathered = "{turns}ターン後に{amount}倍の攻撃", BrokenOff = "HPの{amount}%を減らすと止まる", Finishes = "鳴りおわると、負けてしまう", Fire = "いちばん上のブロックが燃え、ふれるとダメージ";

    /// <summary>What a block charges.</summary>
    private const int MostOfBlock = 20;

    /// <summary>What lies over the field for a while. DisturbanceTests look at what it does to blocks.</summary>
    private static readonly (int Status, string[] Told)[] OverField =
    [
        (FIELDSTATUS_CROSS_WIND, ["落ちるブロックが横に流される"]),
        (FIELDSTATUS_HORIZON_LASER, ["光がついている間に横切ると、ブロックが消えてダメージ"]),
        (FIELDSTATUS_FOG, ["積んだブロックのてっぺんが見えにくくなる"]),
        (FIELDSTATUS_SPINNINGSWORD, ["回るうちわにふれると、ブロックが消えてダメージ"]),
        (FIELDSTATUS_BUMPER, ["ゆれる雲がブロックをはね返す"]),
        (FIELDSTATUS_MOBILEMINE, ["動く花火にブロックがふれるとダメージ", "動く大玉にふれると、ブロックが消えてダメージ"]),
        (FIELDSTATUS_FLOATMINE, ["てっぺんにうかぶ花火にふれるとダメージ", "ブロックも消える", "てっぺんにうかぶ小玉にブロックがふれるとダメージ"]),
        (FIELDSTATUS_ATTRACTION, ["落ちるブロックがうずに引きよせられる"]),
        (FIELDSTATUS_REPULSION, ["落ちるブロックが押しのけられる"]),
        (FIELDSTATUS_LOCKON_FALLBLOCK, ["つぎに積んだあと、ねらった所にもう1つ落ちてくる", "落とすとダメージ"]),
        (FIELDSTATUS_ROT_BAN, ["ブロックを回せなくなる"]),
        (FIELDSTATUS_FIREWALLBALL, ["ならんだ火の玉にふれるとダメージ", "スキルもへる"]),
    ];

    private static readonly (BombType Task, string Told)[] Bombs =
    [
        (BombType.TrickCount, "トリックを{amount}回決め"),
        (BombType.FitCount, "フィットを{amount}回決め"),
        (BombType.BalanceCount, "バランスを{amount}回決め"),
        (BombType.RollingCount, "回転を{amount}回決め"),
        (BombType.LineAttackCount, "アタックラインで{amount}回攻撃し"),
        (BombType.SkillAttackCount, "スキルで{amount}回攻撃し"),
        (BombType.AttackDamage, "{amount}ダメージをあたえ"),
    ];

    /// <summary>
    /// Derived from the tables above, so that a new text with ダメージ or a new bomb is checked for its
    /// damage too. The doubled braces leave a literal {turns} in the pattern, to be read as a
    /// number later.
    /// </summary>
    private static readonly string[] Hurting =
        [.. OverField.SelectMany(static x => x.Told).Where(static x => x.Contains("ダメージ")), .. Bombs.Select(static x => $"{{turns}}ターンのうちに{x.Told}ないと爆発"), Fire];

    private static readonly string[] Falling = ["火の玉が{amount}つ降ってくる", "岩が{amount}つ降ってくる", "岩が{amount}つ、つづけて降ってくる", "重い星が{amount}つ降ってくる", "氷のかたまりが{amount}つ降ってくる"];

    private EnemyManager Actor => Enemies[1];

    /// <summary>
    /// Skills that share a text are tried once, by the first of them. A single ailment id other
    /// than 0 leaves a skill out.
    /// </summary>
    [Fact]
    public void Skills_do_what_they_say() => Assert.All(
        MasterDataStore.Instance.Table<_SD_EnemySkillMaster>().Where(static x => x.badstatus_effect_id.All(static id => id == 0)).DistinctBy(static x => x.explain_text),
        x =>
        {
            Restart();
            Drop();
            Try(new PromisedText(x.explain_text), x.ID);
        });

    /// <summary>Of all who can do it, at every level.</summary>
    [Fact]
    public void Gathered_blows_are_broken_off_by_the_share_that_is_told()
    {
        var masters = MasterDataStore.Instance;
        masters.LoadFolder(Path.Combine(Folders.Content, "masters"));
        // An enemy may list a skill twice or hold ids without a skill; Distinct and OfType drop
        // those. The enemy's HP is kept beside each skill, since the same share means another
        // number for each enemy.
        var charges = All<_SD_EnemyMaster>()
            .SelectMany(enemy => enemy.action_id.Distinct().Select(masters.GetEnemySkillData).OfType<_SD_EnemySkillMaster>().Select(skill => (enemy.hp, Skill: skill, Text: new PromisedText(skill.explain_text))))
            .Where(static x => x.Text.Says(BrokenOff)).ToArray();
        Assert.NotEmpty(charges);
        // For an enemy with 2000 HP and 10% told, the second value of the skill's first effect
        // must be 200.
        Assert.All(charges, static x => x.Text.Expect("the damage that breaks it off", x.hp * x.Text.Sum(BrokenOff) / 100, EnemySkillEffect.Find(x.Skill.skill_effect_id[0], 0)!.Value(1)));
    }

    private void Try(PromisedText text, int skill)
    {
        // Has to come before the skill and the wounds, since all later strengths are told as
        // ratios to these.
        var before = Measure();
        Actor.Learn(skill, pause: Never);
        ActAndLookAtOnce(text, before.Blows[Actor]);
        // One turn more than the text names, so that the last round sees the effect gone. A lost
        // battle or an actor who has left ends the rounds early.
        for (var turn = 0; turn <= text.Turns && !Battle.isSettled && !Actor.isHP0(); turn++)
        {
            LookAtStrengths(text, before, Actor, turn);
            LookAtField(text, turn);
            var hurt = DamageByEnemies;
            Drop(Beside);
            // While the blow is still being gathered, both sums are equal and cancel out, and no
            // damage may come. Only where the promise ends between this turn and the next does the
            // difference remain, such as 3 for a blow of three times the usual strength.
            text.Expect("a blow", (text.Sum(Gathered, turn) - text.Sum(Gathered, turn + 1)) * before.Blows[Actor], DamageByEnemies - hurt);
            Recover();
        }
        text.ExpectAllKnown();
    }

    private void ActAndLookAtOnce(PromisedText text, float blow)
    {
        var called = text.Read("{name}をよびだす").FirstOrDefault()?.Groups["name"].Value;
        // Wounds come before the readings below, so that healing has room and is counted from the
        // wounded state. Someone can be called only if a text names him, and then one enemy is
        // beaten first.
        WoundEnemies(isOneBeaten: called != null);
        // All readings are taken before the enemy acts and subtracted afterwards. Beaten enemies
        // are left out, as healing is expected only of those who stand.
        var (hp, hurt, healed, charge) = (Enemies.FindAll(static x => !x.isHP0()).ToDictionary(static x => x, static x => x.GetNowHP()), DamageByEnemies, Party.totalRecoveryHp, Leader.specialAttackCount);
        var (fallen, shaken) = LetAct();

        text.Expect("things that fall", text.Sum(Falling), fallen);
        text.Expect("seconds of a quake", text.Sum("{amount}秒のあいだ塔がゆれ、波がブロックをおす"), shaken);
        // Only this text promises a blow of the usual strength. For all others it is enough to
        // know whether there was damage at all, and most must do none at once.
        if (text.Says("ぶつかってくる"))
            text.Expect("a blow", blow, DamageByEnemies - hurt);
        else
            text.Expect("a blow", text.SaysAny("からだごと、とびこんでくる", Finishes), DamageByEnemies > hurt);
        text.Expect("hit points", text.Sum("味方のHPが{amount}もどる"), Party.totalRecoveryHp - healed);
        // The block dropped to let the enemy act charges the leader too, so only a gain of more
        // than 20 is put down to the skill.
        text.Expect("charges", text.Says("味方みんなのスキルがたまる"), Leader.specialAttackCount - charge > MostOfBlock);
        text.Expect("a defeat", text.Says(Finishes), Battle.isSettled);
        text.Expect("farewell", text.Says("まんぞくして、帰っていく"), Actor.isHP0());
        text.Expect("help", called != null, Enemies.Exists(x => x.GetEnemyData.name == called));
        ExpectHealing(text, hp);
        ExpectOverField(text);
    }

    /// <summary>Each has another share left.</summary>
    private void WoundEnemies(bool isOneBeaten)
    {
        // With 1000 HP, the numbers 0, 1 and 2 lose 250, 500 and 750.
        foreach (var enemy in Enemies)
            enemy.DamageHP(enemy.GetMaxHP() / 4 * (1 + enemy.manageNum));
        if (isOneBeaten)
            Enemies[0].DamageHP(int.MaxValue);
    }

    private void ExpectHealing(PromisedText text, Dictionary<EnemyManager, int> hp)
    {
        const string HealsAll = "自分のHPの{amount}%ぶん、なかまみんなのHPがもどる";
        // The weakest is the one with the fewest hit points left, not the smallest share, as read
        // before the enemy acted.
        var weakest = hp.MinBy(static x => x.Value).Key;
        // The text for a single one names no amount, so here any gain will do. The others must
        // gain exactly the told share of the actor's HP, 200 for 10% of 2000, or nothing when the
        // text does not heal all.
        text.Expect("healing of the weakest", text.SaysAny("いちばん弱った1体のHPがもどる", HealsAll), weakest.GetNowHP() > hp[weakest]);
        foreach (var (enemy, before) in hp.Where(x => x.Key != weakest && !x.Key.isHP0()))
            text.Expect($"healing of {enemy.GetEnemyData.name}", text.Sum(HealsAll) / 100 * Actor.GetMaxHP(), enemy.GetNowHP() - before);
    }

    private void ExpectOverField(PromisedText text)
    {
        if (text.Says(BrokenOff))
            Statuses.SearchFieldStatus(FIELDSTATUS_CHARGE_ATTACK)!.DamageToBreak = int.MaxValue; // strengths are measured by strikes
        foreach (var (status, told) in OverField)
            text.Expect(told[0], text.SaysAny(told), Statuses.CheckFieldStatus(status));
        // What the skill has just placed is the last in the list; this has to be looked at before
        // further turns can add to it.
        if (text.SaysAny(Hurting))
            ExpectDamage(text, Statuses.FieldStatusList[^1]);
        text.Expect("fire", text.Says(Fire), Blocks.SpawnorvelObjects.Exists(static x => x is OrvelObject { isOnFire: true }));
        text.Expect("ice", text.Says("いちばん上のブロックがこおって、すべりやすくなる"), Blocks.SpawnorvelObjects.Exists(static x => x is OrvelObject { isFreeze: true }));
    }

    /// <summary>The texts name no number; the tables do, mostly as a share of the party's HP.</summary>
    private void ExpectDamage(PromisedText text, FieldStatusManager.FieldStatus placed)
    {
        var effect = EnemySkillEffect.Find(MasterDataStore.Instance.GetEnemySkillData(placed.EffectSourceID)!.skill_effect_id[0], 0)!;
        // Works the cost out anew from the table's rate type and value, and compares it with the
        // power that the placed status carries.
        text.Expect("the hit points that it costs", Statuses.CalcDamageSkillToPlayerChara(effect.RateType(0), effect.Value(0)), placed.SettedEffectPower);
    }

    /// <summary>The enemy acts once. Answers how much has fallen on the tower, and for how long the ground has moved.</summary>
    private (int Fallen, float Shaken) LetAct()
    {
        var (ground, fallen, begun, over) = (Battle.baseGroundManager.getUseBackGround()!.Object, new HashSet<OrvelObjectBase>(), 0d, 0d);
        var place = ground.Position;
        Blocks.GeneOrvelObject!.Object.Position = Blocks.GeneOrvelObject.Object.Position with { X = Beside };
        Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject);
        // Looks again and again while waiting, because things may be gone by the end. The set
        // counts each fallen object once, however often it is seen.
        WaitFor(() =>
        {
            fallen.UnionWith(Blocks.SpawnorvelObjects.Where(static x => x is DisturbOrvelObject or OrvelObject { isMassUp: true }));
            // Keeps the first and the last moment at which the ground is out of place: from 12 to
            // 15 on the clock makes a quake of 3 seconds. Without any movement both stay 0.
            if (ground.Position != place)
                (begun, over) = (begun == 0 ? Clock.Time : begun, Clock.Time);
            return IsPlayersTurn || Battle.isSettled;
        }, 2 * Patience);
        // Takes the tested skill away again and puts off the next turn, so that the rounds that
        // follow show only what the skill has left behind.
        Actor.Learn(Blow, pause: Never);
        Actor.SetTurnNum(Never);
        return (fallen.Count, (float)(over - begun));
    }

    private void LookAtField(PromisedText text, int turn)
    {
        // A healing of 100 is put through the party's debuffs: 50 must be left while the promise
        // lasts, and 100 after it.
        text.Expect("healing", text.Says("味方の回復が、{turns}ターン半分になる", turn) ? 50 : 100, Statuses.debuffRecoverDownByCharaAll(Party, 100));
        text.Expect("nuts", text.Says("つぎの{turns}つのブロックが木の実に変わる", turn), Blocks.GeneOrvelObject!.spawnType == OrvelBattleBlockController.BLOCK_SPAWNTYPE_ENEMYATTACK_CHANGE);
        // Goals of all bombs with the same task are added up. Being told to do 5 tricks within 3
        // turns expects 5 in turns 0 to 2 and 0 in turn 3; tasks that are not told expect 0
        // throughout.
        foreach (var (task, told) in Bombs)
            text.Expect($"a bomb for {task}", text.Sum($"{{turns}}ターンのうちに{told}ないと爆発", turn),
                Statuses.CollectFieldStatus(FIELDSTATUS_THEME_BOMB).Where(x => x.Task == task).Sum(static x => x.TaskGoal));
    }
}
