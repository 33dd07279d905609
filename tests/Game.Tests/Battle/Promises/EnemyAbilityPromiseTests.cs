/*
 * Puts enemy abilities on the second enemy, makes their condition hold by writing ALWAYS into the
 * row, and compares what happens with the last clause of the effect's name. The first test
 * restarts the battle for each ability, looks at healing at once and at strengths over five turn
 * updates. The second keeps one battle and compares each blow with one measured before any ability
 * was added.
 */
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the texts of enemies' abilities promise, when their conditions hold; ConditionPromiseTests look at those.</summary>
public sealed class EnemyAbilityPromiseTests : PromiseTest
{
    private const string OneEach = "一人の攻撃が1ダメージになる", Unhurt = "ダメージを受けない";

    private EnemyManager Owner => Enemies[1];

    [Fact]
    public void Abilities_do_what_they_say() => Assert.All(All<_SD_EnemyAbilityMaster>(), x =>
    {
        Restart();
        (x.trigger, x.trigger_param) = ([CommonTrigger.ALWAYS], [0]);
        Owner.abilityDatalist.Add(x);
        // The clause after the last 「、」 is the promise itself. What stands before it only tells
        // when or how long, and is searched for the number of turns to expect.
        var told = MasterDataStore.Instance.GetEnemyAbilityEffectData(x.ability_effect_id)!.ability_effect_name;
        Try(new PromisedText(told.Split('、')[^1]), told.Contains("ターン目から") ? Never : told.Contains("3ターン") ? 3 : 1);
    });

    /// <summary>Also the blow with which they come.</summary>
    [Fact]
    public void Blows_are_as_strong_as_abilities_say()
    {
        // Must be measured before the loop, while none of the tested abilities is on the owner;
        // every later blow is divided by it.
        var blow = BlowNow(Owner);
        Assert.All(MasterDataStore.Instance.Table<_SD_EnemyAbilityMaster>().Where(static x => x.ability_timing == charaabilitymaster_timing_DEFINE.ATTACK), x =>
        {
            (x.trigger, x.trigger_param) = ([CommonTrigger.ALWAYS], [0]);
            Owner.abilityDatalist.Clear();
            Owner.abilityDatalist.Add(x);
            // Effects of the ability before would otherwise still count in this blow.
            Owner.abilityEffectManagerObj.SetContinueReset();
            Owner.SetTurnNum(1);
            Recover();
            var hurt = DamageByEnemies;
            Drop();
            var text = new PromisedText(MasterDataStore.Instance.GetEnemyAbilityEffectData(x.ability_effect_id)!.ability_effect_name.Split('、')[^1]);
            // A text of 30% more gives 1 + 0.3 = 1.3, so a bare blow of 100 must have become 130.
            // Several sentences in one text add their shares.
            text.Expect("a blow", 1 + text.Read("ダメージが{amount}%{way}").Sum(ShareOf), (DamageByEnemies - hurt) / blow);
        });
    }

    /// <param name="turns">Mostly for one turn, until the condition is looked at again.</param>
    private void Try(PromisedText text, int turns)
    {
        var before = Measure();
        // Leaves room for healing, which is a share of what remains: with 500 left and 10% told,
        // 50 must come back.
        Owner.DamageHP(Owner.GetMaxHP() / 2);
        var hp = Owner.GetNowHP();
        Battle.EnemyAblityActivateCheck(static _ => true);
        text.Expect("healing", text.Sum("残りのHPの{amount}%ぶん回復する") * hp / 100, Owner.GetNowHP() - hp);
        for (var turn = 0; turn < 5; turn++)
        {
            if (turn != turns) // some hang on for a turn in which their owner never strikes again
                ExpectInTurn(text, before, isInForce: turn < turns);
            Battle.EffectTurnUpdateAll();
        }
        text.ExpectAllKnown();
    }

    private void ExpectInTurn(PromisedText text, Strengths before, bool isInForce)
    {
        // These texts name a damage and no share, so the strike itself is compared with 0 or 1.
        // Once the turns are over, strengths must be those from before.
        if (isInForce && text.SaysAny(OneEach, Unhurt))
            text.Expect("strikes", text.Says(Unhurt) ? 0 : 1, Measure().Strikes[(Leader, Owner)].Attack);
        else
            ExpectStrengths(text, before, isInForce ? [.. text.Read("ダメージが{amount}%{way}").Select(x => new Strengthening("ダメージ", [Owner], ShareOf(x)))] : []);
    }
}
