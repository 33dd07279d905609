using static Orvel.OutGame.CharacterCard;

namespace Orvel.OutGame;

/// <summary>Sorts and filters characters, wherever a list shows them.</summary>
internal static class CharacterSortKeys
{
    /// <summary>Bits 1 to 6, for the attributes and for the kinds of weapons.</summary>
    public const int AllAttributes = 126, AllWeapons = 126;

    /// <summary>Records keep the places of these, so new ones go to the end.</summary>
    public static readonly SortKey<CharacterCardData>[] Keys =
    [
        new("LV", static (x, y) => x.level.CompareTo(y.level)),
        new("戦力", static (x, y) => x.Status.totalPower.CompareTo(y.Status.totalPower)),
        new("HP", static (x, y) => x.hp.CompareTo(y.hp)),
        new("ATK", static (x, y) => x.atk.CompareTo(y.atk)),
        new("TA", static (x, y) => x.ta.CompareTo(y.ta)),
        new("レアリティ", static (x, y) => x.rarity.CompareTo(y.rarity)),
        new("属性", static (x, y) => x.attribute.CompareTo(y.attribute)),
        new("名前", static (x, y) => string.Compare(x.characterName, y.characterName, StringComparison.CurrentCulture)),
        new("入手順", static (x, y) => x.getTime.CompareTo(y.getTime)),
    ];

    public static readonly Comparison<CharacterCardData>[] Ties = [CharacterCardData.GetMasterIDComparison(isUp: true)];

    /// <summary>The card tells the figure by which its list is sorted.</summary>
    public static ViewMode GetViewMode(int sortType) => sortType <= (int)ViewMode.TA ? (ViewMode)sortType : ViewMode.Level;
}
