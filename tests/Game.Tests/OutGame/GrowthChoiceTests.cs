/*
 * Checks the choices the game makes for the player: which experience bottles to use, whom to put
 * into a party with which equipment, and what a returning member gets back. ExpMaterials works on
 * rows that share one need, so what one row takes lowers what the others may add. AutoFormation
 * first picks the members, and SetEquipments then hands the pieces out among them.
 */
using Orvel.OutGame;
using static Orvel.OutGame.FormationSet;
using Material = Orvel.OutGame.ExpMaterials.Material;

namespace Orvel.Game.Tests.OutGame;

public class GrowthChoiceTests : PartyTest
{
    private static IReadOnlyCollection<ItemIcon.ItemIconData> Pieces => EquipDataCalculator.GetCurrentEquipIconDataAll().Values;

    /// <summary>Largest first, and no more than a piece of the smallest too much. Rows: what one gives, how many there are, how many are taken.</summary>
    [Theory]
    [InlineData(250, new[] { 300, 5, 1 }, new[] { 100, 1, 0 })]
    [InlineData(1250, new[] { 1000, 1, 1 }, new[] { 300, 5, 0 }, new[] { 100, 10, 3 })]
    [InlineData(9000, new[] { 1000, 2, 2 }, new[] { 100, 3, 3 })]
    [InlineData(2_000_000, new[] { 1000, 1200, 999 })]
    public void Bottles_are_chosen_without_waste(int need, params int[][] rows)
    {
        // For 1250, one 1000 leaves 250; a 300 would overshoot, so three 100s finish with 50 too
        // much. For 250 the single 100 cannot suffice, so one 300 is taken alone. A row stops at
        // 999, even with 1200 at hand.
        var materials = new ExpMaterials(need, rows.Select(static (row, place) => new Material(place, row[0], row[1])));
        materials.SetAutoSelect();
        Assert.Equal(rows.Select(static row => row[2]), materials.Rows.Select(static row => row.UseNum));
    }

    [Fact]
    public void A_row_takes_what_the_others_leave_to_do()
    {
        var materials = new ExpMaterials(1500, [new(1, 1000, 3), new(2, 300, 10)]);
        materials.Rows[0].UseNum = 1;
        materials.Fill(materials.Rows[1]);
        // 1500 less 1000 leaves 500, which takes two of 300. Now 1600 are reached, so nothing can
        // be added although two of the 1000s are left.
        Assert.Equal(2, materials.Rows[1].UseNum);
        Assert.False(materials.CanAdd(materials.Rows[0]));
    }

    [Fact]
    public void Wishes_outweigh_strength_and_each_piece_is_worn_once()
    {
        var characters = CharacterDataCalculator.GetCurrentHaveCharacterData();
        // The weakest one is wished for, so that strength alone would not put it first.
        var wished = characters.Values.MinBy(static x => x.Status.totalPower)!;
        var attributes = new AttributeModel<bool> { [wished.attribute] = true };

        // Eight places for six characters: two have to stay empty, counted below as id 0.
        var members = AutoFormation.GetCharacters(characters, new(attributes, default, isAttributeFirst: true), 8);
        AutoFormation.SetEquipments(members, Pieces);

        Assert.Equal(wished.attribute, members[0].chara!.attribute);
        Assert.Equal([.. characters.Keys.Order(), 0, 0], members.Select(static x => x.chara?.userID ?? 0).OrderBy(static x => x == 0).ThenBy(static x => x));
        Assert.Equal(6, members.Select(static x => x.equipDatas.weapons?.userItemID).OfType<long>().Distinct().Count());
    }

    /// <summary>The best one stands first, and of equals the one that came last.</summary>
    [Theory]
    [InlineData(999, true)]
    [InlineData(1000, true)]
    [InlineData(1001, false)]
    public void Three_stars_from_birth_count_as_much_as_a_thousand(int weaker, bool isFirst)
    {
        const int Newcomer = 7, BornWithThreeStars = 10400400;
        Receive([.. Characters, Characters[0] with { id = Newcomer, character_master_id = BornWithThreeStars }], Equipments);
        // Both the dictionary and the newcomer are copied, so that the made-up status does not get
        // into the records the calculator keeps.
        var (characters, newcomer) = (CharacterDataCalculator.GetCurrentHaveCharacterData().ToDictionary(), new CharacterCard.CharacterCardData());
        var best = characters.Values.Where(static x => x.userID != Newcomer).Max(static x => x.Status.totalPower);
        newcomer.DeepCopy(characters[Newcomer]);
        (characters[Newcomer], newcomer.Status) = (newcomer, new(best - weaker, 0, 0));

        // With 1000 less the newcomer only draws level, and wins because it came last; with 1001
        // less it falls behind.
        Assert.Equal(isFirst, AutoFormation.GetCharacters(characters, default, needLength: 6)[0].chara!.userID == Newcomer);
    }

    [Fact]
    public void Who_returns_to_a_party_finds_what_nobody_has_taken_meanwhile()
    {
        var cache = new FormationCache();
        cache.AddCache(new(3, new() { weapons = 100, armors = 200 }));
        cache.AddCache(new(7, new() { weapons = 100 }));
        // Weapon 100 went to character 7 in the meantime, so 3 gets back the armor alone.
        Assert.Equal(new() { armors = 200 }, cache.GetAndRemoveCache(3).equipIDs);
        // The first call removed the entry.
        Assert.Equal(default, cache.GetAndRemoveCache(3).equipIDs);
    }
}
