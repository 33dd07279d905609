using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

public sealed partial class SortFilterControl_FormationEquipment : SortFilterControl<SortFilterControl_FormationEquipment.SortFilterData, ItemIcon.ItemIconData, Dialog_FormationEquipment_SortFilter>
{
    private EQUIP_CATEGORY m_currentEditCategory;
    private bool m_isSortOnly;

    protected override bool CanFilter => !m_isSortOnly;

    /// <summary>To be called before the list gets its items.</summary>
    /// <param name="category">For which the player chooses a piece; none for all.</param>
    /// <param name="isSortOnly">Nothing can be filtered.</param>
    public void SetCategory(EQUIP_CATEGORY category, bool isSortOnly = false) => (m_currentEditCategory, m_isSortOnly) = (category, isSortOnly);

    protected override bool IsFilter() => !m_isSortOnly && CurrentSortFilterData.IsFilter(m_currentEditCategory);

    protected override void SetUpDialog(Dialog_FormationEquipment_SortFilter dialog) => dialog.SetCategory(m_currentEditCategory, m_isSortOnly);
}
