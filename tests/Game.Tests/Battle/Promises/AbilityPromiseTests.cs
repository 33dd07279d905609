/*
 * Reads from the text of each ability what it promises and compares that with what the battle then
 * gives. Try makes the ability unconditional, measures the party, lets the ability work and checks
 * three kinds of promise: gifts that come at once, help with guide and tricks, and strengths. It
 * then takes the ability away, ends the turn and checks that only lasting effects are left. The
 * constructor sets up one battle that all abilities share, so Try has to clear up after each. A
 * text that none of the readers understands fails through _isKnown.
 */
using System.Text.RegularExpressions;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>What abilities of members, equipment and enemies give. AbilityMomentTests know when they do, ConditionPromiseTests on which condition.</summary>
public sealed partial class AbilityPromiseTests : PromiseTest
{
    /// <summary>
    /// Set anew for each ability in Try and raised by Count when a pattern fits; Try fails if it is
    /// still false after the checks.
    /// </summary>
    private bool _isKnown;

    /// <summary>Everything is reached that abilities grow with, and nobody minds attributes.</summary>
    public AbilityPromiseTests()
    {
        RaiseTo(160);
        WaitFor(() => Battle.uimanager.TurnTimeElapseTotal >= 120, 240);
        Battle.trickPlayControllerObj.ShareSetTrickPointByLog(new() { trickPlayComboCount = 5 });
        Battle.AddTrickPoints(ManyTricks);
        Battle.TurnCount = 20;
        foreach (var member in Party.partyCharas)
            member.GetCharaSDData.attribute = 0;
    }

    /// <summary>But for one that needs weapons on the other side: MatchTests have it.</summary>
    [Fact]
    public void Abilities_give_what_they_say() => Assert.All(MasterDataStore.Instance.Table<_SD_CharaAbilityMaster>().Where(static x => !x.chara_ability_explan.StartsWith("対戦の相手に剣がいると", StringComparison.Ordinal)), Try);

    private void Try(_SD_CharaAbilityMaster ability)
    {
        // Whether the effect lasts is read from the trigger, so it has to be settled before the
        // next statement overwrites that trigger.
        var (text, read, isLasting) = (new PromisedText(ability.chara_ability_explan), Strength().Match(ability.chara_ability_explan), IsLasting(ability));
        (ability.trigger, ability.trigger_param, ability.ability_timing) = ([CommonTrigger.ALWAYS], [0], charaabilitymaster_timing_DEFINE.BLOCKSTABLE);
        Meet(1, read.Groups["against"].Value);
        // Measured while the ability is not yet there, as the base for both checks of strength.
        var before = Measure();
        Leader.abilityDatalist.Add(ability);
        _isKnown = read.Success;
        Strengthening[] promised = read.Success ? [.. Read(read)] : [];
        ExpectGifts(text, ability.chara_ability_explan, Battle.AbilityActivateCheck_BlockSet);
        ExpectHelp(text, ability.chara_ability_explan);
        ExpectStrengths(text, before, promised);
        Assert.True(_isKnown, $"No test knows what 「{ability.chara_ability_explan}」 gives. Let ExpectGifts look for it, or ExpectHelp if it lasts.");

        // With the ability gone and the turn ended only its effect can remain. An empty text
        // promises nothing, so a gift that came a second time would fail here.
        Leader.abilityDatalist.Clear();
        ExpectGifts(text, "", Battle.EffectTurnUpdateAll);
        ExpectHelp(text, isLasting ? ability.chara_ability_explan : "");
        ExpectStrengths(text, before, isLasting ? promised : []);
        // Effects that last would otherwise be part of what Measure reads for the next ability.
        Leader.abilityEffectManagerObj.SetContinueReset();
    }

    /// <summary>It depends on nothing, or on who has come along; or it ends by itself, as AbilityTests know.</summary>
    private static bool IsLasting(_SD_CharaAbilityMaster ability) => ability.ability_duration == charaabilitymaster_duration_DEFINE.UNTILCLEAR
        || (ability.trigger[0] == CommonTrigger.ALWAYS ? !ability.chara_ability_explan.Contains("ターン") : Regex.IsMatch(ability.chara_ability_explan, "人(いる|まで|が着ける)|仲間がいない|相手がいない"));

    /// <summary>What the end of a text promises, if it is not strength. Everybody is ill.</summary>
    private void ExpectGifts(PromisedText text, string told, Action give)
    {
        // Each member gets an ailment, so that a cure can be seen. The charge is compared below
        // without a value from before, so it has to start from zero here.
        foreach (var member in Party.partyCharas)
        {
            member.AddSpecialAttackUseCount();
            member.badStatusEffectManagerObj.AddEffect(new _SD_BadStatusMaster(), Battle.TurnCount, enemyskillmasterid: 0);
        }
        var (other, healed, points) = (Party.partyCharas[^1], Party.totalRecoveryHp, Battle.trickPlayControllerObj.GetTrickPlayTotalPoint());
        give();
        // The leader gets what is for all and what is for himself, the others only the first. The
        // lookbehind in the next pattern keeps 全員のスキルが3早くたまる from counting twice: 3 for everybody,
        // not 6 for the leader.
        var forAll = Count(told, @"全員のスキルが(?<n>\d+)早くたまる");
        text.Expect("charge", forAll + Count(told, @"(?<!全員の)スキルが(?<n>\d+)(早くたまる|たまっている)"), Leader.specialAttackCount);
        text.Expect("charge of others", forAll, other.specialAttackCount);
        text.Expect("trick points", Count(told, @"\+(?<n>\d+)"), Battle.trickPlayControllerObj.GetTrickPlayTotalPoint() - points);
        text.Expect("an end of ailments", Count(told, "状態異常(を|も|が)治(す|る)") > 0, !Leader.badStatusEffectManagerObj.CheckBadStatus());
        text.Expect("an end of others' ailments", Count(told, "全員の状態異常(を|が)治(す|る)") > 0, !other.badStatusEffectManagerObj.CheckBadStatus());
        // This text names no amount, so any healing will do; otherwise the percentage of the full
        // hit points has to fit, and it is 0 where nothing is told.
        if (Count(told, "HPが少し回復") > 0)
            text.Expect("healing", true, Party.totalRecoveryHp > healed);
        else
            text.Expect("healing", Count(told, @"HPが(?<n>[\d.]+)%回復"), 100f * (Party.totalRecoveryHp - healed) / Party.GetMaxHP());
    }

    private void ExpectHelp(PromisedText text, string told)
    {
        // Without a promise the guide has its usual length of 100 percent.
        text.Expect("the guide", Count(told, @"目印が(?<n>\d+)%の長さになる") is > 0 and var longer ? longer : 100, Leader.abilityEffectManagerObj.GetGuideLineExtendedParam());
        text.Expect("more for tricks", Count(told, @"トリックポイントが(?<n>\d+)%ふえる"), 100 * (Battle.GetTrickPointUpPerAll() - 1));
    }

    /// <summary>The number in a text that ends so; 1 where it has none, and 0 where the text ends otherwise.</summary>
    private float Count(string told, string gift)
    {
        // Anchored at the end, so a number earlier in the text, as in a condition, is not taken
        // for the gift. An empty text gives 0 and leaves _isKnown as it was.
        var read = Regex.Match(told, gift + "$", RegexOptions.ExplicitCapture);
        _isKnown |= read.Success;
        return read.Groups["n"].Success ? PromisedText.Number(read.Groups["n"]) : read.Success ? 1 : 0;
    }

    /// <summary>Like 全員のATKとTAが上がる（6%）, 自分が風属性から受けるダメージが40%下がる.</summary>
    [GeneratedRegex(@"((?<whom>自分|味方全員|全員)[のが])?((?<against>\w+?)(属性)?(に与える|から(?=受ける)))?(?<what>ATKとTA|TAとダメージ|攻めも守りも|最大HP|受けるダメージ|ダメージ|ATK|TA)が?((?<share>[\d.]+)%)?(?<way>上が|下が)る(（.*?(?<share>[\d.]+)%）)?$", RegexOptions.ExplicitCapture)]
    private static partial Regex Strength();

    private IEnumerable<Strengthening> Read(Match read)
    {
        object[] whose = read.Groups["whom"].Value is "味方全員" or "全員" ? [.. Party.partyCharas] : [Leader];
        // 40%下がる becomes -0.4 and 6%上がる becomes 0.06.
        var share = PromisedText.Number(read.Groups["share"]) / (read.Groups["way"].Value == "下が" ? -100 : 100);
        var against = read.Groups["against"].Success ? Enemies[0] : null;
        // 攻めも守りも by 10% means 0.1 more damage dealt and 0.1 less received, hence the turned sign.
        // Elsewhere ATKとTA is split at と into two strengthenings with the same share.
        return read.Groups["what"].Value == "攻めも守りも"
            ? [new("ダメージ", whose, share), new("受けるダメージ", whose, -share)]
            : read.Groups["what"].Value.Split('と').Select(x => new Strengthening(x, whose, share, against));
    }
}
