/*
 * Checks the texts of ailments against what a party suffers from them. Catch lets an enemy bring
 * one ailment to a party prepared so that each possible harm can be seen, then LookAtTurn goes
 * through its turns and one more, and LookAtEnds tries what may end it early. WardedOff lets an
 * enemy bring the ailments one after another and notes which do not take hold; the test of
 * resistances rests on it. The constructor changes the ailments so that they reach everybody, and
 * the other tests put them on directly to look at signs, at strikes that come back and at sleep.
 */
using System.Text.RegularExpressions;
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager;

namespace Orvel.Game.Tests.Battle;

/// <summary>What is told of ailments, like どく：3ターン、毎ターンHPの2%を失う, and of what wards them off.</summary>
public sealed class AilmentPromiseTests : PromiseTest
{
    /// <summary>
    /// This text gives no percentage, so LookAtTurn only asks whether hit points are lost.
    /// </summary>
    private const string Bleeding = "HPがへり、ブロックの落下が痛くなる";
    /// <summary>
    /// A skill charged to 100 gains 10 from the one block that Catch drops, so 110 is expected
    /// where the text takes nothing away.
    /// </summary>
    private const int Stronger = 1015, Healthier = 1035, ChargedByFall = 1135, Charge = 100, ChargeOfBlock = 10;

    /// <summary>
    /// Catch expects the ailment to take hold, so nobody in this party may ward one off.
    /// </summary>
    private static readonly int[] Unprotected = [10100100, 10300300, 10400100, 10400300, 10500100, 10500200];

    /// <summary>Hit points of a party whose abilities work.</summary>
    private int _health;

    /// <summary>Whoever is meant suffers, and in this test that is everybody.</summary>
    public AilmentPromiseTests()
    {
        foreach (var ailment in All<_SD_BadStatusMaster>())
            (ailment.apply_param, ailment.target_single) = (badstatusmaster_factor_DEFINE.APPLY_PER, 0);
    }

    [Fact]
    public void Ailments_do_what_is_told() => Assert.All(Ailing(), x =>
    {
        // From どく：3ターン、毎ターンHPの2%を失う it takes the name どく and 3 turns, and Catch gets the rest,
        // 毎ターンHPの2%を失う. Where no turns are told, 0 is passed on.
        var told = Regex.Match(x.explain_text, @"^(?<name>\w+)：((?<turns>\d)ターン、?)?");
        Assert.Equal(MasterDataStore.Instance.GetBadStatusMaster(x.badstatus_effect_id[0])!.name, told.Groups["name"].Value);
        Catch(new PromisedText(x.explain_text[told.Length..]), x.ID, told.Groups["turns"].Success ? (int)PromisedText.Number(told.Groups["turns"]) : 0);
    });

    /// <summary>Like バトル中に1回、「どく」をふせぐ, from everybody, and from nothing else.</summary>
    [Fact]
    public void Resistances_ward_off_what_they_name() => Assert.All(All<_SD_CharaMaster>(), x =>
    {
        Restart([x.ID]);
        var told = Leader.GetCharaData.registlist.Select(static type => Regex.Match(MasterDataStore.Instance.Table<_SD_BadStatusTextMaster>().Find(type)!.resistance_text, "^バトル中に1回、「(.+)」をふせぐ。$").Groups[1].Value).Order().ToArray();
        // The first round uses the resistances up. As they work once in a battle, the second round
        // in the same battle has to find none.
        Assert.Equal(told, WardedOff());
        Assert.Empty(WardedOff());
    });

    /// <summary>Who wears one knows what he has.</summary>
    [Fact]
    public void Ailments_have_signs_of_their_own()
    {
        var signs = All<_SD_BadStatusMaster>().Select(x =>
        {
            // The signs change only when the view is updated, so they can still be read after the
            // ailment is removed. Single fails if an ailment shows no sign or several.
            Leader.badStatusEffectManagerObj.AddEffect(x, Battle.TurnCount, enemyskillmasterid: 0);
            Leader.UpdateBuffIconView();
            Leader.badStatusEffectManagerObj.RemoveEffectAll();
            return Leader.Conditions.Index().Single(static sign => sign.Item).Index;
        }).ToArray();
        // Distinct drops repeated places, so the lists differ as soon as two ailments share a
        // sign.
        Assert.Equal(signs.Distinct(), signs);
    }

    /// <summary>Those of skills too, and as much.</summary>
    [Fact]
    public void Strikes_in_confusion_come_back()
    {
        const int Confusion = 11;
        var (rate, dealt) = (MasterDataStore.Instance.GetBadStatusMaster(Confusion)!.refrect_line_damage_rate / FieldStatusManager.Whole, 0f);
        // Strikes and skills report through separate events, and both add to the same sum.
        Battle.playerActionController.OnPlayerAttackStartEvent += x => dealt += x;
        Battle.playerActionController.OnSkillAttackStartEvent += x => dealt += x;
        CatchAll(Confusion);
        Use(Leader);
        Strike();
        // Falling blocks hurt as well, so their share is taken out before the comparison. One
        // point is allowed for rounding.
        Assert.Equal(rate * dealt, Party.totalDamageReceived - Records.block_dmage, 1f);
    }

    /// <summary>The line rises all the same.</summary>
    [Fact]
    public void A_line_is_passed_though_everybody_sleeps()
    {
        const int Sleep = 2;
        CatchAll(Sleep);
        Strike();
        Assert.True(Battle.LineManagerObj.GetHeightMeter_Attack() > FirstLine);
    }

    /// <summary>In the turn before.</summary>
    private void CatchAll(int ailment)
    {
        foreach (var member in Party.partyCharas)
            member.badStatusEffectManagerObj.AddEffect(MasterDataStore.Instance.GetBadStatusMaster(ailment)!, Battle.TurnCount - 1, enemyskillmasterid: 0);
    }

    /// <summary>An enemy brings every ailment.</summary>
    private string[] WardedOff()
    {
        List<string> warded = [];
        foreach (var skill in Ailing())
        {
            Enemy.Learn(skill.ID, pause: Never);
            Battle.enemyActionController.SetDisturbStatusForEnemy(Enemy, new EnemyAction());
            // The enemy has just tried to bring it, so a leader without an ailment has warded it
            // off.
            if (!Leader.badStatusEffectManagerObj.CheckBadStatus())
                warded.Add(MasterDataStore.Instance.GetBadStatusMaster(skill.badstatus_effect_id[0])!.name);
            // Removed before the next one comes, or that would look as if it had taken hold.
            Leader.badStatusEffectManagerObj.RemoveEffectAll();
        }
        // Sorted like the names read from the texts, since the table of skills may have another
        // order.
        return [.. warded.Order()];
    }

    private static IEnumerable<_SD_EnemySkillMaster> Ailing() => MasterDataStore.Instance.Table<_SD_EnemySkillMaster>().Where(static x => x.badstatus_effect_id.Any(static id => id > 0));

    private void Catch(PromisedText text, int skill, int turns)
    {
        Restart(Unprotected);
        // One ability for strength and one for hit points, so that it shows when an ailment stops
        // abilities from working.
        Leader.abilityDatalist.AddRange(new[] { Stronger, Healthier }.Select(static x => MasterDataStore.Instance.GetCharaAbilityData(x)!));
        Battle.playerActionController.AbilityActivateCheck_BattleStart();
        // Taken before the ailment comes; LookAtTurn finds the abilities silenced when the maximum
        // falls below this.
        _health = Party.GetMaxHP();
        // A lasting strengthening of tricks and some trick points are there to be lost. Without
        // them 強化の効果がきえる and トリックが効かない would seem to hold at all times.
        Place(FieldStatus.FIELDSTATUS_TRICK_ATTACK_UP, 5000, EffectTarget.CHARAALL, turns: Never);
        Battle.AddTrickPoints(500);
        Enemy.Learn(skill, pause: Never);
        Leader.ChargeSkill(Charge);
        // Without an attribute the block gives no member extra charge for a matching colour, which
        // keeps the sum below at 110 less the loss told.
        Blocks.GeneOrvelObject!.attribute = 0;
        Drop(Beside);
        text.Expect("charge", Charge + ChargeOfBlock - text.Sum("スキルのたまりが、すぐに{amount}へる"), Leader.specialAttackCount);
        // Added only after the charge is checked, since it would change it. LookAtTurn uses it as
        // a third sign that abilities work.
        Leader.abilityDatalist.Add(MasterDataStore.Instance.GetCharaAbilityData(ChargedByFall)!);
        // With 3 turns the party is ill at 0, 1 and 2 and has to be well at 3. With 0 turns there
        // is one look, and no ailment is expected.
        for (var turn = 0; turn <= turns; turn++)
            LookAtTurn(text, isIll: turn < turns);
        if (turns > 0)
            LookAtEnds(text, MasterDataStore.Instance.GetEnemySkillData(skill)!.badstatus_effect_id[0]);
        text.ExpectAllKnown();
    }

    private void LookAtTurn(PromisedText text, bool isIll)
    {
        Recover();
        var ailments = Leader.badStatusEffectManagerObj;
        var strike = Battle.playerActionController.EvaluateAttack(null);
        // The charge is emptied and a falling block announced. ChargedByFall then fills it again,
        // so a charge of 0 means that abilities do not work.
        Leader.AddSpecialAttackUseCount();
        Battle.AbilityActivateCheck_BlockFall();
        text.Expect("an ailment", isIll, ailments.CheckBadStatus());
        // Each row holds what the battle shows and the phrases that tell of it. It has to be so
        // exactly when the party is ill and the text has one of these phrases, so harm that is not
        // told fails too.
        foreach (var (isSo, told) in new (bool, string[])[]
        {
            (strike.CharacterDamageDataList.Count == 0, ["攻撃できない", "攻撃もスキルもできない"]),
            (ailments.CheckStop_Skill(), ["スキルが使えない", "攻撃もスキルもできない"]),
            (strike is { TotalAttackDamage: <= 6, TotalTrickDamage: > 6 }, ["トリックでしかダメージをあたえられない"]),
            (strike is { TotalAttackDamage: > 6, TotalTrickDamage: 0 }, ["トリックが効かない"]),
            (ailments.CheckRefrect_Normal_Damage_Rate() > 0 && ailments.CheckRefrect_Skill_Damage_Rate() > 0, ["攻撃が少しはね返ってくる"]),
            (Leader.abilityEffectManagerObj.GetAttackPowerUpPer(isInterruptTurn: false) == 0, ["アビリティが働かない"]),
            (Leader.specialAttackCount == 0, ["アビリティが働かない"]),
            (Party.GetMaxHP() < _health, ["アビリティが働かない"]),
            (Statuses.trickAttackChangeByChara(Leader, 100, isInterruptTurn: false) == 100, ["強化の効果がきえる"]),
            (Statuses.debuffRecoverDownByCharaAll(Party, 100) == 0, ["HPが回復しない"]),
            (Party.CheckEnemyAttackDamageUpRate() > 1, ["受ける攻撃が強くなる"]),
            (Battle.CalcBlockDropDamage_ByOrvelObject(Blocks.GeneOrvelObject!) > Battle.CalcBlockDropDamage(), [Bleeding]),
            (Party.CheckAccelerate_Enemy_Turn() > 0, ["敵の行動が早くなる"]),
        })
            text.Expect(told[0], isIll && text.SaysAny(told), isSo);
        // Kept from before the turn ends, because the loss of each turn comes with that update.
        // The count is then raised by hand, as no block is dropped here.
        var hurt = Party.totalDamageReceived;
        Battle.EffectTurnUpdateAll();
        Battle.TurnCount++;
        var lost = 100f * (Party.totalDamageReceived - hurt) / Party.GetMaxHP();
        if (text.Says(Bleeding))
            text.Expect("hit points", isIll, lost > 0);
        else
            text.Expect("hit points", isIll ? text.Sum("毎ターンHPの{amount}%を失う") : 0, lost);
    }

    /// <summary>Before its turns are over.</summary>
    private void LookAtEnds(PromisedText text, int ailment)
    {
        var ailments = Leader.badStatusEffectManagerObj;
        // 攻撃されると目ざめる stands only with an enemy's attack, ダメージを受けるととける also with a falling block.
        // So a sleeper whom a falling block wakes fails the test.
        foreach (var (happens, told) in new (Action, string[])[]
        {
            (() => Party.DamageHP(1, PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE), ["攻撃されると目ざめる", "ダメージを受けるととける"]),
            (() => Party.DamageHP(1, PartyMembersManager.DAMAGEEFFECTTYPE_BLOCKFALLDAMAGE), ["ダメージを受けるととける"]),
            (ailments.EffectUpdateRuleByLineOver, ["ラインにとどくと、おさまる"]),
        })
        {
            // Put on anew for each way, as the one before may have ended it, and removed after it
            // if it is still there.
            ailments.AddEffect(MasterDataStore.Instance.GetBadStatusMaster(ailment)!, Battle.TurnCount - 1, enemyskillmasterid: 0);
            happens();
            text.Expect($"an end: {told[0]}", text.SaysAny(told), !ailments.CheckBadStatus());
            ailments.RemoveEffectAll();
        }
    }
}
