/*
 * Measures how strong everybody is and holds a later measurement against an earlier one.
 * ReadStrengths turns the sentences of a text into shares for certain members or enemies;
 * ExpectStrengths multiplies them into factors and compares these with the ratio of now to before.
 * What is not promised has the factor 1, so any unexpected change fails. Measuring strikes for
 * real, so target and trick points are put back afterwards, while enemies and party end with full
 * HP.
 */
using System.Text.RegularExpressions;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Who has become stronger or weaker, and by how much.</summary>
public abstract partial class PromiseTest
{
    /// <summary>
    /// The same promise in three word orders. The names in braces become the groups that
    /// ReadStrengths and ShareOf read, so each sentence needs all five.
    /// </summary>
    private static readonly string[] Sentences =
    [
        "{turns}ターン、{target}の{what}が{amount}%{way}", "{target}の{what}が、{turns}ターン{amount}%{way}", "目が回って、{target}の{what}が{turns}ターン{amount}%{way}",
    ];

    /// <summary>How strong everybody is against everybody, always with as many trick points.</summary>
    private protected Strengths Measure()
    {
        var (aimedAt, points) = (Battle.targetedEnemy, Battle.trickPlayControllerObj.GetTrickPlayTotalPoint());
        // Adds just the difference, so that each measurement is made with ManyTricks points
        // whatever was earned before; the opposite difference is added at the end.
        Battle.AddTrickPoints(ManyTricks - points);
        var strikes = new Dictionary<(PartyMemberCharaManager, EnemyManager), (float, float)>();
        foreach (var enemy in Enemies)
        {
            Battle.targetedEnemy = enemy.manageNum;
            var lost = new List<int>();
            enemy.OnDamageHpEvent += lost.Add;
            // Losses are reported in the order of the blows, which pairs them. The blow's own
            // damage is the attack and the rest comes from tricks: 130 lost by a blow of 100 makes
            // 30.
            foreach (var (blow, all) in Battle.playerActionController.EvaluateAttack(null).CharacterDamageDataList.Zip(lost))
                strikes[(blow.attacker, enemy)] = (blow.damage, all - blow.damage);
            // Equal to the handler added above, as it has the same list and method, so it is
            // really removed.
            enemy.OnDamageHpEvent -= lost.Add;
            // Full HP again, so that the next measurement does not start from a weakened enemy.
            enemy.RecoverHP(int.MaxValue);
        }
        Battle.targetedEnemy = aimedAt;
        Battle.AddTrickPoints(points - ManyTricks);
        var blows = Enemies.ToDictionary(static x => x, BlowNow);
        Party.SetHPDirect(Party.GetMaxHP());
        return new(strikes, Party.partyCharas.ToDictionary(static x => x, x => (Statuses.tensionAttackChangeByChara(x, 1), (float)x.GetCharaHPMax(false))), blows);
    }

    /// <summary>Nobody has become stronger or weaker than is promised.</summary>
    private protected void ExpectStrengths(PromisedText text, Strengths before, IReadOnlyCollection<Strengthening> promised)
    {
        var now = Measure();
        // Whoever is missing from one of the two measurements has no ratio and is passed over.
        foreach (var ((member, enemy), (attack, tricks)) in before.Strikes.Where(x => now.Strikes.ContainsKey(x.Key)))
        {
            // Dealt and taken damage are separate factors: 20% more dealt and 50% more taken give
            // 1.2 * 1.5 = 1.8. They bear on attack and tricks alike.
            var both = Factor("ダメージ", member, enemy) * Factor("受けるダメージ", enemy, member);
            text.Expect($"ATK of {member.GetCharaSDData.name}", Factor("ATK", member) * both, now.Strikes[(member, enemy)].Attack / attack);
            text.Expect($"TA of {member.GetCharaSDData.name}", Factor("TA", member) * both, now.Strikes[(member, enemy)].Tricks / tricks);
        }
        foreach (var (member, (skill, hp)) in before.Members)
        {
            text.Expect($"the skill of {member.GetCharaSDData.name}", Factor("スキルの威力", member), now.Members[member].Skill / skill);
            text.Expect($"HP of {member.GetCharaSDData.name}", Factor("最大HP", member), now.Members[member].Hp / hp);
        }
        // A blow is spread over the party, so the taken damage of its members is averaged: with
        // three of them, one at 0.7 and two at 1, it is 0.9.
        foreach (var (enemy, blow) in before.Blows.Where(x => now.Blows.ContainsKey(x.Key)))
            text.Expect($"blows of {enemy.GetEnemyData.name}", Factor("ダメージ", enemy) * Party.partyCharas.Average(x => Factor("受けるダメージ", x, enemy)), now.Blows[enemy] / blow);

        // Shares of the same kind add up before anything is multiplied: 20% and 10% give 1.3. A
        // promise against one opponent counts only when that one is asked about.
        float Factor(string what, object whose, object? against = null) =>
            1 + promised.Where(x => x.What == what && x.Whose.Contains(whose) && (x.Against == null || x.Against == against)).Sum(static x => x.Share);
    }

    /// <summary>Like 3ターン、火の味方のATKが15%上がる or なかまの攻撃が、3ターン30%強くなる.</summary>
    private protected Strengthening[] ReadStrengths(PromisedText text, object owner, int turn) => [.. Sentences.SelectMany(x => text.Read(x, turn)).Select(x => new Strengthening(
        x.Groups["what"].Value is "攻撃" or "与えるダメージ" ? "ダメージ" : x.Groups["what"].Value,
        Find(x.Groups["target"].Value, owner),
        ShareOf(x),
        Turns: (int)PromisedText.Number(x.Groups["turns"]) - turn))];

    /// <summary>
    /// 15% with 下がる or へる gives -0.15; any other word counts as a gain of 0.15.
    /// </summary>
    private protected static float ShareOf(Match read) => PromisedText.Number(read.Groups["amount"]) / (read.Groups["way"].Value is "下がる" or "へる" ? -100 : 100);

    /// <summary>Of one who is drawn only his status tells.</summary>
    private object[] Find(string whom, object owner) => whom switch
    {
        "自分" => [owner],
        "味方全員" or "味方" or "全員" => [.. Party.partyCharas],
        "敵全員" or "なかま" => [.. Enemies],
        "仲間1人" => [Party.GetMember(Statuses.FieldStatusList.Single(static x => x.TargetType == EffectTarget.CHARA).TargetNum)!],
        "敵1体" or "なかま1体" => [Enemies[Statuses.FieldStatusList.Single(static x => x.TargetType == EffectTarget.ENEMY).TargetNum]],
        _ => [.. Party.partyCharas.Where(x => KindsOf(x.GetCharaSDData).Contains(whom[..^"の味方".Length]))],
    };

    /// <summary>Strikes by who strikes whom, what else members have, and the enemies' blows.</summary>
    private protected sealed record Strengths(
        Dictionary<(PartyMemberCharaManager, EnemyManager), (float Attack, float Tricks)> Strikes, Dictionary<PartyMemberCharaManager, (float Skill, float Hp)> Members, Dictionary<EnemyManager, float> Blows);

    /// <param name="Whose">Members or enemies.</param>
    /// <param name="Share">Negative when something becomes less.</param>
    /// <param name="Against">The only one whom it concerns; none for everybody.</param>
    /// <param name="Turns">How many are left.</param>
    private protected sealed record Strengthening(string What, IReadOnlyCollection<object> Whose, float Share, object? Against = null, int Turns = 0);
}
