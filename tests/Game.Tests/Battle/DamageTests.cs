/*
 * Exercises the damage calculation of both sides, mostly without playing a turn. The tests change
 * the enemy, the leader or the placed statuses and then evaluate a strike again. Strength is
 * compared as a ratio of the value after the change to the one before it, so the figures don't
 * depend on the fighters' own attack values. One test plays a whole strike instead, to compare the
 * number on the screen with the HP that is lost.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager.FieldStatus;
using static Orvel.Masters.enemymaster_attribute_DEF;

namespace Orvel.Game.Tests.Battle;

/// <summary>What strengthens and weakens blows.</summary>
public sealed class DamageTests : FightersTest
{
    /// <param name="type">What the number looks like.</param>
    [Theory]
    [InlineData(WATER, FIRE, 2.5f, AttackDamageText.DAMAGETYPE_WEAK)]
    [InlineData(FIRE, WATER, 0.5f, AttackDamageText.DAMAGETYPE_RESIST)]
    [InlineData(FIRE, FIRE, 1, AttackDamageText.DAMAGETYPE_NORMAL)]
    public void Attributes_decide(int attacker, int defender, float factor, int type)
    {
        // The factor is checked by itself first. Then the enemy's weak weapons are emptied, so
        // that only the attributes can decide the look of the number.
        Assert.Equal(factor, OrvelBattlePlayerActionController.PlayerAttackAtributeCompati(attacker, defender));
        (Enemy.GetEnemyData.attribute, Enemy.GetEnemyData.weak_weapon) = (defender, []);
        foreach (var member in Party.partyCharas)
            member.GetCharaSDData.attribute = attacker;
        var strike = Battle.playerActionController.EvaluateAttack(null);
        Assert.Equal(type, strike.DamageTextType);
        Assert.All(strike.CharacterDamageDataList, x => Assert.Equal(type, x.type));
    }

    /// <summary>The briefing of a quest names those that suit.</summary>
    [Fact]
    public void Weapons_decide()
    {
        // Evaluates the same strike twice: first with no suiting weapon, then with the leader's.
        // The order matters, since the second result is divided by the first below.
        var strikes = Array.ConvertAll([[], [Leader.GetCharaData.weaponType]], (int[] suiting) =>
        {
            Enemy.GetEnemyData.weak_weapon = suiting;
            return Battle.playerActionController.EvaluateAttack(null).CharacterDamageDataList.ConvertAll(static x => (float)x.damage);
        });
        // Only the leader may gain, by half. This holds as long as nobody else in the party
        // carries the leader's type of weapon.
        Assert.Equal(Party.partyCharas.Select(x => x == Leader ? 1.5f : 1), strikes[1].Zip(strikes[0], static (suiting, usual) => MathF.Round(suiting / usual, 1)));
    }

    /// <summary>
    /// Power counts in ten-thousandths: 3000 is 30 percent, so 1.3 or 0.7. Weakening stops at a
    /// quarter: 10000 and 9000 would leave 0 and 0.1, but 0.25 is expected. With ENEMYALL the same
    /// status changes the other side's figure.
    /// </summary>
    [Theory]
    [InlineData(FIELDSTATUS_ATTACKUP, 5000, EffectTarget.CHARAALL, 1.5f, 1)]
    [InlineData(FIELDSTATUS_ATTACKDOWN, 5000, EffectTarget.CHARAALL, 0.5f, 1)]
    [InlineData(FIELDSTATUS_ATTACKDOWN, 10000, EffectTarget.CHARAALL, 0.25f, 1)]
    [InlineData(FIELDSTATUS_NEWBUFF_DAMAGEUP, 3000, EffectTarget.CHARAALL, 1.3f, 1)]
    [InlineData(FIELDSTATUS_NEWBUFF_DAMAGEDOWN, 3000, EffectTarget.CHARAALL, 0.7f, 1)]
    [InlineData(FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP, 2000, EffectTarget.CHARAALL, 1, 1.2f)]
    [InlineData(FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN, 3000, EffectTarget.CHARAALL, 1, 0.7f)]
    [InlineData(FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP, 2000, EffectTarget.ENEMYALL, 1.2f, 1)]
    [InlineData(FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN, 9000, EffectTarget.ENEMYALL, 0.25f, 1)]
    [InlineData(FIELDSTATUS_NEWBUFF_DAMAGEUP, 5000, EffectTarget.ENEMYALL, 1, 1.5f)]
    [InlineData(FIELDSTATUS_NEWBUFF_DAMAGEDOWN, 2500, EffectTarget.ENEMYALL, 1, 0.75f)]
    public void Statuses_strengthen_and_weaken(int status, int power, int target, float strike, float blow)
    {
        var before = (Strike: StrikeNow(), Blow: BlowNow());
        Place(status, power, target);
        Assert.Equal(strike, StrikeNow() / before.Strike, 0.03f);
        Assert.Equal(blow, BlowNow() / before.Blow, 0.03f);
    }

    [Fact]
    public void The_number_is_what_the_enemy_loses()
    {
        // The reader is started before the strike, because it has to look at the screen frame by
        // frame while the strike plays. It stops at the first text that isn't empty.
        var (told, lost) = ("", 0);
        Enemy.RecoverHP(int.MaxValue);
        Enemy.OnDamageHpEvent += x => lost += x;
        Battle.Start(Read());
        Strike();
        Assert.Equal($"{lost}", told);

        IEnumerator Read()
        {
            for (; told == ""; told = Scenes.Find<AttackDamageText>()?.Below<NumberText>()!.Below<Label>()!.Text ?? "")
                yield return null;
        }
    }

    [Fact]
    public void Skills_strike_by_their_power()
    {
        // The skill's attack is a percentage: 300 makes the leader's strike three times the usual
        // one.
        Leader.GetCharaSkillData.sp_attack = 300;
        Assert.Equal(3, StrikeNow(Leader) / StrikeNow(), 0.03f);
    }

    [Fact]
    public void Trick_points_add_to_the_strike()
    {
        var before = StrikeNow();
        Battle.trickPlayControllerObj.AddTrickPlayTotalPointForInner(Battle.GetTurnActor(), 500);
        Battle.trickPlayControllerObj.TrickPlayTotalPointUpdateByInner();
        Assert.True(StrikeNow() > before * 1.2f);
    }

    [Fact]
    public void Blow_far_beyond_the_end_charges_skills()
    {
        var before = Leader.specialAttackCount;
        // Leaves the enemy a single HP, so that nearly the whole strike is surplus. The charge is
        // expected as soon as the evaluation returns, with no strike played.
        Enemy.DamageHP(Enemy.GetMaxHP() - 1);
        Assert.True(Battle.playerActionController.EvaluateAttack(null).OverKillDamage > 0);
        Assert.True(Leader.specialAttackCount > before);
    }
}
