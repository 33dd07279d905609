/*
 * Gives abilities from the master data to the party, or one made by hand to an enemy, and measures
 * what they change in a running battle. A test takes a figure first, has the ability learnt, calls
 * the check for the moment at which it should work, and compares by ratio, so that the party's own
 * strength does not matter. Learning alone activates nothing; effects run out through
 * EffectTurnUpdateAll, so the order of check, measurement and update decides the result.
 */
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager;

namespace Orvel.Game.Tests.Battle;

/// <summary>Abilities do what their texts promise.</summary>
public sealed class AbilityTests : FightersTest
{
    /// <summary>
    /// Ids of abilities in the master data; the expected ratios below depend on their values there.
    /// </summary>
    private const int Stronger = 1015, Healthier = 1035, Guarded = 1055, StrongerInNeed = 1125, ChargedByOwnColour = 1095, RestedEveryFifthTurn = 1325, LedByWind = 5331, GuardedByBlow = 5071;

    [Theory]
    [InlineData(Stronger, 1.18f, 1, 1)]
    [InlineData(Healthier, 1, 1.18f, 1)]
    [InlineData(Guarded, 1, 1, 0.64f)]
    public void Lasting_abilities_work_from_the_start(int ability, float strike, float hp, float blow)
    {
        var before = (Strike: StrikeNow(), Hp: (float)Party.GetMaxHP(), Blow: BlowNow());
        Learn(ability);
        Battle.playerActionController.AbilityActivateCheck_BattleStart();
        Assert.Equal(strike, StrikeNow() / before.Strike, 0.03f);
        // The present HP are held against the old maximum, so the party must also be filled up by
        // the gain and not only get a higher limit.
        Assert.Equal(hp, Party.GetNowHP() / before.Hp, 0.03f);
        Assert.Equal(blow, BlowNow() / before.Blow, 0.03f);
    }

    [Fact]
    public void Strength_in_need_lasts_as_long_as_the_need()
    {
        Learn(StrongerInNeed);
        var before = StrikeNow();
        Assert.Equal(before, StrikeInTurnWith(1));
        // At 40% of the HP the ability works; the full HP before and after show that it neither
        // comes early nor stays.
        Assert.Equal(1.32f, StrikeInTurnWith(0.4f) / before, 0.03f);
        Assert.Equal(before, StrikeInTurnWith(1));
    }

    [Fact]
    public void Blocks_of_their_own_colour_charge_skills()
    {
        // Dropped before the ability is learnt, so that there is a last spawned block to compare
        // colours with and the drop itself charges nothing through the ability.
        Drop();
        Learn(ChargedByOwnColour);
        var before = Party.partyCharas.ToDictionary(static x => x, static x => x.specialAttackCount);
        Battle.AbilityActivateCheck_BlockSet();
        // Members of the block's colour gain exactly 10, the others nothing.
        Assert.All(Party.partyCharas, x => Assert.Equal(x.GetCharaSDData.attribute == Blocks.LastSpawnOrvelObject!.attribute ? 10 : 0, x.specialAttackCount - before[x]));
    }

    [Fact]
    public void Some_abilities_come_round_every_few_turns()
    {
        Learn(RestedEveryFifthTurn);
        // Leaves room for healing, which would not show at full HP.
        Party.SetHPDirect(1);
        List<int> healed = [];
        // The count starts at 0 while turns are named from 1: healing at counts 4 and 9 is noted
        // as turns 5 and 10.
        for (Battle.TurnCount = 0; Battle.TurnCount < 10; Battle.TurnCount++)
        {
            var before = Party.GetNowHP();
            Battle.AbilityActivateCheck_TurnUpdate();
            if (Party.GetNowHP() > before)
                healed.Add(Battle.TurnCount + 1);
            Battle.EffectTurnUpdateAll();
        }
        Assert.Equal([5, 10], healed);
    }

    [Fact]
    public void Strength_out_of_a_wind_lasts_as_long_as_the_wind()
    {
        Learn(LedByWind);
        var before = StrikeInTurnWith(1);
        var wind = Place(FieldStatus.FIELDSTATUS_CROSS_WIND, 1, EffectTarget.CHARAALL);
        (wind.EffectType, wind.EffectSourceType) = (enemygimmick_skilleffectmaster_effecttype_DEFINE.CROSS_WIND, FieldStatus.FIELD_EFFECTSOURCETYPE_ENEMYDISTURB);
        // A second turn in the same wind must give 1.36 again; if the effects piled up it would be
        // about 1.85.
        for (var turn = 0; turn < 2; turn++)
        {
            Battle.AbilityActivateCheck_GimmickPlay();
            Assert.Equal(1.36f, StrikeInTurnWith(1) / before, 0.03f);
        }
        Statuses.RemoveFieldStatus(wind);
        // The strength given in the last turn has to run out before the next measurement.
        Battle.EffectTurnUpdateAll();
        Assert.Equal(before, StrikeInTurnWith(1));
    }

    /// <summary>The blow that has called it is over, the next one meets it.</summary>
    [Fact]
    public void Strength_out_of_a_blow_lasts_until_the_next_turn()
    {
        var before = BlowNow();
        Learn(GuardedByBlow);
        Suffer(Blow);
        // Without abilities nothing can call the protection anew, so the 0.75 measured next is
        // what the first blow left behind.
        foreach (var member in Party.partyCharas)
            member.abilityDatalist.Clear();
        Assert.Equal(0.75f, BlowNow() / before, 0.01f);
        Drop(3);
        Assert.Equal(1, BlowNow() / before, 0.01f);
    }

    /// <summary>The combo holds the trick only afterwards.</summary>
    [Fact]
    public void Enemies_too_count_the_trick_that_calls_their_abilities()
    {
        const int Shell = 3;
        Enemy.abilityDatalist.Add(new()
        {
            ability_timing = charaabilitymaster_timing_DEFINE.TRICKPLAY, ability_effect_id = Shell, ability_duration = charaabilitymaster_duration_DEFINE.CONTINUE,
            trigger = [CommonTrigger.TRICKCOMBOOVER], trigger_param = [1],
        });
        // No trick has been counted in the combo yet, so the trigger of 1 is reached only if the
        // trick being played counts too.
        Battle.AbilityActivateCheck_TrickPlay();
        Assert.True(Enemy.abilityEffectManagerObj.CheckFixedDamageTaken1(true));
    }

    /// <summary>
    /// Plays a turn in small: sets the HP, lets the abilities answer, measures, and only then lets
    /// effects run out and counts the turn. Measured after the update, an effect of this turn could
    /// already be gone.
    /// </summary>
    private float StrikeInTurnWith(float health)
    {
        Party.SetHPDirect((int)(health * Party.GetMaxHP()));
        Battle.AbilityActivateCheck_BlockSet();
        var strike = StrikeNow();
        Battle.EffectTurnUpdateAll();
        Battle.TurnCount++;
        return strike;
    }

    /// <summary>
    /// Adds the ability to every member and starts nothing; the caller must run the check that fits
    /// its timing.
    /// </summary>
    private void Learn(int ability)
    {
        foreach (var member in Party.partyCharas)
            member.abilityDatalist.Add(MasterDataStore.Instance.GetCharaAbilityData(ability)!);
    }
}
