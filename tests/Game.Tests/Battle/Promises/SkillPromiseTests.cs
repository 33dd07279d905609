/*
 * Tries the active skill of each character in a battle and compares what happens with the
 * sentences of its text. Try leads the way: it measures, uses the skill, looks at strengths and
 * field turn by turn, and at last tries the cures. Checks work both ways, since a sentence that is
 * missing counts as 0 or false, so an effect without a promise fails too. PromisedText remembers
 * which sentences were asked for, so a new kind has to be asked somewhere before ExpectAllKnown.
 */
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the texts of active skills promise, with their extras.</summary>
public sealed class SkillPromiseTests : PromiseTest
{
    /// <summary>
    /// Asked for twice, as the same sentence halves the trick points and strengthens the blow.
    /// </summary>
    private const string AllOut = "トリックポイントを半分使い、この攻撃の威力が{amount}%上がる";

    private OrvelObject Held => Blocks.GeneOrvelObject!;

    /// <summary>Each in a battle of its own, since some change the tower. Six stand together, so that one sees who is left out.</summary>
    [Fact]
    public void Skills_do_what_they_say() => Assert.All(
        All<_SD_CharaMaster>().Select(static x => x.ID).Chunk(6).SelectMany(static party => party.Select((_, place) => (party, place))),
        x =>
        {
            // Chunks of six keep their order: 13 characters make parties of 6, 6 and 1, and 13
            // battles.
            Restart(x.party);
            // LookAtField reads the first placed block before the loop drops one, so one has to
            // lie there already.
            Drop();
            Try(Party.partyCharas[x.place]);
        });

    private void Try(PartyMemberCharaManager user)
    {
        // The extra part of the skill must not hang on a condition that this battle may not meet.
        user.GetCharaSkillData.add_skill_trigger = CommonTrigger.ALWAYS;
        // Measured before the use, because the strengths of later turns are compared with it.
        var (text, before) = (new PromisedText(user.GetCharaSkillData.chara_skill_explan), Measure());
        UseAndLookAtOnce(text, user);
        // Runs one turn past the longest promise. With 3ターン, turns 0 to 2 must show the effect and
        // turn 3 must no longer show it. A text without turns gets one pass.
        for (var turn = 0; turn <= text.Turns; turn++)
        {
            LookAtStrengths(text, before, user, turn);
            LookAtField(text, turn);
            var healed = Party.totalRecoveryHp;
            Drop(turn == 0 ? 0 : Beside);
            // In percent of the party's maximum: 200 points healed out of 2,000 are 10.
            text.Expect("healing in a turn", text.Sum("{turns}ターン、毎ターン味方のHPを{amount}%回復", turn), 100f * (Party.totalRecoveryHp - healed) / Party.GetMaxHP());
            Recover();
        }
        // Comes after the turns, since it brings ailments and weaknesses that would spoil the
        // measurements.
        LookAtCures(text, user);
        text.ExpectAllKnown();
    }

    private void UseAndLookAtOnce(PromisedText text, PartyMemberCharaManager user)
    {
        const int Points = 200;
        // Adds just what is missing to 200, whatever the first drop has earned.
        Battle.AddTrickPoints(Points - Battle.trickPlayControllerObj.GetTrickPlayTotalPoint());
        foreach (var member in Party.partyCharas)
            member.AddSpecialAttackUseCount();
        // Both only grow or shift during the battle, so the checks below need the state before the
        // use.
        var (healed, turns) = (Party.totalRecoveryHp, Enemies.ConvertAll(static x => x.GetTurnNum()));
        var (blow, lost) = UseAndCountDamage(user);
        var target = Enemies[Battle.m_SkillAttackTarget];

        text.Expect("the blow", BlowOf(text), blow);
        // 5% of 1,000 HP and 150% of an ATK of 200 make 350; a target that takes 20% more loses
        // 420.
        text.Expect("further damage",
            (text.Sum("敵1体に最大HPの{amount}%のダメージ") * target.GetMaxHP() + text.Sum("敵1体に自分のATKの{amount}%のダメージ") * user.GetCharaData.attack_Power) / 100 * (1 + Statuses.debuffTakenDamageUpByEnemyRate(target)), lost);
        text.Expect("hit points",
            (text.Sum("味方のHPを{amount}%回復") * Party.GetMaxHP() + text.Sum("自分のHPの{amount}%ぶん回復") * user.GetCharaHPMax(false)) / 100, Party.totalRecoveryHp - healed);
        // After an all-out attack 100 of the 200 points are left, and トリックポイント+30 would make them
        // 130.
        text.Expect("trick points", Points / (text.Says(AllOut) ? 2 : 1) + text.Sum("トリックポイント+{amount}"), Battle.trickPlayControllerObj.GetTrickPlayTotalPoint());
        foreach (var member in Party.partyCharas)
            text.Expect($"the charge of {member.GetCharaSDData.name}", text.Sum("味方全員のスキルが{amount}早くたまる"), member.specialAttackCount);
        // Delays add up: 1 turn for all and 2 for one enemy mean 3 for the target and 1 for the
        // others.
        foreach (var (enemy, before) in Enemies.Zip(turns))
            text.Expect("turns of enemies", text.Sum("敵全員の行動を{amount}ターンおくらせる") + (enemy == target ? text.Sum("敵1体の行動を{amount}ターンおくらせる") : 0), enemy.GetTurnNum() - before);
    }

    /// <summary>In strikes of the whole party, and what enemies lose besides.</summary>
    private (float Blow, float Lost) UseAndCountDamage(PartyMemberCharaManager user)
    {
        // Both stay 0 when the skill does not attack, which is what a text without such sentences
        // promises.
        var (blow, lost) = (0f, 0L);
        foreach (var enemy in Enemies)
            enemy.OnDamageHpEvent += damage => lost += damage;
        // What enemies have lost up to this event is discarded, so that only the damage after it
        // counts as further damage. The handlers must be attached before the use.
        Battle.playerActionController.OnSkillAttackStartEvent += damage =>
        {
            blow = damage / StrikeNow();
            lost = 0;
        };
        Use(user);
        return (blow, lost);
    }

    /// <summary>
    /// 300% with 50% more is 4.5 strikes, and 13.5 when it goes to all three enemies. Without a
    /// sentence about the power it is 0.
    /// </summary>
    private static float BlowOf(PromisedText text) => text.Sum("敵1体に{amount}%の威力で攻撃") / 100
        * (1 + (text.Sum("この攻撃の威力が{amount}%上がる") + text.Sum(AllOut)) / 100)
        * (text.Says("敵全員に攻撃") ? 3 : 1);

    private void LookAtField(PromisedText text, int turn)
    {
        Frames(2);
        // The held block is in the same list, but is no part of the tower.
        var placed = Blocks.SpawnorvelObjects.OfType<OrvelObject>().Where(x => x != Held).ToArray();
        text.Expect("a view of the landing", text.Says("{turns}ターン、ブロックの落ちる先が見える", turn), Blocks.ForShadowOrvelObjectView!.Picture.Alpha > 0);
        text.Expect("a stop in the air", text.Says("{turns}ターン、ブロックがふれた所でぴたりと止まる", turn), Held.isAerialRock);
        // A wood block that came by chance does not count; the spawn type must show that the skill
        // chose it.
        text.Expect("one attribute", text.Says("{turns}ターン、木属性のブロックだけが来る", turn), Held.spawnType == OrvelBattleBlockController.BLOCK_SPAWNTYPE_ActiveSkillChange && Held.attribute == enemymaster_attribute_DEF.TREE);
        text.Expect("a sticky block", text.Says("持っているブロックが、{turns}ターンねばついてくっつく", turn), Blocks.SpawnorvelObjects.Exists(static x => x is OrvelObject { IsAdhesive: true }));
        text.Expect("new ground", text.Says("塔のてっぺんの横に足場を作る"), Array.Exists(placed, static x => x.spawnType == OrvelBattleBlockController.BLOCK_SPAWNTYPE_ActiveSkillMakeGround));
        text.Expect("a solid tower", text.Says("積んだブロックをすべて固める"), placed[0].isRock);
    }

    /// <summary>Everybody has everything that enemies can bring.</summary>
    private void LookAtCures(PromisedText text, PartyMemberCharaManager user)
    {
        var ailments = All<_SD_BadStatusMaster>().ToArray();
        var weaknesses = Weaknesses().ToArray();
        foreach (var member in Party.partyCharas)
            foreach (var ailment in ailments)
                member.badStatusEffectManagerObj.AddEffect(ailment, Battle.TurnCount, enemyskillmasterid: 0);
        // Only their presence is looked at, so they need no power.
        foreach (var weakness in weaknesses)
            Place(weakness, power: 0, EffectTarget.CHARAALL);
        // Sets up the statuses of the skill directly, without a second use and its blow.
        Statuses.SetUpFieldStatusByActiveSkill(user);
        Frames(60);

        // An ailment has ended only when nobody in the party has it. Those that the text does not
        // name must still be there.
        foreach (var ailment in ailments)
            text.Expect($"an end of {ailment.name}", text.Says("味方全員の状態異常を治す") || text.Says($"味方全員の{ailment.name}を治す"),
                !Party.partyCharas.Exists(x => x.badStatusEffectManagerObj.CheckTargetBadStatus(ailment.type_id)));
        // A text that restores only ATK must end that one weakness and leave the others.
        foreach (var weakness in weaknesses)
            text.Expect($"an end of weakness {weakness}", text.Says("弱められた力をすべてもとにもどす") || (weakness == FieldStatus.FIELDSTATUS_ATTACKDOWN && text.Says("下げられたATKをもとにもどす")),
                !Statuses.FieldStatusList.Exists(x => x.StatusType == weakness && x.TargetType == EffectTarget.CHARAALL));
    }
}
