/*
 * Checks for each condition that it changes over exactly at the number its text names. Conditions
 * gathers the texts of skills and abilities together with the check that the battle itself uses,
 * and Read turns a text into a Limit with the help of a pattern from Ways. The test then brings
 * the battle to the numbers on both sides of each limit with the action that belongs to the
 * pattern. A condition is struck off once a pattern has read it, and what is left at the end fails
 * as unknown. The small methods below are those actions; most only add what is still missing, so
 * they need rising numbers.
 */
using System.Text.RegularExpressions;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Masters.charaabilitymaster_trigger_DEFINE;

namespace Orvel.Game.Tests.Battle;

/// <summary>Conditions of skills and abilities hold from the number that their text names, or up to it: 高さ60mから, 火が3人いると, 杖の仲間がいないと.</summary>
public sealed class ConditionPromiseTests : PromiseTest
{
    /// <summary>By what a text counts: how to come to a number of it. The numbers only rise.</summary>
    private (string Counted, Action<int, string> Reach)[] Ways =>
    [
        (@"(?<n>\d+)(個目のブロック|ターン目)", (n, _) => Battle.TurnCount = n - 1),
        (@"高さ(?<n>\d+)m(?!に)", (n, _) => RaiseTo(n)),
        (@"ポイント(?<n>\d+)", (n, _) => Battle.AddTrickPoints(n - Battle.trickPlayControllerObj.GetTrickPlayTotalPoint())),
        (@"((?<n>\d+)コンボ|コンボ(?=(の|が)ない))", (n, _) => Battle.trickPlayControllerObj.ShareSetTrickPointByLog(new() { trickPlayComboCount = n })),
        (@"考えた時間が(?<n>\d+)秒", (n, _) => WaitFor(() => Battle.uimanager.TurnTimeElapseTotal >= n, 2 * n)),
        (@"フィット(?<n>\d)回", (n, _) => Show(TrickPlayController.TRICKTYPE_FIT, n)),
        (@"バランス(?<n>\d)回", (n, _) => Show(TrickPlayController.TRICKTYPE_BALANCE, n)),
        (@"(回転(?<n>\d)回|まだ回転)", (n, _) => Show(TrickPlayController.TRICKTYPE_ROLL, n)),
        (@"もぐりこみ((?<n>\d)回|(?=を決めるまで))", (n, _) => Show(TrickPlayController.TRICKTYPE_HEIGHTBYTOP, n)),
        (@"(?<kind>\w)のブロック(?<n>\d)個", LayBlocks),
        (@"(?<!敵の)HPが?(?<n>\d+)%(?=以)", (n, _) => Party.SetHPDirect((Party.GetMaxHP() * n + 99) / 100)),
        (@"自分が状態異常", (n, _) => Catch(n)),
        (@"自分が弱められている", (n, _) => Weaken(n)),
        (@"(?<kind>\w+?)(の仲間)?が(?<n>\d)人", Gather),
        (@"(?<kind>\w+?)の(仲間(?=がいない)|人が着ける)", Gather),
        (@"(?<kind>\w+)のスキルが(?<n>\d)回目", UseSkills),
        (@"(?<kind>\w)の敵(が(?<n>\d)体|(?=が(いない|相手)))", Meet),
        (@"(?<kind>\w+(もの|人形))(?=が(いる|いない|相手))", Meet),
        (@"^敵が(?<n>\d)体", (n, _) => HurtEnemies(x => x.manageNum < n ? 0 : 100)),
        (@"ねらう敵のHPが(?<n>\d+)%", (n, _) => Aim(n)),
        (@"相手がボス", (n, _) => Enemy.GetEnemyData.bossflag = n),
        (@"(?<n>\d)つ目のウェーブ", (n, _) => BeatWavesBefore(n)),
    ];

    [Fact]
    public void They_hold_as_far_as_they_say()
    {
        var conditions = Conditions().ToList();
        foreach (var (counted, reach) in Ways)
            foreach (var meant in conditions.ConvertAll(x => Read(x, counted)).OfType<Limit>().ToLookup(static x => x.Kind))
            {
                // Struck off at the first way that reads it, so the order of Ways matters where
                // two patterns fit the same text.
                conditions.RemoveAll(x => meant.Any(y => y.Condition == x));
                // The actions cannot lower what they have raised, so each kind starts with a new
                // battle.
                Restart();
                // A condition from 3 on is tried at 2 and 3, one up to 3 at 3 and 4. The numbers
                // of all conditions of a kind are joined and sorted so that they only rise.
                foreach (var reached in meant.SelectMany(static x => new[] { x.Number, x.Number + (x.IsMost ? 1 : -1) }).Distinct().Order())
                {
                    reach(reached, meant.Key);
                    // Each condition of the kind is asked at each number, also at those that come
                    // from the others.
                    Assert.All(meant, x => Assert.True(x.Condition.Holds() == (x.IsMost ? reached <= x.Number : reached >= x.Number),
                        $"「{x.Condition.Text}」 {(x.Condition.Holds() ? "holds" : "does not hold")} at {reached}."));
                }
            }
        Assert.All(conditions, static x => Assert.Fail($"No test knows the condition of 「{x.Text}」. Add a way to reach what it counts."));
    }

    /// <summary>Whatever it is that enemies weaken him with.</summary>
    [Fact]
    public void One_who_is_weakened_knows_it() => Assert.All(Weaknesses(), x =>
    {
        Statuses.ClearedReset();
        Assert.False(Leader.CheckDebuffStatus());
        // Placed with a power of 0, so the leader has to know it by its kind and not by its
        // strength.
        Place(x, power: 0, EffectTarget.CHARAALL);
        Assert.True(Leader.CheckDebuffStatus());
    });

    /// <summary>All that something depends on. Whether a thing has happened in this turn, AbilityMomentTests know, and only a match has enemies with weapons.</summary>
    private IEnumerable<Condition> Conditions()
    {
        var masters = MasterDataStore.Instance;
        // The checks look up Leader and Enemy when they are called, so they still fit after a
        // restart has replaced the party.
        foreach (var skill in All<_SD_CharaSkillMaster>())
            yield return new(Regex.Match(skill.chara_skill_explan, "【(.+?)】").Groups[1].Value, () => Statuses.ActiveSkillAddEffectTriggerCheck(skill, Leader));
        // What stands in brackets is cut off, since a number in it could be read as the condition.
        foreach (var ability in masters.Table<_SD_CharaAbilityMaster>().Where(static x => x.trigger[0] is not (CommonTrigger.ALWAYS or ENEMY_WEAPON_COUNTOVER or ENEMY_WEAPON_COUNTUNDER) && !AbilityMomentTests.Happenings.Contains(x.trigger[0])))
            yield return new(Regex.Replace(ability.chara_ability_explan, "（.+）", ""), () => Leader.abilityEffectManagerObj.AbilityTriggerCheck(ability, isTrickCheckOk: false));
        foreach (var ability in masters.Table<_SD_EnemyAbilityMaster>().Where(static x => x.trigger[0] != CommonTrigger.ALWAYS))
            yield return new(masters.GetEnemyAbilityEffectData(ability.ability_effect_id)!.ability_effect_name, () => Enemy.abilityEffectManagerObj.AbilityTriggerCheck(ability, Battle, isTrickCheckOk: false));
    }

    /// <summary>None where the text does not count this.</summary>
    private static Limit? Read(Condition condition, string counted)
    {
        if (Regex.Match(condition.Text, counted) is not { Success: true } read)
            return null;
        // What follows the number decides the direction: 以下 or まで makes it an upper limit,
        // anything else a lower one.
        var rest = condition.Text[(read.Index + read.Length)..];
        // 杖の仲間がいないと counts as at most 0 and is tried at 0 and 1. 火が3人いると is at least 3, and where
        // a text has no number 1 is meant.
        var isNone = Regex.IsMatch(rest, "^((の|が|がい)ない|を決め(るまで|ていない))");
        return new(condition, read.Groups["kind"].Value, isNone ? 0 : read.Groups["n"].Success ? (int)PromisedText.Number(read.Groups["n"]) : 1, isNone || Regex.IsMatch(rest, "^(以下|(になる)?まで)"));
    }

    private void Show(int trick, int times)
    {
        // Only the tricks still missing are added, so a call with 2 after one with 1 adds one.
        while (Battle.trickPlayControllerObj.GetTrickTotalCount(trick) < times)
            Battle.trickPlayControllerObj.AddTrickCount(trick);
    }

    private void LayBlocks(int count, string kind)
    {
        // Attributes count from 1 in the order of the names, because 0 stands for none.
        var attribute = Attributes.IndexOf(kind) + 1;
        Blocks.GeneOrvelObject!.attribute = 0;
        while (Blocks.GetBlockNum_Attribute(attribute) < count)
        {
            // The drop brings a new block into the hand, so the old one is kept here. It gets its
            // colour only when it is down, and the new one is made colourless so that it is not
            // counted.
            var held = Blocks.GeneOrvelObject;
            Drop();
            held.attribute = attribute;
            Blocks.GeneOrvelObject.attribute = 0;
        }
    }

    private void Catch(int ailments)
    {
        // The same ailment is added again and again, and the loop relies on each one counting.
        while (Leader.badStatusEffectManagerObj.Works.Count < ailments)
            Leader.badStatusEffectManagerObj.AddEffect(MasterDataStore.Instance.GetBadStatusMaster(1)!, Battle.TurnCount, enemyskillmasterid: 0);
    }

    private void Weaken(int times)
    {
        while (Statuses.FieldStatusList.Count < times)
            Place(Weaknesses().First(), power: 0, EffectTarget.CHARAALL);
    }

    /// <summary>So many of a kind come first, and then others. Each carries the plainest weapon that suits him.</summary>
    private void Gather(int count, string kind)
    {
        // The number of a weapon grows by 100 with its category: category 1 gives 21110, category
        // 3 gives 21310.
        const int Sword = 21110, StepOfWeapons = 100;
        var all = All<_SD_CharaMaster>().ToLookup(x => KindsOf(x).Contains(kind));
        // For a count of 2 there are two of the kind and four others. Those of the kind stand
        // first, so the leader is one of them from a count of 1 on.
        _SD_CharaMaster[] gathered = [.. all[true].Take(count), .. all[false].Take(6 - count)];
        var party = BattleParty.AtLevel(Strong, Array.ConvertAll(gathered, static x => x.ID));
        Restart(party with
        {
            characters = [.. party.characters.Zip(gathered, static (member, chara) => member! with { equipments = [new FormEquipment(Sword + StepOfWeapons * (chara.equip_category![0] - 1), 1, []), null, null] })],
        });
    }

    private void UseSkills(int count, string kind)
    {
        // Gathering one makes the leader of this kind and restarts the battle. For the third use
        // two are then counted, so the next is the third.
        Gather(1, kind);
        while (Leader.skillUseCount < count - 1)
            Leader.SkillUseCountUp();
    }

    /// <param name="percent">What each loses.</param>
    private void HurtEnemies(Func<EnemyManager, int> percent)
    {
        foreach (var enemy in Enemies)
        {
            // Healed in full first, so the loss is reckoned from full hit points whatever an
            // earlier call has left.
            enemy.RecoverHP(int.MaxValue);
            enemy.DamageHP(enemy.GetMaxHP() / 100 * percent(enemy));
        }
    }

    private void Aim(int percent)
    {
        // The number is what the enemy keeps, so for 30 percent it loses 70.
        HurtEnemies(_ => 100 - percent);
        Use(Leader);
    }

    private void BeatWavesBefore(int wave)
    {
        // Each round takes the hit points of the present wave and drops a block, so that the
        // battle can go on to the next one.
        while (Battle.EnemysManagerObj.NowWaveCount() < wave)
        {
            HurtEnemies(static _ => 100);
            Drop();
        }
    }

    private sealed record Condition(string Text, Func<bool> Holds);

    /// <summary>
    /// IsMost tells an upper limit from a lower one; the number itself belongs to both.
    /// </summary>
    private sealed record Limit(Condition Condition, string Kind, int Number, bool IsMost);
}
