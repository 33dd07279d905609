/*
 * Checks the figures that CharacterDataCalculator derives from player records and masters: status
 * by level and rarity, the fully opened and the untouched board, experience, awakening and the
 * reuse of records between calls. PartyTest supplies six characters of level 1, keyed by their
 * player ids from 1 on. The expected numbers come from the shipped masters, so a change there
 * breaks these tests too.
 */
using Orvel.Messages;
using Orvel.OutGame;
using static Orvel.OutGame.CharacterDataCalculator;

namespace Orvel.Game.Tests.OutGame;

public class CharacterDataCalculatorTests : PartyTest
{
    [Theory]
    [InlineData(1, 2, 625, 130, 65)]
    [InlineData(50, 2, 2842, 597, 297)]
    [InlineData(100, 2, 5105, 1075, 535)]
    [InlineData(120, 2, 6010, 1265, 629)]
    [InlineData(100, 6, 6750, 1420, 705)]
    public void Grows_evenly_from_level_to_level(int level, int rarity, int hp, int atk, int ta)
    {
        // Growth is a straight line through levels 1 and 100, rounded down, and runs on past 100.
        // With rarity 2, hp gains 4480 over 99 steps: level 50 has 625 + 49 * 45.25 = 2842, level
        // 120 has 6010.
        var character = Characters[0] with { level = level, awaken_level = rarity };

        Assert.Equal(new Status(hp, atk, ta), Calculate_ClientDataFromSaverData(character, isFemale: false).Status);
    }

    [Fact]
    public void An_open_board_brings_evolution_strength_skills_and_abilities()
    {
        var hero = Calculat_MaxParam(Hero);

        Assert.Equal((100, 5, 1), (hero.level, hero.rarity, hero.evolutionCount));
        Assert.Equal(new Status(7760, 1635, 810), hero.PlaneStatus);
        Assert.Equal(new Status(1740, 288, 210), hero.SkillStatus);
        // Status is the plain sum of the two before it, such as 7760 + 1740 = 9500.
        Assert.Equal(new Status(9500, 1923, 1020), hero.Status);
        Assert.Equal(10100103, hero.skillId);
        Assert.Equal(hero.MasterData.abilitylist.Select(slot => slot.ability[1].id), hero.OpenOnlyAbilityIds);
    }

    [Fact]
    public void Closed_slots_show_their_first_ability()
    {
        var hero = Calculat_DefaultParam(Hero);

        Assert.Equal(hero.MasterData.abilitylist.Select(slot => slot.ability[0].id), hero.abilitylist);
        // Each slot shows an ability, but just the first slot counts as open.
        Assert.Equal(hero.abilitylist[..1], hero.OpenOnlyAbilityIds);
        Assert.Equal((1, 2, new Status(625, 130, 65)), (hero.level, hero.rarity, hero.Status));
    }

    [Fact]
    public void Experience_stops_where_the_highest_level_begins()
    {
        var hero = GetCurrentHaveCharacterData()[1];
        var grown = new CharacterCard.CharacterCardData();

        AddEXP(grown, hero, 63);
        // Experience is a running total: level 4 begins at 63 + 46 = 109.
        Assert.Equal((3, 63, 46), (grown.level, grown.exp, grown.NeedNextLevelExp));

        // Starts from hero again, not from grown; AddEXP writes its result into grown and leaves
        // hero at level 1.
        AddEXP(grown, hero, int.MaxValue);
        Assert.Equal((100, new Status(5105, 1075, 535)), (grown.level, grown.Status));
        Assert.Equal(MasterDataStore.Instance.GetThisLvUpExp_ByLv_ForChara(100), grown.exp);
        Assert.Equal((0, 0, 1f), (grown.NeedNextLevelExp, grown.NeedLevelMaxExp, grown.NextLevelExpLerp));
        Assert.Equal(1, hero.level);
    }

    [Fact]
    public void Awakening_shows_the_next_star_until_there_is_none()
    {
        var hero = GetCurrentHaveCharacterData()[1];
        Assert.Equal((50, false), (hero.NeedNextRaritySoul, hero.CanAwaking));

        while (!hero.IsRarityMax)
            hero = Calculate_AddAwakeParam(hero);

        Assert.Equal((5, new Status(800, 170, 85)), (hero.rarity, hero.Status));
        Assert.Throws<InvalidOperationException>(() => Calculate_AddAwakeParam(hero));
    }

    [Fact]
    public void Screens_keep_the_records_of_characters_that_have_not_grown()
    {
        var before = GetCurrentHaveCharacterData();
        // Called in between to show that the records at highest level do not replace the current
        // ones.
        GetCurrentHaveCharacterLevelMaxData();
        // Master 999 does not exist, so character 7 must be missing from the result.
        ValueList<PlayerCharacter> grown = [.. Characters, new(7, 999, 1, 0, "1", 1, 0, 0, 0)];
        grown[1] = grown[1] with { level = 2, exp = 27 };
        Receive(grown, Equipments, gender: 2);

        var after = GetCurrentHaveCharacterData();

        Assert.Equal([1, 2, 3, 4, 5, 6], after.Keys);
        Assert.All(after.Values, character => Assert.False(character.isMatchLevelMax));
        Assert.Equal([1, 2, 1, 1, 1, 1], after.Values.Select(character => character.level));
        // The new gender gives the hero a new record; the one handed out earlier keeps its old
        // picture.
        Assert.Equal((Hero, "ツミキ"), (before[1].graId, before[1].characterName));
        Assert.Equal((10100200, "ツミキ"), (after[1].graId, after[1].characterName));
        Assert.Same(after[3], GetCurrentHaveCharacterData()[3]);
    }
}
