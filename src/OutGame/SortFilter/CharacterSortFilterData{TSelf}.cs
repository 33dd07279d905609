using static Orvel.OutGame.CharacterCard;

namespace Orvel.OutGame;

/// <summary>The order and filter of characters.</summary>
public abstract class CharacterSortFilterData<TSelf> : Sort_And_FilterDataBase<TSelf, CharacterCardData>
    where TSelf : CharacterSortFilterData<TSelf>, ISortChoice, new()
{
    /// <summary>Bits 1 to 6, for the attributes and for the kinds of weapons.</summary>
    protected const int AllAttributes = 126, AllWeapons = 126;

    private static readonly SortKey<CharacterCardData>[] AllKeys =
    [
        new("LV", By(static x => x.level)),
        new("戦力", By(static x => x.Status.totalPower)),
        new("HP", By(static x => x.hp)),
        new("ATK", By(static x => x.atk)),
        new("TA", By(static x => x.ta)),
        new("レアリティ", By(static x => x.rarity)),
        new("属性", By(static x => x.attribute)),
        new("名前", By(static x => x.characterName)),
        new("入手順", By(static x => x.getTime)),
    ];

    protected override SortKey<CharacterCardData>[] Keys => AllKeys;

    protected override Comparison<CharacterCardData>[] Ties => [CharacterCardData.GetMasterIDComparison(isUp: true)];

    /// <summary>The card tells the figure by which its list is sorted.</summary>
    public ViewMode GetViewMode() => ((TSelf)this).sortType is var key and <= (int)ViewMode.TA ? (ViewMode)key : ViewMode.Level;
}
