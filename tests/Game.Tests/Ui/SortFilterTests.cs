/*
 * Tests the stored sorting and filter choices of several lists and what they do to a set of
 * equipment. Choices are saved and loaded again to see that they last and that wrong values are
 * repaired. The filters are then counted over Pieces, a fixed set in which each piece has its own
 * userItemID, and the sorting is checked by these numbers.
 */
using static Orvel.Game.DefineEtc;
using static Orvel.OutGame.ItemIcon;
using Characters = Orvel.OutGame.Dialog_FormationCharacter_SortFilter.Sort_and_FilterData;
using Equipment = Orvel.OutGame.SortFilterControl_Equipment.SortFilterData;
using PartyEquipment = Orvel.OutGame.SortFilterControl_FormationEquipment.SortFilterData;
using Souls = Orvel.OutGame.SortFilterControl_CharaSoul.SortFilterData;

namespace Orvel.Game.Tests.Ui;

public class SortFilterTests : Persistence.PersistenceTest
{
    /// <summary>
    /// The first and last pieces differ only in their userItemID, so no other value can decide
    /// between them. The large one does not fit an int, which would show if the ids were cut short
    /// when compared.
    /// </summary>
    private static readonly ItemIconData[] Pieces =
    [
        Piece(1, EQUIP_CATEGORY.WEAPONS, type: 1, rank: 1, owned: 5_000_000_001),
        Piece(2, EQUIP_CATEGORY.WEAPONS, type: 2, rank: 3, owned: 4),
        Piece(3, EQUIP_CATEGORY.ARMORS, type: 1, rank: 1, owned: 3),
        Piece(4, EQUIP_CATEGORY.ACCESSORIES, type: 1, rank: 10, owned: 2),
        Piece(1, EQUIP_CATEGORY.WEAPONS, type: 1, rank: 1, owned: 1),
    ];

    [Fact]
    public void A_choice_is_there_again_in_the_next_run()
    {
        new Characters { sortType = 3, isUp = true, weaponType = 8, isTopEventBounus = false }.Save();
        var again = Characters.Load();
        Assert.Equal((3, true, 0, 8, false), (again.sortType, again.isUp, again.attrivute, again.weaponType, again.isTopEventBounus));
        // Nothing has been saved for the souls, so these are their defaults.
        Assert.Equal((0, true), (Souls.Load().sortType, Souls.Load().isUp));
    }

    [Fact]
    public void What_a_file_says_wrongly_is_repaired()
    {
        new Characters { sortType = 9, isUp = true, isTopEventBounus = false, attrivute = 130 }.Save();
        var characters = Characters.Load();
        // The impossible sort type also takes the direction and the event bonus back to their
        // defaults. The attribute mask is only trimmed: 130 is 128 and 2, and the 2 stays.
        Assert.Equal((0, false, true, 2), (characters.sortType, characters.isUp, characters.isTopEventBounus, characters.attrivute));

        new PartyEquipment { sortType = 5, weaponTypeFlags = 129, armorTypeFlags = 2 }.Save();
        var equipment = PartyEquipment.Load();
        // Here the sort type is kept, but the wrong weapon mask clears the armour mask with it,
        // although 2 is a usable value there.
        Assert.Equal((5, 0, 0), (equipment.sortType, equipment.weaponTypeFlags, equipment.armorTypeFlags));

        new Souls { sortType = -1, isUp = false }.Save();
        Assert.Equal((0, true), (Souls.Load().sortType, Souls.Load().isUp));
    }

    /// <summary>
    /// A set bit shows a kind, and bit n stands for type n: 4 leaves the one weapon of type 2, and
    /// 126 covers types 1 to 6 and leaves all three weapons. Once any mask is set, a category whose
    /// mask is 0 is hidden; with all three at 0 everything is shown.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 5)]
    [InlineData(126, 14, 1, 5)]
    [InlineData(4, 0, 0, 1)]
    [InlineData(126, 0, 0, 3)]
    [InlineData(0, 2, 1, 2)]
    public void Kinds_chosen_for_a_party_hide_all_others(int weapons, int armours, int accessories, int shown) =>
        Assert.Equal(shown, Pieces.Count(new PartyEquipment { weaponTypeFlags = weapons, armorTypeFlags = armours, accessoryTypeFlags = accessories }.IsShown));

    /// <summary>
    /// A set bit hides here, the opposite of the party filter. A category mask of 2 removes the
    /// three weapons, and a rank mask of 1 then removes one of the two pieces left.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 5)]
    [InlineData(2, 0, 0, 2)]
    [InlineData(2, 1, 0, 1)]
    [InlineData(14, 3, 30, 5)] // hiding everything would leave an empty list
    public void Kinds_hidden_among_the_possessions_are_gone(int categories, int ranks, int rarities, int shown) =>
        Assert.Equal(shown, Pieces.Count(new Equipment { categoryFlags = categories, rankFlags = ranks, rarityFlags = rarities }.IsShown));

    [Fact]
    public void Every_step_of_an_order_turns_round_with_it()
    {
        var order = new Equipment { sortType = 1 };
        // The rank comes first, and three pieces share rank 1. Of these the two with the same
        // masterID stand together, with the smaller userItemID in front.
        Assert.Equal([1, 5_000_000_001, 3, 4, 2], order.SortFilter(Pieces).Select(x => x.userItemID));
        order.isUp = false;
        // The exact reverse, ties included, so each step of the comparison has to change its sign
        // and not only the rank.
        Assert.Equal([2, 4, 3, 5_000_000_001, 1], order.SortFilter(Pieces).Select(x => x.userItemID));
        // The order is still descending, which alone would put the piece of rank 10 first; the
        // extra argument moves it to the end.
        Assert.Equal(2, order.SortFilter(Pieces, PartyEquipment.HighestRankLast)[^1].userItemID);
    }

    private static ItemIconData Piece(int master, EQUIP_CATEGORY category, int type, int rank, long owned) =>
        new() { masterID = master, equipCategory = category, equipType = type, itemlevel = rank, itemRarity = 1, userItemID = owned };
}
