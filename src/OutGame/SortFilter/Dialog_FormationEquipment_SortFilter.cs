/*
 * Fits the common dialog to the slot for which a piece is chosen: one category leaves only its own
 * chips in a lower window.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.DIALOG_FORMATION_EQUIPITEM_SORTFILTER)]
public sealed class Dialog_FormationEquipment_SortFilter : Dialog_SortFilterBase<SortFilterControl_FormationEquipment.SortFilterData, ItemIcon.ItemIconData>
{
    private Rectangle _window = null!;
    private float _heightForOneCategory;

    /// <summary>Shows the kinds of one category, or all without one.</summary>
    /// <param name="isSortOnly">Nothing can be filtered.</param>
    public void SetCategory(EQUIP_CATEGORY category, bool isSortOnly)
    {
        var isOne = category is >= EQUIP_CATEGORY.WEAPONS and <= EQUIP_CATEGORY.ACCESSORIES;
        // Chip groups follow the category numbers, which start at 1: category 2 leaves only the
        // group at index 1. Without a single category each group shows.
        foreach (var (index, kinds) in Frame.Filters.Index())
            kinds.Object.IsOn = !isOne || index == (int)category - 1;
        if (isOne)
            _window.Size = _window.Size with { Y = _heightForOneCategory };
        Frame.CanChangePage = !isSortOnly;
    }
}
