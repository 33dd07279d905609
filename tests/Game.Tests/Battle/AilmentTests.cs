/*
 * Gives the whole party a bad status made for the test and checks its effect and its end. Catch
 * fills in what every such status needs, so a test names only the field it is about. A status is
 * caught in the current turn, and several tests count the turn up before they look, because some
 * effects begin only in the next one. The battle is moved on by hand through TurnCount and
 * EffectTurnUpdateAll, or by a dropped block.
 */
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.Masters.badstatusmaster_reset_rule_DEFINE;

namespace Orvel.Game.Tests.Battle;

/// <summary>What bad statuses do to the party, and how they end.</summary>
public sealed class AilmentTests : FightersTest
{
    private const int AnySkill = 1, Fear = 7;

    [Fact]
    public void Poison_costs_hit_points_every_turn()
    {
        // 1000 stands for a tenth of the maximum HP, as the figure expected below shows.
        Catch(new _SD_BadStatusMaster { power_per = 1000 });
        Battle.TurnCount++;
        Battle.EffectTurnUpdateAll();
        // Allows one hit point per member, as each one's share may be rounded.
        Assert.Equal(Party.GetMaxHP() * 0.1f, Party.totalDamageReceived, (float)Party.partyCharas.Count);
    }

    [Fact]
    public void Sleepers_do_not_strike()
    {
        var before = StrikeNow();
        Catch(new _SD_BadStatusMaster { stop_normal_attack = 1, stop_skill = 1 });
        // In the turn in which it is caught the sleep does not stop the strike yet; one turn later
        // the strike is 0.
        Assert.Equal(before, StrikeNow());
        Battle.TurnCount++;
        Assert.Equal(0, StrikeNow());
    }

    [Fact]
    public void Sealed_skills_cannot_be_used()
    {
        Catch(new _SD_BadStatusMaster { stop_skill = 1 });
        Battle.TurnCount++;
        // Fully charged, so that only the seal can keep the skill from playing.
        Leader.ChargeSkill(int.MaxValue);
        Battle.playerActionController.ActiveSkillUse(Leader.manageNum);
        Assert.False(Battle.playerActionController.isSkillPlaying);
    }

    [Fact]
    public void Void_stops_buffs_but_not_debuffs()
    {
        var before = StrikeNow();
        Catch(new _SD_BadStatusMaster { stop_buff = 1 });
        Place(FieldStatusManager.FieldStatus.FIELDSTATUS_ATTACKUP, 5000, EffectTarget.CHARAALL);
        // The buff of 5000 must leave no trace, while the debuff of the same size halves the
        // strike.
        Assert.Equal(before, StrikeNow());
        Place(FieldStatusManager.FieldStatus.FIELDSTATUS_ATTACKDOWN, 5000, EffectTarget.CHARAALL);
        Assert.Equal(0.5f, StrikeNow() / before, 0.03f);
        // Regeneration counts as a buff as well, so the party must recover nothing.
        Place(FieldStatusManager.FieldStatus.FIELDSTATUS_HP_REGENERATE, 1000, EffectTarget.CHARAALL);
        Statuses.ActivateAfterPlayerAndBeforeEnemyTurnSkill();
        Assert.Equal(0, Party.totalRecoveryHp);
    }

    /// <param name="blow">The kind of damage that the party takes in its second turn; 0 lets the turns run out.</param>
    [Theory]
    [InlineData(TURN_ONLY, PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE, false)]
    [InlineData(TURN_ONLY, 0, true)]
    [InlineData(TURN_OR_DAMAGE, PartyMembersManager.DAMAGEEFFECTTYPE_BLOCKFALLDAMAGE, true)]
    [InlineData(TURN_OR_ENEMYATTACKDAMAGE, PartyMembersManager.DAMAGEEFFECTTYPE_BLOCKFALLDAMAGE, false)]
    [InlineData(TURN_OR_ENEMYATTACKDAMAGE, PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE, true)]
    public void Ailments_end_by_their_rule(int rule, int blow, bool isOver)
    {
        Catch(new _SD_BadStatusMaster { reset_rule = rule });
        // Ends the turn of the catching, which does not use up either of the two turns.
        Battle.EffectTurnUpdateAll();
        // Without a blow both turns are played out; with one a single turn is enough, so that time
        // cannot be what ends the ailment.
        for (var turn = 0; turn < (blow == 0 ? 2 : 1); turn++)
        {
            Battle.TurnCount++;
            // It must still be there at the start of each round. Under TURN_ONLY it is seen at
            // counts 1 and 2 and is gone after the second update.
            Assert.True(Leader.badStatusEffectManagerObj.CheckBadStatus());
            if (blow == 0)
                Battle.EffectTurnUpdateAll();
            else
                Party.DamageHP(1, blow);
        }
        Assert.Equal(isOver, !Leader.badStatusEffectManagerObj.CheckBadStatus());
    }

    [Fact]
    public void Reaching_the_line_takes_fear_before_its_turns_are_over()
    {
        // Only the rule for its end is taken from the master data, so the test follows the shipped
        // fear without its other effects.
        Catch(new _SD_BadStatusMaster { reset_rule = MasterDataStore.Instance.GetBadStatusMaster(Fear)!.reset_rule });
        // One block is less than the two turns that Catch gives, so time alone would not have
        // ended it.
        Drop();
        Assert.False(Leader.badStatusEffectManagerObj.CheckBadStatus());
    }

    /// <summary>
    /// Changes the status it is given: the length is set to 2 turns whatever the caller wrote, and
    /// the rule is raised to at least TURN_ONLY, so that a test that names none still gets one that
    /// ends. Each member gets the effect from the current TurnCount on, so the count must be right
    /// before the call.
    /// </summary>
    private void Catch(_SD_BadStatusMaster ailment)
    {
        (ailment.type_id, ailment.enemy_attack_rate, ailment.fall_object_damage_rate) = (badstatusmaster_type_DEFINE.POISON, 10000, 10000);
        (ailment.effect_turn_num, ailment.reset_rule) = (2, Math.Max(TURN_ONLY, ailment.reset_rule));
        foreach (var member in Party.partyCharas)
            member.badStatusEffectManagerObj.AddEffect(ailment, Battle.TurnCount, AnySkill);
    }
}
